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

/** Another dialog opens: what the last one was filled in for may still be on its way. */
export function mayMakeAgain(): void {
  running = undefined
}
