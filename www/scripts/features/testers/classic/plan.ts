/** What a download makes of the records of the job, decided before anything is written. */
import { getNextGuid, isUUID } from '#base'
import { guidEmpty, iSupplyTypeMain } from '#config'
import { findMatchingCircuit } from '#installation'
import type { Board, Circuit, Values } from '#records'
import { boardFormTypeNameShort } from '#texts'
import { isInJob } from '../results/page-place.ts'
import type { TesterRecord } from './download.ts'
import { returnIntTestDetails } from './download-map.ts'
import { formatTestValue } from './format.ts'
import type { BoardItem, CircuitItem, CircuitMode, JobItem, TestItem } from './tree.ts'
import { isWorse } from './worse.ts'

type Target = 'inspectionJobData' | 'board' | 'circuit' | 'rcd'

export interface ImportPlan {
  boards: Values<Board>[]
  circuits: Values<Circuit>[]
  /** Devices of circuits that had none. */
  rcds: { rcdid: string; boardID: string; circuitNo: string; circuitPhase: string }[]
  /** By kind of record and its id; new records have theirs here too. */
  values: Record<Target, Map<string, Values>>
  /** Results that no record has a field for, and tests without a reading. */
  unplaced: number
}

interface ImportRequest {
  job: JobItem
  /** For each board of the tester: the id of a board of the job, or the kind of unit to make. */
  choices: readonly string[]
  mode: CircuitMode
  inspectionID: number | null
  inspectionJobDataID: string | null
  circuits: readonly Circuit[]
  /** Ids of its RCDs. */
  rcds: readonly (string | null)[]
  /** Names a phase as circuits do. */
  phaseName: (phase: string) => string
}

const newBoard = (kind: number, { boardNumber = '' }: BoardItem, inspectionID: number | null) => ({
  boardID: getNextGuid(),
  inspectionID,
  boardName: `KZR${boardFormTypeNameShort[kind] ?? ''}-${boardNumber}`,
  boardSupplyType: iSupplyTypeMain,
  boardMainSupplySource: guidEmpty,
  boardFormTypeAssoc: kind,
})

const isReading = (value: unknown): value is string | number => value !== undefined && value !== ''

/** An open ring gives no reading, or one that no ring can have, in ohms. */
const isOpenRing = (ohms: unknown): boolean => !isReading(ohms) || Number(ohms) > 100

const ringFlags: Readonly<Record<string, string>> = {
  RR1: 'circuitImpRingFinalCircR1AOC',
  RRN: 'circuitImpRingFinalCircRnAOC',
  RR2: 'circuitImpRingFinalCircR2AOC',
}

const idFields: Readonly<Record<Target, string>> = {
  inspectionJobData: 'inspectionJobDataID',
  board: 'boardID',
  circuit: 'circuitID',
  rcd: 'rcdid',
}

interface Readings {
  field: string
  value: string | number | undefined
  /** What else the test tells. */
  others: Values
}

/** What one test fills; nothing where the record has no field for it. */
function readingsOf(record: TesterRecord, { testType, wire }: TestItem, target: Target): Readings | undefined {
  if (record.KZR5300storageMode === true) {
    if (record.sIDField !== idFields[target]) return undefined
    return { field: String(record.sField), value: String(record.testValue), others: {} }
  }
  const place = returnIntTestDetails(testType, wire, target)
  if (place?.idField !== idFields[target]) return undefined
  const read = (name: string, unit: string) =>
    isReading(record[name]) ? formatTestValue(testType, String(record[name]), unit) : undefined
  const { field, more } = place
  const second = more && read(more.value, more.unit)
  const flag = testType === 'Continuity' && ringFlags[wire ?? '']
  return {
    field,
    value: read(place.value, place.unit),
    others: {
      ...(more && second !== undefined && { [more.field]: second }),
      ...(flag && { circuitRingFinalCircuit: true }),
      ...(flag && isOpenRing(record[place.value]) && { [flag]: true }),
    },
  }
}

/**
 * Whether the job shows what became of a test. An open ring has its mark there. Of a reading without a column the user
 * has been told already when it came from a W3 tester.
 */
function isFoundAgain(record: TesterRecord, { wire }: TestItem, target: Target, { field, value }: Readings): boolean {
  if (!isReading(value)) return Boolean(ringFlags[wire ?? ''])
  return record.KZR5300storageMode === true || isInJob(target, field)
}

interface Run extends ImportPlan {
  request: ImportRequest
}

const voltage = 'circuitInsResTestVoltage'

