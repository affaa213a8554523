import { expect, test, vi } from 'vitest'
import { joinForms } from '#forms'
import { board, circuit } from '#records'
import { joinShell } from '#shell'
import { createIDBStores, getIDBStoreInclEmptyP, setKeys, setStore } from '#store'
import { joinInstallation } from '../join.ts'

const question = () => document.querySelector('#empty-modal:not([hidden]) #btnCnfOK')

test('the former insulation of new circuits is what its field held before the user typed, and an emptied one asks nothing', async () => {
  document.body.innerHTML = '<div id="mainForm"><input class="jsDefaultInsulation" value="200"></div>'
  joinShell()
  joinForms()
  joinInstallation()
  await createIDBStores()
  // The record has followed every letter.
  await setStore('board', [board({ boardID: 'A', boardDefaultInsResistance: '300' })])
  const readings = { circuitInsResPhaseNeutral: '200', circuitInsResPhaseEarth: '0.2' }
  await setStore('circuit', [circuit({ circuitID: 'a', boardID: 'A', circuitPhase: 'L1', ...readings })])
  setKeys({ boardID: 'A' })
  const stored = async () => (await getIDBStoreInclEmptyP('circuit'))[0]

  const field = document.querySelector('input') as HTMLInputElement
  const leaveWith = (value: string) => {
    field.focus()
    field.value = value
    field.dispatchEvent(new Event('change', { bubbles: true }))
  }
  leaveWith('300')
  await vi.waitFor(() => expect(question()).not.toBeNull())
  document.querySelector<HTMLElement>('#btnCnfOK')?.click()
  await vi.waitFor(async () => expect(await stored()).toMatchObject({ circuitInsResPhaseNeutral: '300' }))
  await vi.waitFor(() => expect(question()).toBeNull())

  leaveWith('')
  await new Promise((done) => setTimeout(done, 300))
  expect(question()).toBeNull()
  expect(await stored()).toMatchObject({ ...readings, circuitInsResPhaseNeutral: '300' })
})
