import { htmlEscape } from '#base'
import { filterType, tableIdent } from '#config'
import { recordFields, type Test } from '#records'
import type { User } from '../accounts.ts'
import type { Books } from '../sync/books.ts'
import { add, moment } from './add.ts'
import { addEmptyJob } from './empty-job.ts'
import { polarisationTest, windingResistance } from './tester-results.ts'

const age = 3

/** An insulation test of a motor, with the results of two testers. */
export function seedInsulationJob(books: Books, by: User): void {
  const inspectionID = addEmptyJob(books, by, age, {
    inspectionName: 'Saltmere pumping station',
    filterID: filterType.iDCIRFilter,
    installationAddress1: 'Sluice Road',
    installationTown: 'Saltmere',
  })
  const assetID = add(books, tableIdent.ciAssetTable, recordFields.asset, {
    assetName: 'Pump motor 1',
    assetNo: 'PM-01',
    assetType: 'Motor',
    owner: 'Saltmere Drainage Board',
    site: 'Pumping station',
    statusCode: 'O',
  })
  const addTest = (values: Partial<Test>) =>
    add(books, tableIdent.ciTestTable, recordFields.test, { assetID, inspectionID, ...values }, inspectionID)
  const testDate = moment(age)
  const day = testDate.slice(0, 10)
  const done = { statusCode: 'O', testDate, temperature: '27', tempScale: 'C', testStatus: 'P' }
  addTest({ testName: 'LINK', statusCode: 'L' })
  addTest({
    ...done,
    testName: 'Stator to earth',
    testTime: '09:42',
    tempCorrectTo: '20',
    tempCorrectionFactor: '1.4',
    resultsJSON: htmlEscape(JSON.stringify(polarisationTest(12.5, day))),
  })
  addTest({
    ...done,
    testName: 'Winding U to V',
    testTime: '10:15',
    resultsJSON: htmlEscape(JSON.stringify(windingResistance(day))),
  })
}
