/*
 * Reads a job's text file from the device and sends it in slices, then commits them with one
 * closing request. A failed request or an answer other than OK throws, and backUpFile turns that
 * into a trace entry and false.
 */
import { shortDateAndShortTime } from '../../base/index.ts'
import { reportCall, request } from '../../cloud/index.ts'
import { getLocalStore } from '../../store/index.ts'
import { trace } from '../log.ts'
import { readTextFile } from '../save/device-files.ts'

/** Characters per request, so that none grows with the file. */
const sliceLength = 1_048_576

async function post(method: string, params: object): Promise<unknown> {
  const { answer, failure } = await request({ kind: reportCall, method, params: { ...params }, quiet: true })
  if (failure) throw failure
  return answer.result
}

async function upload(text: string, file: object): Promise<void> {
  // Each slice waits for the OK of the one before: 2,500,000 characters make three requests, from
  // 0, 1,048,576 and 2,097,152. An empty text makes none and goes straight to the commit.
  for (let at = 0; at < text.length; at += sliceLength) {
    const answer = await post('UploadFileSlice', { ...file, upSlice: text.slice(at, at + sliceLength) })
    if (answer !== 'OK') throw new Error(String(answer))
  }
  const committed = await post('UploadFileV42', {
    ...file,
    upFileType: 'text',
    iUploadID: getLocalStore('companyID'),
    gUploadID: null,
    iDeviceID: getLocalStore('deviceID'),
  })
  if ((committed as { value?: unknown } | null)?.value !== 'OK') throw new Error(JSON.stringify(committed))
}

/** Sends a job's file to the service's storage. False when it did not arrive whole. */
export async function backUpFile(id: string): Promise<boolean> {
  const text = await readTextFile(`${id}.txt`)
  if (text === undefined) return false
  // Taken once, because the slices and the commit must carry the same file name.
  const stamp = shortDateAndShortTime(new Date())
  const blobFileName = `${getLocalStore('companyID')}^${stamp}^${id}|${getLocalStore('userName')}.txt`
  const iInspection = getLocalStore('inspectionID')
  try {
    await upload(text, { blobFileName, fileName: blobFileName, sContainer: 'appfiles', iInspection, iTable: null })
    return true
  } catch (error) {
    trace('backUpFile', `${id} | ${error}`)
    return false
  }
}
