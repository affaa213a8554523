/** A document that was loaded anew has lost its link: what had arrived over it lies in the file that was growing. */
import { getLocalStore, removeLocalStore } from '#store'
import { cutOff, offerStream, readReceived } from '#test-records'
import { getHVfile } from '#uploads'
import { linkOf } from '../link/connection.ts'
import { isHeldElsewhere } from '../link/other-tab.ts'
import { isClosed, measure } from './file.ts'
import { streamFolder } from './stream.ts'
import { saveTranslatedFileResults } from './transfer.ts'

export async function takeUpAfterReload(): Promise<void> {
  if (linkOf(getLocalStore('macZYQU7W') ?? '') || (await isHeldElsewhere())) return
  removeLocalStore('macZYQU7W')
  const fileName = getLocalStore('ZYQU7wCurrentProcessFile')
  const directory = getLocalStore('ZYQU7wCurrentProcessFileDirectory') ?? ''
  removeLocalStore('ZYQU7wCurrentProcessFile')
  removeLocalStore('ZYQU7wCurrentProcessFileDirectory')
  const text = fileName && getHVfile(fileName, directory)
  if (!text) return
  if (directory !== streamFolder)
    return void (await saveTranslatedFileResults(text, { fileName, directory }, !isClosed(text)))
  const [begun] = (await measure(text)).measured
  const file = { blobStoreFileRef: fileName, blobStoreFileDirectoryRef: directory }
  // What had ended is on the list: only its question was open.
  if (!begun || readReceived().some(({ Ref }) => Ref === begun.measurement.Ref)) return
  await offerStream('', cutOff({ ...begun.measurement, ...file }), { at: 'front', marks: 'alone', selects: true })
}
