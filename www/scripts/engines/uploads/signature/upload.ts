import { getDateTimeStamp } from '#base'
import { phrases } from '#texts'
import { attempt, Stopped } from '../failure.ts'
import { surface } from '../send/pictures.ts'
import { storedFiles } from '../stored/files.ts'
import { settingsFor, uploadImage } from '../stored/keep.ts'
import { placeOf } from '../stored/place.ts'
import { untilArrived } from '../under-way.ts'
import { named, prepareUpload } from '../upload.ts'
import { padBeside, padIn } from './pad.ts'

/** A copy in which all that was not drawn on is white. */
function onWhite(drawing: HTMLCanvasElement): HTMLCanvasElement {
  const context = surface(drawing)
  context.drawImage(drawing, 0, 0)
  const pixels = context.getImageData(0, 0, drawing.width, drawing.height)
  for (let at = 0; at < pixels.data.length; at += 4) if (pixels.data[at + 3] === 0) pixels.data.fill(255, at, at + 4)
  context.putImageData(pixels, 0, 0)
  return context.canvas
}

/** The drawing stays on the pad until it is stored. */
export async function uploadSignatureDrawing(cnt: Element): Promise<void> {
  const pad = padBeside(cnt)
  if (!pad) return
  await attempt('uploadSignatureDrawing', async () => {
    // A second press would put a blank in the place of the signature.
    if (pad.isEmpty()) throw new Stopped(phrases.DrawSignatureFirst)
    const image = onWhite(pad.canvas)
    const place = placeOf(storedFiles.ds, cnt)
    const fileName = `signature${getDateTimeStamp().replace(/[: ]/g, '')}.png`
    await untilArrived(place, fileName, async (upload) => {
      await prepareUpload(cnt, 'sig', 'Signature - upload drawn image')
      const settings = settingsFor(place, { sType: 'sig', selectedFile: { type: 'image' }, upload })
      return uploadImage(place, named(settings, fileName), image)
    })
    pad.clear()
  })
}

/** Whoever goes on without the save button has signed all the same. False: the drawing was not stored, he knows why. */
export async function keepSignature(place: Element): Promise<boolean> {
  const pad = padIn(place)
  if (!pad || pad.isEmpty()) return true
  await uploadSignatureDrawing(pad)
  return pad.isEmpty()
}
