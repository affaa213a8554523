import { type PhraseKey, phrases } from '#texts'

/** As stored on assets, tests and test groups; never translated. The visual inspection is a section, not a class. */
export const optPATtestTypes = {
  visual: 'VISUAL',
  class1: 'CLASS1',
  class2: 'CLASS2',
  class2FE: 'CLASS2FE',
  class3: 'CLASS3',
  lead: 'LEAD',
  rcd: 'RCD',
  rcdLead: 'RCD-LEAD',
} as const

export type ClassCode = Exclude<(typeof optPATtestTypes)[keyof typeof optPATtestTypes], 'VISUAL'>

export interface ApplianceClass {
  code: ClassCode
  /** Without one the class shows as it is stored. */
  name?: PhraseKey
  /** Heading of its results. */
  title: PhraseKey
  /** Key of the results document that holds the state of its results. */
  statusKey: string
  /** Number and name of its mark in the bar above the test page. */
  mark: [item: string, name: PhraseKey]
  /** Short name of the test group that an appliance without one is given. */
  defaultGroup?: string
  /** Comes with imported appliances only: the test page does not offer it. */
  isImportedOnly?: true
}

/** In the order of the lists that offer them. */
export const applianceClasses: readonly ApplianceClass[] = [
  {
    code: 'CLASS1',
    name: 'PATAssetTypeClass1',
    title: 'PATSecClass1Title',
    statusKey: 'Class1OverallStatus',
    mark: ['2', 'PATClass1Icon'],
    defaultGroup: 'SC1',
  },
  {
    code: 'CLASS2',
    name: 'PATAssetTypeClass2',
    title: 'PATSecClass2Title',
    statusKey: 'Class2OverallStatus',
    mark: ['3', 'PATClass2Icon'],
    defaultGroup: 'SC2',
  },
  {
    code: 'CLASS2FE',
    name: 'PATAssetTypeClass2FE',
    title: 'Class2FE',
    statusKey: 'Class2FEOverallStatus',
    mark: ['3a', 'PATClass2FEIcon'],
  },
  {
    code: 'CLASS3',
    name: 'PATAssetTypeClass3',
    title: 'PATSecClass3Title',
    statusKey: 'Class3OverallStatus',
    mark: ['3b', 'PATClass3Icon'],
  },
  {
    code: 'LEAD',
    name: 'PATAssetTypeLead',
    title: 'PATSecLeadTitle',
    statusKey: 'LeadOverallStatus',
    mark: ['4', 'PATLEADIcon'],
    defaultGroup: 'EL1',
  },
  {
    code: 'RCD',
    title: 'PATSecRCDTitle',
    statusKey: 'RCDOverallStatus',
    mark: ['5', 'PATRCDIcon'],
    defaultGroup: 'RCD',
  },
  {
    code: 'RCD-LEAD',
    name: 'PATAssetTypeRCDLead',
    title: 'PATSecRCDTitle',
    statusKey: 'RCDLEADOverallStatus',
    mark: ['5a', 'PATRCDLEADIcon'],
    defaultGroup: 'RCD',
    isImportedOnly: true,
  },
]

export const applianceClass = (code: unknown): ApplianceClass | undefined =>
  applianceClasses.find((each) => each.code === code)

/** A class without a name of its own shows as it is stored. */
export function getAssetTypeName<Type extends string | null | undefined>(type: Type): Type | string {
  const name = applianceClass(String(type ?? '').toUpperCase())?.name
  return name ? phrases[name] : type
}

/** Its name alone does not make it so: given to another class since, it would leave tests out. */
export function isUsualGroup(group: { testGroupShortname: unknown; class: unknown }, code: unknown): boolean {
  const name = applianceClass(String(code).toUpperCase())?.defaultGroup
  return name !== undefined && group.testGroupShortname === name && applianceClass(group.class)?.defaultGroup === name
}

/** Whether a group of the one class has the tests of the other: an RCD lead is tested as an RCD. */
export function testsClass(ofGroup: unknown, code: unknown): boolean {
  const name = applianceClass(ofGroup)?.defaultGroup
  return ofGroup === code || (name !== undefined && applianceClass(code)?.defaultGroup === name)
}
