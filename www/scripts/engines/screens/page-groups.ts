import type { PageName } from '#config'

const pages = (...names: PageName[]): ReadonlySet<unknown> => new Set(names)

/** Work on the open job. */
export const jobPages = pages(
  'general',
  'boards',
  'boardDetails',
  'tests',
  'evchecklist',
  'inspsched',
  'obssumm',
  'lighting',
  'fire',
  'lightinginsp',
  'faninsp',
  'firealarm',
  'solarinsp',
  'firealarmacc',
  'firealarmmod',
  'fdace',
  'firealarminspection',
  'siteindform',
  'test',
  'testresults',
  'generalpat',
  'pattesttable',
  'pattest',
)

/** The company's lists, the user's account and information: the same whichever job is open. */
export const companyPages = pages(
  'allassets',
  'allassetsarchived',
  'circuit-defaults',
  'person-details',
  'persons',
  'person-positions',
  'addresses',
  'test-instruments',
  'test-instruments-archived',
  'test-instruments-logs',
  'app-file-storage-manage',
  'myaccount',
  'help',
  'contact-us',
  'privacy',
  'privacy-info',
  'whats-new',
  'about-us',
  'faqs',
  'terms-of-service',
)

/** Documents of their own, with fixed markup. */
export const adminPages = pages('companyadmin', 'groupadmin', 'korrantadmin')

/** Shown by the appliance-test document. */
export const appliancePages = pages('generalpat', 'pattesttable', 'pattest', 'pattestgrouptable', 'pattestgroupdetail')
