/*
 * Turns an inspection's records into the parts that a layout sets, one section per call.
 * `writeSection` looks up the writer for the section type, runs it on a `Source` and puts the
 * heading before what comes back. Writers take their rows through `records`, and most build
 * tables, label pairs or pictures from them with the small helpers at the top. An empty list of
 * parts means that the section is left out, heading included. Section types without a writer of
 * their own fall to `certificate`.
 */
import { dateToDisplay, decodeHTML } from '#base'
import { filterType, reportSectionType as kind, outcomeTypeID, tableIdent } from '#config'
import { formatSiNo, outcomes, printedForm, reportFilters, scheduleItems } from '#content'
import type { Row } from '#engines/sync/answers.ts'
import type { Blobs } from '../disk.ts'
import { angleOf, withAngle } from '../images.ts'
import type { Part } from './layout.ts'
import { canBeSet } from './pictures.ts'

/** What a section is asked to show, and where it finds it. */
export interface Source {
  job: Row
  records(tableID: number): Row[]
  blobs: Blobs
  /**
   * Names the one unit that `board` prints. For `area` it is only the sample whose kind and area
   * the others must share.
   */
  boardID: string
  supplyID: string
  /**
   * When this is empty, the test tables cover the whole inspection instead of one asset.
   */
  assetID: string
  /** Whose signatures are printed. */
  signers: { role: string; contact: Row }[]
  /** Ids of the observations in print order. */
  order: string[]
  /** Graphs of a test that are printed: "O" resistance, "A" current, "V" voltage. */
  charts: string[]
}

/**
 * Null and undefined become empty text, which callers filter out as unfilled. False and 0 are
 * answers, so they come out as "No" and "0" and stay in print.
 */
export const shown = (value: unknown): string =>
  value === true
    ? 'Yes'
    : value === false
      ? 'No'
      : decodeHTML(value === null || value === undefined ? '' : String(value))

/**
 * Looks the number up backwards in the enum and cuts the prefix off its name: a key `ciOutcomeXY`
 * would print as "XY". The key `ciOutcomeNotSet` and ids that match no value both give empty text.
 */
const outcome = (id: unknown): string =>
  Object.entries(outcomeTypeID)
    .find(([, value]) => value === Number(id))?.[0]
    .replace(/^ciOutcome(NotSet)?/, '') ?? ''

type Field = [label: string, field: string]
/**
 * Gives no part at all when every field is empty, so that a section made only of these pairs
 * vanishes together with its heading.
 */
const pairsOf = (row: Row | undefined, fields: Field[]): Part[] => {
  const pairs = fields
    .map(([label, field]): [string, string] => [label, shown(row?.[field])])
    .filter(([, text]) => text)
  return pairs.length ? [{ pairs }] : []
}

/**
 * Field names are put together from role and part, as in `clientTown`, so the role words must
 * match the prefixes in the job row. The name stands on its own line above the address, and a role
 * with neither is left out.
 */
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

/**
 * Undefined when the job has no such row; `pairsOf` and `forms` both read it with `?.` and then
 * find nothing.
 */
const details = ({ records }: Source): Row | undefined => records(tableIdent.ciInspectionJobDataTable)[0]

/** The pictures that a test's page has drawn lie in its record. */
const graphs = (test: Row, charts: readonly string[]): Part[] =>
  charts.flatMap((code) => {
    // Code "O" reads the field `oGraph`. The picture is the base64 text after the comma; a value
    // without a comma decodes to zero bytes.
    const bytes = Buffer.from(shown(test[`${code.toLowerCase()}Graph`]).split(',')[1] ?? '', 'base64')
    return canBeSet(bytes) ? [{ picture: bytes, angle: 0, caption: shown(test.testName), isWide: true }] : []
  })

