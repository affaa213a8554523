/** A result file of the ohmmeter that lies on the user's device. */
import { breathe, decodeText, html } from '#base'
import { modalIDs, regionConst } from '#config'
import { isApp } from '#platform'
import { button, closeEmptyModal, openDialog, told } from '#shell'
import { getLocalStore } from '#store'
import { giveToTest, isOnPage, leaveTestScreen, receive, StoredDataModal } from '#test-records'
import { phrases } from '#texts'
import { getHVfile, writeToHVfileDataLocalStorage } from '#uploads'
import { type Measured, measure } from './file.ts'
import type { Measurement } from './measurement.ts'
import { streamFileName } from './names.ts'
import { streamFolder } from './stream.ts'

/** Invented readings must not reach a certificate. */
const forDevelopers = () =>
  getLocalStore('regionID') === regionConst.TestRegion &&
  html`${button('Stream test', { id: 'ZYQU7wStreamTest' })}${isApp() && button('File test', { id: 'ZYQU7wFileTest' })}`

export const GetExternalFile = (): Promise<void> =>
  openDialog(modalIDs.appBluetoothStorageModalHV, {
    bodyTextSubs: [
      html`${button(phrases.TIDeviceZYQU7WimportFile, { id: 'HVchooseFileZYQU7w', main: true })}
        <input type="file" id="processZYUQ7wFile" accept=".txt,text/plain" hidden>${forDevelopers()}`,
    ],
  })

/** Nothing when no file was chosen or the browser may not read it. */
async function readHVfile({ files }: HTMLInputElement): Promise<string> {
  const bytes = await files?.[0]?.arrayBuffer().catch(() => undefined)
  return bytes ? decodeText(new Uint8Array(bytes)) : ''
}

/** The service gets the lines of every measurement, however they came. */
async function keepLines({ measurement, lines }: Measured): Promise<Measurement> {
  const fileName = streamFileName(measurement)
  if (getHVfile(fileName, streamFolder) === undefined)
    await writeToHVfileDataLocalStorage(fileName, streamFolder, `${lines.join('\n')}\n`)
  return { ...measurement, blobStoreFileRef: fileName, blobStoreFileDirectoryRef: streamFolder }
}

/** Its readings go to the open test; of several measurements the user takes one from the list. */
export async function translateZYQU7wFileContents(picker: HTMLInputElement): Promise<void> {
  const testID = getLocalStore('testID') ?? ''
  const title = phrases.TIDeviceZYQU7WimportFile
  const { measured, isWhole } = await measure(await readHVfile(picker))
  if (measured.length === 0) return told(title, phrases.TIDeviceimportFileInvalid)
  const results: Measurement[] = []
  // Of a full device the user is told; the readings can still be put on the test.
  for (const each of measured) results.push(await keepLines(each).catch(() => each.measurement))
  const arrival = { at: 'front', marks: 'too', selects: true } as const
  await breathe()
  await receive(results, { ...arrival, isKnown: (held, one) => held.Ref === one.Ref }).catch(() => {})
  if (!isWhole) await told(title, phrases.OhmmeterFileDamaged)
  const [result, another] = results
  if (!result || another || !isOnPage(testID)) return StoredDataModal()
  if (!(await giveToTest(testID, result))) return
  await closeEmptyModal()
  leaveTestScreen(testID)
}
