import { beforeEach, expect, test, vi } from 'vitest'
import { clearLocalStore, getLocalStore, setStore } from '#store'

const keepNewCredentials = vi.hoisted(() => vi.fn())
vi.mock('#shell', async (original) => ({ ...(await original<object>()), ask: async () => true, keepNewCredentials }))
vi.mock('../controls.ts', () => ({ typed: () => 'thomas@larkspur.example' }))
const service = vi.hoisted(() => ({ isSaved: vi.fn(), tellSuccess: vi.fn() }))
vi.mock('../service.ts', async (original) => ({
  ...(await original<object>()),
  ...service,
  isFormValid: async () => true,
}))

import { EditUserEmail } from './accounts.ts'

beforeEach(() => {
  clearLocalStore()
  keepNewCredentials.mockReset()
  setStore('userID', 'tom')
  setStore('userName', 'tom@larkspur.example')
})

test.each([
  ['his own', 'tom', true, 'thomas@larkspur.example'],
  ['a colleague’s', 'ellen', true, 'tom@larkspur.example'],
  ['his own, which the service refuses', 'tom', false, 'tom@larkspur.example'],
])('a manager changes %s login name, and the device goes on as %s', async (_case, userID, saved, userName) => {
  service.isSaved.mockResolvedValue(saved)
  await EditUserEmail(userID)
  expect(getLocalStore('userName')).toBe(userName)
  expect(keepNewCredentials.mock.calls).toEqual(userName.startsWith('thomas') ? [[{ userName }]] : [])
})
