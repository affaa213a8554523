import type { ServerResponse } from 'node:http'
import { setTimeout as wait } from 'node:timers/promises'
import { expect, it, vi } from 'vitest'
import { W3, World } from '../index.ts'
import { PageRadios } from '../server/page-radios.ts'
import { remoteRadio } from './remote-radio.ts'

it('hands a refusal to the caller, also when it comes before the request has ended', async () => {
  const radios = new PageRadios(new World(new W3()))
  class Events {
    onmessage = (_: { data: string }): void => {}
    constructor() {
      const write = (text: string): void => this.onmessage({ data: text.slice('data: '.length) })
      // Opens a microtask later, when the client has put its own handler in `onmessage`.
      queueMicrotask(() => radios.open({ writeHead() {}, on() {}, write } as unknown as ServerResponse))
    }
  }
  vi.stubGlobal('EventSource', Events)
  vi.stubGlobal('fetch', async (_: string, { body }: { body: string }) => {
    radios.answer(JSON.parse(body))
    // Holds the request open for 20 ms after the answer, so the refusal arrives first.
    await wait(20)
  })
  const uncaught = vi.fn()
  // Notes a rejection that nobody handles in that time, which the awaited call alone would not
  // reveal.
  process.once('unhandledRejection', uncaught)
  await expect(remoteRadio().call('write', 'gone', [1])).rejects.toThrow('The device is not connected')
  process.off('unhandledRejection', uncaught)
  expect(uncaught).not.toHaveBeenCalled()
  vi.unstubAllGlobals()
})