function picture(blobs: Blobs, container: string, blobName: unknown, caption: string): Part[] {
  const name = shown(blobName)
  // The file is looked up under its name at angle 0, while the angle in the recorded name goes
  // along in the part. Looking up the recorded name directly would miss the file whenever it
  // carries another angle.
  const file = name ? blobs.get(container, withAngle(name, 0)) : undefined
  return file && canBeSet(file.bytes) ? [{ picture: file.bytes, angle: angleOf(name), caption }] : []
}

/** The filled fields of forms, under the names that the app gives them. */
function forms({ job }: Source, blocks: number[], rows: Record<number, Row | undefined>): Part[] {
  // Ids and signature permissions are withheld from the form, and so is a field of a table that
  // `rows` doesn't hold. A form about another table therefore needs its row passed in by the
  // caller.
  const read = (table: number, name: string): unknown =>
    /ID$|SignaturePermission$/.test(name) ? undefined : rows[table]?.[name]
  return blocks
    .flatMap((block) => printedForm(block, Number(job.filterID), read))
    .map(({ title, fields }) => ({
      pairs: fields.map(({ label, text }) => [title ? `${title}: ${label}` : label, text]),
    }))
}

/** The forms that only some job types have. */
const ofSubject = [58, 61, 79, 80, 102, 103, 105, 107, 108, 110, 112, 114]

/**
 * The first part is there even when nobody is named, so sections built on this never come back
 * empty and keep their heading.
 */
const ofJob = (source: Source, blocks: number[]): Part[] => [
  { pairs: people(source.job) },
  ...forms(source, blocks, {
    [tableIdent.ciInspectionTable]: source.job,
    [tableIdent.ciInspectionJobDataTable]: details(source),
  }),
  ...source.signers.flatMap(({ role, contact }) =>
    picture(source.blobs, 'signatures', contact.sigImageFile, `Signed as ${role}: ${shown(contact.name)}`),
  ),
]

function certificate(source: Source): Part[] {
  const order = reportFilters.find(({ filterID }) => filterID === source.job.filterID)?.blockNavOrder ?? []
  // Blocks come out in the order of `ofSubject`, not in that of the filter. If the job's filter
  // has none of them, or isn't found, blocks 3, 85 and 54 are printed.
  const own = ofSubject.filter((block) => order.some(({ blockID }) => blockID === block))
  return ofJob(source, own.length > 0 ? own : [3, 85, 54])
}

const supply = (source: Source): Part[] => [
  ...ofJob(source, []),
  ...forms(source, [86], {
    [tableIdent.ciSupplyTable]: source
      .records(tableIdent.ciSupplyTable)
      .find((row) => row.supplyID === source.supplyID),
  }),
]

const glossary = (): Part[] => [
  {
    heads: ['Code', 'Meaning'],
    rows: outcomes().flatMap(({ outcomeShort, outcomeText }) =>
      outcomeShort ? [[outcomeShort, shown(outcomeText)]] : [],
    ),
    shares: [1, 9],
  },
]

