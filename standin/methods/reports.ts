import { randomBytes } from 'node:crypto'
import { decodeHTML } from '#base'
import { outcomeOrder, outcomeTypeID, tableIdent } from '#config'
import { reportFilters } from '#content'
import type { Row } from '#engines/sync/answers.ts'
import { type Part, setReport } from '../report/layout.ts'
import { type Source, shown, writeSection } from '../report/sections.ts'
import type { Call, Methods } from '../service.ts'
import { tableOf } from '../sync/tables.ts'
import { mayChangeFile } from './file-rights.ts'
import { jobAsked, jobsSeen, rowsOf } from './jobs.ts'

/** Sections of the reports being made, by the report's file name. They are numbered from 1. */
const drafts = new Map<string, Part[][]>()
const draftsKept = 50

const rank = (id: unknown): number => {
  const name = Object.entries(outcomeTypeID).find(([, value]) => value === Number(id))?.[0]
  return name ? outcomeOrder[name as keyof typeof outcomeOrder] : 99
}

/** The most dangerous first; within a code in the order of the boards. */
function printOrder(call: Call, job: Row): Row[] {
  const boards = rowsOf(call, job, tableIdent.ciBoardTable)
  const place = (row: Row) => Number(boards.find(({ boardID }) => boardID === row.obsBoardID)?.boardDisplayOrder ?? 0)
  return rowsOf(call, job, tableIdent.ciObservationTable).sort(
    (one, other) => rank(one.outcomeID) - rank(other.outcomeID) || place(one) - place(other),
  )
}

const fileKey = (call: Call, name = call.text('sReportFile')): string => `${call.company.companyID} ${name}`

/** Under strict signing only those who have approved it. */
const signersOf = (call: Call, job: Row): Source['signers'] =>
  ['designer', 'constructor', 'inspector', 'authoriser'].flatMap((role) => {
    const contact = call.books.shelf(tableOf(tableIdent.ciMasterPersonTable)).rows.get(String(job[`${role}PersonID`]))
    return contact && (!call.company.strictSignature || job[`${role}SignaturePermission`]) ? [{ role, contact }] : []
  })

/** A report without a job, that of an asset, draws on all jobs that the caller may see. */
const recordsOf = (call: Call, job: Row | undefined, table: number): Row[] =>
  job || tableOf(table).sTableType === 'company'
    ? rowsOf(call, job ?? {}, table)
    : jobsSeen(call).flatMap((each) => rowsOf(call, each, table))

/** Adds a section to the report and answers the numbers of all sections so far. */
function addSection(call: Call): { PageList: number[]; Message: string } {
  const job = jobAsked(call)
  const sections = drafts.get(fileKey(call)) ?? []
  drafts.set(fileKey(call), sections)
  const [oldest] = drafts.keys()
  if (oldest && drafts.size > draftsKept) drafts.delete(oldest)
  const order = call.list('obsPrintOrder')
  sections.push(
    writeSection(call.id('iSectionType') ?? -1, call.text('sSection'), {
      job: job ?? {},
      records: (table) => recordsOf(call, job, table),
      blobs: call.service.blobs,
      boardID: call.text('gBoardID'),
      supplyID: call.text('gSupplyID'),
      assetID: call.text('gAssetID'),
      signers: job && call.flag('bAddSignatures') ? signersOf(call, job) : [],
      order,
      charts: call.list('chartsArr'),
    }),
  )
  return { PageList: sections.map((_, i) => i + 1), Message: '' }
}

const shortName = (type: number | null, job: Row | undefined): string | undefined =>
  reportFilters
    .find(({ filterID }) => filterID === job?.filterID)
    ?.reportTypes.find(({ reportType }) => reportType === type)?.reportAbbrShort

