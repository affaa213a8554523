import type { ServerResponse } from 'node:http'
import { Radio, type RadioEvent } from '../radio.ts'
import { answerCall } from '../radio-client.ts'
import type { World } from '../world.ts'

/** What a page sends and receives. */
export interface PageCall {
  page: string
  /** Number that the answer repeats. */
  call: number
  name: string
  args: unknown[]
}
export type PageMessage = { page: string } | { call: number; value?: unknown; error?: string } | { event: RadioEvent }

/** The app's pages that use the virtual testers, each with a radio of its own. */
export class PageRadios {
  private readonly world: World
  private readonly radios = new Map<string, { radio: Radio; emit: (message: PageMessage) => void }>()

  constructor(world: World) {
    this.world = world
  }

  /** Answers with a stream of events that lasts as long as the page. */
  open(response: ServerResponse): void {
    response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' })
    const emit = (message: PageMessage): void => void response.write(`data: ${JSON.stringify(message)}\n\n`)
    const page = crypto.randomUUID()
    const radio = new Radio(this.world, (event) => emit({ event }))
    this.radios.set(page, { radio, emit })
    emit({ page })
    response.on('close', () => {
      this.radios.delete(page)
      radio.end()
    })
  }

  /** The answer takes the way of the events, so that none overtakes it. */
  answer({ page, call, name, args }: PageCall): void {
    const found = this.radios.get(page)
    if (!found) return
    try {
      found.emit({ call, value: answerCall(found.radio, name, args) })
    } catch (error) {
      found.emit({ call, error: (error as Error).message })
    }
  }
}
