/*
 * Plays whole runs against a scripted tester on fake timers, and checks the texts by which steps
 * are sent. A small factory builds the run, the tester and a stage that records instead of
 * drawing; replies go back into the run just as a real link would deliver them. Each scenario
 * starts a run with GO, lets fake seconds pass, may interfere, and then compares what was sent,
 * how the steps look and what the user was told. Every call makes its own recordings, so no
 * scenario sees another's.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { mapRQM330Tests } from './codes.ts'
import { commandText, lettersOf } from './command.ts'
import { type Ending, newRun, type Reply, type Stage, type StepState } from './run.ts'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/**
 * The codes come from the real mapping, so a change there shows up in the expected texts below as
 * well.
 */
const values = (assetClass: string, testType: string, testSubtype: string, limit: string, letter: string) => {
  const codes = mapRQM330Tests(assetClass, testType, testSubtype)
  return { assetClass, testType, testSubtype, duration: '5', limit, letter, codes }
}

// The brace goes with the letter, not with the first code. INSULATION at 500V gives Ya and Y1:
// under F these get F and M, so Ya opens the sequence; under S they get M and S, so Ya goes out
// bare and Y1 carries both braces.
test.each([
  [values('CLASS1', 'BOND', '25A', '0.1', 'S'), '{1,L0.10,D5,Yr;}'],
  [values('CLASS1', 'INSULATION', '500V', '1', 'F'), '{1,Ya; L1.00,D5,Y1;'],
  [values('CLASS1', 'INSULATION', '500V', '1', 'S'), 'Ya; {1,L1.00,D5,Y1;}'],
  [values('CLASS1', 'LEAKAGE', 'TOUCH', '0,75', 'M'), 'Ya; L200,D5,YM; Yl; L0.75,D5,YT;'],
  [values('LEAD', 'POLARITY', '', '', 'L'), 'L0.00,D5,Yp; L0.00,D5,YP;'],
  [values('CLASS2', 'INSULATION', '250V', '> 2', 'M'), 'Ya; L2.00,D5,Y";'],
  [values('RCD-LEAD', 'CONTINUITY', '200mA', '<0,1', 'F'), '{R,L0.10,D5,Yi;'],
  [values('CLASS2', 'INSULATION', '500V', '≥ 2 MΩ', 'M'), 'Ya; L2.00,D5,Y2;'],
])('a step is told to the tester as %s', (step, texts) => {
  const letters = lettersOf(step.codes, step.letter)
  expect(step.codes.map((code, i) => commandText(code, step, letters[i] ?? '')).join(' ')).toBe(texts)
})

/** An earth test, then leakage with the appliance powered. */
const steps = [values('CLASS1', 'BOND', '25A', '0.1', 'F'), values('CLASS1', 'LEAKAGE', 'DIFFERENTIAL', '0.75', 'L')]

interface Behaviour {
  /** Instead of a start and a pass. */
  answers?: Record<string, Reply['event'][]>
  isLinked?: boolean
  agreesToPower?: boolean
  of?: typeof steps
}

/** A tester that begins each test at once and ends it after 5 s. */
function start({ answers = {}, isLinked = true, agreesToPower = true, of = steps }: Behaviour = {}) {
  const sent: string[] = []
  const states: StepState[] = []
  // Notices and endings share one list, so their order can be checked too.
  const told: (string | Ending)[] = []
  const found: string[] = []
  // The code last begun; a stop empties it, which makes a pending answer void.
  let running = ''
  const reply = (code: string, event: Reply['event']) =>
    run.received({ code, event, value: event === 'fail' ? '0x80008004' : '0.05' })
  const tester = {
    async send(text: string) {
      if (!isLinked) throw new Error('No link')
      sent.push(text)
      // Takes "Yr" from "{1,L0.10,D5,Yr;". The closing brace alone has no code and gets no answer.
      const code = /(Y[^;]+);/.exec(text)?.[1]
      if (!code) return
      running = code
      // An empty list leaves both undefined, a tester that stays silent; a list with only "pass"
      // gives a result at once that no start preceded.
      const [first, last] = answers[code] ?? ['start', 'pass']
      if (first) reply(code, first)
      if (last) setTimeout(() => running === code && reply(code, last), 5000)
    },
    async abort() {
      sent.push('A;')
      // A stop is confirmed only for codes without scripted answers. So a script of just "start"
      // also plays a tester that ignores the stop.
      if (!answers[running]) reply(running, 'abort')
      running = ''
    },
  }
  const stage: Stage = {
    show(step, state) {
      states[step] = state
    },
    testing: () => {},
    powerAgreed(stop) {
      told.push('power?')
      if (agreesToPower) return Promise.resolve(true)
      // Stays open until the run gives its stop signal, like a user who never moves the slider.
      return new Promise((resolve) => stop.addEventListener('abort', () => resolve(false)))
    },
    async passed(step, reading) {
      found.push(`${step} ${reading}`)
      // Lets the run go on, as the dialog does for any outcome but F.
      return true
    },
    failed: async (step, _code, value) => void found.push(`${step} ${value}`),
    ended: (_step, why) => void told.push(why),
    nextSocket: () => void told.push('next socket'),
  }
  const run = newRun(of, tester, stage)
  return { run, sent, states, told, found, reply }
}