/** An item with findings has their codes for its outcome. */
function schedule({ records }: Source): Part[] {
  // Keyed by the number in the item list, which is why the lookup below converts the row's id with
  // `Number`.
  const items = new Map(scheduleItems().map((item) => [item.scheduleItemID, item]))
  const findings = records(tableIdent.ciObservationTable)
  // Drops the answers to items that have findings, then adds all findings. With answers to items
  // 1, 2 and 3 and two findings on item 2, four rows remain: 1, 2, 2 and 3 once sorted by the
  // items' sort order, if that follows their ids. The ids are compared as text because the tables
  // may hold them in different types.
  const rows = records(tableIdent.ciScheduleInspectionTable)
    .filter((answer) => !findings.some((row) => String(row.scheduleItemID) === String(answer.scheduleItemID)))
    .concat(findings)
    .flatMap((row) => {
      // A row whose item is not in the list is dropped, since it has neither a number, a
      // description nor a place in the order.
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
  // Board names by id, for the column that tells where an observation was made.
  const boards = new Map(records(tableIdent.ciBoardTable).map((board) => [board.boardID, board.boardName]))
  const found = records(tableIdent.ciObservationTable).filter((row) => !row.obsOutOfScope)
  // Places count from 1, so that the 0 made from a failed `indexOf` can fall through to
  // `found.length + 1`. With the order b, a and the rows a, b, c the places are 2, 1 and 4, which
  // prints b, a, c.
  const place = (row: Row): number => order.indexOf(String(row.observationGUID)) + 1 || found.length + 1
  // Sorts in place, which is harmless to the source because `filter` has made a new array.
  found.sort((one, other) => place(one) - place(other))
  if (!found.length) return [{ note: 'No observations.' }]
  // Must follow the sort: a row without a number of its own is numbered by its printed position.
  const rows = found.map((row, i) => [
    shown(row.obsNumber ?? i + 1),
    outcome(row.outcomeID),
    shown(boards.get(row.obsBoardID)),
    shown(row.observationText),
  ])
  // Photos come after the whole table, in the order of its rows, each captioned with its title or
  // else with the observation's text.
  const photos = found.flatMap((row) =>
    picture(blobs, 'images', row.obsImageFile, shown(row.obsImageTitle) || shown(row.observationText)),
  )
  return [{ heads: ['No.', 'Code', 'Board', 'Observation'], rows, shares: [1, 1, 1.5, 8] }, ...photos]
}

/** Its report has no section for observations besides. */
const checklist = (source: Source): Part[] => [...schedule(source), ...observations(source)]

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
  // Ids are compared strictly with a string, so a numeric id in the records would never match. An
  // unknown unit prints nothing.
  const unit = records(tableIdent.ciBoardTable).find((row) => row.boardID === boardID)
  if (!unit) return []
  const rcds = new Map(records(tableIdent.ciRCDTable).map((row) => [row.rcdid, row]))
  // Circuits sort by number, so 10 comes after 9 and not after 1. Each row ends with a time from
  // the circuit's RCD, empty if it has none; the heads and shares below add the same extra column,
  // and the three must stay equally long.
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

/** All units of the kind and the area of the one that is named. */
function area(source: Source): Part[] {
  const units = source.records(tableIdent.ciBoardTable)
  // Joins kind and area into one key, so units of different kinds in the same area are kept apart.
  const placeOf = (row?: Row): string => `${row?.boardFormTypeAssoc} ${shown(row?.boardArea)}`
  const place = placeOf(units.find((row) => row.boardID === source.boardID))
  return units
    .filter((row) => placeOf(row) === place)
    .flatMap((row) => board({ ...source, boardID: String(row.boardID) }))
}

/** With each circuit that was worked on. */
const minorWorks = (source: Source): Part[] => [
  ...certificate(source),
  ...source
    .records(tableIdent.ciCircuitTable)
    .filter((circuit) => circuit.circuitWorkCheck || source.job.filterID !== filterType.iMEWMultiFilter)
    .flatMap((circuit) => forms(source, [132], { [tableIdent.ciCircuitTable]: circuit })),
]

const verdicts: Record<string, string> = { P: 'Pass', F: 'Fail' }

/**
 * Takes the filter first and returns the writer, so the map can register one table for all tests
 * and another for failures only. Called without a filter it accepts every test.
 */
const tests =
  (fits: (test: Row) => boolean = () => true) =>
  ({ records, job, assetID, charts }: Source): Part[] => {
    const assets = new Map(records(tableIdent.ciAssetTable).map((asset) => [asset.assetID, asset]))
    const listed = records(tableIdent.ciTestTable)
      .filter((test) => (assetID ? test.assetID === assetID : test.inspectionID === job.inspectionID))
      .filter((test) => test.testName !== 'LINK' && fits(test))
    // The name stored with the test stands in when the asset record or its name is missing. A
    // status other than P or F leaves the result cell empty.
    const rows = listed.map((test) => [
      shown(assets.get(test.assetID)?.assetNo),
      shown(assets.get(test.assetID)?.assetName ?? test.assetName),
      shown(test.testName),
      shown(dateToDisplay(test.testDate)),
      verdicts[String(test.testStatus)] ?? '',
    ])
    // The graphs of all listed tests follow the table. Without tests a note is printed, so the
    // section still appears under its heading.
    return rows.length > 0
      ? [
          { heads: ['No.', 'Asset', 'Test', 'Tested', 'Result'], rows, shares: [2, 5, 2, 2, 1] },
          ...listed.flatMap((test) => graphs(test, charts)),
        ]
      : [{ note: 'None.' }]
  }

/**
 * Lists the groups unfiltered, and keeps the table heads even when there are none.
 */
const testGroups = ({ records }: Source): Part[] => [
  {
    heads: ['Group', 'Description'],
    rows: records(tableIdent.ciCompanyTestGroupTable).map((group) => [
      shown(group.testGroupShortname),
      shown(group.testGroupDescription),
    ]),
    shares: [2, 8],
  },
]

type Writer = (source: Source) => Part[]
/**
 * Makes one map entry per section type. Should a type be listed twice, the later entry wins.
 */
const list = (writer: Writer, ...kinds: number[]): [number, Writer][] => kinds.map((one) => [one, writer])

/** Sections that the service writes in a way of their own. All others show the certificate's main data. */
const writers = new Map<number, Writer>([
  ...list(
    () => [],
    kind.ciRepCoverPage,
    kind.ciRepContents,
    kind.ciRepNotes,
    kind.ciRepInformation,
    kind.ciRepCondition,
    kind.ciRepExtentLimitationsObs,
    kind.ciTEICSupplyPDF,
  ),
  ...list((source) => pairsOf(details(source), extent), kind.ciRepExtentLimitations),
  ...list(schedule, kind.ciRepinspectionSchedule, kind.ciRepIEICIS, kind.ciRepIEICRIS, kind.ciEVChecklist),
  ...list(schedule, kind.ciRepSPIRChecklist, kind.ciRepSIFQuestions, kind.ciCoC_VisualInspectionChecklist),
  ...list(checklist, kind.ciRepFMIRChecklist, kind.ciRepFAARChecklist),
  ...list(checklist, kind.ciRepELITCConformance, kind.ciRepFDAIRConformance),
  ...list(glossary, kind.ciRepGlossary),
  ...list(supply, kind.ciTEICSupply),
  ...list(minorWorks, kind.ciRepMEW, kind.ciRepMEWBasic),
  ...list((source) => ofJob(source, [101]), kind.ciRepElectricalDangerReport),
  ...list(observations, kind.ciRepObservations, kind.ciRepCommentsOnExisting, kind.ciRepSchedulesObservations),
  ...list(board, kind.ciRepSingleBoard, kind.ciRepSingleSolar, kind.ciOriginalSolarUnit),
  ...list(board, kind.ciRepDBChart, kind.ciTEICScheduleOfCircuits),
  ...list(area, kind.ciRepSingleArea),
  ...list(tests(), kind.ciPATAssetTest, kind.ciPATTestSummary, kind.ciCOP_ISITEEAsset, kind.ciCOP_ISITEE_AssetSummary),
  ...list(tests(), kind.ciRepDCIRATR),
  ...list(
    tests((test) => test.testStatus === 'F'),
    kind.ciPATFailure,
    kind.ciCOP_ISITEEFailure,
  ),
  ...list(testGroups, kind.ciPATTestGroupList),
])

/** A section's parts under its heading; nothing when it has nothing to say. */
export function writeSection(iSectionType: number, heading: string, source: Source): Part[] {
  // Types registered with a writer that returns nothing need their entry: without it they would
  // fall back to `certificate` and print the job's data.
  const writer = writers.get(iSectionType) ?? certificate
  const parts = writer(source)
  // `board` and `area` write a heading for each unit themselves. They are recognised by identity,
  // so registering either one wrapped in another function would add a second heading.
  return writer === board || writer === area || !parts.length ? parts : [{ heading, wide: false }, ...parts]
}
