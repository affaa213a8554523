/*
 * Carries calls to the server by POST and takes their answers, together with news, from one event
 * stream. The first call opens the stream and waits for the visitor id that the server sends;
 * later calls share it. Each call has a number, by which its answer finds the waiting promise.
 */
import type { Air } from '../air.ts'
import type { News } from '../radio.ts'
import type { PageCall, PageMessage } from '../server/visitors.ts'

interface Waiting {
  done: (value: never) => void
  fail: (error: Error) => void
}

/** The air of the world that the server holds. The page joins it with its first call. */
export function farAir(): Air {
  const listeners = new Set<(news: News) => void>()
  const waiting = new Map<number, Waiting>()
  let joined: Promise<string> | undefined
  let count = 0

  const join = (): Promise<string> =>
    new Promise((welcome) => {
      const events = new EventSource('/testers/air')
      events.onmessage = ({ data }) => {
        const message: PageMessage = JSON.parse(data)
        if ('visitor' in message) welcome(message.visitor)
        else if ('news' in message) for (const listener of listeners) listener(message.news)
        else {
          const { call, value, error } = message
          if (error === undefined) waiting.get(call)?.done(value as never)
          else waiting.get(call)?.fail(new Error(error))
          waiting.delete(call)
        }
      }
    })

  return {
    hear: (listener) => void listeners.add(listener),
    async call(name, ...args) {
      // Stores the promise and not the id, so calls made before the welcome share one stream.
      joined ??= join()
      const visitor = await joined
      count += 1
      const body: PageCall = { visitor, call: count, name, args }
      // Entered before the request goes out, because the answer takes the other way and may arrive
      // before `fetch` ends.
      const answer = new Promise<never>((done, fail) => waiting.set(count, { done, fail }))
      await fetch('/testers/call', { method: 'POST', body: JSON.stringify(body) })
      return answer
    },
  }
}
