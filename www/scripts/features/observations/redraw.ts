import { refreshBlock } from '#shell'

let isWaiting = false

/** Draws the open block again, once for all changes that are made together. */
export function redraw(): void {
  if (isWaiting) return
  isWaiting = true
  setTimeout(() => {
    isWaiting = false
    refreshBlock()
  })
}
