/** The last test of an older tester, straight into the record of the open page. */
import { html, todayDate, todayTime, writeById } from '#base'
import { blockID } from '#config'
import { blockData } from '#content'
import { recordOr } from '#forms'
import { tableFunctionLookup } from '#records'
import { playSuccessSound, refreshBlock, setStatus } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, setStore } from '#store'
import { bluetoothConstants, csClose, csConnected, csDataReceivedFromKZR } from '#texts'
import { linkedTester } from '../link/keys.ts'
import { type Blob, readBlobs } from './blobs.ts'
import { openTransferDialog, progress, setUserMessage } from './dialog.ts'
import { pointedField } from './live-map.ts'
import { placeResults } from './place-results.ts'
import { asStored } from './store.ts'
import { transfer } from './transfer.ts'

/** Keys that name the record of a form. */
const openRecord = {
  circuit: 'circuitID',
  rcd: 'rcdid',
  inspectionJobData: 'inspectionJobDataID',
  supply: 'supplyID',
  board: 'boardID',
} as const

/** By block: the kind of record that takes the results. */
const targets: Readonly<Record<number, keyof typeof openRecord>> = {
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary]: 'circuit',
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails]: 'circuit',
  [blockID.iCircuitDetailsPellmarLighting]: 'circuit',
  [blockID.iCircuitDetailsPellmarAncillarySupplies]: 'circuit',
  [blockID.iCircuitDetailsPellmarConnection]: 'circuit',
  [blockID.iCircuitSummaryTEIC]: 'circuit',
  [blockID.iRcdDetSummary]: 'rcd',
  [blockID.iRCDSummaryTEIC]: 'rcd',
  [blockID.iRCDDetails]: 'rcd',
  [blockID.iSupplyEarthingMain]: 'inspectionJobData',
  [blockID.iSupplyEarthingAdditional]: 'supply',
  [blockID.iSupplyEarthingTEIC]: 'supply',
  [blockID.iBoardDetailsandTestResults]: 'board',
}

/** The field of a marked control that the page shows: a job type leaves some of them out. */
function fieldOnPage(block: number, table: number, mark: string): string | undefined {
  const controls = blockData.find((each) => each.blockID === block)?.controls ?? []
  return controls.find(
    ({ dbTableID, entryField, jsIdentifier }) =>
      dbTableID === table &&
      jsIdentifier.split(' ').includes(mark) &&
      document.querySelector(`[id*="*${CSS.escape(entryField)}*"]`),
  )?.entryField
}

/** Rejects when the device did not keep the results, after telling the user. */
async function loadbtData(blob: Blob, buttonId: string): Promise<void> {
  const block = getLocalStore('currentBlock') ?? -1
  const target = targets[block]
  const table = tableFunctionLookup.find(({ sStore }) => sStore === target)
  const { values, lines } = placeResults(
    blob,
    target ?? '',
    (mark) => pointedField(buttonId, mark) ?? (table?.iTable ? fieldOnPage(block, table.iTable, mark) : undefined),
  )
  if (target && Object.keys(values).length > 0) {
    const id = recordOr(buttonId, openRecord[target])
    const circuit = target === 'circuit' ? await getIDBStoreFromPrimaryKeyP(target, id) : undefined
    const kept = await table?.fEditRoutine?.(id, asStored(values, circuit))
    if (!kept) throw new Error(`No ${target} takes the results`)
    refreshBlock()
  }
  writeById('btBtnLblFail', csClose)
  setUserMessage(html`${[csDataReceivedFromKZR, ...lines].map((line) => html`${line}<br>`)}`)
}

/** On each link the tester sends two blobs; the second one holds the results that count. */
const countingBlob = 2

/** `buttonId`: the button of a table's row names its record; beside a form's control it needs none. */
export async function connectBt(buttonId: string): Promise<void> {
  const tester = linkedTester()
  if (!tester) return openTransferDialog(html`<p>${bluetoothConstants.csBluetoothAlertKZRNotPaired}</p>`)
  void setStore('currentKZRRow', buttonId)
  await transfer(tester, {
    isPatient: false,
    run: (link) =>
      new Promise<void>((resolve, reject) => {
        const read = readBlobs()
        let blobs = 0
        link.readLines((line) => {
          playSuccessSound()
          const blob = read(line)
          if (!blob || ++blobs !== countingBlob) return
          loadbtData(blob, buttonId).then(resolve, reject)
        })
        setStatus(`Connected: ${todayDate()} ${todayTime()}`, 10_000)
        setUserMessage(progress(csConnected))
      }),
  })
}
