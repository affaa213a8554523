/** The stored tests of an older tester: lines of "name: value", asked for record by record. */
import { closingField } from './download-map.ts'

/** One stored test by the tester's own names. The first of a download tells of the tester itself. */
export type TesterRecord = Record<string, string | number | boolean>

export interface Download {
  records: TesterRecord[]
  isComplete: boolean
}

/** i: what are you? d: your first record; n: the next one; x: that was all. */
export type Request = 'i' | 'd' | 'n' | 'x'

const line = /^([^:]*):\s?(.*)$/s
// biome-ignore lint/suspicious/noControlCharactersInRegex: they end the lines
const controls = /[\u0000-\u001f\u007f-\u009f]/g

/**
 * Collects the records. `received` answers what is to be asked next; `paused`, called when nothing has come for a
 * while, asks on after a test without its usual last value.
 */
export function readDownload(): {
  received(text: string): Request | undefined
  paused(): Request | undefined
} & Download {
  let isOpen = false
  const download = {
    records: [] as TesterRecord[],
    isComplete: false,
    received(text: string): Request | undefined {
      const [, name, value] = line.exec(text.replace(controls, '')) ?? []
      if (name === undefined || value === undefined) {
        if (!text.startsWith('All')) return undefined
        download.isComplete = true
        return 'x'
      }
      if (name === 'Instrument type' || name === 'Job') {
        download.records.push({})
        isOpen = true
      }
      // What follows the value that ends a record still belongs to it.
      const record = download.records.at(-1)
      if (!record) return undefined
      record[name] = value
      if (name === 'Firmware version') return 'd'
      if (name !== closingField(String(record['Test Type'] ?? '')) || !record['Test Type']) return undefined
      return download.paused()
    },
    paused(): Request | undefined {
      const isTest = download.records.at(-1)?.['Test Type'] !== undefined
      if (!isOpen || !isTest || download.isComplete) return undefined
      isOpen = false
      return 'n'
    },
  }
  return download
}
