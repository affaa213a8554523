/** Stored tests by job, board and circuit, as the tester holds them. */
import { getNextGuid } from '#base'
import type { TesterRecord } from './download.ts'

export interface TestItem {
  KZR5300storageMode?: true
  testType: string
  wire?: string
  /** The values of each test of this kind, as they came. */
  testDataList: TesterRecord[]
}

export interface CircuitItem {
  /** An id of its own where every result makes a new circuit. */
  circuitNumber: string
  /** As the tester counts. */
  circuitNumber2: string
  phase?: string
  circuitID: string
  circuitTestList: TestItem[]
}

export interface BoardItem {
  boardNumber?: string
  boardName?: string
  boardID: string
  boardTestList: TestItem[]
  circuitDataList: CircuitItem[]
}

export interface JobItem {
  job: string
  jobName?: string
  KZR5300storageMode?: true
  jobDataList: [
    {
      downloadDate: number
      highestTestNumber: number
      inspectionID: number | null
      processed: boolean
      jobTestList: TestItem[]
      boardDataList: BoardItem[]
    },
  ]
}

/** "DACH": every result of a circuit becomes a circuit of its own. */
export type CircuitMode = 'DACH' | 'classic'

const places = ['Job Name', 'Board Number', 'Board Name', 'Circuit Number', 'Wire', 'Phase', 'Test Type']

const textOf = (record: TesterRecord, name: string): string | undefined => {
  const value = record[name]
  return value === undefined || value === '' ? undefined : String(value)
}

/** The first that fits, or the new one, which joins the others. */
function findOrAdd<Item>(items: Item[], fits: (item: Item) => boolean, make: () => Item): Item {
  const found = items.find(fits)
  if (found) return found
  const made = make()
  items.push(made)
  return made
}

function listFor(job: JobItem, record: TesterRecord, mode: CircuitMode): TestItem[] {
  const [data] = job.jobDataList
  const [boardNumber, boardName] = [textOf(record, 'Board Number'), textOf(record, 'Board Name')]
  if (!boardNumber && !boardName) return data.jobTestList
  const board = findOrAdd<BoardItem>(
    data.boardDataList,
    (item) => (boardName ? item.boardName === boardName : item.boardNumber === boardNumber),
    () => ({
      ...(boardNumber && { boardNumber }),
      ...(boardName && { boardName }),
      boardID: '',
      boardTestList: [],
      circuitDataList: [],
    }),
  )
  const [number, phase] = [textOf(record, 'Circuit Number'), textOf(record, 'Phase')]
  // 0: none was chosen on the tester.
  if (!number || number === '0') return board.boardTestList
  // A W3 sends one result in several records. The number of their board is that of the result.
  const result = record.KZR5300storageMode === true ? boardNumber : undefined
  const circuitNumber = mode === 'DACH' ? (result ?? getNextGuid()) : number
  return findOrAdd<CircuitItem>(
    board.circuitDataList,
    (item) => item.circuitNumber === circuitNumber && item.phase === phase,
    () => ({ circuitNumber, circuitNumber2: number, ...(phase && { phase }), circuitID: '', circuitTestList: [] }),
  ).circuitTestList
}

/** The first record tells of the tester. A test that names no job or type of its own follows the one before it. */
export function buildTree([, ...records]: readonly TesterRecord[], mode: CircuitMode, now = Date.now()): JobItem[] {
  const jobs: JobItem[] = []
  let [job, testType] = ['', '']
  for (const record of records) {
    job = textOf(record, 'Job') ?? job
    testType = textOf(record, 'Test Type') ?? testType
    const [jobName, wire] = [textOf(record, 'Job Name'), textOf(record, 'Wire')]
    const fromMemory = record.KZR5300storageMode === true && { KZR5300storageMode: true as const }
    const item = findOrAdd<JobItem>(
      jobs,
      (each) => each.job === job,
      () => ({
        job,
        ...(jobName && { jobName }),
        ...fromMemory,
        jobDataList: [
          {
            downloadDate: now,
            highestTestNumber: 0,
            inspectionID: null,
            processed: false,
            jobTestList: [],
            boardDataList: [],
          },
        ],
      }),
    )
    const test = findOrAdd<TestItem>(
      listFor(item, record, mode),
      (each) => each.testType === testType && each.wire === wire,
      () => ({ ...fromMemory, testType, ...(wire && { wire }), testDataList: [] }),
    )
    test.testDataList.push(Object.fromEntries(Object.entries(record).filter(([name]) => !places.includes(name))))
  }
  return jobs
}
