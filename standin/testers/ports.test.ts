/*
 * Checks the app's link ports against virtual testers, in a browser and in both app builds. A test
 * switches testers on, puts them in a world with a radio, and loads the ports as a new page that
 * finds the virtual interfaces in place. It then acts at both ends: through the ports as the app,
 * and through a tester's keys, faults and switch as the device. Time is faked, so work that waits
 * for a timer ends only while the clock is being moved on.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type * as Ports from '#ground/platform/links/index.ts'
import { install, KZRClassic, Q9, type RadioClient, radioIn, testUser, W3, World } from './index.ts'

type Build = 'browser' | 'android' | 'ios'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const kzrAdvertised = '65333333-a115-11e2-9e9a-0800200ca100'
const kzrService = '88002301-0015-11e2-9e9a-111111111111'
const loop = '88332405-a115-11e2-9e9a-0800200cb101'

/** The ports as a new page loads them. */
async function newPage(build: Build, radio: RadioClient, user = testUser): Promise<typeof Ports> {
  // Without the reset, the import below would return the module of an earlier test with its state.
  // The interfaces are installed first, so that the ports find them even while loading.
  vi.resetModules()
  install(radio, build, user)
  return import('#ground/platform/links/index.ts')
}

/** Lets timers run until the work has ended. */
async function finish<Result>(work: Promise<Result>): Promise<Result> {
  let isDone = false
  const end = (): void => {
    isDone = true
  }
  // Both outcomes end the loop. A failure still reaches the caller, as the work itself is
  // returned.
  work.then(end, end)
  // The clock moves in steps of 100 ms, and at least once even for work that is already settled.
  while (!isDone) await vi.advanceTimersByTimeAsync(100)
  return work
}

/**
 * Returns the tester itself, switched on, for the caller to put in a world.
 */
function worldWith<Kind extends { switchOn(): void }>(tester: Kind): Kind {
  tester.switchOn()
  return tester
}

const scanned = async ({ appBluetooth }: typeof Ports): Promise<string[]> => {
  const names: string[] = []
  await finish(appBluetooth.scan({ services: [kzrAdvertised], seconds: 2, found: ({ name }) => names.push(name) }))
  return names
}

/**
 * Takes the way a user would: a browser has to choose the device first, an app finds it by a scan.
 * Both also check that the tester can be found, so this fails for one that is still linked.
 */
async function connect(build: Build, ports: typeof Ports, { id, name }: W3, lost = () => {}) {
  if (build === 'browser') {
    const choice = { filters: [{ service: kzrAdvertised, prefix: 'KZR' }], services: [kzrService] }
    expect(await finish(ports.browserBluetooth.choose(choice))).toEqual({ id, name })
    return finish(ports.browserBluetooth.connect(id, lost))
  }
  expect(await scanned(ports)).toEqual([name])
  return finish(ports.appBluetooth.connect(id, lost))
}

it.each<Build>(['browser', 'android', 'ios'])(
  'carries frames and writes until the tester is off: %s',
  async (build) => {
    const w3 = worldWith(new W3())
    const world = new World(w3)
    const ports = await newPage(build, radioIn(world))
    const lost = vi.fn()
    const link = await connect(build, ports, w3, lost)
    expect(link.name).toBe(w3.name)
    const characteristics = await finish(link.characteristics(kzrService))
    expect(characteristics).toHaveLength(8)
    // The advertised id only serves to find the tester; it is not a service that holds
    // characteristics.
    expect(await finish(link.characteristics(kzrAdvertised))).toEqual([])

    const frames: Uint8Array[] = []
    const keep = (bytes: Uint8Array) => void frames.push(bytes)
    // All at once, though a device answers one request at a time.
    await finish(Promise.all(characteristics.map((one) => link.subscribe(kzrService, one, keep))))
    w3.keys.Test()
    // The radio cuts a value to the packet size less 3, so a frame of 63 bytes needs a link with
    // packets of at least 66.
    expect(frames.map(({ length }) => length)).toEqual([63])
    // The array is a view that starts one byte into its buffer. A port that sent the whole buffer
    // would also write the 9.
    await finish(link.write(kzrService, loop, Uint8Array.of(9, 7, 255).subarray(1)))
    expect(world.calls.at(-1)).toMatchObject({ call: 'write', characteristic: loop, bytes: [7, 255] })

    w3.switchOff()
    expect(lost).toHaveBeenCalledOnce()
    await expect(finish(link.write(kzrService, loop, Uint8Array.of(1)))).rejects.toMatchObject({ fault: 'failed' })
  },
)

