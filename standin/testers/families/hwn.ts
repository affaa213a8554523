/*
 * Answers the request `t` with the tester's name, a line for each stored result and a closing
 * word, as one text that the base class sends in timed parts. The memory holds names only; their
 * lines are looked up when the request comes, and faults are read then too.
 */
import { OneServiceTester } from './one-service.ts'

const results = { 'Resistance 0.52 Ω': ',0.52,,10:15,01/02/2024,1', 'Current 12.5 mA': ',,12.5,10:16,01/02/2024,1' }

/** The HWN57R earth tester: sends its whole memory when it is asked. */
export class HWN extends OneServiceTester {
  override readonly about = 'Earth tester'
  override readonly ways = ['lowEnergy'] as const
  override readonly settings = { Result: { value: Object.keys(results)[0] as string, choices: Object.keys(results) } }
  override readonly faults = { 'Ends lines with CR LF': false, 'Has no results': false, 'Never ends': false }
  override readonly keys = { 'Store in the memory': () => void this.memory.push(this.settings.Result.value) }
  /** Names of results. */
  memory: string[] = Object.keys(results)

  constructor(name = 'HWN57R 570456789', id = 'C4:A1:00:00:57:01') {
    super(id, name)
  }

  override received(bytes: Uint8Array): void {
    if (String.fromCharCode(...bytes) !== 't') return
    const lines = this.faults['Has no results'] ? [] : this.memory.map((name) => results[name as keyof typeof results])
    const end = this.faults['Ends lines with CR LF'] ? '\r\n' : '\r'
    // `join` puts line ends only between entries, so nothing follows `end`. The empty last entry
    // leaves a line end as the final character.
    this.sendInParts([this.name, ...lines, this.faults['Never ends'] ? '' : 'end'].join(end))
  }
}
