/** One POST that always settles, whatever the network does. */
import { type LongText, receive } from './long-text.ts'

export interface Reply {
  /** 0 when no answer arrived. */
  status: number
  /** The reason phrase; without one "error", "timeout" or "abort". */
  statusText: string
  responseText: string
  answered: boolean
  /** Rows of a large table that were read while the text arrived; it lacks them. */
  taken?: Omit<LongText, 'text'>
}

export interface Post {
  address: string
  headers: Record<string, string>
  body: string | Blob
  timeout: number
  /** Sent while the page unloads: the request outlives the page. */
  outlivesPage: boolean
}

/** Browsers refuse more than 64 KiB in all from a page that is going. */
const unloadLimit = 60_000

const words: Record<string, string> = { TimeoutError: 'timeout', AbortError: 'abort' }

/** The body in the parts in which it arrives. */
async function* partsOf({ body }: Response): AsyncGenerator<string> {
  const reader = body?.getReader()
  const decoder = new TextDecoder()
  for (let part = await reader?.read(); part && !part.done; part = await reader?.read())
    yield decoder.decode(part.value, { stream: true })
  yield decoder.decode()
}

export async function post({ address, headers, body, timeout, outlivesPage }: Post): Promise<Reply> {
  try {
    const response = await fetch(address, {
      method: 'POST',
      headers,
      body,
      cache: 'no-store',
      signal: AbortSignal.timeout(timeout),
      keepalive: outlivesPage && typeof body === 'string' && body.length < unloadLimit,
    })
    const { text, ...taken } = await receive(partsOf(response))
    return {
      status: response.status,
      // HTTP/2 has no reason phrase.
      statusText: response.statusText || (response.ok ? 'OK' : 'error'),
      responseText: text,
      answered: true,
      taken,
    }
  } catch (error) {
    const statusText = words[error instanceof Error ? error.name : ''] ?? 'error'
    return { status: 0, statusText, responseText: '', answered: false }
  }
}
