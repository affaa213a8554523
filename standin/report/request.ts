/*
 * Drives a report service through one injected call, `ask`, in a fixed order. The file name is
 * asked for first because the section requests and the completion carry it. Print order and boards
 * follow, then one request for each unit of each section, and last the completion.
 */
import { boardFormTypeAssocType, reportSectionType as kind, reportType } from '#config'
import { definitionOf, sectionListOf } from '#features/reports/definitions.ts'
import { kindOf, orderUnits } from '#features/reports/run/units.ts'
import type { Board } from '#records'

export type Ask = (method: string, body: Record<string, unknown>) => Promise<unknown>

const ofUnits: readonly number[] = [kind.ciRepboard, kind.ciSolarUnit, kind.ciOriginalSolarUnit, kind.ciRepDBChart]

/**
 * Asks the service for a report section by section, as the app does, and answers the name of the file. `pages` are the
 * optional ones, by the classes of their boxes.
 */
export async function requestReport(
  ask: Ask,
  iReportType: number,
  iInspection: number,
  options: Record<string, unknown> = {},
  pages: Record<string, boolean> = {},
): Promise<string> {
  const definition = definitionOf(iReportType)
  if (!definition) throw new Error(`There is no report ${iReportType}`)
  // `options` is spread last and so replaces the defaults, yet the sections are still chosen by
  // the `iReportType` argument.
  const run = { iInspection, iReportType, bAddSignatures: true, idataTable: 2, ...options }
  const sReportFile = String(await ask('CreateOutputFileName', run))
  const obsPrintOrder = await ask('GetObsPrintOrder', run)
  const boardsFrom = async (method: string) => JSON.parse(String(await ask(method, run))) as Board[]
  const boards = await boardsFrom('GetBoardsForInspection')
  const hasChargingPoint = boards.some((board) => kindOf(board) === boardFormTypeAssocType.iEVChargingPoint)
  for (const { iSection, sSection } of sectionListOf(definition, pages, hasChargingPoint)) {
    const section = { ...run, sReportFile, sSection, iSectionType: iSection, obsPrintOrder }
    const ofSupply = iSection === kind.ciTEICScheduleOfCircuits && iReportType !== reportType.iTEICBoardReport
    const printed = ofSupply ? await boardsFrom('GetBoardsForSupply') : boards
    // A section that isn't printed per unit gets one entry without fields, hence exactly one
    // request. An empty list from `orderUnits` would mean none.
    const units = ofSupply || ofUnits.includes(iSection) ? orderUnits(printed, iSection, iReportType) : [{ fields: {} }]
    // Awaited one at a time, so requests reach the service in section and unit order.
    for (const { fields } of units) await ask('CreateSection', { ...section, ...fields })
  }
  if ((await ask('CompleteReport', { ...run, sReportFile })) !== true) throw new Error(`${sReportFile} is not complete`)
  return sReportFile
}
