/** The bridge between the app's web view and its native plugins, as far as the testers need it. */
import type { RadioClient } from '../radio-client.ts'
import { type AppBuild, appBluetooth, appDevice } from './app-bluetooth.ts'
import { appSerial } from './app-serial.ts'
import type { Plugin } from './plugin.ts'

interface Listener {
  plugin: string
  eventName: string
  callback: (data?: object) => void
}

interface Header {
  name: string
  methods: { name: string; rtype: string }[]
}

export interface Bridge {
  getPlatform(): string
  PluginHeaders: Header[]
  nativePromise(plugin: string, method: string, options?: object): Promise<unknown>
  nativeCallback(
    plugin: string,
    method: string,
    options: { eventName: string; callbackId?: string },
    callback: (data?: object) => void,
  ): string
}

/**
 * The two listener methods are added by hand because the bridge handles them itself in
 * `nativeCallback`; a plugin's `methods` does not hold them.
 */
const header = (name: string, { methods }: Plugin): Header => ({
  name,
  methods: [
    ...Object.keys(methods).map((method) => ({ name: method, rtype: 'promise' })),
    { name: 'addListener', rtype: 'callback' },
    { name: 'removeListener', rtype: 'callback' },
  ],
})

/** Adds the plugins that reach testers to those that a page's bridge may have already. */
export function bridgeTo(radio: RadioClient, build: AppBuild, others?: Partial<Bridge>): Bridge {
  // On iOS `ClassicSerial` is absent, so calls to that name go on to `others`.
  const plugins: Record<string, Plugin> = {
    BluetoothLe: appBluetooth(radio, build),
    Device: appDevice(radio, build),
    ...(build === 'android' && { ClassicSerial: appSerial(radio) }),
  }
  const listeners = new Map<string, Listener>()
  for (const [name, plugin] of Object.entries(plugins))
    plugin.listen((event, data) => {
      // Goes through a copy, so callbacks may add or remove listeners. One added during the round
      // waits for the next event, and one removed during it still gets this one.
      for (const { plugin: from, eventName, callback } of [...listeners.values()])
        if (from === name && eventName === event) callback(data)
    })
  return {
    ...others,
    // Stands after the spread of `others`, so that the members here win. The earlier headers are
    // kept and joined with the new ones.
    getPlatform: () => build,
    PluginHeaders: [
      ...(others?.PluginHeaders ?? []),
      ...Object.entries(plugins).map(([name, plugin]) => header(name, plugin)),
    ],
    // A plugin known here is not looked up in `others`, even when it lacks the method: the answer
    // is then undefined.
    async nativePromise(name, method, options) {
      const plugin = plugins[name]
      return plugin ? plugin.methods[method]?.(options) : others?.nativePromise?.(name, method, options)
    },
    nativeCallback(plugin, method, options, callback) {
      if (!plugins[plugin]) return others?.nativeCallback?.(plugin, method, options, callback) ?? ''
      if (method === 'removeListener') {
        // An id that is missing or unknown removes nothing.
        listeners.delete(options.callbackId ?? '')
        return ''
      }
      // The id is what the page must hand back as `callbackId` to remove the listener.
      const id = crypto.randomUUID()
      listeners.set(id, { plugin, eventName: options.eventName, callback })
      return id
    },
  }
}
