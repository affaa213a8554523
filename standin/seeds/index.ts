import { randomBytes } from 'node:crypto'
import { filterType, tableIdent } from '#config'
import { recordFields } from '#records'
import { BSENRegs } from '#texts'
import { firstRoles } from '../accounts.ts'
import type { Service } from '../service.ts'
import type { Books } from '../sync/books.ts'
import { certificateNumber } from '../sync/certificate-number.ts'
import { add, daysAgo, moment } from './add.ts'
import { seedAppliances } from './appliances.ts'
import { seedCompany } from './company.ts'
import { seedInsulationJob } from './insulation.ts'
import { seedJob } from './job.ts'
import { seedMoreJobs } from './more-jobs.ts'

export interface Login {
  userName: string
  password: string
  about: string
}

export interface SeedOptions {
  /** Sizes of a large company, to see how the app copes: jobs and contacts beyond the usual ones. */
  jobs?: number
  contacts?: number
  /** One more job, with this many tested appliances. */
  appliances?: number
  /** One more job, whose asset has tests with the results of testers. */
  insulation?: boolean
}

const staff = [
  {
    userName: 'ellen@larkspur.example',
    forename: 'Ellen',
    lastname: 'Marsh',
    phone: '07700 900142',
    roles: firstRoles,
    about: 'manages the company and signs certificates',
  },
  {
    userName: 'tom@larkspur.example',
    forename: 'Tom',
    lastname: 'Okafor',
    phone: '07700 900157',
    roles: ['User', 'AddressManager', 'PAT'],
    about: 'inspects and tests',
  },
]
const support = {
  userName: 'help@orvanta.example',
  forename: 'Robin',
  lastname: 'Hale',
  roles: ['User', 'Webmaster'],
  about: 'support staff, looks after every company',
}

/** Fills an empty service with a demonstration company. Passwords are new each time and kept nowhere in plain text. */
export async function seed(
  service: Service,
  { jobs = 0, contacts = 0, appliances = 0, insulation }: SeedOptions = {},
): Promise<Login[]> {
  const { accounts } = service
  const password = (): string => randomBytes(9).toString('base64url')
  const logins: Login[] = []
  const company = accounts.addCompany({
    companyName: 'Larkspur Electrical Ltd',
    companyShortName: 'LARK',
    owner: { firstName: 'Ellen', lastName: 'Marsh', telephone: '01632 960114', email: 'ellen@larkspur.example' },
  })
  const users = []
  for (const { about, ...user } of staff) {
    const login = { userName: user.userName, password: password(), about }
    users.push(await accounts.addUser(company, user, login.password))
    logins.push(login)
  }
  const { about, ...helper } = support
  const login = { userName: helper.userName, password: password(), about }
  await accounts.addUser(
    accounts.addCompany({ companyName: 'Orvanta Support', companyShortName: 'OVS' }),
    helper,
    login.password,
  )
  logins.push(login)

  const books = service.books(company.companyID)
  const people = seedCompany(books, company, users)
  const [owner, inspector] = users
  if (!owner || !inspector) return logins
  const source = books.job(seedJob(books, people, inspector))
  if (source) seedMoreJobs(books, source, owner)
  if (appliances > 0) seedAppliances(books, company.companyID, inspector, appliances)
  if (insulation) seedInsulationJob(books, inspector)
  enlarge(books, jobs, contacts)
  service.save()
  // The accounts go last: with them the next start takes the data for whole.
  accounts.save()
  return logins
}

const places = ['Wexcombe', 'Marlow Green', 'Saltmere', 'Fenwick St Mary']
const streets = ['Beacon Rise', 'Quarry Cottages', 'Mill Street', 'Harbour View', 'Long Drove', 'Church Lane']
const families = ['Ashdown', 'Baines', 'Carrow', 'Dunmore', 'Eastley', 'Farrant', 'Gale', 'Holt', 'Ingram', 'Joyce']
const firstNames = ['Alma', 'Ben', 'Cora', 'Dev', 'Elsie', 'Femi', 'Greta', 'Hugh', 'Ines', 'Jonah', 'Kit']
const from = <T>(list: readonly T[], i: number): T => list[i % list.length] as T

function enlarge(books: Books, jobs: number, contacts: number): void {
  for (let i = 0; i < contacts; i += 1)
    add(books, tableIdent.ciMasterPersonTable, recordFields.masterPerson, {
      name: `${from(firstNames, i)} ${from(families, Math.floor(i / 11))}`,
      address1: `${(i % 97) + 1} ${from(streets, i)}`,
      town: from(places, i),
      postcode: `WX${(i % 9) + 1} ${i % 10}AB`,
      telephone: `01632 ${String(960000 + (i % 1000))}`,
      personClient: true,
    })
  for (let i = 0; i < jobs; i += 1) {
    const inspectionID = books.nextJob()
    add(books, tableIdent.ciInspectionTable, recordFields.inspection, {
      inspectionID,
      inspectionName: `${(i % 97) + 1} ${from(streets, i)}, ${from(places, i)}`,
      inspectionUCN: certificateNumber(inspectionID, filterType.iEICRFilter),
      filterID: filterType.iEICRFilter,
      inspectionStatus: 'O',
      inspectionJobDataID: add(
        books,
        tableIdent.ciInspectionJobDataTable,
        recordFields.inspectionJobData,
        { installationMaxZsScale: 1 },
        inspectionID,
      ),
      regCompliedWith: BSENRegs.a3_2018,
      installationAddress1: `${(i % 97) + 1} ${from(streets, i)}`,
      installationTown: from(places, i),
      inspectionDate: daysAgo(i),
      inspectionCreateDate: moment(i),
    })
  }
}
