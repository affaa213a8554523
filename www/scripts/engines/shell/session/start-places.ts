import { blockID, filterType, htmlPage, type PageName } from '#config'
import { jobsList, type Place } from './landing.ts'

const isAdministration = (page: string | null): boolean =>
  page === htmlPage.csCompanyAdmin || page === htmlPage.csGroupAdmin || page === htmlPage.csKorrantAdmin

const isPAT = (page: string | null): boolean =>
  page === htmlPage.csGeneralPAT || page === htmlPage.csPATTest || isPATTable(page)

const isPATTable = (page: string | null): boolean =>
  page === htmlPage.csPATTestTable || page === htmlPage.csPATTestGroupTable || page === htmlPage.csPATTestGroupDetail

interface StartRow {
  /** Name of the document's history entry; the back button stays on the document. */
  view: string
  /** Whether the stored page can be shown here. */
  keeps: (page: string | null) => boolean
  /** Where the document starts otherwise. */
  start: () => Place
}

/** One row per document that works with records. The login and chart pages have no start of this kind. */
export const startRows: Record<string, StartRow> = {
  main: { view: 'KORRANT', keeps: (page) => !isAdministration(page), start: jobsList },
  main_PAT: {
    view: 'KORRANT',
    keeps: isPATTable,
    start: () => ({ sPage: htmlPage.csGeneralPAT, currentBlock: blockID.iJobDetails }),
  },
  companyAdmin: {
    view: 'KORRANT-ADMIN',
    keeps: (page) => page === htmlPage.csCompanyAdmin,
    start: () => ({ sPage: htmlPage.csCompanyAdmin, currentBlock: blockID.iCompanyProfileDetails }),
  },
  groupAdmin: {
    view: 'KORRANT-GROUP',
    keeps: (page) => page === htmlPage.csGroupAdmin,
    start: () => ({ sPage: htmlPage.csGroupAdmin, currentBlock: blockID.iGroupManager }),
  },
  korrantAdmin: {
    view: 'KORRANT-KORRANT',
    keeps: (page) => page === htmlPage.csKorrantAdmin,
    start: () => ({ sPage: htmlPage.csKorrantAdmin, currentBlock: blockID.iUserLogin }),
  },
}

type Route = 'main' | 'main_PAT' | 'stay' | 'repair'

/**
 * An appliance-test job belongs on a document of its own, so the two job pages send each other what is not
 * theirs. "repair": an appliance-test page is stored with a job of another kind, and neither could show it.
 */
export function routeJobPage(document: string, page: string | null, filterID: number | null): Route {
  const pat = filterID === filterType.iPATFilter
  if (document === 'main_PAT') return page !== htmlPage.csJobs && pat ? 'stay' : 'main'
  if (!isPAT(page)) return 'stay'
  return pat ? 'main_PAT' : 'repair'
}

/** The administration documents show one logical page each. */
export const ownPage = (document: string): PageName | undefined =>
  document.endsWith('Admin') ? startRows[document]?.start().sPage : undefined
