/** A blob is named "owner|kind|angle|file name". The service, its reports and older devices take the name apart. */
import { htmlRemove } from '#base'
import type { UploadSettings } from './settings.ts'

type Owned = Pick<UploadSettings, 'sType' | 'iUploadID' | 'gUploadID' | 'origFileName'>

/** What some kinds put into the name besides. */
interface Occasion {
  companyID: unknown
  userID: unknown
  inspectionID: number | null
  now: Date
}

const join = (...fields: unknown[]): string => fields.join('|')

export function blobName({ sType, iUploadID, gUploadID, origFileName }: Owned, occasion: Occasion): string {
  const owner = iUploadID || gUploadID
  const fileName = htmlRemove(origFileName.toLowerCase())
  if (sType === 'imp') return fileName
  if (sType === 'pat-csv') {
    const stamp = occasion.now.toISOString().replace(/\D/g, '')
    return join(owner, occasion.inspectionID ?? 0, stamp.slice(0, 8), stamp.slice(8, 14), fileName)
  }
  const name = join(owner, sType, 0, fileName)
  if (sType !== 'kzr') return name
  const [job] = origFileName.split('_KZRW3_')
  return [occasion.companyID, occasion.userID, job, name].join('/')
}

/** The service turns a thumbnail with its picture and keeps it under this name. */
export const thumbnailName = (picture: string): string => picture.replace(/\|(obs|ast)\|/, '|thm|')