/**
 * The async variant also lets promises settle between timers, which the run needs to get from one
 * test to the next.
 */
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000)

// Five codes of 5 s fit well into the 40 s. Only the last code of each step leaves a reading,
// hence two findings for five tests.
test('one GO runs the whole group, and asks before the appliance is powered', async () => {
  const { run, sent, states, told, found } = start()
  void run.go(0)
  await pass(40)
  expect(sent).toEqual(['{1,L0.10,D5,Yr;', 'Ya;', 'L200,D5,YM;', 'Yl;', 'L0.75,D5,YD;', '}'])
  expect([states, told, found]).toEqual([['tick', 'tick'], ['power?'], ['0 0.05', '1 0.05']])
  expect(run.isRunning()).toBe(false)
})

// The columns after the behaviour: the seconds before the ending is imposed, that ending or none
// if the script brings it about, the step states, and what is told. A lost link leaves the step at
// GO, while the other endings cross it.
test.each<[string, Behaviour, number, Ending | undefined, StepState[], string[]]>([
  ['the user stops it', {}, 1, 'stopped', ['cross'], ['stopped']],
  ['the page is hidden', {}, 1, 'hidden', ['cross'], ['hidden']],
  ['the link is lost', {}, 1, 'lost', ['go'], ['lost']],
  [
    'it is stopped while power is asked for',
    { agreesToPower: false },
    20,
    'stopped',
    ['tick', 'cross'],
    ['power?', 'stopped'],
  ],
  ['a stop is not confirmed', { answers: { Yr: ['start'] } }, 1, 'stopped', ['cross'], ['silent']],
  ['the tester aborts', { answers: { Yr: ['start', 'abort'] } }, 0, undefined, ['cross'], ['aborted']],
  ['the appliance fails', { answers: { Yr: ['start', 'fail'] } }, 0, undefined, ['cross'], []],
  ['the tester is silent', { answers: { Yr: [] } }, 0, undefined, ['cross'], ['silent']],
  ['a pass is left from an earlier run', { answers: { Yr: ['pass'] } }, 0, undefined, ['cross'], ['silent']],
  ['nothing can be sent', { isLinked: false }, 0, undefined, ['cross'], ['unsent']],
])('no further test starts when %s', async (_what, tester, seconds, why, states, told) => {
  const started = start(tester)
  void started.run.go(0)
  await pass(seconds)
  if (why) started.run.end(why)
  // Only texts with a test code count, since an abort or a closing brace may still follow.
  const before = started.sent.filter((text) => text.includes('Y'))
  await pass(100)
  // Late replies to the first test must not revive a run that is over.
  started.reply('Yr', 'start')
  started.reply('Yr', 'pass')
  await pass(100)
  expect([started.states, started.told]).toEqual([states, told])
  expect(started.sent.filter((text) => text.includes('Y'))).toEqual(before)
  // A timer left behind could still act on a finished run.
  expect([started.run.isRunning(), vi.getTimerCount()]).toEqual([false, 0])
})

test('GO repeats a stopped step from its first test, and asks for power anew', async () => {
  const { run, sent, told } = start()
  void run.go(0)
  await pass(22)
  run.end('stopped')
  await pass(1)
  // Empties the array in place, because the tester keeps pushing to this same one.
  sent.length = 0
  void run.go(1)
  // The second press comes while the step runs and must not send anything twice.
  void run.go(1)
  await pass(40)
  expect(sent).toEqual(['Ya;', 'L200,D5,YM;', 'Yl;', 'L0.75,D5,YD;', '}'])
  expect(told).toEqual(['power?', 'stopped', 'power?'])
})

// The number is how often Yi is sent in all: 2 when the second socket is tested once, 1 when it
// never starts. Its state then stays at GO, not crossed, as nothing of it has run.
test.each<[string, (started: ReturnType<typeof start>) => unknown, number, StepState[]]>([
  ['starts by itself', () => {}, 2, ['tick', 'tick']],
  ['starts once when the user presses GO before that', ({ run }) => run.go(1), 2, ['tick', 'tick']],
  ['does not start after a stop', ({ run }) => run.end('stopped'), 1, ['tick', 'go']],
  ['does not start on a hidden page', ({ run }) => run.end('hidden'), 1, ['tick', 'go']],
  ['does not start without a link', ({ run }) => run.end('lost'), 1, ['tick', 'go']],
])('the test of the next socket %s', async (_what, act, count, states) => {
  const sockets = ['F', 'L'].map((letter) => values('LEAD', 'CONTINUITY', '200mA', '0.1', letter))
  const started = start({ of: sockets })
  void started.run.go(0)
  // The first socket passes after 5 s, so at 6 s the run is waiting for the plug to be moved.
  await pass(6)
  expect(started.told).toEqual(['next socket'])
  act(started)
  await pass(60)
  expect(started.sent.filter((text) => text.includes('Yi'))).toHaveLength(count)
  expect([started.states, started.run.isRunning()]).toEqual([states, false])
})
