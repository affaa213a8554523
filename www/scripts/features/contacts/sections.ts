import { blockID, filterType } from '#config'
import { findBlock } from '#content'
import type { Inspection, MasterPerson } from '#records'
import { getLocalStore, setStore } from '#store'
import { modalText } from '#texts'

/** The contact sections of a job; their fields begin with these words. */
export const roles = ['client', 'installation', 'designer', 'constructor', 'inspector', 'authoriser'] as const
export type Role = (typeof roles)[number]

/** As a sentence names him. */
export const wordOf = (role: Role): string =>
  ({
    client: modalText.contactSearchClient,
    installation: modalText.contactSearchInstaller,
    designer: modalText.contactSearchDesigner,
    constructor: modalText.contactSearchConstructor,
    inspector: modalText.contactSearchInspector,
    authoriser: modalText.contactSearchAuthoriser,
  })[role]

export type RoleFlag = Extract<
  keyof MasterPerson,
  'personClient' | 'personOccupier' | 'personDesigner' | 'personConstructor' | 'personInspector' | 'personAuthoriser'
>

/** Whom a block takes from the address book. */
interface Place {
  /** Marks the contacts that were taken for such a place before. */
  flag: RoleFlag
  role: Role
  /** What the first list says that it lacks. */
  plural: () => string
  /** He may be a user of the company. */
  signs?: true
}

const inspector: Place = {
  flag: 'personInspector',
  role: 'inspector',
  plural: () => modalText.contactSearchInspectors,
  signs: true,
}

const places: Readonly<Record<number, Place>> = {
  [blockID.iclientDetails]: {
    flag: 'personClient',
    role: 'client',
    plural: () => modalText.contactSearchClients,
  },
  [blockID.iinstallationDetails]: {
    flag: 'personOccupier',
    role: 'installation',
    plural: () => modalText.contactSearchInstallers,
  },
  [blockID.idesignerDetails]: {
    flag: 'personDesigner',
    role: 'designer',
    plural: () => modalText.contactSearchDesigners,
    signs: true,
  },
  [blockID.iconstructorDetails]: {
    flag: 'personConstructor',
    role: 'constructor',
    plural: () => modalText.contactSearchConstructors,
    signs: true,
  },
  [blockID.iauthoriserDetails]: {
    flag: 'personAuthoriser',
    role: 'authoriser',
    plural: () => modalText.contactSearchAuthorisers,
    signs: true,
  },
  [blockID.iinspectorDetails]: inspector,
  // Who tested a supply, a board, another unit or an asset
  [blockID.iSupplyEarthingTEIC]: inspector,
  [blockID.iBoardDetailsandTestResults]: inspector,
  [blockID.iUnitDetails]: inspector,
  [blockID.iTestResult]: inspector,
  // Who holds a test instrument
  [blockID.iTestInstrumentDetails]: inspector,
  [blockID.iTestInstrumentSummary]: inspector,
  [blockID.iTestInstrumentSummaryArchived]: inspector,
}

export const placeOf = (block: number | null): Place | undefined => places[block ?? -1]

const isRole = (name: string | undefined): name is Role => roles.includes(name as Role)

/** The job's section that a block shows. */
export function roleOf(block: number | null): Role | undefined {
  const name = findBlock(block ?? -1)?.sNameField
  return isRole(name) ? name : undefined
}

/** The details of an appliance-test job show two contacts: this says which one the user has turned to. */
export const serveApplianceRole = (role: 'client' | 'authoriser'): void => void setStore('PAT_LOCAL_PERSONSEARCH', role)

export const serveRoleBeside = (button: Element): void =>
  serveApplianceRole(button.closest('.control-group')?.querySelector('[id*="clientName"]') ? 'client' : 'authoriser')

export const isApplianceDetails = (): boolean =>
  getLocalStore('currentBlock') === blockID.iTOC && getLocalStore('filterID') === filterType.iPATFilter

/** Whether the user looks for somebody to sign off an appliance-test job. */
export const isSignOff = (): boolean => isApplianceDetails() && getLocalStore('PAT_LOCAL_PERSONSEARCH') === 'authoriser'

/** The block of the section that takes a contact now. */
export function currentBlock(): number | null {
  if (!isApplianceDetails()) return getLocalStore('currentBlock')
  return isSignOff() ? blockID.iauthoriserDetails : blockID.iclientDetails
}

/** The field of the job that links a section to its contact. */
export const linkOf = (role: Role): keyof Inspection => `${role}PersonID`
