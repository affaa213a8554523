import { imageSize, isJPEG } from '../images.ts'

/** Lays red, green and blue with their opacity on white paper, in the calculator language of PDF. */
export const onWhite = `{ ${'dup 3 -1 roll 1 sub mul 1 add 4 1 roll '.repeat(3)}pop }`

/** Bytes of a pixel, by a PNG's colour type. */
const channels: Readonly<Record<number, number>> = { 2: 3, 6: 4 }

/** What a canvas writes: JPEG, or PNG of 8 bits in true colour and not interlaced. */
export const canBeSet = (bytes: Buffer): boolean =>
  isJPEG(bytes) ||
  (imageSize(bytes) !== undefined && bytes[24] === 8 && (bytes[25] ?? 0) in channels && bytes[28] === 0)

function pixelsOf(png: Buffer): Buffer {
  const parts: Buffer[] = []
  for (let at = 8; at + 8 <= png.length; at += png.readUInt32BE(at) + 12)
    if (png.toString('latin1', at + 4, at + 8) === 'IDAT')
      parts.push(png.subarray(at + 8, at + 8 + png.readUInt32BE(at)))
  return Buffer.concat(parts)
}

/** PDF reads both formats as they are packed. `blend` is the number of the object that holds `onWhite`. */
export function imageObject(bytes: Buffer, blend: number): [about: string, stream: Buffer] {
  const { width = 1, height = 1 } = imageSize(bytes) ?? {}
  const colours = isJPEG(bytes) ? 3 : channels[bytes[25] ?? 0]
  const space = colours === 4 ? `[/DeviceN [/R /G /B /A] /DeviceRGB ${blend} 0 R]` : '/DeviceRGB'
  const [filter, stream] = isJPEG(bytes)
    ? ['/DCTDecode', bytes]
    : [`/FlateDecode /DecodeParms << /Predictor 15 /Colors ${colours} /Columns ${width} >>`, pixelsOf(bytes)]
  const about = `/Type /XObject /Subtype /Image /Width ${width} /Height ${height} /BitsPerComponent 8`
  return [`<< ${about} /ColorSpace ${space} /Filter ${filter} /Length ${stream.length} >>`, stream]
}
