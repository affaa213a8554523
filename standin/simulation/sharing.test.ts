/*
 * Checks that a contact disappears from a device once its member may no longer see it. The device
 * first fetches both contacts while sharing is off; then sharing is turned on, links decide who
 * sees what, and a second run has to remove one.
 */
import { expect, it, vi } from 'vitest'
import { tableIdent } from '#config'
import { Books } from '../sync/books.ts'
import { setLink } from '../sync/members.ts'
import { tableOf } from '../sync/tables.ts'
import { Device } from './device.ts'
import { Line } from './line.ts'
import { random } from './random.ts'

for (const level of ['log', 'info', 'debug', 'warn', 'error', 'time', 'timeEnd'] as const)
  vi.spyOn(console, level).mockImplementation(() => {})

const contacts = tableOf(tableIdent.ciMasterPersonTable)

it('a contact that moves to another group right after sharing was turned on leaves the device', async () => {
  const books = new Books()
  books.turn(contacts)
  for (const personID of ['ours', 'theirs']) books.put(contacts, { personID, name: personID, statusCode: 'A' })
  const member = { userID: 'ann', groups: ['everyone'] }
  const device = new Device('1001', () => new Line(books, random(1), () => {}))
  device.line.member = member
  await device.start({ deviceID: '1001', userID: 'ann', userName: 'ann@example.com' })
  // Lets the line come to rest after the run, so that late answers are in before the database is
  // read.
  const held = async () => {
    await device.synchronise()
    await device.line.rest()
    return (await device.app.store.getIDBStoreInclEmptyP('masterPerson')).map(({ personID }) => personID)
  }
  expect(await held()).toEqual(['ours', 'theirs'])

  books.group(contacts, true)
  for (const personID of ['ours', 'theirs']) setLink(books, contacts, personID, 'everyone', true, member)
  // The member is in 'everyone' and not in 'north', so these two links together take 'theirs' out
  // of reach.
  setLink(books, contacts, 'theirs', 'north', true, member)
  setLink(books, contacts, 'theirs', 'everyone', false, member)
  expect(await held()).toEqual(['ours'])
})
