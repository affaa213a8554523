import type { IncomingMessage, ServerResponse } from 'node:http'
import { readBody, sendJSON } from '../../handler.ts'
import { typeOf } from '../../static.ts'
import type { World } from '../world.ts'
import { clientFiles } from './client-files.ts'
import { type PageCall, PageRadios } from './page-radios.ts'
import { act, type PanelState, showTesters } from './panel.ts'

const folder = '/testers/'
/** The app's own worker, which keeps its pages in the browser. */
const appWorker = '/service_worker_caching.js'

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

  /** The page as the browser gets it. The script has to run before the page's own. */
  prepare(page: string): string {
    return this.isInUse ? page.replace(/<head>/, `$&<script type="module" src="${folder}page.js"></script>`) : page
  }

  /** Answers whether the request was one of its own. */
  async answer(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
    const path = (request.url ?? '').replace(/[?#].*$/, '')
    const name = path === appWorker && this.isInUse ? 'no-store-worker.js' : path.replace(folder, '')
    if (!path.startsWith(folder) && name !== 'no-store-worker.js') return false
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
    const content = (await clientFiles()).get(name)
    response.writeHead(content ? 200 : 404, { 'content-type': typeOf(name), 'cache-control': 'no-cache' })
    response.end(content)
  }
}
