import { beforeAll, expect, test } from 'vitest'
import { type Client, testService } from './test-service.ts'

const service = testService()
let manager: Client
beforeAll(async () => {
  manager = await service.enter(0)
})

const job = 1001
const ids = (more: object = {}) => ({ inspectionID: job, deviceID: '1001', userName: '', ...more })
const boards = (offlineRows: unknown, counter: object = {}, oUploadIDs: unknown = ids()) => ({
  oUploadIDs,
  offlineRows,
  offlineTickCount: { browserTicker: 1, serverTicker: 1, ...counter },
})
/** Fails when it is made a text. */
const trap = { toString: 1, valueOf: 1 }
const pollution = JSON.parse('{"__proto__": {"statusCode": "D"}, "boardID": "polluted"}')

test.each<[string, string, unknown, unknown]>([
  ['no JSON', 'checkConnection', '{"a":', 400],
  ['a list in place of an object', 'checkConnection', [], 400],
  ['an unknown table', 'ReturnCompTableDetails', { iTable: 'constructor' }, 400],
  ['a table that links nothing', 'AddMembersToGroupInt', { iTable: 3 }, 400],
  ['a text that fails when it is read', 'checkDupName', { dupName: trap }, { keyName: '', keyOther: '' }],
  ['an id of many digits', 'checkConnection', { nextID: -1e15 }, { nextID: -2 }],
  ['a device of many digits', 'checkConnection', { gDevice: '9'.repeat(400) }, { device: expect.any(Number) }],
  ['rows that are no list', 'UploadV7BoardData', boards('rows'), 400],
  ['a row that is none', 'UploadV7BoardData', boards([null]), 400],
  ['no ids', 'UploadV7BoardData', boards([{ boardID: 'b' }], {}, null), [-1, 'offlineRowsError']],
  ['a row without a key', 'UploadV7BoardData', boards([{ boardName: 'DB9' }]), [1, 'NoUpdate']],
  ['a value that no record holds', 'UploadV7BoardData', boards([{ boardID: 'b', boardName: trap }]), [1, 'NoUpdate']],
  ['a key that reaches for the prototype', 'UploadV7BoardData', boards([pollution]), [1, 'NoUpdate']],
  ['a counter that would never turn again', 'UploadV7BoardData', boards([], { browserTicker: 2 ** 53 }), [1]],
  ['a container from the prototype', 'RotateBlob', { sContainer: '__proto__', blobFileName: 'a|b|0|c' }, null],
  ['a signature of nobody', 'DeleteBlob', { bGetPrivatePersonRecordFromUserID: true, gDeleteID: '__proto__' }, false],
])('%s does no harm', async (_, method, body, expected) => {
  const { status, value } = await service.post(`api/KorrantMobile/${method}`, body, manager.token)
  if (typeof expected === 'number') return expect(status).toBe(expected)
  expect(status).toBe(200)
  if (!Array.isArray(expected))
    return expected && typeof expected === 'object'
      ? expect(value).toMatchObject(expected)
      : expect(value).toBe(expected)
  const { Result } = (await manager.call('PollUploadFinished', value as object)) as { Result: string }
  const { tickCount, synchList } = JSON.parse(Result)
  expect([tickCount, ...synchList.map(({ SynchType }: { SynchType: string }) => SynchType)]).toEqual(expected)
})

test.each(['%E0%A4%A', 'blob/images/..%2F..%2Faccounts.json', 'blob/appfiles/1%2Fa', 'blob/__proto__/a'])(
  'the address %s finds nothing',
  async (path) => {
    expect((await fetch(`${service.standin.address}/${path}`, { redirect: 'manual' })).status).not.toBe(200)
  },
)
