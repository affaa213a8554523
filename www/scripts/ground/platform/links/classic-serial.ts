/** The serial link of classic Bluetooth, which the app build has a plugin of its own for (native/classic-serial). */
import type { PluginListenerHandle } from '@capacitor/core'
import { getAppShellPlatform } from '../shell.ts'
import { asPort } from './link-error.ts'
import type { FoundDevice } from './low-energy.ts'

/** An open link. What arrives before a reader is set is kept for it; a new reader replaces the one before. */
export interface ClassicLink {
  readonly id: string
  /** Lines with the line feed that ends them, decoded as UTF-8. */
  readLines(received: (line: string) => void): void
  /** Bytes as they come, cut anywhere. */
  readBytes(received: (bytes: Uint8Array) => void): void
  write(bytes: Uint8Array): Promise<void>
  /** Ends the link without a call of `lost`. Never rejects. */
  disconnect(): Promise<void>
}

/** In the Android app only. It holds one link at a time. */
interface ClassicSerial {
  isOffered(): boolean
  /** The devices that the user has paired in the system's settings. */
  paired(): Promise<FoundDevice[]>
  /** Ends an open link first. `lost` runs once when the link breaks, not after a disconnect that the app asked for. */
  connect(id: string, lost: () => void): Promise<ClassicLink>
  link(): ClassicLink | undefined
}

/** Bytes cross the web view's bridge as Base64 text. */
interface Plugin {
  paired(): Promise<{ devices: FoundDevice[] }>
  connect(options: { id: string }): Promise<void>
  write(options: { data: string }): Promise<void>
  disconnect(): Promise<void>
  addListener(event: 'received', listener: (news: { data: string }) => void): Promise<PluginListenerHandle>
  addListener(event: 'lost', listener: () => void): Promise<PluginListenerHandle>
}

interface OpenLink {
  link: ClassicLink
  take: (bytes: Uint8Array) => void
  lost: () => void
}

let current: OpenLink | undefined
let loaded: Promise<{ plugin: Plugin }> | undefined

async function load(): Promise<{ plugin: Plugin }> {
  const { registerPlugin } = await import('@capacitor/core')
  const plugin = registerPlugin<Plugin>('ClassicSerial')
  await plugin.addListener('received', ({ data }) => {
    current?.take(Uint8Array.from(atob(data), (character) => character.charCodeAt(0)))
  })
  await plugin.addListener('lost', () => {
    const ended = current
    current = undefined
    ended?.lost()
  })
  // In an object, as the plugin answers to every name and would pass for a promise.
  return { plugin }
}

const ready = (): Promise<{ plugin: Plugin }> => {
  loaded ??= load()
  return loaded
}

function lineReader(received: (line: string) => void): (bytes: Uint8Array) => void {
  const decoder = new TextDecoder()
  let rest = ''
  return (bytes) => {
    const lines = (rest + decoder.decode(bytes, { stream: true })).split(/(?<=\n)/)
    rest = lines.at(-1)?.endsWith('\n') ? '' : (lines.pop() ?? '')
    for (const line of lines) received(line)
  }
}

function openLink(plugin: Plugin, id: string, lost: () => void): OpenLink {
  let reader: ((bytes: Uint8Array) => void) | undefined
  let kept: Uint8Array[] = []
  const readBytes = (received: (bytes: Uint8Array) => void): void => {
    reader = received
    const waiting = kept
    kept = []
    for (const bytes of waiting) received(bytes)
  }
  const link: ClassicLink = {
    id,
    readBytes,
    readLines: (received) => readBytes(lineReader(received)),
    write: (bytes) => asPort(() => plugin.write({ data: btoa(String.fromCharCode(...bytes)) })),
    async disconnect() {
      if (current?.link !== link) return
      current = undefined
      await plugin.disconnect().catch(() => {})
    },
  }
  return { link, lost, take: (bytes) => (reader ? reader(bytes) : void kept.push(bytes)) }
}

async function connect(id: string, lost: () => void): Promise<ClassicLink> {
  const { plugin } = await ready()
  current = undefined
  await plugin.connect({ id })
  current = openLink(plugin, id, lost)
  return current.link
}

export const classicSerial: ClassicSerial = {
  isOffered: () => getAppShellPlatform() === 'android',
  paired: () => asPort(async () => (await (await ready()).plugin.paired()).devices),
  connect: (id, lost) => asPort(() => connect(id, lost)),
  link: () => current?.link,
}
