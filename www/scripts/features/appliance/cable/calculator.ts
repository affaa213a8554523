/** The dialog that works out the earth limit of an appliance with a long lead. */
import { htmlPage, modalIDs } from '#config'
import { performQuietly } from '#forms'
import { closeEmptyModal, openDialog } from '#shell'
import { getLocalStore } from '#store'
import { refill } from '../page/fill.ts'
import { openNow } from '../page/open.ts'
import { allSaved } from '../page/save.ts'
import { changeResults, getPATTestResultJSON } from '../results/document.ts'
import type { Results } from '../results/rows.ts'
import { rowsOf } from '../results/status.ts'
import { cableLimit } from './limit.ts'

const length = () => document.getElementById('cableCalcLengthInMeters') as HTMLInputElement
const crossSection = () => document.getElementById('cableCalcCrossSectionAreaSelect') as HTMLSelectElement
const display = () => document.getElementById('cableResistanceInsert') as HTMLElement

/** A length that is none leaves the last limit standing. */
export function PATcableCalc(): void {
  display().textContent = cableLimit(crossSection().value, length().value) ?? display().textContent
}

/** An appliance that changes its class keeps its lead. No limit of an insulation is among these. */
const earthLimits = ['LeadContLimit', 'class1BondLimit', 'rcdContLimit']

/** The readings are judged against their new limits in the same change. */
async function applyToTest(testID: string | null, limit: number): Promise<void> {
  const calculation = {
    LeadCableCalcValue: limit,
    cableCalcLengthInMeters: length().value,
    cableCalcCrossSectionArea: crossSection().value,
  }
  await performQuietly('cableCalcApply', () =>
    changeResults(testID, (results, plan) => {
      const shown = rowsOf(plan, results).flatMap((row) => (row.kind.dependsOnCable ? row.limit : []))
      for (const key of [...earthLimits, ...shown]) results[key] = limit
      Object.assign(results, calculation)
    }),
  )
  await refill()
}

/** The editor of test groups saves its own fields. */
function applyToField(field: HTMLInputElement | null | undefined, limit: number): void {
  if (!field) return
  field.value = String(limit)
  field.dispatchEvent(new Event('change', { bubbles: true }))
}

/** What the open dialog does with its limit. */
let apply: ((limit: number) => unknown) | undefined

function showCalculation({ cableCalcLengthInMeters: metres, cableCalcCrossSectionArea: area }: Results = {}): void {
  length().value = metres && area ? String(metres) : '0.5'
  length().inputMode = 'decimal'
  length().select()
  if (metres && area) crossSection().value = String(area)
  PATcableCalc()
}

export async function openCableCalculator(button: Element): Promise<void> {
  const isEditor = getLocalStore('sPage') === htmlPage.csPATTestGroupDetail
  const { testID } = openNow()
  const field = button.closest('.input-with-button')?.querySelector('input')
  await allSaved()
  const results = isEditor ? undefined : await getPATTestResultJSON(testID)
  apply = (limit) => (isEditor ? applyToField(field, limit) : applyToTest(testID, limit))
  await openDialog(modalIDs.PATCableCalc, { callback: () => showCalculation(results) })
}

export function cableCalcApply(): Promise<void> {
  const limit = Number(display().textContent)
  if (limit > 0) void apply?.(limit)
  return closeEmptyModal()
}
