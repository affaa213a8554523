/** The roads of the ohmmeter without an ohmmeter, for developers. They are offered in the test region only. */

import { wait } from '#base'
import { getListOfDirectorys } from '#jobs'
import { deviceFiles } from '#platform'
import { displayAlertMessage } from '#shell'
import { csOKButton, phrases } from '#texts'
import { uploadHVtestFiles } from '#uploads'
import { onDataZYQU7W } from './data.ts'
import { hexBytes } from './hex.ts'
import { recordedStream } from './recorded-stream.ts'
import { showLink } from './status.ts'

/** In ms: between two packets. */
const pace = 250

export async function testStream(): Promise<void> {
  displayAlertMessage({
    sTitleSpn: 'ZYQU7W results received',
    sMessage: phrases.TIDeviceConnecionReady,
    sButton: csOKButton,
  })
  showLink('connected')
  await wait(1000)
  for (const packet of recordedStream) {
    await wait(pace)
    onDataZYQU7W(hexBytes(packet))
  }
}

/** Creates a file of the app's data folder with its folders, or writes it anew. */
export const createZYQU7wFile = (
  directory: string,
  subdirectory: string,
  fileName: string,
  text: string,
): Promise<void> => deviceFiles.write(`${directory}/${subdirectory}/${fileName}`, text)

/** Appends to a file of the app's data folder. Nothing is written when it is not there. */
export async function writeToHVfile(fileName: string, directory: string, text: string): Promise<void> {
  const names = await deviceFiles.files(directory).catch((): string[] => [])
  if (names.includes(fileName)) await deviceFiles.append(`${directory}/${fileName}`, text)
}

export async function testFiles(): Promise<void> {
  const [directory, subdirectory, fileName] = ['ZYQU7W', '22-08-23', 'SOME_FILE.txt']
  await createZYQU7wFile(directory, subdirectory, fileName, '')
  console.info(await getListOfDirectorys(directory))
  for (const line of ['HEADER', 'ROW1', 'ROW2', 'ROW3', 'ROW4', 'END...'])
    await writeToHVfile(fileName, `${directory}/${subdirectory}`, line)
  await uploadHVtestFiles()
}