it.each<Build>(['browser', 'android', 'ios'])('takes no link that the app has ended for lost: %s', async (build) => {
  const w3 = worldWith(new W3())
  const ports = await newPage(build, radioIn(new World(w3)))
  const lost = vi.fn()
  await finish((await connect(build, ports, w3, lost)).disconnect())
  // The second link shares the callback with the first, so a late report about the ended one would
  // be counted too.
  const again = await connect(build, ports, w3, lost)
  const port = build === 'browser' ? ports.browserBluetooth : ports.appBluetooth
  expect(port.linkTo(w3.id)).toBe(again)
  expect(lost).not.toHaveBeenCalled()
})

it('ends the links of the page before, whose testers could not be found again', async () => {
  const w3 = worldWith(new W3())
  const radio = radioIn(new World(w3))
  await connect('android', await newPage('android', radio), w3)
  // The radio is the same, so it still holds the link of the first page when the second one loads.
  const next = await newPage('android', radio)
  expect(next.appBluetooth.linkTo(w3.id)).toBeUndefined()
  // A linked tester does not advertise, so finding it proves that the old link has ended.
  expect(await scanned(next)).toEqual([w3.name])
})

it('lets scans run side by side, each with its own time and services', async () => {
  const { appBluetooth } = await newPage('android', radioIn(new World(worldWith(new W3()), worldWith(new Q9()))))
  const found: string[] = []
  const scan = (mark: string, service: string, seconds: number) =>
    appBluetooth.scan({ services: [service], seconds, found: ({ name }) => found.push(`${mark} ${name}`) })
  const long = scan('long', kzrAdvertised, 30)
  await finish(scan('short', '0ca60001-2335-459e-a495-01f3a32c2020', 1))
  // Sorted, as the order in which the two scans report does not matter. Neither may report the
  // other's tester.
  expect(found.toSorted()).toEqual(['long KZR5300-1234567', 'short Q9-1 123456789'])
  // The long scan has already reported this tester and is still running; the new scan must report
  // it all the same.
  await finish(scan('late', kzrAdvertised, 1))
  expect(found.at(-1)).toBe('late KZR5300-1234567')
  await finish(long)
  // A scan that has ended must leave no timer behind.
  expect(vi.getTimerCount()).toBe(0)
})

it('tells a device that keeps to small packets', async () => {
  const w3 = worldWith(new W3())
  const ports = await newPage('android', radioIn(new World(w3)))
  await connect('android', ports, w3)
  expect(await ports.appBluetooth.raiseMTU(w3.id)).toBe(512)
  w3.faults['Refuses large packets'] = true
  const frames: Uint8Array[] = []
  // The radio settles the packet size when it connects, so the fault needs a new link to show.
  const link = await finish(ports.appBluetooth.connect(w3.id, () => {}))
  await expect(ports.appBluetooth.raiseMTU(w3.id)).rejects.toMatchObject({ fault: 'failed' })
  await finish(link.subscribe(kzrService, loop, (bytes) => frames.push(bytes)))
  w3.keys.Test()
  // The smallest packet has 23 bytes, of which 3 are not for the value: 20 of the frame's 63
  // arrive.
  expect(frames[0]).toHaveLength(20)
})

