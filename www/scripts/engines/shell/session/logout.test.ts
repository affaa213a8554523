import { expect, test, vi } from 'vitest'
import { openDocument } from './documents.ts'
import { closeSession, ReturnToLogin } from './logout.ts'

vi.mock('./documents.ts')

test('a request that is refused while the device is being emptied takes nobody from the page that will tell him so', async () => {
  await closeSession()
  ReturnToLogin('401')
  expect(openDocument).not.toHaveBeenCalled()
})
