import { createHash, randomBytes, randomUUID } from 'node:crypto'
import {
  csUserRoleAccountManager,
  csUserRoleAddressManager,
  csUserRoleCertificateSignOff,
  csUserRolePAT,
  csUserRoleUser,
} from '#config'
import type { Disk } from './disk.ts'
import { hashPassword, isPassword } from './passwords.ts'

export interface Group {
  groupID: string
  groupName: string
}

export interface Company {
  companyID: number
  companyName: string
  companyShortName: string
  companyType: string
  created: string
  regionID: number
  /** Part of the tabulated maximum earth-fault loop impedance that is allowed: 1 or 0.8. */
  maxZsScale: number
  defaultPATRegCompliedWith: string
  strictSignature: boolean
  colour: { red: number; green: number; blue: number }
  owner: { firstName: string; lastName: string; telephone: string; email: string }
  /** The first group holds every user and cannot be left or deleted. */
  groups: Group[]
  /** Roles that support staff added to the built-in ones. */
  roles: string[]
}

export interface User {
  userID: string
  companyID: number
  /** Login name, an e-mail address. */
  userName: string
  password: string
  /** A second password for somebody who has forgotten his own. It takes the place of the first when it is used. */
  recovery?: { password: string; ends: number } | undefined
  forename: string
  lastname: string
  phone: string
  roles: string[]
  groups: string[]
  /** "O" open, "D" deleted. */
  status: 'O' | 'D'
  /** Wrong passwords in a row. */
  failures: number
  /** When the lock after too many of them ends, in milliseconds since 1970. */
  lockEnds?: number
  /** The next negative job id; the lowest of all his devices. */
  nextID: number
}

interface Session {
  userID: string
  /** Milliseconds since 1970. */
  ends: number
}

interface Records {
  companies: Company[]
  users: User[]
  /** By the hash of their token. */
  sessions: Record<string, Session>
  lastDevice: number
}

/** Of a company's first user: nobody else is there to approve his jobs. */
export const firstRoles = [
  csUserRoleUser,
  csUserRoleAccountManager,
  csUserRoleCertificateSignOff,
  csUserRoleAddressManager,
  csUserRolePAT,
]

const day = 24 * 60 * 60 * 1000
const sessionLength = 14 * day
const recoveryLength = 60 * 60 * 1000
const failuresAllowed = 10
/** Long enough against guessing. A lock without an end would let anybody lock others out. */
const lockLength = 15 * 60 * 1000

const hashOf = (token: string): string => createHash('sha256').update(token).digest('hex')

export const sameText = (one: string, other: string): boolean => one.trim().toLowerCase() === other.trim().toLowerCase()

/** Companies, their users and who is logged in. */
export class Accounts {
  private readonly disk: Disk
  private readonly records: Records

  constructor(disk: Disk) {
    this.disk = disk
    // Testers read a device's id from its last four digits.
    this.records = (disk.read('accounts') as Records | undefined) ?? {
      companies: [],
      users: [],
      sessions: {},
      lastDevice: 1000,
    }
  }

  get companies(): readonly Company[] {
    return this.records.companies
  }

  get users(): readonly User[] {
    return this.records.users
  }

  save(): void {
    this.disk.write('accounts', this.records)
  }

  company(companyID: unknown): Company | undefined {
    return this.companies.find((company) => company.companyID === Number(companyID))
  }

  user(userID: unknown): User | undefined {
    return this.users.find((user) => user.userID === userID)
  }

  userNamed(userName: string): User | undefined {
    return this.users.find((user) => sameText(user.userName, userName))
  }

  usersOf(companyID: number): User[] {
    return this.users.filter((user) => user.companyID === companyID)
  }

  addCompany(given: Pick<Company, 'companyName'> & Partial<Company>): Company {
    const companyID = this.companies.reduce((last, company) => Math.max(last, company.companyID), 0) + 1
    const company: Company = {
      companyID,
      companyShortName: String(companyID),
      companyType: 'Electrical',
      created: new Date().toISOString(),
      regionID: 1,
      maxZsScale: 1,
      defaultPATRegCompliedWith: 'HSE',
      strictSignature: false,
      colour: { red: 227, green: 6, blue: 19 },
      owner: { firstName: '', lastName: '', telephone: '', email: '' },
      groups: [{ groupID: randomUUID(), groupName: 'Everyone' }],
      roles: [],
      ...given,
    }
    this.records.companies.push(company)
    return company
  }

