/** The native side of the app's plugin for the classic serial link, with virtual testers behind it. */
import type { Air } from '../air.ts'
import type { Plugin } from './app-bridge.ts'

const text = (bytes: number[]): string => btoa(String.fromCharCode(...bytes))

export function appSerial(air: Air): Plugin {
  let tell: (event: string, news?: object) => void = () => {}
  let linked: string | undefined

  air.hear((news) => {
    if (news.what === 'changed' || news.id !== linked) return
    if (news.what === 'data') return tell('received', { data: text(news.bytes) })
    linked = undefined
    tell('lost')
  })

  const disconnect = async (): Promise<void> => {
    const id = linked
    linked = undefined
    if (id) await air.call('disconnect', id)
  }
  const needPermission = async (): Promise<void> => {
    const state = await air.call('bluetooth')
    if (state !== 'on') throw new Error(state === 'off' ? 'Bluetooth is off' : 'Permission denied')
  }

  return {
    listen(report) {
      tell = report
    },
    methods: {
      async paired() {
        await needPermission()
        return { devices: (await air.call('around', 'classic')).map(({ id, name }) => ({ id, name })) }
      },
      async connect({ id }: { id: string }) {
        await needPermission()
        await disconnect()
        await air.call('connect', id, 'classic')
        linked = id
      },
      async write({ data }: { data: string }) {
        if (!linked) throw new Error('No device is connected')
        await air.call(
          'write',
          linked,
          Array.from(atob(data), (character) => character.charCodeAt(0)),
        )
      },
      disconnect,
    },
  }
}
