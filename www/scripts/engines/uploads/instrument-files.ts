/** The files of the ohmmeter: the device keeps their whole texts until the service has them. */
import { appCall, isOnline, request } from '#cloud'
import { ciLogError } from '#config'
import { getLocalStore, type InstrumentFile, removeLocalStore, setStore, trace } from '#store'

/** Where the service files them, and the name that stands for an ohmmeter that gave none. */
const container = 'zyqu7w'
const nameless = 'ZYQU7W'

const readFiles = (): InstrumentFile[] => getLocalStore('HVStreamedfileData') ?? []

const isSame = (one: InstrumentFile, other: Omit<InstrumentFile, 'fileData'>): boolean =>
  one.fileName === other.fileName && one.fileDirectory === other.fileDirectory && one.companyID === other.companyID

const named = (fileName: string, fileDirectory: string) => ({
  fileName,
  fileDirectory,
  companyID: getLocalStore('companyID'),
})

/** Appends to a file, or begins it. Rejects, after telling the user, when there is no space; what was there stays. */
export function writeToHVfileDataLocalStorage(
  fileName: string,
  fileDirectory: string,
  addString: string,
): Promise<void> {
  const files = readFiles()
  const file = named(fileName, fileDirectory)
  const known = files.find((one) => isSame(one, file))
  if (known) known.fileData += addString
  else files.push({ ...file, fileData: addString })
  return setStore('HVStreamedfileData', files)
}

export const getHVfile = (fileName: string, fileDirectory: string): string | undefined =>
  readFiles().find((one) => isSame(one, named(fileName, fileDirectory)))?.fileData

/** While the last user's records are here, the session is already that of the next one. */
const mayGo = ({ companyID }: InstrumentFile): boolean =>
  !getLocalStore('dataOwnerID') && companyID === getLocalStore('companyID')

/**
 * Sends the files of the user's company. Those that the service has taken leave the device, unless they have grown
 * meanwhile or were still growing at the start. Never rejects: the rest goes next time.
 */
export async function uploadHVtestFiles(): Promise<void> {
  const sent = readFiles().filter(mayGo)
  const growing = getLocalStore('ZYQU7wCurrentProcessFile')
  if (sent.length === 0 || !(await isOnline('uploadappHVfiles'))) return
  const params = {
    companyID: getLocalStore('companyID'),
    HVStreamedfileData: sent.map(({ fileName, fileData, fileDirectory }) => ({ fileName, fileData, fileDirectory })),
    HVcontainer: container,
    HVdeviceID: getLocalStore('ZYQU7WdeviceName') || nameless,
  }
  const { answer, failure } = await request({ kind: appCall, method: 'UploadHVTestFiles', params, quiet: true })
  if (failure) trace('uploadHVtestFiles', `Error: ${failure.textStatus}${failure.errorThrown}`, ciLogError)
  if (!answer?.result) return
  const hasArrived = (file: InstrumentFile) =>
    file.fileName !== growing && sent.some((one) => isSame(one, file) && one.fileData === file.fileData)
  const left = readFiles().filter((file) => !hasArrived(file))
  if (left.length > 0) await setStore('HVStreamedfileData', left)
  else removeLocalStore('HVStreamedfileData')
}
