import { type News, Radio } from './radio.ts'
import type { World } from './world.ts'

type Calls = Omit<Radio, 'hear' | 'end'>
export type Call = keyof Calls

/** A radio as a page sees it, which may be in another process: every answer comes later. */
export interface Air {
  call<Name extends Call>(name: Name, ...args: Parameters<Calls[Name]>): Promise<ReturnType<Calls[Name]>>
  hear(listener: (news: News) => void): void
}

const calls: readonly string[] = [
  'bluetooth',
  'around',
  'connected',
  'connect',
  'subscribe',
  'write',
  'cable',
  'disconnect',
] satisfies Call[]

/** Runs a call that may come from a page. */
export function answerCall(radio: Radio, name: string, args: unknown[]): unknown {
  if (!calls.includes(name)) throw new Error(`No call: ${name}`)
  return (radio[name as Call] as (...args: unknown[]) => unknown)(...args)
}

/** The air of a world in the same process. */
export function airOf(world: World): Air {
  const listeners = new Set<(news: News) => void>()
  const radio = new Radio(world, (news) => {
    for (const listener of listeners) listener(news)
  })
  return {
    call: async (name, ...args) => answerCall(radio, name, args) as never,
    hear: (listener) => void listeners.add(listener),
  }
}
