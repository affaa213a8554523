import { expect, test } from 'vitest'
import { openApp } from './app.ts'

test('a wrong password is refused in words, the right one opens the jobs', async () => {
  const app = await openApp()
  await app.page.fill('#userName', 'ellen@larkspur.example')
  await app.page.fill('#password', 'not the one')
  await app.page.press('#password', 'Enter')
  await app.page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click()
  expect(app.page.url()).toContain('login')

  await app.login('owner')
  expect(await app.page.evaluate(() => localStorage.getItem('authToken'))).toBeTruthy()
})
