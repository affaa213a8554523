import { errAlert } from '#texts'
import { Stopped } from '../failure.ts'

export type Drawable = HTMLImageElement | HTMLCanvasElement

interface Size {
  width: number
  height: number
}

/** Keeps the proportions and never enlarges. */
export function fitted({ width, height }: Size, limit: number): Size {
  const longer = Math.max(width, height, limit)
  const side = (length: number): number => Math.max(1, Math.floor((length * limit) / longer))
  return { width: side(width), height: side(height) }
}

export function surface({ width, height }: Size): CanvasRenderingContext2D {
  const context = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d')
  if (!context) throw new Stopped(errAlert.csAlertReadError)
  context.imageSmoothingQuality = 'high'
  return context
}

/** A data URL of the media type, or of PNG where the browser cannot write that type. */
export function scaled(image: Drawable, limit: number, type: string): string {
  const size = fitted(image, limit)
  const context = surface(size)
  context.drawImage(image, 0, 0, size.width, size.height)
  return context.canvas.toDataURL(type)
}

export const decoded = (dataURL: string): Promise<HTMLImageElement> =>
  new Promise((resolve, reject) => {
    const image = new Image()
    image.onload = () => resolve(image)
    image.onerror = () => reject(new Stopped(errAlert.csAlertReadError))
    image.src = dataURL
  })
