import type { Row } from '#engines/sync/answers.ts'
import { seed } from './seeds/index.ts'
import type { Service } from './service.ts'
import { tableOf } from './sync/tables.ts'

/** How the next calls of a method end: with a refusal, with a given answer, or late. */
interface Rule {
  method: string
  status?: number
  answer?: unknown
  /** Milliseconds before the answer. */
  delay?: number
  /** How many calls it holds for; all when left out. */
  times?: number
}

export interface Received {
  method: string
  body: Record<string, unknown>
}

const secret = /password/i
const masked = (body: Record<string, unknown>): Record<string, unknown> =>
  Object.fromEntries(Object.entries(body).map(([field, value]) => [field, secret.test(field) ? '***' : value]))

/** What a test may ask of the service from outside. Only a service started for tests has them. */
export class Switches {
  readonly requests: Received[] = []
  rules: Rule[] = []
  private readonly service: Service

  constructor(service: Service) {
    this.service = service
  }

  /** Notes a call and finds the rule that it meets. */
  async meet(path: string, body: Record<string, unknown>): Promise<Rule | undefined> {
    const method = path.slice(path.lastIndexOf('/') + 1)
    this.requests.push({ method, body: masked(body) })
    const rule = this.rules.find((one) => one.method === method)
    if (!rule) return
    if (rule.times !== undefined) {
      rule.times -= 1
      if (rule.times <= 0) this.rules = this.rules.filter((one) => one !== rule)
    }
    if (rule.delay) await new Promise((done) => setTimeout(done, rule.delay))
    return rule
  }

  /** Changes a stored row as another device would. */
  changeRow(companyID: number, tableID: number, key: string, changes: Row, job?: number): Row {
    const books = this.service.books(companyID)
    const table = tableOf(tableID)
    const row = books.shelf(table, job).rows.get(key)
    if (!row) throw new Error(`Table ${table.sStore} holds no ${key}`)
    books.turn(table, job)
    const changed = books.put(table, { ...row, ...changes }, job)
    this.service.save()
    return changed
  }

  async set(name: string, body: Record<string, unknown>): Promise<unknown> {
    if (name === 'requests') return this.requests
    if (name === 'rule') this.rules.push(body as unknown as Rule)
    else if (name === 'row') {
      const { companyID = 1, tableID, key, changes, job } = body
      return this.changeRow(Number(companyID), Number(tableID), String(key), changes as Row, job as number | undefined)
    } else if (name === 'reset') {
      this.requests.length = 0
      this.rules = []
      this.service.clear()
      return seed(this.service)
    } else throw new Error(`No switch is called ${name}`)
    return true
  }
}
