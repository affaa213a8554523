import type { IncomingMessage, ServerResponse } from 'node:http'
import { readBody, sendJSON } from '../../handler.ts'
import { typeOf } from '../../static.ts'
import type { World } from '../world.ts'
import { clientFiles } from './client-files.ts'
import { type PageCall, PageRadios } from './page-radios.ts'
import { act, type PanelState, showTesters } from './panel.ts'

const folder = '/testers/'
const pageScript = 'page.js'

/** Shows a world on its panel and puts it behind the app's pages, in place of the browser's own interfaces. */
export class TesterService {
  readonly world: World
  /** From the first use of the panel on. Until then the pages have real devices. */
  private isInUse: boolean
  private readonly pageRadios: PageRadios

  constructor(world: World, isInUse: boolean) {
    this.world = world
    this.isInUse = isInUse
    this.pageRadios = new PageRadios(world)
  }

  /**
   * A page of the app, or the worker that keeps them, as the browser gets it. The script has to run before the page's own;
   * a worker of another version fetches the pages anew.
   */
  prepare(text: string): string {
    if (!this.isInUse) return text
    return text
      .replace('<head>', `$&<script type="module" src="${folder}${pageScript}"></script>`)
      .replace('{"version":"', '$&testers ')
  }

  /** Answers whether the request was one of its own. */
  async answer(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
    const path = (request.url ?? '').replace(/[?#].*$/, '')
    if (!path.startsWith(folder)) return false
    const name = path.replace(folder, '')
    if (request.method === 'POST') await this.take(name, await readBody(request), response)
    else if (name === 'events') this.pageRadios.open(response)
    else await this.sendFile(name || 'index.html', response)
    return true
  }

  private async take(name: string, body: object, response: ServerResponse): Promise<void> {
    if (name === 'call') {
      this.pageRadios.answer(body as PageCall)
      sendJSON(response, null)
      return
    }
    let refusal: string | undefined
    try {
      if (Object.keys(body).length) this.isInUse = true
      act(this.world, body)
    } catch (error) {
      refusal = (error as Error).message
    }
    const state: PanelState = { bluetooth: this.world.bluetooth, testers: showTesters(this.world) }
    sendJSON(response, { ...state, refusal })
  }

  private async sendFile(name: string, response: ServerResponse): Promise<void> {
    // A page that the browser has kept from an earlier use gets its real devices back.
    const content = name === pageScript && !this.isInUse ? '' : (await clientFiles()).get(name)
    response.writeHead(content === undefined ? 404 : 200, { 'content-type': typeOf(name), 'cache-control': 'no-cache' })
    response.end(content)
  }
}
