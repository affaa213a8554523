/**
 * One run of an appliance's tests on a tester. It puts mains on an appliance that somebody may hold: whatever ends it
 * ends the whole of it, and only the user's GO begins the next one. Nothing here looks at the page.
 */
import { wait } from '#base'
import { commandText, endOfRun, lettersOf, type StepValues } from './command.ts'
import { isAborted } from './faults.ts'

/** What the tester tells of a test that it was given. */
export interface Reply {
  code: string
  event: 'start' | 'pass' | 'fail' | 'abort'
  /** The reading of a passed test, the error code of a failed one. */
  value: string
}

export interface Step extends StepValues {
  codes: string[]
}

export type StepState = 'go' | 'stop' | 'tick' | 'cross'

/** Why a step ended without a result. */
export type Ending =
  | 'stopped'
  | 'hidden'
  | 'lost'
  /** The tester did not answer: nobody knows what it does. */
  | 'silent'
  | 'unsent'
  | 'unsaved'
  /** By the tester itself. */
  | 'aborted'

export interface Tester {
  /** Rejects when the command has not left. */
  send(text: string): Promise<void>
  abort(): Promise<void>
}

/** What the user sees of a run, and does in it. */
export interface Stage {
  show(step: number, state: StepState): void
  testing(step: number, code: string): void
  /** Settles when the user has agreed that the appliance is powered, or `stop` says so. */
  powerAgreed(stop: AbortSignal): Promise<boolean>
  /** Stores what was found. False when the appliance has not passed; rejects when it was not kept. */
  passed(step: number, reading: string): Promise<boolean>
  failed(step: number, code: string, value: string): Promise<void>
  ended(step: number, why: Ending): void
  /** The next step is the same test once more, on the next socket of a lead. */
  nextSocket(step: number): void
}

/** In ms. */
const times = {
  /** Until a tester says that it has begun. */
  toStart: 10_000,
  /** Beyond a test's own duration: some wait for the user. */
  toEnd: 60_000,
  toStop: 3000,
  toNextSocket: 2000,
  toNextPolarity: 4000,
}

export interface Run {
  isRunning(): boolean
  /** The tester is at work, and not the user: on his next socket, or agreeing to power. */
  isMeasuring(): boolean
  /** Begins at a step, from its first code, and goes on to the last. */
  go(step: number): Promise<void>
  end(why: Ending): void
  received(reply: Reply): void
}

export function newRun(steps: readonly Step[], tester: Tester, stage: Stage): Run {
  let current: AbortController | undefined
  let isUnanswered = false
  /** The step that was begun last. */
  let begun = -1
  let hear: ((reply: Reply) => void) | undefined
  let endPause: () => void = () => {}

  const end = (why: Ending): void => current?.abort(why)

  /** The reply that ends a test; nothing when there was none. A stopped one has a moment left to confirm its end. */
  function test(code: string, text: string, duration: number, stop: AbortSignal): Promise<Reply | undefined> {
    return new Promise((resolve) => {
      let hasStarted = false
      let timer = setTimeout(done, times.toStart)
      function within(ms: number): void {
        clearTimeout(timer)
        timer = setTimeout(done, ms)
      }
      function done(reply?: Reply): void {
        clearTimeout(timer)
        stop.removeEventListener('abort', halt)
        hear = undefined
        resolve(reply)
      }
      function halt(): void {
        within(stop.reason === 'lost' ? 0 : times.toStop)
        if (stop.reason !== 'lost') tester.abort().catch(() => done())
      }
      hear = (reply) => {
        if (reply.code !== code) return
        if (reply.event === 'start') {
          hasStarted = true
          if (!stop.aborted) within(duration * 1000 + times.toEnd)
        }
        // Without its start it belongs to an earlier run.
        else if (hasStarted || reply.event !== 'pass') done(reply)
      }
      stop.addEventListener('abort', halt)
      tester.send(text).catch(() => {
        end('unsent')
        done()
      })
    })
  }

  /** Whether the next step may follow. */
  async function perform(at: number, stop: AbortSignal, power: { isAgreed: boolean }): Promise<boolean> {
    const step = steps[at]
    if (!step) return false
    begun = at
    stage.show(at, 'stop')
    const letters = lettersOf(step.codes, step.letter)
    let reading = ''
    for (const [i, code] of step.codes.entries()) {
      if (code === 'Yl') power.isAgreed ||= await stage.powerAgreed(stop)
      if (stop.aborted) return false
      stage.testing(at, code)
      const reply = await test(code, commandText(code, step, letters[i] ?? 'M'), Number(step.duration) || 0, stop)
      if (!reply) {
        if (!stop.aborted) tester.abort().catch(() => {})
        end('silent')
        isUnanswered = stop.reason !== 'lost' && stop.reason !== 'unsent'
      } else if (reply.event === 'abort' || isAborted(reply.value)) end('aborted')
      // What has ended just before a stop counts for nothing: the user had a reason to stop it.
      if (stop.aborted || !reply) return false
      if (reply.event === 'fail') {
        stage.show(at, 'cross')
        await stage.failed(at, code, reply.value)
        return false
      }
      reading = reply.value
    }
    const hasPassed = await stage.passed(at, reading)
    stage.show(at, hasPassed ? 'tick' : 'cross')
    return hasPassed
  }

  /** A lead is plugged into its next socket; the user can cut the time for it short with GO. */
  async function pauseBefore(at: number, stop: AbortSignal): Promise<void> {
    const [last, next] = [steps[at - 1]?.codes.at(-1), steps[at]?.codes[0]]
    if (last === 'YP' ? next !== 'Yp' : next !== last) return
    stage.nextSocket(at)
    const over = new AbortController()
    endPause = () => over.abort()
    stop.addEventListener('abort', endPause, { once: true })
    await wait(last === 'YP' ? times.toNextPolarity : times.toNextSocket, over.signal)
    endPause = () => {}
  }

  async function go(first: number): Promise<void> {
    // Nothing ever runs twice.
    if (current) return endPause()
    current = new AbortController()
    const stop = current.signal
    isUnanswered = false
    begun = -1
    const power = { isAgreed: false }
    let at = first
    try {
      while (!stop.aborted && (await perform(at, stop, power))) {
        at += 1
        if (at === steps.length) {
          if (steps[at - 1]?.letter === 'L') await tester.send(endOfRun).catch(() => {})
          break
        }
        stage.show(at, 'go')
        if (!stop.aborted) await pauseBefore(at, stop)
      }
    } catch {
      end('unsaved')
    }
    current = undefined
    if (!stop.aborted || at === steps.length) return
    stage.show(at, begun === at && stop.reason !== 'lost' ? 'cross' : 'go')
    stage.ended(at, isUnanswered ? 'silent' : stop.reason)
  }

  return {
    isRunning: () => current !== undefined,
    isMeasuring: () => hear !== undefined,
    go,
    end,
    received: (reply) => hear?.(reply),
  }
}
