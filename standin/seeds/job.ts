import { filterType, outcomeTypeID, tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { recordFields } from '#records'
import { BSENRegs } from '#texts'
import type { User } from '../accounts.ts'
import type { Books } from '../sync/books.ts'
import { certificateNumber } from '../sync/certificate-number.ts'
import { tableOf } from '../sync/tables.ts'
import { add, daysAgo, moment } from './add.ts'
import { addCircuits, mainBoard, officeBoard, workshopBoard } from './circuits.ts'
import { office, type Staff } from './company.ts'

const { ciOutcomePass, ciOutcomeC1, ciOutcomeC3, ciOutcomeNA } = outcomeTypeID

/** Items of the condition report's schedule that the demonstration answers with something else than Pass. */
const exceptions: Record<number, number> = {
  902: ciOutcomeNA,
  903: ciOutcomeC3,
  920: ciOutcomeNA,
  922: ciOutcomeC1,
  930: ciOutcomeNA,
  931: ciOutcomeNA,
}
const answered = [900, 962] as const

/** The job's copy of a contact: the contact's fields under the name of the role. */
function roleFields(role: string, contact: Row): Row {
  const same = ['address1', 'address2', 'address3', 'town', 'county', 'postcode', 'country', 'telephone', 'email']
  const named = [...same, 'name', 'tradingTitle', 'mobile', 'position'].filter((field) => contact[field])
  return {
    ...Object.fromEntries(
      named.map((field) => [`${role}${field.charAt(0).toUpperCase()}${field.slice(1)}`, contact[field]]),
    ),
    [`${role}PersonID`]: contact.personID,
  }
}

/** A condition report of a small business, tested and nearly finished: every section has something to show. */
export function seedJob(books: Books, staff: Staff, inspector: User): number {
  const { rows: contacts } = books.shelf(tableOf(tableIdent.ciMasterPersonTable))
  const contact = (id: string | undefined): Row => contacts.get(id ?? '') ?? {}
  const job = books.nextJob()
  const [tester = null, electrodeTester = null] = staff.instruments
  const filterID = filterType.iEICRFilter

  const inspectionJobDataID = add(
    books,
    tableIdent.ciInspectionJobDataTable,
    recordFields.inspectionJobData,
    {
      inspectionExtent: 'Fixed wiring of all three boards, offices and workshop.',
      inspectionLimitations: 'Circuit 4L2 was not isolated: the fire alarm serves the neighbouring units.',
      inspectionLimAgreedWith: 'Priya Raman',
      inspectionGenCondOfInst: 'Well kept. One connection at DB1 needs urgent repair.',
      nextInspectionDateReason: 'Five years after the repair, as usual for a small business.',
      estAgeOfInst: '18',
      evidenceOfAlterations: 'Yes',
      ageOfAlterations: '4',
      recordsAvailable: 'Yes',
      previousInspectionDate: daysAgo(5 * 365 + 30),
      installationEarthSystemTNCS: true,
      installationACDC: 'A.C.',
      installationNoPhases: '3',
      installationNomVoltU1: '400',
      installationNomVoltU0: '230',
      installationNomFreq: '50',
      installationProsFaultCurr: '2.1',
      installationExtLoopImp: '0.19',
      installationNoSupplies: '1',
      installationPrimCurrProtDev: '88-2',
      installationNomCurrRating: '100',
      installationShortCircuitCap: '80',
      installationConfSupplyPolarity: 'Y',
      installationMeansEarthing: "Supplier's facility",
      installationMainSwitchLocation: 'Main switchroom',
      installationMainSwitchNoPoles: '4',
      installationMainSwitchVoltageRating: '400',
      installationMainSwitchCurrentRating: '125',
      installationEarthingConductorMaterial: 'Copper',
      installationEarthingConductorCsa: '16',
      installationMainEquipotentialBondingCondMaterial: 'Copper',
      installationMainEquipotentialBondingConductorsCsa: '10',
      installationMaxZsScale: 1,
    },
    job,
  )

  const row: Row = {
    ...roleFields('client', contact(staff.clients[0])),
    ...roleFields('installation', contact(staff.clients[0])),
    ...roleFields('inspector', office),
    ...roleFields('inspector', contact(staff.contacts[inspector.userID])),
  }
  add(books, tableIdent.ciInspectionTable, recordFields.inspection, {
    ...row,
    inspectionID: job,
    inspectionJobDataID,
    inspectionName: 'Unit 4, Tannery Yard',
    inspectionUCN: certificateNumber(job, filterID),
    inspectionStatus: 'O',
    filterID,
    regCompliedWith: BSENRegs.a3_2018,
    inspectionPurpose: 'Change of tenant',
    inspectionCreateUserID: inspector.userID,
    inspectionCreateDate: moment(1),
    inspectionDate: daysAgo(1),
    inspectionDateOfReview: daysAgo(1 - 5 * 365),
    overallAssessment: 'Unsatisfactory',
    inspectorTIContinuity: tester,
    inspectorTIInsRes: tester,
    inspectorTILoop: tester,
    inspectorTIRCD: tester,
    inspectorTIElectrode: electrodeTester,
  })

  const board = (name: string, place: string, order: number, from?: { board: string; circuit?: string }) =>
    add(
      books,
      tableIdent.ciBoardTable,
      recordFields.board,
      {
        inspectionID: job,
        boardName: name,
        boardLocation: place,
        boardDisplayOrder: order,
        boardFormTypeAssoc: 0,
        boardNoOfPhases: '3',
        boardNominalVolt: '400',
        boardSupplyType: from ? 3 : 2,
        boardSupplySource: from?.board,
        boardCircuitSupplySource: from?.circuit,
        boardTestZ: from ? '0.28' : '0.19',
        boardTestI: from ? '1.4' : '2.1',
        boardConfSupplyPolarity: 'Y',
      },
      job,
    )
  const main = board('DB1', 'Main switchroom', 1)
  const ways = addCircuits(books, job, main, mainBoard)
  addCircuits(books, job, board('DB2', 'Workshop, north wall', 2, { board: main, circuit: ways['3TP'] }), workshopBoard)
  addCircuits(books, job, board('DB3', 'Offices, first floor', 3, { board: main, circuit: ways['6TP'] }), officeBoard)

  const observations = [
    {
      outcomeID: ciOutcomeC1,
      scheduleItemID: 922,
      obsCircuitID: ways['2L2'],
      observationText: 'Scorched terminal, loose conductor at the breaker. Isolated and tagged.',
    },
    { outcomeID: ciOutcomeC3, scheduleItemID: 903, observationText: 'Label missing at the main earthing terminal.' },
  ]
  for (let scheduleItemID: number = answered[0]; scheduleItemID <= answered[1]; scheduleItemID += 1) {
    // An item with an observation has no outcome of its own.
    if (observations.some((one) => one.scheduleItemID === scheduleItemID)) continue
    add(
      books,
      tableIdent.ciScheduleInspectionTable,
      recordFields.scheduleInspection,
      { inspectionID: job, scheduleItemID, outcomeID: exceptions[scheduleItemID] ?? ciOutcomePass },
      job,
    )
  }
  for (const observation of observations)
    add(
      books,
      tableIdent.ciObservationTable,
      recordFields.observation,
      { ...observation, obsInspectionID: job, obsBoardID: main },
      job,
    )
  return job
}