  async addUser(
    company: Company,
    given: Pick<User, 'userName' | 'forename' | 'lastname'> & Partial<User>,
    password: string,
  ): Promise<User> {
    const user: User = {
      userID: randomUUID(),
      companyID: company.companyID,
      phone: '',
      roles: [csUserRoleUser],
      groups: company.groups.slice(0, 1).map(({ groupID }) => groupID),
      status: 'O',
      failures: 0,
      nextID: -2,
      ...given,
      password: await hashPassword(password),
    }
    this.records.users.push(user)
    return user
  }

  /** A new session's token, or nothing when name and password do not fit. */
  async login(userName: string, password: string): Promise<{ token: string; user: User } | undefined> {
    const user = this.userNamed(userName)
    if (!user || user.status === 'D') return
    const { recovery } = user
    // Also for a locked account: whoever has this one reads the owner's mail.
    if (recovery && recovery.ends > Date.now() && (await isPassword(password, recovery.password)))
      await this.setPassword(user, password)
    else if (!(await this.checkPassword(user, password))) return
    return { token: this.openSession(user), user }
  }

  /**
   * A password for the user's mailbox, or nothing while the last one still holds. Anybody may ask for it, so until it is
   * used nothing changes for the user.
   */
  async recover(user: User): Promise<string | undefined> {
    if (user.status === 'D' || (user.recovery && user.recovery.ends > Date.now())) return
    const password = randomBytes(9).toString('base64url')
    user.recovery = { password: await hashPassword(password), ends: Date.now() + recoveryLength }
    this.save()
    return password
  }

  /** Ends the user's sessions but for the one that asked: the old password may have been in the wrong hands. */
  async setPassword(user: User, password: string, token?: string): Promise<void> {
    user.password = await hashPassword(password)
    user.recovery = undefined
    user.failures = 0
    const kept = token && hashOf(token)
    for (const [hash, { userID }] of Object.entries(this.records.sessions))
      if (userID === user.userID && hash !== kept) delete this.records.sessions[hash]
    this.save()
  }

  /** Never true for a locked account. A guess counts before it is checked: many at once would all find it open. */
  async checkPassword(user: User, password: string): Promise<boolean> {
    if (user.failures >= failuresAllowed) {
      if (Date.now() < (user.lockEnds ?? 0)) return false
      user.failures = 0
    }
    user.failures += 1
    if (user.failures === failuresAllowed) user.lockEnds = Date.now() + lockLength
    const fits = await isPassword(password, user.password)
    if (fits) user.failures = 0
    this.save()
    return fits
  }

  endSession(token: string): void {
    delete this.records.sessions[hashOf(token)]
    this.save()
  }

  /** The user of a token that has not ended. */
  session(token: string): User | undefined {
    const session = this.records.sessions[hashOf(token)]
    if (!session || session.ends < Date.now()) return
    const user = this.user(session.userID)
    return user?.status === 'O' ? user : undefined
  }

  /** "OK", or a fresh token when the old one is about to end. */
  renew(token: string, user: User): string {
    const session = this.records.sessions[hashOf(token)]
    return session && session.ends - Date.now() > day ? 'OK' : this.openSession(user)
  }

  device(known: unknown): number {
    const id = Number(known)
    if (Number.isInteger(id) && id > 1000 && id <= this.records.lastDevice) return id
    this.records.lastDevice += 1
    this.save()
    return this.records.lastDevice
  }

  private openSession(user: User): string {
    const token = randomBytes(32).toString('base64url')
    for (const [hash, { ends }] of Object.entries(this.records.sessions))
      if (ends < Date.now()) delete this.records.sessions[hash]
    this.records.sessions[hashOf(token)] = { userID: user.userID, ends: Date.now() + sessionLength }
    this.save()
    return token
  }
}
