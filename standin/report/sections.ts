import { decodeHTML } from '../../www/scripts/base/index.ts'
import { reportSectionType as kind, outcomeTypeID, tableIdent } from '../../www/scripts/config/index.ts'
import { formatSiNo, scheduleItems } from '../../www/scripts/content/index.ts'
import type { Row } from '../../www/scripts/sync/answers.ts'
import type { Blobs } from '../disk.ts'
import { angleOf, isJPEG, withAngle } from '../images.ts'
import type { Part } from './layout.ts'

/** What a section is asked to show, and where it finds it. */
export interface Source {
  job: Row
  records(tableID: number): Row[]
  blobs: Blobs
  boardID: string
  supplyID: string
  /** Ids of the observations in print order. */
  order: string[]
}

export const shown = (value: unknown): string =>
  value === true
    ? 'Yes'
    : value === false
      ? 'No'
      : decodeHTML(value === null || value === undefined ? '' : String(value))

const outcome = (id: unknown): string =>
  Object.entries(outcomeTypeID)
    .find(([, value]) => value === Number(id))?.[0]
    .replace(/^ciOutcome(NotSet)?/, '') ?? ''

type Field = [label: string, field: string]
const pairsOf = (row: Row | undefined, fields: Field[]): Part[] => {
  const pairs = fields
    .map(([label, field]): [string, string] => [label, shown(row?.[field])])
    .filter(([, text]) => text)
  return pairs.length ? [{ pairs }] : []
}

const people = (job: Row): [string, string][] =>
  ['client', 'installation', 'designer', 'constructor', 'inspector', 'authoriser'].flatMap((role) => {
    const address = ['TradingTitle', 'Address1', 'Address2', 'Address3', 'Town', 'County', 'Postcode']
    const place = address.map((part) => shown(job[role + part])).filter(Boolean)
    const text = [shown(job[`${role}Name`]), place.join(', ')].filter(Boolean).join('\n')
    return text ? [[role.charAt(0).toUpperCase() + role.slice(1), text] as [string, string]] : []
  })

const extent: Field[] = [
  ['Extent of the installation covered', 'inspectionExtent'],
  ['Limitations', 'inspectionLimitations'],
  ['Limitations agreed with', 'inspectionLimAgreedWith'],
  ['Operational limitations', 'inspectionOpLimitations'],
]
const condition: Field[] = [
  ['General condition', 'inspectionGenCondOfInst'],
  ['Estimated age in years', 'estAgeOfInst'],
  ['Evidence of alterations', 'evidenceOfAlterations'],
  ['Date of the last inspection', 'previousInspectionDate'],
]
const supply: Field[] = [
  ['Current', 'installationACDC'],
  ['Phases', 'installationNoPhases'],
  ['Nominal voltage U0, V', 'installationNomVoltU0'],
  ['Frequency, Hz', 'installationNomFreq'],
  ['Prospective fault current, kA', 'installationProsFaultCurr'],
  ['External loop impedance Ze, ohm', 'installationExtLoopImp'],
  ['Means of earthing', 'installationMeansEarthing'],
  ['Supply device rating, A', 'installationNomCurrRating'],
  ['Main switch', 'installationMainSwitchLocation'],
  ['Main switch rating, A', 'installationMainSwitchCurrentRating'],
  ['Earthing conductor, mm²', 'installationEarthingConductorCsa'],
  ['Main bonding conductors, mm²', 'installationMainEquipotentialBondingConductorsCsa'],
]

const details = ({ records }: Source): Row | undefined => records(tableIdent.ciInspectionJobDataTable)[0]

const certificate = (source: Source): Part[] => [
  { pairs: people(source.job) },
  ...pairsOf(details(source), [...extent, ...condition, ...supply]),
]

function schedule({ records }: Source): Part[] {
  const items = new Map(scheduleItems().map((item) => [item.scheduleItemID, item]))
  const rows = records(tableIdent.ciScheduleInspectionTable)
    .flatMap((row) => {
      const item = items.get(Number(row.scheduleItemID))
      return item ? [{ item, text: outcome(row.outcomeID) }] : []
    })
    .sort((one, other) => one.item.scheduleItemSortOrder - other.item.scheduleItemSortOrder)
    .map(({ item, text }) => [
      formatSiNo(item.scheduleItemNo),
      shown(item.scheduleItemDescription.replace(/<[^>]*>/g, ' ')),
      text,
    ])
  return [{ heads: ['No.', 'Item', 'Outcome'], rows, shares: [1, 9, 1.3] }]
}

function observations({ records, order, blobs }: Source): Part[] {
  const boards = new Map(records(tableIdent.ciBoardTable).map((board) => [board.boardID, board.boardName]))
  const found = records(tableIdent.ciObservationTable).filter((row) => !row.obsOutOfScope)
  const place = (row: Row): number => order.indexOf(String(row.observationGUID)) + 1 || found.length + 1
  found.sort((one, other) => place(one) - place(other))
  if (!found.length) return [{ note: 'No observations.' }]
  const rows = found.map((row, i) => [
    shown(row.obsNumber ?? i + 1),
    outcome(row.outcomeID),
    shown(boards.get(row.obsBoardID)),
    shown(row.observationText),
  ])
  const photos = found.flatMap((row): Part[] => {
    const name = shown(row.obsImageFile)
    const file = name ? blobs.get('images', withAngle(name, 0)) : undefined
    if (!file || !isJPEG(file.bytes)) return []
    return [{ jpeg: file.bytes, angle: angleOf(name), caption: shown(row.obsImageTitle) || shown(row.observationText) }]
  })
  return [{ heads: ['No.', 'Code', 'Board', 'Observation'], rows, shares: [1, 1, 1.5, 8] }, ...photos]
}

