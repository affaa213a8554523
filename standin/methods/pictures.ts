import type { Row } from '#engines/sync/answers.ts'
import { angleOf, angles, turned, withAngle } from '../images.ts'
import type { Call, Methods } from '../service.ts'
import { openJob } from '../sync/answer.ts'
import { isViewer, sightOf } from '../sync/members.ts'
import { tableOf } from '../sync/tables.ts'
import { isOfUser, mayChangeFile, ownerOf } from './file-rights.ts'
import { changeSignature, signatureOwner } from './signatures.ts'

/** A turned picture and its thumbnail lie in two containers under names that differ in the kind. */
const thumbnails: Partial<Record<string, string>> = { images: 'obsthumbs', assetimages: 'assetthumbs' }
const thumbnailName = (blobName: string): string => blobName.replace(/\|(obs|ast)\|/, '|thm|')

/** The service's copy of the record that a file belongs to. The device has cleared its own copy, which told the file's name. */
function recordOf(call: Call): Row | undefined {
  if (isOfUser(call)) return signatureOwner(call, 'gDeleteID')
  const table = tableOf(call.value('iTable'))
  const job = openJob(call.books, call.user, call.id('iInspection') ?? call.id('iDeleteID'))
  if (table.sTableType === 'inspection' && job === undefined) return
  const { rows } = call.books.shelf(table, job)
  const row = rows.get(call.text('gDeleteID')) ?? (call.id('iDeleteID') === null ? undefined : [...rows.values()][0])
  return row && sightOf(call.books, table, call.user)(row) ? row : undefined
}

/**
 * Names of the record's files. A copied job names the files of the first one, and a user can write any name into his
 * own records: a file goes only with the record, job or user that its name begins with.
 */
function filesOf(call: Call, record: Row): string[] {
  const ids = [call.text('gDeleteID'), call.text('iDeleteID'), record.privateUserID].filter(Boolean)
  return Object.values(record).filter(
    (value): value is string => typeof value === 'string' && ids.includes(value.split('|')[0]),
  )
}

export const pictureMethods: Methods = {
  DeleteBlob: (call) => {
    const { blobs } = call.service
    const container = call.text('sContainer')
    const owner = ownerOf(call, 'gDeleteID')
    const record = recordOf(call)
    if (isViewer(call.user) || !blobs.isShown(container) || !owner || !record) return false
    const names = filesOf(call, record).flatMap((name) => angles.map((angle) => withAngle(name, angle)))
    for (const place of [container, thumbnails[container] ?? container])
      for (const name of names) if (mayChangeFile(call, place, name, owner)) blobs.remove(place, name)
    changeSignature(call, 'gDeleteID', {
      sigImageFile: '',
      sigImageFileOrig: '',
      sigImage_Size: 0,
      sigImage_Type: '',
    })
    return true
  },

  RotateBlob: (call) => {
    const { blobs } = call.service
    const container = call.text('sContainer')
    const name = call.text('blobFileName')
    const angle = (angleOf(name) + Number(call.text('sAngle')) + 360) % 360
    const owner = ownerOf(call, 'gRotateID')
    if (isViewer(call.user) || !angles.includes(angle) || !blobs.get(container, withAngle(name, 0))) return null
    if (!owner || !mayChangeFile(call, container, withAngle(name, 0), owner)) return null
    const turn = (place: string, original: string): void => {
      const straight = withAngle(original, 0)
      const file = blobs.get(place, straight)
      const bytes = file && angle && turned(file.type, file.bytes, angle)
      if (bytes)
        blobs.put(
          place,
          withAngle(original, angle),
          { type: 'image/svg+xml', bytes },
          blobs.ownerOf(place, straight) ?? owner,
        )
    }
    turn(container, name)
    const small = thumbnails[container]
    if (small) turn(small, thumbnailName(name))
    const blobFileName = withAngle(name, angle)
    changeSignature(call, 'gRotateID', { sigImageFile: blobFileName, sigImage_Size: 0, sigImage_Type: '' })
    return JSON.stringify([{ sImg: call.text('sImg'), blobFileName, container }])
  },
}
