import { afterAll, beforeAll } from 'vitest'
import type { UploadResult } from '#engines/sync/answers.ts'
import type { User } from './accounts.ts'
import type { SeedOptions } from './seeds/index.ts'
import { type Standin, startStandin } from './server.ts'
import { tableOf } from './sync/tables.ts'

interface Answer {
  status: number
  value: unknown
}

/** Calls of one user. Reports and files have a family of their own. */
export interface Client {
  token: string
  call(method: string, body?: object, family?: string): Promise<unknown>
  /** Sends rows of a table and waits. Without `seen`, the table's counter, the device knows nothing of others. */
  upload(tableID: number, rows: object[], inspectionID?: number, seen?: number): Promise<UploadResult>
}

/** A service on a free port for all tests of a file. */
export function testService(seeds: SeedOptions = {}) {
  let standin: Standin
  // In ms. Many files start theirs at the same time.
  beforeAll(async () => {
    standin = await startStandin({ app: 'dist', forTests: true, seeds })
  }, 60_000)
  afterAll(() => standin.close())

  async function post(path: string, body: unknown, token = ''): Promise<Answer> {
    const text = typeof body === 'string' ? body : JSON.stringify(body)
    const headers = { 'x-zumo-auth': token }
    const answer = await fetch(`${standin.address}/${path}`, { method: 'POST', body: text, headers })
    return { status: answer.status, value: await answer.json() }
  }

  async function login(userName: string, password: string): Promise<Client> {
    const { value } = await post('.auth/customAuth/login', { userName, password })
    const { authenticationToken: token } = value as { authenticationToken: string }
    const companyID = standin.service.accounts.userNamed(userName)?.companyID
    const call: Client['call'] = async (method, body = {}, family = 'KorrantMobile') =>
      (await post(`api/${family}/${method}`, body, token)).value
    const upload: Client['upload'] = async (tableID, offlineRows, inspectionID = 0, seen = 0) => {
      const oUploadIDs = { inspectionID, tableID, deviceID: '1001', userName, groupID: null, taskDescription: '' }
      const offlineTickCount = { dbTableID: tableID, browserTicker: seen + 1, serverTicker: seen }
      const task = await call(tableOf(tableID).sWSRoutine, { companyID, oUploadIDs, offlineRows, offlineTickCount })
      const { Result } = (await call('PollUploadFinished', { ...(task as object) })) as { Result: string }
      return JSON.parse(Result)
    }
    return { token, call, upload }
  }

  return {
    get standin() {
      return standin
    },
    post,
    login,
    /** One of the demonstration accounts: owner, engineer, support. */
    enter: (place: 0 | 1 | 2) =>
      login(standin.logins[place]?.userName as string, standin.logins[place]?.password as string),
    /** A new user of a company. */
    async join(companyID: number, userName: string, more: Partial<User> = {}): Promise<Client> {
      const { accounts } = standin.service
      const company = accounts.company(companyID)
      if (!company) throw new Error(`No company ${companyID}`)
      await accounts.addUser(company, { userName, forename: 'A', lastname: 'Guest', ...more }, 'a password')
      return login(userName, 'a password')
    },
  }
}
