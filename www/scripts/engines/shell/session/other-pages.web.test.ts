import { expect, it, vi } from 'vitest'
import { page } from '#config'
import { clearLocalStore, setStore, showJob, takePlace } from '#store'
import { displayAlertMessage } from '../dialogs/alerts.ts'
import { loadDialogs } from '../dialogs/catalogue.ts'
import { joinShell } from '../join.ts'
import { followOtherPages } from './other-pages.ts'

const text = () => document.getElementById('pAlertMessage')?.textContent
const ok = () => document.getElementById('btnAlertOK')?.click()

it('a page whose job has given way tells what was typed last, whatever else it has to tell, and starts anew', async () => {
  const reloads = vi.fn((event: Event) => event.preventDefault())
  navigation.addEventListener('navigate', reloads)
  joinShell()
  loadDialogs()
  void setStore('inspectionJobDataID', 'A')
  takePlace()
  showJob(true)
  followOtherPages()
  document.body.insertAdjacentHTML('beforeend', '<input value="1.6">')
  page.saveCntFocus = document.body.lastElementChild as HTMLElement

  localStorage.setItem('inspectionJobDataID', '"B"')
  dispatchEvent(new StorageEvent('storage', { key: 'inspectionJobDataID' }))
  await vi.waitFor(() => expect(text()).toContain('what you typed last is there: 1.6'))
  displayAlertMessage({ sMessage: 'A reading has come' })
  await vi.waitFor(() => expect(text()).toBe('A reading has come'))
  ok()
  await vi.waitFor(() => expect(text()).toContain('This job is no longer open'))
  expect(reloads).not.toHaveBeenCalled()
  ok()
  await vi.waitFor(() => expect(reloads).toHaveBeenCalled())
  clearLocalStore()
})