/**
 * Of several tests of one kind the last one counts, of several kinds for one field the worse. A test without a value
 * changes nothing. All insulation readings of a circuit are judged by one voltage: the highest.
 */
function add(run: Run, target: Target, id: string, tests: readonly TestItem[]): void {
  const values = run.values[target].get(id) ?? {}
  const voltages: number[] = []
  for (const test of tests) {
    const latest: Record<string, string | number> = {}
    for (const record of test.testDataList) {
      const readings = test.testType && id ? readingsOf(record, test, target) : undefined
      if (!readings || !isFoundAgain(record, test, target, readings)) run.unplaced += 1
      if (readings && isReading(readings.value)) latest[readings.field] = readings.value
      Object.assign(values, readings?.others)
      voltages.push(Number(latest[voltage] ?? values[voltage] ?? 0))
    }
    for (const [field, value] of Object.entries(latest))
      if (!(field in values) || isWorse(test.testType, String(value), String(values[field]))) values[field] = value
  }
  const highest = Math.max(...voltages)
  if (highest > 0) values[voltage] = String(highest)
  if (Object.keys(values).length > 0) run.values[target].set(id, values)
}

const isOfRcd = ({ testType }: TestItem): boolean => testType.startsWith('RCD')

interface Place {
  circuitID: string
  rcdid: string | null
  boardID: string
  circuitNo: string
  circuitPhase: string
}

/** Several boards of the tester may be one of the job: then a circuit that was only just made may be meant again. */
function findCircuit(run: Run, boardID: string, item: CircuitItem): Place {
  const { circuits, mode, phaseName } = run.request
  const [circuitNo, circuitPhase] = [item.circuitNumber2, item.phase ? phaseName(item.phase) : '']
  const place = { boardID, circuitNo, circuitPhase }
  const found =
    mode === 'classic' &&
    findMatchingCircuit({ circuits, boardID, circuitNo: Number.parseInt(circuitNo, 10), phase: circuitPhase })
  const circuit = circuits.find(({ circuitID }) => circuitID === found)
  if (circuit?.circuitID) return { ...place, circuitID: circuit.circuitID, rcdid: circuit.rcdid }
  const isMeant = (made: Values<Circuit>): boolean =>
    made.boardID === boardID && made.circuitNo === circuitNo && made.circuitPhase === circuitPhase
  const made = mode === 'classic' ? run.circuits.find(isMeant) : undefined
  if (made?.circuitID) return { ...place, circuitID: made.circuitID, rcdid: null }
  const circuitID = getNextGuid()
  run.circuits.push({ ...place, circuitID })
  return { ...place, circuitID, rcdid: null }
}

function addCircuit(run: Run, boardID: string, item: CircuitItem): void {
  const circuit = findCircuit(run, boardID, item)
  const tests = item.circuitTestList
  add(
    run,
    'circuit',
    circuit.circuitID,
    tests.filter((test) => !isOfRcd(test)),
  )
  const ofRcd = tests.filter(isOfRcd)
  if (ofRcd.length === 0) return
  // The circuit has none by the user's own choice, or one that is gone.
  if (circuit.rcdid && !run.request.rcds.includes(circuit.rcdid)) {
    run.unplaced += ofRcd.flatMap(({ testDataList }) => testDataList).length
    return
  }
  const planned = run.values.circuit.get(circuit.circuitID)
  let rcdid = circuit.rcdid ?? planned?.rcdid
  if (!rcdid) {
    rcdid = getNextGuid()
    run.rcds.push({ ...circuit, rcdid: String(rcdid) })
    run.values.circuit.set(circuit.circuitID, { ...planned, rcdid })
  }
  add(run, 'rcd', String(rcdid), ofRcd)
}

export function planImport(request: ImportRequest): ImportPlan {
  const values = { inspectionJobData: new Map(), board: new Map(), circuit: new Map(), rcd: new Map() }
  const run: Run = { request, boards: [], circuits: [], rcds: [], values, unplaced: 0 }
  const [{ jobTestList, boardDataList }] = request.job.jobDataList
  add(run, 'inspectionJobData', request.inspectionJobDataID ?? '', jobTestList)
  for (const [i, item] of boardDataList.entries()) {
    const choice = request.choices[i] ?? ''
    const made = isUUID(choice) ? undefined : newBoard(Number(choice), item, request.inspectionID)
    if (made) run.boards.push(made)
    const boardID = made?.boardID ?? choice
    add(run, 'board', boardID, item.boardTestList)
    for (const circuit of item.circuitDataList) addCircuit(run, boardID, circuit)
  }
  const { request: _request, ...plan } = run
  return plan
}