it.each<[build: Build, state: World['bluetooth'], fault: Ports.LinkFault]>([
  ['android', 'off', 'off'],
  ['android', 'refused', 'refused'],
  ['android', 'noLocation', 'refused'],
  ['ios', 'refused', 'refused'],
  ['browser', 'off', 'off'],
  ['browser', 'refused', 'refused'],
])('says in %s that Bluetooth is %s', async (build, state, fault) => {
  const world = new World(worldWith(new W3()))
  world.switchBluetooth(state)
  const { appBluetooth, browserBluetooth, classicSerial } = await newPage(build, radioIn(world))
  const request: Promise<unknown> =
    build === 'browser'
      ? browserBluetooth.choose({ filters: [], services: [] })
      : appBluetooth.scan({ services: [kzrAdvertised], seconds: 1, found: () => {} })
  await expect(finish(request)).rejects.toMatchObject({ name: 'LinkError', fault })
  // Classic links are asked for on Android only, and a missing location permission is left out
  // here.
  if (build === 'android' && state !== 'noLocation')
    await expect(finish(classicSerial.paired())).rejects.toMatchObject({ fault })
  // The user turns it on: nothing has to be loaded anew.
  world.switchBluetooth('on')
  if (build !== 'browser') expect(await scanned({ appBluetooth } as typeof Ports)).toHaveLength(1)
})

it('tells a closed chooser and a browser without devices from other failures', async () => {
  const cancelling = { ...testUser, choose: async () => undefined }
  const { browserBluetooth, usbSerial } = await newPage('browser', radioIn(new World()), cancelling)
  const choice = { filters: [], services: [] }
  await expect(browserBluetooth.choose(choice)).rejects.toMatchObject({ fault: 'cancelled' })
  await expect(usbSerial.open(38_400)).rejects.toMatchObject({ fault: 'cancelled' })
  // The ports are already loaded, so they have to look at the navigator anew with each call to
  // notice that it is empty.
  vi.stubGlobal('navigator', {})
  expect([browserBluetooth.isOffered(), usbSerial.isOffered()]).toEqual([false, false])
  await expect(browserBluetooth.choose(choice)).rejects.toMatchObject({ fault: 'absent' })
  await expect(usbSerial.open(38_400)).rejects.toMatchObject({ fault: 'absent' })
  vi.unstubAllGlobals()
})

it('reads whole lines from a classic link, also those that came before the reader', async () => {
  const kzr = worldWith(new KZRClassic())
  const world = new World(kzr, new W3())
  const { classicSerial } = await newPage('android', radioIn(world))
  // The second tester has no classic link, so it is not listed as paired.
  expect(await finish(classicSerial.paired())).toEqual([{ id: kzr.id, name: kzr.name }])
  const lost = vi.fn()
  const link = await finish(classicSerial.connect(kzr.id, lost))
  await finish(link.write(new TextEncoder().encode('i')))
  const lines: string[] = []
  // The answer to the written letter has arrived by now. The link must have kept it, as the lines
  // are expected at once, with their line ends.
  link.readLines((line) => lines.push(line))
  expect(lines).toEqual(['Instrument type: KZR4860\r\n', 'Serial number: 1234567\r\n', 'Firmware version: 2.01\r\n'])
  kzr.switchOff()
  expect(lost).toHaveBeenCalledOnce()
  expect(classicSerial.link()).toBeUndefined()
  // A paired tester stays listed when it is off, but it cannot be connected.
  await expect(finish(classicSerial.connect(kzr.id, lost))).rejects.toMatchObject({ fault: 'failed' })
})

it('reads a cable with the right speed and signals until it is unplugged', async () => {
  const q9 = worldWith(new Q9())
  const { usbSerial } = await newPage('browser', radioIn(new World(q9)))
  const port = await finish(usbSerial.open(38_400))
  let text = ''
  const ended = port.read((bytes) => {
    text += String.fromCharCode(...bytes)
  })
  q9.keys['Send stored tests']()
  await vi.advanceTimersByTimeAsync(2000)
  // The radio passes nothing from a cable whose signals are down, and what was sent meanwhile is
  // not made up for.
  expect(text).toBe('')
  await finish(port.raiseSignals())
  q9.keys['Send stored tests']()
  await vi.advanceTimersByTimeAsync(2000)
  // At another speed than 38,400 the radio changes every byte, so readable text also proves that
  // the speed was passed on.
  expect(text).toMatch(/^\*\*Q9-1:\*\*Serial Number:123456789:\*\*\r\n-{41}\r\n\*\*TEST_TYPE:IR\*\*,10:15:30 {2}01/)
  vi.spyOn(console, 'error').mockImplementation(() => {})
  q9.switchOff()
  // Unplugging has to end the reading normally; a rejection would fail the test here.
  await finish(ended)
})
