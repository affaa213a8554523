import { describe, expect, test } from 'vitest'
import { type LoginReply, loginFailures, loginOutcome } from './login-outcomes.ts'

const reply = (status: number, answer?: unknown): LoginReply => ({ status, statusText: '', answer })
const user = { userID: 'u-1' }

describe('what an answer to a login means', () => {
  test.each<[string, LoginReply, string]>([
    ['a token and a user', reply(200, { authenticationToken: 't', user }), 'loggedIn'],
    ['an account that is not active yet', reply(200, { authenticationToken: 'Verify' }), 'verify'],
    ['no token', reply(200, { user }), 'failed'],
    ['a token for nobody', reply(200, { authenticationToken: 't', user: {} }), 'failed'],
    ['a page in place of JSON', reply(200), 'failed'],
    ['a wrong password', reply(401, {}), 'notAuthenticated'],
    ['an unknown name', reply(404), 'notAuthenticated'],
    ['maintenance', reply(500), 'maintenance'],
    ['a forbidden address', reply(403), 'failed'],
    ['no connection', reply(0), 'noAnswer'],
  ])('%s', (_case, given, kind) => {
    expect(loginOutcome(given).kind).toBe(kind)
  })

  test('every refusal tells the user something of its own', () => {
    const told = Object.values(loginFailures).map(({ title, text }) => `${title()} ${text()}`)
    expect(new Set(told).size).toBe(3)
  })
})
