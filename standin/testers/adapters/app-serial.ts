/** The native side of the app's plugin for the classic serial link, with virtual testers behind it. */
import type { RadioClient } from '../radio-client.ts'
import type { Plugin } from './plugin.ts'

/**
 * Makes one character of each byte, as `btoa` needs: [72, 105] becomes "SGk=". `write` goes the
 * other way with `atob`.
 */
const text = (bytes: number[]): string => btoa(String.fromCharCode(...bytes))

export function appSerial(radio: RadioClient): Plugin {
  let emit: (event: string, data?: object) => void = () => {}
  // One device at a time: events of others are dropped, and `write` sends to this one.
  let linked: string | undefined

  radio.listen((event) => {
    if (event.type === 'changed' || event.id !== linked) return
    if (event.type === 'data') return emit('received', { data: text(event.bytes) })
    linked = undefined
    emit('lost')
  })

  // Forgets the device before the call, so a loss reported meanwhile does not reach the app as
  // "lost". Without a device it does nothing.
  const disconnect = async (): Promise<void> => {
    const id = linked
    linked = undefined
    if (id) await radio.call('disconnect', id)
  }
  const needPermission = async (): Promise<void> => {
    const state = await radio.call('bluetooth')
    if (state === 'off') throw new Error('Bluetooth is off')
    if (state === 'refused') throw new Error('Permission denied')
  }

  return {
    listen(report) {
      emit = report
    },
    methods: {
      async paired() {
        await needPermission()
        return { devices: (await radio.call('devices', 'classic')).map(({ id, name }) => ({ id, name })) }
      },
      async connect({ id }: { id: string }) {
        await needPermission()
        // The old link goes first. `linked` is set only once the new one stands, so after a failed
        // attempt no device is connected and `write` throws.
        await disconnect()
        await radio.call('connect', id, 'classic')
        linked = id
      },
      async write({ data }: { data: string }) {
        if (!linked) throw new Error('No device is connected')
        await radio.call(
          'write',
          linked,
          Array.from(atob(data), (character) => character.charCodeAt(0)),
        )
      },
      disconnect,
    },
  }
}
