import type { RadioEvent } from '../radio.ts'
import type { RadioClient } from '../radio-client.ts'
import type { PageCall, PageMessage } from '../server/page-radios.ts'

interface Waiting {
  done: (value: never) => void
  fail: (error: Error) => void
}

/** For the world that the server holds. The page connects with its first call. */
export function remoteRadio(): RadioClient {
  const listeners = new Set<(event: RadioEvent) => void>()
  const waiting = new Map<number, Waiting>()
  let connected: Promise<string> | undefined
  let count = 0

  const connect = (): Promise<string> =>
    new Promise((resolve) => {
      const events = new EventSource('/testers/events')
      events.onmessage = ({ data }) => {
        const message: PageMessage = JSON.parse(data)
        if ('page' in message) resolve(message.page)
        else if ('event' in message) for (const listener of listeners) listener(message.event)
        else {
          const { call, value, error } = message
          if (error === undefined) waiting.get(call)?.done(value as never)
          else waiting.get(call)?.fail(new Error(error))
          waiting.delete(call)
        }
      }
    })

  return {
    listen: (listener) => void listeners.add(listener),
    async call(name, ...args) {
      connected ??= connect()
      const page = await connected
      count += 1
      const body: PageCall = { page, call: count, name, args }
      const answer = new Promise<never>((done, fail) => waiting.set(count, { done, fail }))
      // The answer can come before the request ends. Awaited only then, a refusal would count as an uncaught error.
      const [value] = await Promise.all([
        answer,
        fetch('/testers/call', { method: 'POST', body: JSON.stringify(body) }),
      ])
      return value
    },
  }
}
