import { csUserRoleAccountManager, csUserRoleUserAdmin, csUserRoleWebmaster } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { Accounts, type Company, type User } from './accounts.ts'
import { Blobs, type Disk, within } from './disk.ts'
import { idOf, recordOf, recordsOf, textOf } from './sent.ts'
import { Books } from './sync/books.ts'
import type { Member } from './sync/members.ts'
import { Tasks } from './tasks.ts'

/** Job ids are unique over all companies: each has a hundred thousand of its own. */
const jobsOfCompany = 100_000

/** What the methods work on. */
export class Service {
  readonly disk: Disk
  accounts: Accounts
  readonly blobs: Blobs
  readonly tasks = new Tasks()
  private readonly allBooks = new Map<number, Books>()

  constructor(disk: Disk) {
    this.disk = disk
    this.accounts = new Accounts(disk)
    this.blobs = new Blobs(disk)
  }

  books(companyID: number): Books {
    let books = this.allBooks.get(companyID)
    if (!books) {
      books = new Books(within(this.disk, `company ${companyID}`), (companyID - 1) * jobsOfCompany + 1001)
      this.allBooks.set(companyID, books)
    }
    return books
  }

  /** Forgets everything, as before the first start. */
  clear(): void {
    this.disk.clear()
    this.allBooks.clear()
    this.accounts = new Accounts(this.disk)
  }

  save(): void {
    for (const books of this.allBooks.values()) books.save()
  }
}

/** One call of a method: the values sent, and the caller as his token tells. */
export class Call {
  readonly service: Service
  readonly user: User
  readonly token: string
  private readonly body: Record<string, unknown>

  constructor(service: Service, body: Record<string, unknown>, user: User, token: string) {
    this.service = service
    this.body = body
    this.user = user
    this.token = token
  }

  get company(): Company {
    return this.service.accounts.company(this.user.companyID) as Company
  }

  /** Who sends a row. */
  get sender(): Member {
    return { ...this.user, signsStrictly: this.company.strictSignature }
  }

  get books(): Books {
    return this.service.books(this.user.companyID)
  }

  value<T = unknown>(field: string): T | undefined {
    return this.body[field] as T | undefined
  }

  text(field: string): string {
    return textOf(this.body[field])
  }

  /** A whole number, or null for anything else. */
  id(field: string): number | null {
    return idOf(this.body[field])
  }

  flag(field: string): boolean {
    return this.body[field] === true || this.body[field] === 'true'
  }

  list(field: string): string[] {
    const value = this.body[field]
    return Array.isArray(value) ? value.map(textOf) : []
  }

  record(field: string): Row {
    return recordOf(this.body[field])
  }

  records(field: string): Row[] {
    return recordsOf(this.body[field])
  }

  has(...roles: string[]): boolean {
    return roles.some((role) => this.user.roles.includes(role))
  }

  /** Support staff look after every company, account managers after their own. */
  get isSupport(): boolean {
    return this.has(csUserRoleWebmaster, csUserRoleUserAdmin)
  }

  mayManage(companyID: number): boolean {
    return this.isSupport || (companyID === this.user.companyID && this.has(csUserRoleAccountManager))
  }

  /** The company that an administration page works on. Only support staff may name another than their own. */
  get subject(): Company {
    // A change of roles or groups names no company: it is that of its users.
    const named =
      this.id('queryCompanyID') ??
      this.id('companyID') ??
      this.service.accounts.user(this.list('childSelected')[0])?.companyID
    return (this.isSupport && this.service.accounts.company(named)) || this.company
  }

  get subjectBooks(): Books {
    return this.service.books(this.subject.companyID)
  }

  /** A user of the company that the page works on. */
  member(field: string): User | undefined {
    const user = this.service.accounts.user(this.text(field))
    return user?.companyID === this.subject.companyID ? user : undefined
  }

  /** A user whom the caller may manage. Whoever could take over a webmaster's account would have his rights. */
  managed(field: string): User | undefined {
    const user = this.service.accounts.user(this.text(field))
    if (user?.roles.includes(csUserRoleWebmaster) && !this.has(csUserRoleWebmaster)) return undefined
    return user && this.mayManage(user.companyID) ? user : undefined
  }
}

/** Answers with the bare value; nothing becomes null. */
export type Method = (call: Call) => unknown
export type Methods = Record<string, Method>
