/** The open job of the tests. */
import { expect, onTestFinished, vi } from 'vitest'
import { blockID, type TableName } from '#config'
import { joinFeature } from '#content'
import { joinForms } from '#forms'
import { joinInstallation } from '#installation'
import { board, circuit, inspectionJobData, type Rcd, rcd, supply } from '#records'
import { joinScreens } from '#screens'
import { closeEmptyModal, joinShell } from '#shell'
import {
  clearIDBStoreP,
  clearLocalStore,
  createIDBStores,
  getIDBStoreFromPrimaryKeyP,
  getIDBStoreInclEmptyP,
  setKeys,
  setStore,
  showJob,
  storeAsks,
  takePlace,
} from '#store'
import { joinTables } from '#tables'
import { joinTesters } from '../join.ts'
import { bluetoothLowEnergy, type News, type TesterQuestion } from '../link/index.ts'
import { fillLinks } from '../room.ts'
import type { ResultReport } from './feedback.ts'
import { askWaiting } from './waiting.ts'

export type Row = Record<string, unknown>

export const { iCircuitDetailsTestResultsRFCWorkDoneSummary: circuits, iRcdDetSummary: rcds } = blockID
export const form = {
  circuit: blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails,
  rcd: blockID.iRCDDetails,
  board: blockID.iBoardDetailsandTestResults,
  mainSupply: blockID.iSupplyEarthingMain,
  supply: blockID.iSupplyEarthingAdditional,
}

/** What the user was told and asked, in place of the dialogs. */
export const output = vi.fn((_title: string, _message: unknown, _news?: News) => {})
/** Settles when the test has answered, as the dialog does when it has gone. */
export const confirmAction = vi.fn((question: TesterQuestion): Promise<void> => {
  question.sOpenFunction?.()
  return new Promise((resolve) => {
    const { sOKConfirmFunction, sFailFunction } = question
    question.sOKConfirmFunction = () => {
      sOKConfirmFunction?.()
      resolve()
    }
    question.sFailFunction = () => {
      sFailFunction?.()
      resolve()
    }
  })
})

export async function prepareRoom(): Promise<void> {
  await createIDBStores()
  joinShell()
  joinScreens()
  joinForms()
  joinTables()
  joinFeature('installation')
  joinInstallation()
  joinTesters()
  fillLinks()
}

const way = (circuitNo: string, more: Row = {}) =>
  circuit({
    circuitID: `c${circuitNo}`,
    boardID: 'b1',
    circuitNo,
    circuitPhase: 'L2',
    circuitMaxZsPerm: '1.37',
    ...more,
  })

export async function openJob(): Promise<void> {
  localStorage.clear()
  // A table that asks for waiting readings has the room fill them in again.
  Object.assign(bluetoothLowEnergy, { output, confirmAction })
  output.mockClear()
  confirmAction.mockClear()
  await closeEmptyModal()
  document.getElementById('mainForm')?.remove()
  document.body.insertAdjacentHTML(
    'afterbegin',
    `<div id="mainForm"><div id="simpleBlock"><div id="JsPlaceHolder"><div id="JsPlaceHolder${circuits}"></div></div></div></div>`,
  )
  const tables = ['circuit', 'board', 'supply', 'inspectionJobData', 'testDeviceResult'] as const
  await Promise.all(tables.map(clearIDBStoreP))
  await setStore('circuit', [way('7', { rcdid: 'r1' }), way('8a'), way('9', { statusCode: 'D' })])
  await setStore('board', [board({ boardID: 'b1', boardName: 'DB1', inspectionID: 7 })])
  await setStore('supply', [supply({ supplyID: 's1', supplyName: 'Generator', inspectionID: 7 })])
  await setStore('inspectionJobData', [inspectionJobData({ inspectionJobDataID: 'j1' })])
  await setStore('rcd', [rcd({ rcdid: 'r1', boardID: 'b1', rcdname: 'RCD001' })])
  setKeys({
    filterID: 0,
    inspectionID: 7,
    boardID: 'b1',
    boardName: 'DB1',
    sPage: 'boardDetails',
    currentBlock: circuits,
  })
  setKeys({ circuitID: 'c7', rcdid: 'r1', supplyID: 's1', inspectionJobDataID: 'j1' })
  await askWaiting()
}

/** Tells the user that his job has gone. */
export const leaveJob = vi.fn()

/** The tables are another job's now, and this page has not heard of it yet. */
export async function openInOtherTab(inspectionJobDataID: string): Promise<void> {
  storeAsks.leaveJob.answer(leaveJob)
  takePlace()
  showJob(true)
  onTestFinished(clearLocalStore)
  await clearIDBStoreP('circuit')
  localStorage.setItem('rcd', '[]')
  localStorage.setItem('inspectionJobDataID', JSON.stringify(inspectionJobDataID))
}

export const logs = async (): Promise<ResultReport[]> =>
  (await getIDBStoreInclEmptyP('testDeviceResult')).map(({ result }) => result as ResultReport)

export const logged = (count = 1): Promise<void> =>
  vi.waitFor(async () => expect(await logs()).toHaveLength(count), { timeout: 10_000 })

export const rcdsOfJob = (): Rcd[] => JSON.parse(localStorage.getItem('rcd') ?? '[]')

export const read = async (table: TableName, id: string): Promise<Row | undefined> =>
  table === 'rcd'
    ? { ...rcdsOfJob().find(({ rcdid }) => rcdid === id) }
    : getIDBStoreFromPrimaryKeyP<TableName>(table, id)
