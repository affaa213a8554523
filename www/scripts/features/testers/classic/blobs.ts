/** What an older tester sends of its last test: tagged lines such as `[RESULT_TYPE "Insulation" "Insulation L-N"]`. */

export interface LiveResult {
  testType: string
  /** Between which conductors. */
  wire?: string
  value?: string
  unit: string
}

export interface Blob {
  results: LiveResult[]
  /** Settings of the test, as "NAME=value". */
  settings: string[]
}

/** The texts between double quotes. */
const quoted = (line: string): string[] => line.split('"').filter((_piece, i) => i % 2 === 1)

/** Takes lines, and answers each blob with its last line. */
export function readBlobs(): (line: string) => Blob | undefined {
  let blob: Blob = { results: [], settings: [] }
  let result: LiveResult | undefined
  return (line) => {
    const [word = ''] = line.trim().split(' ')
    if (word.startsWith('[BLo')) {
      blob = { results: [], settings: [] }
      result = undefined
    }
    if (word.startsWith('[/BL')) return blob
    const [text = '', more] = quoted(line)
    const name = word.slice(1)
    if (name === 'DESCRIPTIVE_VAR') blob.settings.push(text)
    else if (name === 'RESULT_TYPE') result = { testType: text, ...(more !== undefined && { wire: more }), unit: '' }
    else if (name === 'RESULT_VALUE' && result) result.value = text
    else if (name === 'RESULT_UNIT' && result) {
      blob.results.push({ ...result, unit: text })
      result = undefined
    }
    return undefined
  }
}
