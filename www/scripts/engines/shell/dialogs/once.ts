let running: Promise<void> | undefined

/** Makes what a dialog was filled in for: a second tap or Enter makes nothing while the first one is being obeyed. */
export const once =
  (make: () => Promise<void>): (() => Promise<void>) =>
  async () => {
    if (running) return
    const own = make()
    running = own
    await own.finally(() => {
      if (running === own) running = undefined
    })
  }

/** The dialog's own parts stand again. A question that led back to them has ended what had asked it. */
export function mayMakeAgain(): void {
  running = undefined
}
