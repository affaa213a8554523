import { Radio, type RadioEvent } from './radio.ts'
import type { World } from './world.ts'

type Calls = Omit<Radio, 'notify' | 'end'>
type Call = keyof Calls

/** The radio as a page uses it. It may be in another process, so every answer comes later. */
export interface RadioClient {
  call<Name extends Call>(name: Name, ...args: Parameters<Calls[Name]>): Promise<ReturnType<Calls[Name]>>
  listen(listener: (event: RadioEvent) => void): void
}

const calls: readonly string[] = [
  'bluetooth',
  'devices',
  'connected',
  'connect',
  'subscribe',
  'write',
  'setUpCable',
  'disconnect',
] satisfies Call[]

/** Runs a call that may come from a page. */
export function answerCall(radio: Radio, name: string, args: unknown[]): unknown {
  if (!calls.includes(name)) throw new Error(`No call: ${name}`)
  return (radio[name as Call] as (...args: unknown[]) => unknown)(...args)
}

/** For a world in the same process. */
export function radioIn(world: World): RadioClient {
  const listeners = new Set<(event: RadioEvent) => void>()
  const radio = new Radio(world, (event) => {
    for (const listener of listeners) listener(event)
  })
  return {
    call: async (name, ...args) => answerCall(radio, name, args) as never,
    listen: (listener) => void listeners.add(listener),
  }
}