function publish(call: Call, sections: Part[][]): boolean {
  const job = jobAsked(call)
  const name = call.text('sReportFile')
  const blobName = `${name.toLowerCase()}.pdf`
  const owner = { companyID: call.company.companyID, job: job && Number(job.inspectionID) }
  if (!/^[\w-]+$/.test(name) || !mayChangeFile(call, 'reports', blobName, owner)) return false
  const { red, green, blue } = call.company.colour
  const address = ['Address1', 'Address2', 'Town', 'Postcode'].map((part) => shown(job?.[`installation${part}`]))
  const number = shown(job?.inspectionUCN)
  const bytes = setReport(
    {
      title: [shortName(call.id('iReportType'), job), shown(job?.inspectionName)].filter(Boolean).join(' – '),
      company: call.company.companyName,
      colour: [red, green, blue],
      about: [
        ['Certificate number', number],
        ['Date of inspection', shown(job?.inspectionDate)],
        ['Client', shown(job?.clientName)],
        ['Address', address.filter(Boolean).join(', ')],
        ['Made to', shown(job?.regCompliedWith)],
        ['Reason', shown(job?.inspectionPurpose)],
      ],
      footer: [number, shown(job?.inspectionName)].filter(Boolean).join('  ·  '),
    },
    sections.flat(),
  )
  call.service.blobs.put('reports', blobName, { type: 'application/pdf', bytes }, owner)
  return true
}

function boardsOf(call: Call): Row[] {
  const job = jobAsked(call)
  return job ? rowsOf(call, job, tableIdent.ciBoardTable) : []
}

/** The boards on a supply, and all that they feed. */
function boardsOfSupply(call: Call): Row[] {
  const all = boardsOf(call)
  const found = new Set(all.filter((board) => board.boardMainSupplySource === call.text('gSupplyID')))
  for (const { boardID } of found) for (const board of all) if (board.boardSupplySource === boardID) found.add(board)
  return [...found]
}

export const reportMethods: Methods = {
  NumberObservations: (call) => {
    const job = jobAsked(call)
    if (!job) return false
    const table = tableOf(tableIdent.ciObservationTable)
    const id = Number(job.inspectionID)
    call.books.turn(table, id)
    printOrder(call, job).forEach((row, i) => void call.books.put(table, { ...row, obsNumber: i + 1 }, id))
    return true
  },

  GetSuppliesForInspection: (call) => {
    const job = jobAsked(call)
    const supplies = job ? rowsOf(call, job, tableIdent.ciSupplyTable) : []
    return supplies.sort((one, other) => Number(one.supplyIndex ?? -1) - Number(other.supplyIndex ?? -1))
  },

  /** Stored files are read without a session: the random end keeps their addresses secret. */
  CreateOutputFileName: (call) => {
    const job = jobAsked(call)
    const name = decodeHTML(String(job?.inspectionUCN ?? (call.text('iFilterID') || 'Report')))
    return `${name.replace(/[^a-z\d]+/gi, '-')}-${randomBytes(12).toString('hex')}`
  },

  GetObsPrintOrder: (call) => {
    const job = jobAsked(call)
    return job ? printOrder(call, job).map((row) => row.observationGUID) : null
  },

  CreateSectionV7: (call) => call.service.tasks.start(() => addSection(call)),
  PollSectionFinished: (call) => call.service.tasks.state(call.text('TaskID')),
  CreateSection: addSection,

  GetBoardsForInspection: (call) => JSON.stringify(boardsOf(call)),
  GetBoardsForSupply: (call) => JSON.stringify(boardsOfSupply(call)),

  CompleteReport: (call) => {
    const sections = drafts.get(fileKey(call))
    return sections !== undefined && publish(call, sections)
  },
  CombineReportFiles: (call) => {
    const parts = call.list('reportPdfs').map((name) => drafts.get(fileKey(call, name)))
    for (const name of call.list('reportPdfs')) drafts.delete(fileKey(call, name))
    return (
      parts.length > 0 &&
      parts.every(Boolean) &&
      publish(
        call,
        parts.flatMap((sections) => sections ?? []),
      )
    )
  },
}
