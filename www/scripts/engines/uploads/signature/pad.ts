/** `<signature-pad>`: a place to sign with a finger, a pen or the mouse. It is ready wherever it is put. */
import type Pen from 'signature_pad'

/** In pixels, as reports print it, whatever its size on the screen. */
const size = { width: 760, height: 250 }
/** Thinnest and thickest line, in pixels of the drawing. */
const line = { min: 1.5, max: 4.5 }

interface Pad extends HTMLElement {
  readonly canvas: HTMLCanvasElement
  isEmpty(): boolean
  clear(): void
}

/** The pen counts in pixels of the screen, which may have been turned since the last stroke. */
function followScreen(pen: Pen, canvas: HTMLCanvasElement): void {
  const scale = canvas.width / canvas.getBoundingClientRect().width
  canvas.getContext('2d')?.setTransform(scale, 0, 0, scale, 0, 0)
  pen.minWidth = line.min / scale
  pen.maxWidth = line.max / scale
}

export function defineSignaturePad(): void {
  if (customElements.get('signature-pad')) return
  customElements.define(
    'signature-pad',
    class extends HTMLElement implements Pad {
      readonly canvas = Object.assign(document.createElement('canvas'), size)
      private pen: Pen | undefined

      async connectedCallback(): Promise<void> {
        // Without a signal the pen may not come; nothing could be saved then either.
        const library = await import('signature_pad').catch(() => undefined)
        if (!library || this.pen) return
        const pen = new library.default(this.canvas)
        pen.addEventListener('beginStroke', () => followScreen(pen, this.canvas))
        this.pen = pen
        this.append(this.canvas)
      }

      isEmpty(): boolean {
        return this.pen?.isEmpty() ?? true
      }

      clear(): void {
        this.canvas.getContext('2d')?.resetTransform()
        this.pen?.clear()
      }
    },
  )
}

export const padIn = (place: Element | null): Pad | null | undefined => place?.querySelector<Pad>('signature-pad')
export const padBeside = (control: Element): Pad | null | undefined => padIn(control.closest('.signing'))
