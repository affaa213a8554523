/**
 * Gives the path of the test browser, or throws without one.
 */
export function chromium(): string
