import { blockID, type PageName } from '#config'

type ScreenDocument =
  'users/main' | 'users/main_PAT' | 'userAdmin/companyAdmin' | 'userAdmin/groupAdmin' | 'userAdmin/korrantAdmin'

export interface PagePlace {
  block: number
  page: PageName
  document: ScreenDocument
  /** Job type that the page works with; null for none. Without it the open job's type stays. */
  jobType?: number | null
  /** Nothing on the page works without the service. */
  online?: true
}

const on = (document: ScreenDocument, block: number, page: PageName, more: Partial<PagePlace> = {}): PagePlace => ({
  document,
  block,
  page,
  ...more,
})
const main = (block: number, page: PageName, more?: Partial<PagePlace>) => on('users/main', block, page, more)
const appliances = (block: number, page: PageName, more?: Partial<PagePlace>) => on('users/main_PAT', block, page, more)
const online = { online: true } as const

/** Short names of places, as menus, links and other rooms give them. "J", back to the open job, is looked up. */
export const pageCodes = {
  O: main(blockID.iJobDetails, 'jobs'),
  F: main(blockID.iForApprovalJobs, 'jobs'),
  C: main(blockID.iApprovedJobs, 'jobs'),
  A: main(blockID.iArchiveDetails, 'jobs'),
  Psn: main(blockID.iPersonSummary, 'persons'),
  Psnp: main(44, 'person-positions'),
  TI: main(blockID.iTestInstrumentSummary, 'test-instruments'),
  TIA: main(blockID.iTestInstrumentSummaryArchived, 'test-instruments-archived'),
  TIRH: main(blockID.iTestInstrumentLogHistory, 'test-instruments-logs', online),
  CD: main(blockID.iCircuitMasterSummary, 'circuit-defaults'),
  AAT: main(blockID.iAllAssetsTable, 'allassets', { jobType: null }),
  AATA: main(blockID.iAllAssetsTableArchived, 'allassetsarchived', { jobType: null }),
  AFSM: main(blockID.iAppFileStorageManager, 'app-file-storage-manage'),
  MA: main(blockID.iChangePassword, 'myaccount'),
  TOS: main(blockID.iTermsofService, 'terms-of-service'),
  FAQ: main(blockID.iFAQs, 'faqs'),
  HT: main(blockID.iHelp, 'help'),
  PRIV: main(blockID.iPrivacy, 'privacy'),
  PRIVI: main(blockID.iPrivacyInfo, 'privacy-info'),
  WNEW: main(blockID.iWhatsNew, 'whats-new'),
  ABOUT: main(blockID.iAboutUs, 'about-us'),
  CA: on('userAdmin/companyAdmin', blockID.iCompanyAccountHolderDetails, 'companyadmin', online),
  GA: on('userAdmin/groupAdmin', blockID.iGroupManager, 'groupadmin', online),
  AA: on('userAdmin/korrantAdmin', blockID.iUserLogin, 'korrantadmin', online),
  pat: appliances(blockID.iJobDetails, 'generalpat'),
  pattest: appliances(blockID.iPATTest, 'pattest'),
  pattesttable: appliances(blockID.iPATAssetTable, 'pattesttable'),
  pattestgrouptable: appliances(blockID.iPATTestGroupTable, 'pattestgrouptable', { jobType: 30 }),
  pattestgroupdetail: appliances(blockID.iPATTestGroupDetail, 'pattestgroupdetail'),
} as const satisfies Record<string, PagePlace>

export type PageCode = keyof typeof pageCodes | 'J'
export const isPageCode = (text: string): text is PageCode => text === 'J' || Object.hasOwn(pageCodes, text)