/** Head, field and share of the width. */
const circuitColumns: [string, string, number][] = [
  ['No.', 'circuitNo', 1],
  ['Phase', 'circuitPhase', 1.2],
  ['Circuit', 'circuitDesignation', 5],
  ['Wiring', 'circuitTypeOfWiring', 1.3],
  ['Method', 'circuitReferenceMethod', 1.4],
  ['Points', 'circuitNumOfPoints', 1.3],
  ['Live mm²', 'circuitCondCsaLive', 1.3],
  ['CPC mm²', 'circuitCondCsaCpc', 1.3],
  ['BS EN', 'circuitOPDBSEN', 1.7],
  ['Type', 'circuitOPDTypeNo', 1.1],
  ['A', 'circuitOPDRating', 1],
  ['kA', 'circuitOPDShtCircuitCap', 1],
  ['Max Zs ohm', 'circuitMaxZsPerm', 1.6],
  ['R1+R2 ohm', 'circuitImpAllCircR1R2', 1.6],
  ['Ins. L-E Mohm', 'circuitInsResPhaseEarth', 1.8],
  ['Polarity', 'circuitPolarity', 1.6],
  ['Zs ohm', 'circuitMaxMeasEarthFaultLoopImp', 1.4],
]

function board({ records, boardID }: Source): Part[] {
  const unit = records(tableIdent.ciBoardTable).find((row) => row.boardID === boardID)
  if (!unit) return []
  const rcds = new Map(records(tableIdent.ciRCDTable).map((row) => [row.rcdid, row]))
  const rows = records(tableIdent.ciCircuitTable)
    .filter((row) => row.boardID === boardID)
    .sort((one, other) => Number(one.circuitNo) - Number(other.circuitNo))
    .map((row) => [...circuitColumns.map(([, field]) => shown(row[field])), shown(rcds.get(row.rcdid)?.rcdopTimesAtl)])
  return [
    { heading: `${shown(unit.boardName)}, ${shown(unit.boardLocation)}`, wide: true },
    ...pairsOf(unit, [
      ['Phases', 'boardNoOfPhases'],
      ['Nominal voltage, V', 'boardNominalVolt'],
      ['Loop impedance at the board, ohm', 'boardTestZ'],
      ['Prospective fault current, kA', 'boardTestI'],
    ]),
    {
      heads: [...circuitColumns.map(([head]) => head), 'RCD ms'],
      rows,
      shares: [...circuitColumns.map(([, , share]) => share), 1.3],
    },
  ]
}

function appliances({ records }: Source): Part[] {
  const rows = records(tableIdent.ciTestTable)
    .filter((test) => test.testName === 'PAT')
    .map((test) => ['assetName', 'assetType', 'testDate', 'testStatus'].map((field) => shown(test[field])))
  return [{ heads: ['Appliance', 'Class', 'Tested', 'Result'], rows, shares: [5, 2, 2, 1] }]
}

type Writer = (source: Source) => Part[]
const list = (writer: Writer, ...kinds: number[]): [number, Writer][] => kinds.map((one) => [one, writer])

/** Sections that the service writes in a way of their own. All others show the certificate's main data. */
const writers = new Map<number, Writer>([
  ...list(
    () => [],
    kind.ciRepCoverPage,
    kind.ciRepContents,
    kind.ciRepGlossary,
    kind.ciRepNotes,
    kind.ciRepInformation,
  ),
  ...list((source) => pairsOf(details(source), extent), kind.ciRepExtentLimitations),
  ...list((source) => pairsOf(details(source), condition), kind.ciRepCondition),
  ...list(schedule, kind.ciRepinspectionSchedule, kind.ciRepIEICIS, kind.ciRepIEICRIS, kind.ciEVChecklist),
  ...list(schedule, kind.ciRepFMIRChecklist, kind.ciRepSPIRChecklist, kind.ciRepFAARChecklist, kind.ciRepSIFQuestions),
  ...list(schedule, kind.ciCoC_VisualInspectionChecklist),
  ...list(observations, kind.ciRepObservations, kind.ciRepCommentsOnExisting),
  ...list((source) => [...schedule(source), ...observations(source)], kind.ciRepSchedulesObservations),
  ...list((source) => [...pairsOf(details(source), extent), ...observations(source)], kind.ciRepExtentLimitationsObs),
  ...list(board, kind.ciRepSingleBoard, kind.ciRepSingleArea, kind.ciRepSingleSolar, kind.ciOriginalSolarUnit),
  ...list(board, kind.ciRepDBChart, kind.ciTEICScheduleOfCircuits),
  ...list(appliances, kind.ciPATAssetTest, kind.ciPATTestSummary, kind.ciPATFailure),
])

/** A section's parts under its heading; nothing when it has nothing to say. */
export function writeSection(iSectionType: number, heading: string, source: Source): Part[] {
  const writer = writers.get(iSectionType) ?? certificate
  const parts = writer(source)
  return writer === board || !parts.length ? parts : [{ heading, wide: false }, ...parts]
}
