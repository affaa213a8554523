import type { ServerResponse } from 'node:http'
import { answerCall } from '../air.ts'
import { type News, Radio } from '../radio.ts'
import type { World } from '../world.ts'

/** What a page says and hears over the wire. */
export interface PageCall {
  visitor: string
  /** Number that the answer repeats. */
  call: number
  name: string
  args: unknown[]
}
export type PageMessage = { visitor: string } | { call: number; value?: unknown; error?: string } | { news: News }

/** The app's pages that use the virtual testers, each with a radio of its own. */
export class Visitors {
  private readonly world: World
  private readonly radios = new Map<string, { radio: Radio; tell: (message: PageMessage) => void }>()

  constructor(world: World) {
    this.world = world
  }

  /** Answers with a stream of events that lasts as long as the page. */
  welcome(response: ServerResponse): void {
    response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' })
    const tell = (message: PageMessage): void => void response.write(`data: ${JSON.stringify(message)}\n\n`)
    const visitor = crypto.randomUUID()
    const radio = new Radio(this.world, (news) => tell({ news }))
    this.radios.set(visitor, { radio, tell })
    tell({ visitor })
    response.on('close', () => {
      this.radios.delete(visitor)
      radio.end()
    })
  }

  /** The answer goes the way of the news, so that nothing overtakes it. */
  answer({ visitor, call, name, args }: PageCall): void {
    const found = this.radios.get(visitor)
    if (!found) return
    try {
      found.tell({ call, value: answerCall(found.radio, name, args) })
    } catch (error) {
      found.tell({ call, error: (error as Error).message })
    }
  }
}
