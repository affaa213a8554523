import { tableIdent } from '#config'
import { recordFields } from '#records'
import type { Company, User } from '../accounts.ts'
import { addCompanyContact, addUserContact } from '../own-contact.ts'
import type { Books } from '../sync/books.ts'
import { add, daysAgo } from './add.ts'

const { masterPerson, masterTestInstrument, circuitMaster, masterCompanyTestGroup, masterCompanyAtomicTest } =
  recordFields

/** Of the company; its users have no address of their own. */
export const office = {
  tradingTitle: 'Larkspur Electrical Ltd',
  address1: '8 Foundry Lane',
  town: 'Wexcombe',
  county: 'Wexshire',
  postcode: 'WX4 2LE',
  telephone: '01632 960114',
}

const clients = [
  {
    name: 'Priya Raman',
    tradingTitle: 'Tannery Yard Estates',
    address1: '4 Tannery Yard',
    town: 'Marlow Green',
    postcode: 'MG1 7TY',
  },
  { name: 'Joan Whitlock', address1: '17 Orchard Close', town: 'Wexcombe', postcode: 'WX1 3OC' },
  {
    name: 'Peter Lindqvist',
    tradingTitle: 'Bellweather Farm',
    address1: 'Long Drove',
    town: 'Fenwick St Mary',
    postcode: 'FM8 1BF',
  },
  {
    name: 'Amina Yusuf',
    tradingTitle: 'Old Mill Surgery',
    address1: '2 Mill Street',
    town: 'Marlow Green',
    postcode: 'MG1 2MS',
  },
]

const templates = [
  {
    circuitDefaultRef: 'Lighting 6 A',
    circuitDesignation: 'Lighting',
    circuitCondCsaLive: '1.5',
    circuitCondCsaCpc: '1.0',
    circuitOPDRating: '6',
    circuitMaxZsPerm: '7.28',
  },
  {
    circuitDefaultRef: 'Socket ring 32 A',
    circuitDesignation: 'Socket ring',
    circuitCondCsaLive: '2.5',
    circuitCondCsaCpc: '1.5',
    circuitOPDRating: '32',
    circuitMaxZsPerm: '1.37',
  },
  {
    circuitDefaultRef: 'Cooker 32 A',
    circuitDesignation: 'Cooker',
    circuitCondCsaLive: '6',
    circuitCondCsaCpc: '2.5',
    circuitOPDRating: '32',
    circuitMaxZsPerm: '1.37',
  },
]

/** The groups that appliances of a class get by themselves. Limits as usual in the trade; each company sets its own. */
const testGroups = [
  { name: 'SC1', about: 'Class I appliance', class: 'CLASS1', tests: ['VISUAL', 'BOND 25A 0.1', 'INSULATION 500V 1'] },
  { name: 'SC2', about: 'Class II appliance', class: 'CLASS2', tests: ['VISUAL', 'INSULATION 500V 2'] },
  {
    name: 'EL1',
    about: 'Extension lead',
    class: 'LEAD',
    tests: ['VISUAL', 'CONTINUITY 200mA 0.1', 'INSULATION 500V 1', 'POLARITY'],
  },
  {
    name: 'RCD',
    about: 'Residual-current device',
    class: 'RCD',
    tests: ['VISUAL', 'RCDx1 30mA_1x_0 300', 'TESTBUTTON'],
  },
]

/** A new company has them from the start: without a group no appliance can pass. */
export function addTestGroups(books: Books, company: Company): void {
  for (const group of testGroups) {
    const companyTestGroupID = add(books, tableIdent.ciCompanyTestGroupTable, masterCompanyTestGroup, {
      companyID: company.companyID,
      testGroupShortname: group.name,
      testGroupDescription: group.about,
      class: group.class,
      statusCode: 'O',
    })
    for (const test of group.tests) {
      const [testType, testSubtype = null, testLimit = null] = test.split(' ')
      add(books, tableIdent.ciCompanyAtomicTestTable, masterCompanyAtomicTest, {
        companyID: company.companyID,
        companyTestGroupID,
        testType,
        testSubtype,
        testLimit,
        duration: 5,
        repetition: 1,
        statusCode: 'O',
      })
    }
  }
}

export interface Staff {
  contacts: Record<string, string>
  clients: string[]
  instruments: string[]
}

/** Adds the address book, the instruments and the templates of the demonstration company. */
export function seedCompany(books: Books, company: Company, users: readonly User[]): Staff {
  const { ciMasterPersonTable, ciMasterTestInstrumentTable, ciCircuitMasterTable } = tableIdent
  addCompanyContact(books, company, office)
  const contacts = Object.fromEntries(
    users.map((user) => [
      user.userID,
      String(
        addUserContact(books, user, {
          position: user.roles.includes('AccountManager') ? 'Qualified supervisor' : 'Electrician',
          personConstructor: true,
          personDesigner: true,
          personAuthoriser: user.roles.includes('CertificateSignOff'),
        }).personID,
      ),
    ]),
  )
  const clientIDs = clients.map((client) =>
    add(books, ciMasterPersonTable, masterPerson, {
      ...client,
      country: 'United Kingdom',
      personClient: true,
      personOccupier: true,
    }),
  )
  const able = {
    ticont: true,
    tircd: true,
    tiloop: true,
    tiinsRes: true,
    tielectrode: false,
    tipat: false,
    tiother: false,
  }
  const instruments = [
    { timodel: 'KZR5300', tiserialNo: '10482213', ...able },
    {
      timodel: 'HWN57R',
      tiserialNo: '20117745',
      ...able,
      ticont: false,
      tircd: false,
      tiloop: false,
      tiinsRes: false,
      tielectrode: true,
    },
  ].map((instrument) =>
    add(books, ciMasterTestInstrumentTable, masterTestInstrument, {
      ...instrument,
      timanufacturer: 'Tarvex',
      tidateIssued: daysAgo(200),
      tiCalibrationDate: daysAgo(120),
    }),
  )
  for (const template of templates)
    add(books, ciCircuitMasterTable, circuitMaster, {
      ...template,
      circuitTypeOfWiring: 'A',
      circuitReferenceMethod: 'C',
      circuitMaxDiscTimesPerm: '0.4',
      circuitOPDBSEN: '60898',
      circuitOPDTypeNo: 'B',
      circuitOPDShtCircuitCap: '6',
    })
  addTestGroups(books, company)
  return { contacts, clients: clientIDs, instruments }
}
