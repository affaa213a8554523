import { tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { importContacts } from '../contact-import.ts'
import type { Blob } from '../disk.ts'
import { angleOf, angles, turned, withAngle } from '../images.ts'
import { ownContact } from '../own-contact.ts'
import type { Call, Methods } from '../service.ts'
import { openJob } from '../sync/answer.ts'
import { tableOf } from '../sync/tables.ts'

/** The app's slice length, in characters. */
const sliceLength = 1024 * 1024
const slicesAllowed = 64

/** Slices of files on their way, by sender, container and name. */
const arriving = new Map<string, string[]>()

/** Answers of finished imports, for an app that gave up waiting for its commit. */
const imported = new Map<string, unknown>()

const slot = (call: Call): string => [call.user.userID, call.text('sContainer'), call.text('blobFileName')].join('\n')

/**
 * A slice says not which one it is. A data URL's head, or a slice after a short one, begins the file anew.
 * A full one lacks a unit where it would have ended inside a character.
 */
const begins = (slice: string, last: string | undefined): boolean =>
  last === undefined || last.length < sliceLength - 1 || slice.startsWith('data:')

function fileOf(text: string, type: string): Blob {
  const [, declared, data] = /^data:([^;,]*)[^,]*;base64,(.*)$/s.exec(text) ?? []
  if (data === undefined) return { type: type || 'text/plain', bytes: Buffer.from(text, 'utf8') }
  return { type: declared || type, bytes: Buffer.from(data, 'base64') }
}

const contacts = tableOf(tableIdent.ciMasterPersonTable)

function signatureOwner(call: Call, userID: string): Row | undefined {
  const owner = call.service.accounts.user(userID)
  if (!owner || !call.mayManage(owner.companyID)) return
  return ownContact(call.service.books(owner.companyID), 'privateUserID', userID)
}

/** Pages for administrators show signatures of users whose contact their device does not hold: it is changed here. */
function changeSignature(call: Call, userID: string, changes: Row): void {
  const contact = call.flag('bGetPrivatePersonRecordFromUserID') && signatureOwner(call, userID)
  const owner = call.service.accounts.user(userID)
  if (!contact || !owner) return
  const books = call.service.books(owner.companyID)
  books.turn(contacts)
  books.put(contacts, { ...contact, ...changes })
}

export const sliceMethods: Methods = {
  UploadFileSlice: (call) => {
    const slice = call.text('upSlice')
    if (!call.service.blobs.has(call.text('sContainer'))) return 'The service does not keep files of this kind.'
    if (slice.length > sliceLength) return 'A part of the file is too large.'
    const kept = arriving.get(slot(call)) ?? []
    const slices = begins(slice, kept.at(-1)) ? [slice] : [...kept, slice]
    if (slices.length > slicesAllowed) return 'The file is too large.'
    arriving.set(slot(call), slices)
    return 'OK'
  },

  UploadFileV42: (call) => {
    const blobFileName = call.text('blobFileName')
    const container = call.text('sContainer')
    const text = (arriving.get(slot(call)) ?? []).join('')
    arriving.delete(slot(call))
    if (!call.service.blobs.has(container)) return { value: 'The service does not keep files of this kind.' }
    const file = fileOf(text, call.text('upFileType'))
    call.service.blobs.put(container, blobFileName, file)
    const recordID = call.value('gUploadID') ?? call.value('iUploadID') ?? null
    const answer = { fileName: call.text('fileName'), blobFileName, size: file.bytes.length, type: file.type, recordID }
    if (container === 'csv') {
      const result = { ...answer, value: importContacts(call.books, call.user, text) }
      imported.set(blobFileName, result)
      return result
    }
    if (container === 'velmora') return { ...answer, value: 'This service does not read job files of other makers.' }
    if (container === 'signatures')
      changeSignature(call, call.text('gUploadID'), {
        sigImageFile: blobFileName,
        sigImageFileOrig: answer.fileName,
        sigImage_Size: answer.size,
        sigImage_Type: answer.type,
      })
    return { ...answer, value: 'OK' }
  },

  CheckImportComplete: (call) => imported.get(call.text('blobFileName')) ?? 'Fail',
}

/** A turned picture and its thumbnail lie in two containers under names that differ in the kind. */
const thumbnails: Record<string, string> = { images: 'obsthumbs', assetimages: 'assetthumbs' }
const thumbnailName = (blobName: string): string => blobName.replace(/\|(obs|ast)\|/, '|thm|')

/** The service's copy of the record that a file belongs to. The device has cleared its own copy, which told the file's name. */
function ownerOf(call: Call): Row | undefined {
  if (call.flag('bGetPrivatePersonRecordFromUserID')) return signatureOwner(call, call.text('gDeleteID'))
  const table = tableOf(call.value('iTable'))
  const job = openJob(call.books, call.user, call.id('iInspection') ?? call.id('iDeleteID'))
  if (table.sTableType === 'inspection' && job === undefined) return
  const { rows } = call.books.shelf(table, job)
  return rows.get(call.text('gDeleteID')) ?? (call.id('iDeleteID') === null ? undefined : [...rows.values()][0])
}

export const pictureMethods: Methods = {
  DeleteBlob: (call) => {
    const container = call.text('sContainer')
    const names = Object.values(ownerOf(call) ?? {}).filter((value) => typeof value === 'string' && value.includes('|'))
    for (const place of [container, thumbnails[container]])
      for (const name of names)
        if (place) for (const angle of angles) call.service.blobs.remove(place, withAngle(name as string, angle))
    if (container === 'signatures')
      changeSignature(call, call.text('gDeleteID'), {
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
    const turn = (place: string, original: string): void => {
      const file = blobs.get(place, withAngle(original, 0))
      const drawing = file && angle && turned(file.type, file.bytes, angle)
      if (drawing) blobs.put(place, withAngle(original, angle), { type: 'image/svg+xml', bytes: drawing })
    }
    if (!angles.includes(angle) || !blobs.get(container, withAngle(name, 0))) return null
    turn(container, name)
    const small = thumbnails[container]
    if (small) turn(small, thumbnailName(name))
    const blobFileName = withAngle(name, angle)
    if (container === 'signatures')
      changeSignature(call, call.text('gRotateID'), { sigImageFile: blobFileName, sigImage_Size: 0, sigImage_Type: '' })
    return JSON.stringify([{ sImg: call.text('sImg'), blobFileName, container }])
  },
}
