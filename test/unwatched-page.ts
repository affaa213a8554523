import type { Browser, BrowserContext } from 'playwright'
import type { Standin } from '../standin/server.ts'
import { waitFor } from './measure.ts'

export interface UnwatchedPage {
  /** Runs the function in the page, whichever document it shows by now. */
  evaluate<Result, Arg>(work: (arg: Arg) => Result | Promise<Result>, arg?: Arg): Promise<Result>
  /** Logs the account manager in. */
  login(): Promise<void>
}

interface Reply {
  id: number
  error?: { message: string }
  result?: { result?: { value?: unknown }; exceptionDetails?: { exception?: { description?: string } } }
}

/** The page notes it last, when its buttons work. */
const canLogIn = () => localStorage.getItem('bLogin') === 'true'

const logIn = ([userName, password]: [string, string]) => {
  const fill = (id: string, value: string) => {
    const box = document.getElementById(id) as HTMLInputElement
    box.value = value
    box.dispatchEvent(new InputEvent('input', { bubbles: true }))
  }
  fill('userName', userName)
  fill('password', password)
  document.querySelector<HTMLElement>('.loginBtn')?.click()
}

/**
 * A device of its own whose page nobody listens to. Chromium copies and decodes for a listener all that the network
 * brings, and does so in the page's thread: a large table holds up a page of Playwright's longer than the app does.
 * `before` runs at the start of every document. It ends with the `watched` one.
 */
export async function openUnwatched(
  watched: BrowserContext,
  standin: Standin,
  { slowdown, before }: { slowdown: number; before?: () => void },
): Promise<UnwatchedPage> {
  const session = await (watched.browser() as Browser).newBrowserCDPSession()
  const { browserContextId } = await session.send('Target.createBrowserContext', { disposeOnDetach: true })
  // Left open, a slowed page keeps a processor busy while others are measured.
  watched.once('close', () => session.detach())
  const { targetId } = await session.send('Target.createTarget', { url: 'about:blank', browserContextId })
  const { sessionId } = await session.send('Target.attachToTarget', { targetId })
  const waiting = new Map<number, (reply: Reply) => void>()
  session.on('Target.receivedMessageFromTarget', ({ message }) => {
    const reply: Reply = JSON.parse(message)
    waiting.get(reply.id)?.(reply)
    waiting.delete(reply.id)
  })
  let sent = 0
  const send = (method: string, params: object) =>
    new Promise<Reply['result']>((done, fail) => {
      const id = ++sent
      waiting.set(id, ({ error, result }) => (error ? fail(new Error(error.message)) : done(result)))
      const message = JSON.stringify({ id, method, params })
      session.send('Target.sendMessageToTarget', { sessionId, message }).catch(fail)
    })

  const evaluate: UnwatchedPage['evaluate'] = async <Result, Arg>(
    work: (arg: Arg) => Result | Promise<Result>,
    arg?: Arg,
  ) => {
    const expression = `(${work})(${JSON.stringify(arg) ?? ''})`
    const answer = await send('Runtime.evaluate', { expression, awaitPromise: true, returnByValue: true })
    if (answer?.exceptionDetails) throw new Error(answer.exceptionDetails.exception?.description)
    return answer?.result?.value as Result
  }
  await send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  await send('Emulation.setFocusEmulationEnabled', { enabled: true })
  await send('Page.enable', {})
  if (before) await send('Page.addScriptToEvaluateOnNewDocument', { source: `(${before})()` })
  await send('Page.navigate', { url: `${standin.address}/login.html` })
  return {
    evaluate,
    login: async () => {
      await waitFor('the login page', () => evaluate(canLogIn))
      const [account] = standin.logins
      if (!account) throw new Error('The service has no account')
      await evaluate(logIn, [account.userName, account.password])
      await waitFor('the login', () => evaluate(() => location.pathname.startsWith('/users/main')))
    },
  }
}
