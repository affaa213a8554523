/** A write that stands when the call returns: nobody waits for it, and the store tells when the device kept nothing. */
export const started = (write: Promise<unknown>): void => void write.catch(() => undefined)
