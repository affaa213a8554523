import { inflateSync } from 'node:zlib'

/** Reads a picture's size from its first bytes; nothing for other kinds than PNG and JPEG. */
function imageSize(bytes: Buffer): { width: number; height: number } | undefined {
  if (bytes.length > 24 && bytes.readUInt32BE(0) === 0x89504e47)
    return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) }
  if (!isJPEG(bytes)) return
  let at = 2
  while (at + 9 < bytes.length && bytes[at] === 0xff) {
    const marker = bytes.readUInt8(at + 1)
    // Start-of-frame markers but those for tables (C4, C8, CC).
    if (marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker))
      return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) }
    at += 2 + bytes.readUInt16BE(at + 2)
  }
  return
}

/** Whether the picture can be unpacked: one that was cut off on its way would spoil the report that shows it. */
export function isWhole(bytes: Buffer): boolean {
  if (!imageSize(bytes)) return false
  if (isJPEG(bytes)) return true
  const packed: Buffer[] = []
  for (let at = 8; at + 8 <= bytes.length; at += bytes.readUInt32BE(at) + 12) {
    const kind = bytes.toString('latin1', at + 4, at + 8)
    if (kind === 'IDAT') packed.push(bytes.subarray(at + 8, at + 8 + bytes.readUInt32BE(at)))
    if (kind === 'IEND') return unpacks(Buffer.concat(packed))
  }
  return false
}

function unpacks(packed: Buffer): boolean {
  try {
    return inflateSync(packed).length > 0
  } catch {
    return false
  }
}

const isJPEG = (bytes: Buffer): boolean => bytes.length > 4 && bytes.readUInt16BE(0) === 0xffd8

/** A drawing that shows the stored picture turned: the original stays as it is. The angle counts to the left. */
export function turned(type: string, bytes: Buffer, angle: number): Buffer | undefined {
  const size = imageSize(bytes)
  if (!size) return
  const { width, height } = size
  const [w, h] = angle % 180 ? [height, width] : [width, height]
  const href = `data:${type.replace(/[^\w/+.-]/g, '')};base64,${bytes.toString('base64')}`
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">` +
      `<image href="${href}" width="${width}" height="${height}" ` +
      `transform="translate(${w / 2} ${h / 2}) rotate(${-angle}) translate(${-width / 2} ${-height / 2})"/></svg>`,
  )
}

/** Name of a stored file: owner, kind, angle and file name. */
export function withAngle(blobName: string, angle: number): string {
  const [owner = '', kind = '', , ...file] = blobName.split('|')
  return [owner, kind, angle, ...file].join('|')
}
export const angleOf = (blobName: string): number => Number(blobName.split('|')[2]) || 0
export const angles = [0, 90, 180, 270]
