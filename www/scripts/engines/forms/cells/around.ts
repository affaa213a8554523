/** What stands around a value that is entered in a cell's editor: whose it is, its unit and its limit. */
import { byId, partOf } from '#base'
import { defectWord, mostOf } from '#content'
import { type Values, withRingFaults } from '#records'
import { fill, phrases } from '#texts'
import { defectBesideLimit } from '../fill/mark-readings.ts'
import { storedRecord } from '../save/write.ts'
import { targetOf } from '../target.ts'

/** What "X" says in place of a reading. */
const crosses: Readonly<Record<string, string>> = {
  circuitImpRingFinalCircR1: phrases.RingLineFault,
  circuitImpRingFinalCircRn: phrases.RingNeutralFault,
  circuitImpRingFinalCircR2cpc: phrases.RingProtectiveFault,
}

let edited: { control: HTMLInputElement; record: Values; unit: string } | undefined

/** "2L2 Socket ring, workshop". Findings and schedule items have no name. */
function nameOfRow(cell: HTMLElement): string {
  const row = cell.closest('tr')
  const parts = [row?.querySelector('.nameCell:not(.table-button)'), row?.querySelector('[id*="*circuitDesignation*"]')]
  return parts
    .filter((part) => part !== cell)
    .map((part) => part?.textContent?.trim())
    .filter(Boolean)
    .join(' ')
}

/** Says while it is typed what the value must not exceed, and whether it does. */
export function judgeTyped(control: HTMLInputElement): void {
  const line = byId('genLimit')
  if (!line || edited?.control !== control) return
  const { record, unit } = edited
  const field = partOf(control.id, 'field') ?? ''
  const limit = mostOf(field, record)
  const most = limit && `${limit} ${unit}`.trim()
  const defect = defectBesideLimit(field, { ...record, ...withRingFaults({ [field]: control.value }) })
  const cross = defect !== 'unclear' && crosses[field]
  const wrong = defectWord(field, defect, most)
  line.classList.toggle('help-inline', Boolean(defect))
  line.textContent = cross ? `X: ${cross}` : wrong || (most && fill(phrases.MaximumOf, most))
}

export async function showAround(cell: HTMLElement, control: HTMLElement, unit: string): Promise<void> {
  const name = byId('genRecord')
  if (name) name.textContent = nameOfRow(cell)
  if (!(control instanceof HTMLInputElement)) return
  control.setAttribute('aria-describedby', 'genRecord genLimit')
  if (unit) control.after(Object.assign(document.createElement('span'), { textContent: unit }))
  const record = (await storedRecord(targetOf(cell.id))) ?? {}
  edited = { control, record, unit }
  if (control.isConnected) judgeTyped(control)
}
