import type { ClassicLink } from '#platform'
import { setStatus } from '#shell'

const encoder = new TextEncoder()

/** The older testers are asked with single letters. The user is told of one that did not get through. */
export async function sendRequest(link: ClassicLink, letter: string): Promise<void> {
  try {
    await link.write(encoder.encode(letter))
  } catch (error) {
    setStatus(`WRITE ERROR: ${error}`, 5000)
    throw error
  }
}
