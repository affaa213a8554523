import { shortDateAndShortTime } from '#base'
import { getLocalStore } from '#store'
import { uploadFileInSlices, uploadSettings } from '#uploads'
import { readTextFile } from '../save/device-files.ts'

/** Sends a job's file to the service's storage. False when it did not arrive whole. */
export async function backUpFile(id: string): Promise<boolean> {
  const upFile = await readTextFile(`${id}.txt`)
  if (upFile === undefined) return false
  const iUploadID = getLocalStore('companyID')
  const name = `${iUploadID}^${shortDateAndShortTime(new Date())}^${id}|${getLocalStore('userName')}.txt`
  const file = { origFileName: name, blobFileName: name, selectedFile: { type: 'text' }, upFile }
  return uploadFileInSlices(uploadSettings({ ...file, sContainer: 'appfiles', iUploadID, quiet: true }))
}
