import { csUserRoleAccountManager, csUserRoleAddressManager } from '#config'
import { importContacts } from '../contact-import.ts'
import type { Blob, BlobOwner } from '../disk.ts'
import type { Call, Methods } from '../service.ts'
import { isViewer, refusals } from '../sync/members.ts'
import { mayChangeFile, ownerOf } from './file-rights.ts'
import { changeSignature } from './signatures.ts'

/** The app's slice length, in characters. */
const sliceLength = 1024 * 1024
const slicesAllowed = 64

/** Slices of files on their way, by sender, container and name. */
const arriving = new Map<string, string[]>()
/** An app sends one file after the other; what it gave up must not stay for ever. */
const filesOfSender = 4

/** Answers of finished imports, for an app that gave up waiting for its commit. */
const imported = new Map<string, unknown>()

const slot = (call: Call): string => [call.user.userID, call.text('sContainer'), call.text('blobFileName')].join('\n')
const importKey = (call: Call): string => `${call.company.companyID} ${call.text('blobFileName')}`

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

/** Whose the file will be, or why the service does not take it. */
function admit(call: Call): BlobOwner | string {
  const { blobs } = call.service
  const container = call.text('sContainer')
  if (isViewer(call.user)) return refusals.viewer
  if (container === 'csv' && !call.has(csUserRoleAccountManager, csUserRoleAddressManager)) return refusals.contacts
  if (blobs.isFiled(container)) return { companyID: call.company.companyID }
  if (!blobs.isShown(container)) return 'The service does not keep files of this kind.'
  const owner = ownerOf(call, 'gUploadID')
  return owner && mayChangeFile(call, container, call.text('blobFileName'), owner) ? owner : refusals.stranger
}

export const sliceMethods: Methods = {
  UploadFileSlice: (call) => {
    const slice = call.text('upSlice')
    const owner = admit(call)
    if (typeof owner === 'string') return owner
    if (slice.length > sliceLength) return 'A part of the file is too large.'
    const kept = arriving.get(slot(call)) ?? []
    const slices = begins(slice, kept.at(-1)) ? [slice] : [...kept, slice]
    if (slices.length > slicesAllowed) return 'The file is too large.'
    arriving.set(slot(call), slices)
    const ofSender = [...arriving.keys()].filter((key) => key.startsWith(`${call.user.userID}\n`))
    for (const key of ofSender.slice(0, -filesOfSender)) arriving.delete(key)
    return 'OK'
  },

  UploadFileV42: (call) => {
    const { blobs } = call.service
    const blobFileName = call.text('blobFileName')
    const container = call.text('sContainer')
    const text = (arriving.get(slot(call)) ?? []).join('')
    arriving.delete(slot(call))
    const owner = admit(call)
    if (typeof owner === 'string') return { value: owner }
    const file = fileOf(text, call.text('upFileType'))
    if (blobs.isFiled(container)) blobs.file(owner.companyID, container, blobFileName, file.bytes)
    else blobs.put(container, blobFileName, file, owner)
    const recordID = call.value('gUploadID') ?? call.value('iUploadID') ?? null
    const answer = { fileName: call.text('fileName'), blobFileName, size: file.bytes.length, type: file.type, recordID }
    if (container === 'csv' || container === 'velmora') {
      // A file of jobs is kept as it is: only the real service makes jobs of it.
      const result = { ...answer, value: container === 'csv' ? importContacts(call.books, call.user, text) : 'OK' }
      imported.set(importKey(call), result)
      return result
    }
    changeSignature(call, 'gUploadID', {
      sigImageFile: blobFileName,
      sigImageFileOrig: answer.fileName,
      sigImage_Size: answer.size,
      sigImage_Type: answer.type,
    })
    return { ...answer, value: 'OK' }
  },

  CheckImportComplete: (call) => imported.get(importKey(call)) ?? 'Fail',
}
