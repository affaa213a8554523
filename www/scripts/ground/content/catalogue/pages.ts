import type { PageName } from '#config'
import { type PhraseKey, phrases } from '#texts'
import type { NavEntry } from './job-types.ts'
import { isOffered } from './offer.ts'

/** Blocks of a page for a job type; -1 stands for every job type. */
interface PageBlocks {
  filterID: number
  blockNavOrder: readonly NavEntry[]
}

export interface PageEntry {
  sPage: PageName
  /** Header title of pages that are no part of a job. */
  pageTitle: string
  /** Shown when the stored block does not belong to the page; without it the stored block stays. */
  initialBlockID?: number
  /** Always entered at its first block. */
  inJobPage: boolean
  bDisplaySideMenu: boolean
  /** Blocks drawn together; without it the page shows the current block alone. */
  pageBlocks?: readonly PageBlocks[]
  /** Block order for when no job type applies. */
  menuBlocks?: readonly PageBlocks[]
  displayHelpPopuponLoaded?: string
  /** The page's own step on every arrival, before its bars and blocks are drawn. */
  fPageSetup?: () => void | Promise<void>
}

interface Page {
  title?: PhraseKey
  initial?: number
  together?: readonly number[]
  /** Blocks that stay where they are when the page is entered again, besides the first one. */
  stays?: readonly number[]
  inJob?: true
  menu?: true
  help?: string
}

const jobPage = { initial: 14, menu: true } as const satisfies Page
const ofAJob = (initial?: number): Page => ({ initial, menu: true })
const only = (initial: number, title?: PhraseKey): Page => ({ initial, title })

const pages: Readonly<Record<PageName, Page>> = {
  jobs: { title: 'CurrentJobs', help: 'welcome' },

  // Inside a job
  general: { ...jobPage, help: 'navmenu' },
  boards: ofAJob(90),
  // Boards and tests store their block and then open the page, so these pages must not choose one.
  boardDetails: ofAJob(),
  test: ofAJob(),
  testresults: ofAJob(),
  tests: ofAJob(159),
  // Reached by buttons that store no block.
  evchecklist: { ...ofAJob(97), inJob: true },
  inspsched: { ...ofAJob(98), inJob: true },
  obssumm: { ...ofAJob(99), inJob: true },
  lighting: ofAJob(58),
  lightinginsp: ofAJob(79),
  fire: ofAJob(61),
  fdace: ofAJob(80),
  faninsp: ofAJob(105),
  firealarm: ofAJob(107),
  firealarmacc: ofAJob(110),
  firealarmmod: ofAJob(112),
  firealarminspection: ofAJob(114),
  solarinsp: ofAJob(108),
  siteindform: ofAJob(21),

  // Appliance tests
  generalpat: jobPage,
  pattesttable: only(180),
  pattest: only(181),
  pattestgrouptable: only(183),
  pattestgroupdetail: { initial: 184, together: [184, 185] },

  // The company's lists
  persons: only(42, 'Contacts'),
  'person-positions': only(44, 'Contacts'),
  'person-details': only(45, 'Contacts'),
  addresses: only(42, 'Contacts'),
  'test-instruments': { ...only(46, 'TestInstruments'), stays: [47] },
  'test-instruments-archived': { ...only(154, 'ArchivedTIs'), stays: [47] },
  'test-instruments-logs': only(158, 'TestInstrumentResultHistory'),
  'circuit-defaults': { ...only(52, 'CircuitTemplates'), stays: [53] },
  allassets: { ...only(160, 'HVAssets'), stays: [155] },
  allassetsarchived: { ...only(161, 'HVArchivedAssets'), stays: [155] },
  'app-file-storage-manage': only(153, 'AppFileStoreManage'),

  // The user's account: the first two blocks always show, the others on request.
  myaccount: {
    initial: 115,
    title: 'MyAccount',
    together: [115, 147, 145, 144, 148, 149, 150, 151],
    help: 'myprofile',
  },

  // Information
  help: { initial: 116, title: 'HowTo', menu: true },
  'contact-us': only(117, 'EmailDetails'),
  privacy: only(118, 'PrivacyPolicy'),
  'privacy-info': only(135, 'PrivacyInformation'),
  faqs: only(119, 'Faqs'),
  'terms-of-service': only(120, 'TermsOfService'),
  'whats-new': only(136, 'WhatsNew'),
  'about-us': only(140, 'AboutUs'),

  // Administration: sections of documents of their own
  companyadmin: { ...only(152), stays: [64, 63, 66, 143, 69] },
  groupadmin: { ...only(67), stays: [78, 72, 73, 74, 76, 77] },
  korrantadmin: { ...only(63), stays: [64, 141, 66, 67, 139] },
  login: {},
}

const entryOf = ([sPage, page]: [string, Page]): PageEntry => ({
  sPage: sPage as PageName,
  initialBlockID: page.initial,
  inJobPage: page.inJob ?? false,
  bDisplaySideMenu: page.menu ?? false,
  displayHelpPopuponLoaded: page.help,
  get pageTitle() {
    return page.title ? phrases[page.title] : ''
  },
  get pageBlocks() {
    const blocks = page.together?.filter(isOffered)
    return blocks && [{ filterID: -1, blockNavOrder: blocks.map((blockID) => ({ blockID })) }]
  },
  get menuBlocks() {
    const { initial, stays = [] } = page
    if (initial === undefined) return undefined
    return [{ filterID: -1, blockNavOrder: [initial, ...stays].map((blockID) => ({ blockID })) }]
  },
})

/** Every logical page by its name. */
export const reportPages: readonly PageEntry[] = Object.entries(pages).map(entryOf)

export const findPage = (name: string): PageEntry | undefined => reportPages.find(({ sPage }) => sPage === name)

/** Gives pages their own step, run on every arrival. */
export function setPageSetup(steps: Readonly<Partial<Record<PageName, () => void | Promise<void>>>>): void {
  for (const [name, step] of Object.entries(steps)) {
    const page = findPage(name)
    if (!page) throw new Error(`There is no page ${name}`)
    page.fPageSetup = step
  }
}
