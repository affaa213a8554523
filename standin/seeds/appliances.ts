/*
 * Fills a company's books with a school, its rooms and any number of appliances, each with a test
 * in one shared job. The records are filed from the top down, because each carries the ids of
 * those before it: client, job, site, locations, then asset and test. Types, rooms and outcomes
 * follow from the running number alone, so the same count gives the same mix each time.
 */
import { filterType, tableIdent } from '#config'
import { recordFields } from '#records'
import type { User } from '../accounts.ts'
import type { Books } from '../sync/books.ts'
import { add, moment } from './add.ts'
import { addEmptyJob } from './empty-job.ts'

/**
 * The apostrophe is written as an entity, the escaped form that `htmlEscape` serves for in the
 * circuits.
 */
const kinds = [
  ['Kettle', 'CLASS1'],
  ['Desk lamp', 'CLASS2'],
  ['Extension lead, 4 ways', 'LEAD'],
  ['Teacher&#39;s projector', 'CLASS1'],
  ['Laminator', 'CLASS2'],
] as const
const rooms = ['Staff room', 'Library', 'Workshop']

/** Most pass; some fail, and some are not finished. */
const outcomeOf = (i: number): string => (i % 7 === 2 ? 'F' : i % 7 === 4 ? 'S' : 'P')

/**
 * Endings of the result keys: 'Plug' becomes visualPlug.
 */
const visual = ['Socket', 'Plug', 'Switch', 'Flex', 'Body', 'Environment', 'ContinuedUse']

/** Per class: the key of its state, the key of its insulation reading, and what else it has passed. */
const measured = {
  CLASS1: ['Class1OverallStatus', 'class1Ins', { class1Bond: '0.06', class1BondResult: 'P' }],
  CLASS2: ['Class2OverallStatus', 'class2Ins', {}],
  LEAD: ['LeadOverallStatus', 'LeadIns', { LeadCont: '0.04', LeadContResult: 'P', LeadPolarityResult: 'P' }],
} as const

/** Results that bear the outcome out: the insulation decides. */
function resultsOf(assetType: keyof typeof measured, outcome: string): string {
  // For CLASS1 with outcome F this gives class1Ins '0.30', class1InsResult 'F' and
  // Class1OverallStatus 'F'. For S there is no reading: `JSON.stringify` drops the undefined value
  // but keeps the null state.
  const [state, insulation, passed] = measured[assetType]
  return JSON.stringify({
    ...Object.fromEntries(visual.map((check) => [`visual${check}`, 'P'])),
    visualOverallStatus: 'P',
    ...passed,
    [insulation]: { P: '>299', F: '0.30' }[outcome],
    [`${insulation}Result`]: outcome,
    [state]: outcome === 'S' ? null : outcome,
  })
}

/** A school with this many appliances, each with its test in one open job. */
export function seedAppliances(books: Books, companyID: number, by: User, count: number): void {
  const clientName = 'Marlow Green School'
  const clientID = add(books, tableIdent.ciMasterPersonTable, recordFields.masterPerson, {
    name: clientName,
    personClient: true,
  })
  const inspectionID = addEmptyJob(books, by, 1, {
    inspectionName: 'School appliances',
    filterID: filterType.iPATFilter,
    clientName,
    clientPersonID: clientID,
  })
  const ofClient = { companyID, clientID, statusCode: 'O' }
  const siteID = add(books, tableIdent.ciSiteTable, recordFields.masterSite, { ...ofClient, siteName: 'Main building' })
  const locations = rooms.map((locationName) =>
    add(books, tableIdent.ciLocationTable, recordFields.masterLocation, { ...ofClient, siteID, locationName }),
  )
  for (let i = 0; i < count; i += 1) {
    // The fallback never applies, as the remainder stays within the list; it satisfies the type
    // checker.
    const [assetName, assetType] = kinds[i % kinds.length] ?? kinds[0]
    // Shared by asset and test, so the two cannot disagree on place or type.
    const both = { ...ofClient, assetName, assetType, siteID, locationID: locations[i % rooms.length] ?? null }
    // Numbers start at one: i = 0 gives MG0001.
    const assetNo = `MG${String(i + 1).padStart(4, '0')}`
    const assetID = add(books, tableIdent.ciAssetTable, recordFields.asset, { ...both, assetNo, product: 'PAT' })
    const test = { ...both, assetID, inspectionID, testName: 'PAT', testDate: moment(1), testStatus: outcomeOf(i) }
    const resultsJSON = resultsOf(assetType, test.testStatus)
    // Only the test is filed under the job; the asset belongs to the company.
    add(books, tableIdent.ciTestTable, recordFields.test, { ...test, resultsJSON }, inspectionID)
  }
}
