import { type ChildProcess, spawn, spawnSync } from 'node:child_process'
import { once } from 'node:events'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:net'
import { tmpdir } from 'node:os'
import type { Readable } from 'node:stream'

/** Debian has both: webkit2gtk-driver and xvfb. */
export const hasWebKit = spawnSync('which', ['WebKitWebDriver', 'Xvfb']).status === 0

/** In ms, on a busy machine. */
const patience = 60_000
const pause = 50

/** One window of the browser engine of Safari. What it is asked for waits until the page can do it. */
export interface WebKit {
  /** Settles when the page has loaded, as `reload` does. */
  open(address: string): Promise<void>
  reload(): Promise<void>
  /** Runs a function in the page; nothing from outside it is known there. */
  evaluate<Args extends unknown[], Result>(run: (...args: Args) => Result, ...args: Args): Promise<Awaited<Result>>
  /** Settles with the first answer that is not empty. */
  until<Args extends unknown[], Result>(run: (...args: Args) => Result, ...args: Args): Promise<Awaited<Result>>
  /** Clicks the first one in sight that has these words. */
  click(selector: string, words?: string): Promise<void>
  type(selector: string, text: string): Promise<void>
  /** The browser's own button. */
  back(): Promise<void>
  /** Writes test/output/<name>.png. */
  screenshot(name: string): Promise<void>
  close(): Promise<void>
}

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1')
  await once(server, 'listening')
  const address = server.address()
  server.close()
  return typeof address === 'object' ? (address?.port ?? 0) : 0
}

/** The number of a new screen without a monitor. */
async function openScreen(screen: ChildProcess): Promise<string> {
  const [number] = await Promise.race([once(screen.stdio[3] as Readable, 'data'), once(screen, 'exit')])
  if (screen.exitCode !== null) throw new Error(`Xvfb ended with ${screen.exitCode}`)
  return `:${String(number).trim()}`
}

async function retry<Result>(attempt: () => Promise<Result>): Promise<Result> {
  const end = Date.now() + patience
  for (;;)
    try {
      return await attempt()
    } catch (error) {
      if (Date.now() > end) throw error
      await new Promise((done) => setTimeout(done, pause))
    }
}

export async function openWebKit(width: number, height: number): Promise<WebKit> {
  const home = mkdtempSync(`${tmpdir()}/orvanta-webkit-`)
  // The window fills the screen: it has the focus where the pointer is. Groups of their own end the browser with its driver.
  const screen = spawn('Xvfb', ['-displayfd', '3', '-screen', '0', `${width}x${height}x24`, '-nolisten', 'tcp'], {
    detached: true,
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  })
  const started: ChildProcess[] = [screen]
  const end = (): void => {
    for (const { pid } of started.reverse())
      try {
        if (pid) process.kill(-pid, 'SIGKILL')
      } catch {
        // It has ended by itself.
      }
    rmSync(home, { recursive: true, force: true, maxRetries: 5 })
  }

  let session = ''
  let port = 0
  const call = async (method: string, path: string, body?: object): Promise<unknown> => {
    const answer = await fetch(`http://127.0.0.1:${port}${session}${path}`, {
      method,
      ...(method === 'POST' && { body: JSON.stringify(body ?? {}) }),
      signal: AbortSignal.timeout(patience),
    })
    const { value } = (await answer.json()) as { value: { error?: string; message?: string } | null }
    if (!answer.ok) throw new Error(`${path}: ${value?.error} ${value?.message}`)
    return value
  }

  try {
    const DISPLAY = await openScreen(screen)
    port = await freePort()
    const env = { ...process.env, DISPLAY, HOME: home, XDG_RUNTIME_DIR: home, GDK_BACKEND: 'x11', NO_AT_BRIDGE: '1' }
    started.push(spawn('WebKitWebDriver', [`--port=${port}`], { detached: true, stdio: 'ignore', env }))
    await retry(() => call('GET', '/status'))
    const { sessionId } = (await call('POST', '/session', { capabilities: {} })) as { sessionId: string }
    session = `/session/${sessionId}`
    await call('POST', '/window/rect', { x: 0, y: 0, width, height })
  } catch (error) {
    end()
    throw error
  }

  const evaluate: WebKit['evaluate'] = (run, ...args) =>
    call('POST', '/execute/sync', { script: `return (${run}).apply(null, arguments)`, args }) as never
  const element = async (selector: string, words = ''): Promise<string> => {
    const found = await evaluate(
      (selector, words) =>
        [...document.querySelectorAll(selector)].find(
          (each) => each.checkVisibility() && each.textContent?.includes(words),
        ),
      selector,
      words,
    )
    if (!found) throw new Error(`Never came into sight: ${selector} ${words}`)
    return `/element/${Object.values(found)[0]}`
  }
  return {
    evaluate,
    until: (run, ...args) =>
      retry(async () => {
        const answer = await evaluate(run, ...args)
        if (!answer) throw new Error(`Never came true: ${run} ${args}`)
        return answer
      }),
    async open(url) {
      await call('POST', '/url', { url })
    },
    async reload() {
      await call('POST', '/refresh')
    },
    async click(selector, words) {
      await retry(async () => call('POST', `${await element(selector, words)}/click`))
    },
    async type(selector, text) {
      await retry(async () => call('POST', `${await element(selector)}/value`, { text }))
    },
    async back() {
      await call('POST', '/back')
    },
    async screenshot(name) {
      mkdirSync('test/output', { recursive: true })
      writeFileSync(`test/output/${name}.png`, String(await call('GET', '/screenshot')), 'base64')
    },
    async close() {
      await call('DELETE', '').catch(() => {})
      end()
    },
  }
}
