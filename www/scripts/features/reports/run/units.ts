/** Which boards and units a report prints, and in which order. */
import { decodeHTML } from '#base'
import { boardFormTypeAssocType, iSupplyTypeNone, reportSectionType, reportType } from '#config'
import type { Board } from '#records'
import { isLive } from '#records'
import { boardFormTypeName, phrases } from '#texts'

const { iDistributionBoard, iEVChargingPoint, iConnectionUnit, iLighting, iAncillarySupply, iInverter, iCombinerBox } =
  boardFormTypeAssocType
const { ciRepSingleBoard, ciRepSingleArea, ciRepSingleSolar, ciOriginalSolarUnit } = reportSectionType
const { ciRepDBChart, ciTEICScheduleOfCircuits } = reportSectionType

const ordinary = [iDistributionBoard, iEVChargingPoint]
/** Printed together, a section for each area. */
export const areaKinds: readonly number[] = [iConnectionUnit, iLighting, iAncillarySupply]
export const solarKinds: readonly number[] = [iInverter, iCombinerBox]

export const kindOf = (board: Board): number => Number(board.boardFormTypeAssoc ?? iDistributionBoard)

/** Until the user has said how it is fed. */
export const isLeftOut = (board: Board): boolean => isLive(board) && Number(board.boardSupplyType) === iSupplyTypeNone

const isPrinted = (board: Board): boolean => isLive(board) && !isLeftOut(board)

type Order = (one: Board, other: Board) => number

/** What is empty comes first. Texts go by their character codes, as the service orders them. */
const by =
  (read: (board: Board) => string | number | null): Order =>
  (one, other) => {
    const [a, b] = [read(one), read(other)]
    if (a === null || b === null) return Number(b === null) - Number(a === null)
    return Number(a > b) - Number(a < b)
  }

/** The service finds the units of a section by their area: one that was emptied is not one that was never given. */
const areaOf = (board: Board): string | null => board.boardArea ?? null
const byPlace = by(({ boardDisplayOrder: place }) =>
  String(place ?? '') === '' ? null : Number.parseInt(String(place), 10),
)
const byArea = by(areaOf)
const byName = by((board) => board.boardName ?? null)

function ofKind(boards: readonly Board[], kind: number): Board[] {
  const found = boards.filter((board) => isPrinted(board) && kindOf(board) === kind)
  if (!areaKinds.includes(kind)) return found.sort((one, other) => byPlace(one, other) || byName(one, other))
  return found
    .filter((board, at) => found.findIndex((other) => areaOf(other) === areaOf(board)) === at)
    .sort((one, other) => byPlace(one, other) || byArea(one, other))
}

export interface Unit {
  /** As the progress shows it. */
  name: string
  /** What its request says about it. */
  fields: Record<string, unknown>
}

function nameOf(board: Board): string {
  if (!areaKinds.includes(kindOf(board))) return decodeHTML(board.boardName)
  const kind = `${boardFormTypeName[kindOf(board)]} ${phrases.Area}`
  return board.boardArea ? `${kind} ${decodeHTML(board.boardArea)}` : `${phrases.Unnamed} ${kind}`
}

function fieldsOf(board: Board, iSection: number, iReportType: number): Record<string, unknown> {
  const kind = kindOf(board)
  const single = {
    iSectionType: ciRepSingleBoard,
    iRealSectionType: ciRepSingleBoard,
    sSection: reportType.iSingleBoard,
  }
  const own = { iSectionType: iSection, iRealSectionType: iSection }
  if (iSection === ciRepDBChart) return { ...single, ...own }
  if (iSection === ciTEICScheduleOfCircuits && kind === iDistributionBoard) return own
  if (areaKinds.includes(kind))
    return {
      ...single,
      iSectionType: ciRepSingleArea,
      sSection: reportType.iSingleArea,
      sArea: board.boardArea ?? null,
    }
  if (!solarKinds.includes(kind)) return single
  const iSectionType = iReportType === reportType.iOriginalSPIR ? ciOriginalSolarUnit : ciRepSingleSolar
  return { ...single, iSectionType, sSection: reportType.iSingleSolar }
}

const kindsOfSection: Readonly<Record<number, readonly number[]>> = {
  [ciRepDBChart]: [iDistributionBoard],
  [ciTEICScheduleOfCircuits]: ordinary,
}

export const orderUnits = (boards: readonly Board[], iSection: number, iReportType: number): Unit[] =>
  (kindsOfSection[iSection] ?? [...ordinary, ...areaKinds, ...solarKinds])
    .flatMap((kind) => ofKind(boards, kind))
    .map((board) => ({
      name: nameOf(board),
      fields: { gBoardID: board.boardID, ...fieldsOf(board, iSection, iReportType) },
    }))
