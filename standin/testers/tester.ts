/** How a tester can be reached. */
export type Way = 'lowEnergy' | 'classic' | 'usb'

/** An open link, as the tester sees it. */
interface Line {
  way: Way
  /** On low energy the new value of a characteristic; otherwise the next part of a stream. */
  send(bytes: Uint8Array, characteristic: string): void
  /** Breaks the link, as a tester does that is switched off. */
  drop(): void
}

export interface Setting {
  value: string
  /** Without them any text can be typed. */
  choices?: readonly string[]
}

/**
 * One virtual tester. A family says what it offers and how it answers; the radio holds its links to the rules that
 * real ones obey. Settings, keys and faults are what the panel shows, by their names there.
 */
export abstract class Tester {
  readonly id: string
  name: string
  isOn = false
  line: Line | undefined
  /** Set by its world, which tells the apps that look for testers. */
  onSwitch: () => void = () => {}

  /** What kind of tester it is. */
  abstract readonly about: string
  abstract readonly ways: readonly Way[]
  readonly settings: Record<string, Setting> = {}
  abstract readonly keys: Readonly<Record<string, () => void>>
  abstract readonly faults: Record<string, boolean>

  /** On low energy: what it advertises, and the service that holds its characteristics. */
  readonly advertised: string = ''
  readonly service: string = ''

  constructor(id: string, name: string) {
    this.id = id
    this.name = name
  }

  characteristics(): readonly string[] {
    return []
  }

  /** Whether it lets notifications carry more than 20 bytes. */
  takesLargePackets(): boolean {
    return true
  }

  /** Changes a setting, which others may follow. */
  set(setting: string, value: string): void {
    if (this.settings[setting]) this.settings[setting].value = value
  }

  /** A link has opened. */
  linked(): void {}

  /** The app has written. */
  received(_bytes: Uint8Array): void {}

  switchOn(): void {
    this.isOn = true
    this.onSwitch()
  }

  switchOff(): void {
    this.isOn = false
    this.line?.drop()
    this.onSwitch()
  }
}
