import { blockID, ciLogMonitor, filterType, htmlPage, type PageName, tableName } from '#config'
import { isLive } from '#records'
import { getIDBStoreInclEmptyP, getLocalStore, logEntry, setStore } from '#store'
import { asks } from '../asks.ts'
import { changePage, gotoPage } from '../change-page.ts'
import { isApplianceJob } from '../place.ts'
import { openJob } from './job-parts.ts'
import { MoveToBlock } from './move-to-block.ts'

/** A setting of the job that a page depends on: from its key, else from the job's record, which fills the key. */
async function jobSetting(key: 'checklistType' | 'regCompliedWith'): Promise<string | null | undefined> {
  const kept = getLocalStore(key)
  if (kept !== null) return kept
  const value = (await openJob())?.[key]
  setStore(key, value)
  return value
}

const { iEICRFilter, iEICFilter, iEVCIRFilter, iEVCICFilter, iCoCFilter } = filterType
const withChargingPoints: readonly unknown[] = [iEICRFilter, iEICFilter, iEVCIRFilter, iEVCICFilter, iCoCFilter]
const withEditions: readonly unknown[] = [iEICRFilter, iEICFilter, iEVCIRFilter, iEVCICFilter]

async function openEVChecklist(): Promise<unknown> {
  if (!withChargingPoints.includes(getLocalStore('filterID'))) return
  if (!getLocalStore('jobHasEVBoard')) return openSchedule()
  if (!(await jobSetting('checklistType'))) return asks.checklistTypeNotSetModalAppear()
  return gotoPage(htmlPage.csEVChecklist)
}

async function openSchedule(): Promise<unknown> {
  const asked = withEditions.includes(getLocalStore('filterID'))
  if (asked && !(await jobSetting('regCompliedWith'))) return asks.regCompliedWithNotSetModalAppear()
  return gotoPage(htmlPage.csInspSched)
}

/** A unit has one circuit. Of several the first that is not deleted opens. */
async function openCircuitOfUnit(block: number): Promise<unknown> {
  const boardID = getLocalStore('boardID')
  const circuits = await getIDBStoreInclEmptyP(tableName.csCircuitTable).catch(() => [])
  const ofUnit = circuits.filter((circuit) => circuit.boardID === boardID)
  const circuit = ofUnit.find(isLive) ?? ofUnit[0]
  if (!circuit) {
    logEntry(
      'boardLinkClick',
      circuits.length === 0 ? 'No Pellmar circuits found' : 'Pellmar circuit for board not found',
      ciLogMonitor,
    )
    return
  }
  setStore('circuitID', circuit.circuitID)
  setStore('currentBlock', block)
  return gotoPage(htmlPage.csBoard)
}

/** Blocks with a page of their own. */
const ownPages: Readonly<Record<number, () => unknown>> = {
  [blockID.iEVChecklist]: openEVChecklist,
  [blockID.iSITable]: openSchedule,
  [blockID.iObsTable]: () => gotoPage(htmlPage.csObsSumm),
  [blockID.iPATAssetTable]: () => changePage('pattesttable'),
  [blockID.iPATTestGroupTable]: () => changePage('pattestgrouptable'),
  [blockID.iPATTestGroupDetail]: () => changePage('pattestgrouptable'),
  [blockID.iCircuitDetailsPellmarLighting]: () => openCircuitOfUnit(blockID.iCircuitDetailsPellmarLighting),
  [blockID.iCircuitDetailsPellmarAncillarySupplies]: () =>
    openCircuitOfUnit(blockID.iCircuitDetailsPellmarAncillarySupplies),
  [blockID.iCircuitDetailsPellmarConnection]: () => openCircuitOfUnit(blockID.iCircuitDetailsPellmarConnection),
  [blockID.iCircuitDetailsEVChargingPoint]: () => openCircuitOfUnit(blockID.iCircuitDetailsEVChargingPoint),
}

const generalPage = (): PageName => (isApplianceJob() ? htmlPage.csGeneralPAT : htmlPage.csGeneral)

/** To a block of the open job, on the page where it lives. */
export function openJobBlock(block: number): unknown {
  const open = ownPages[block]
  return open ? open() : MoveToBlock(block, undefined, { page: generalPage() })
}
