import { expect, test, vi } from 'vitest'
import { page } from '#config'
import { joinForms } from '#forms'
import { board } from '#records'
import { joinShell } from '#shell'
import { createIDBStores, getIDBStoreInclEmptyP, setKeys, setStore } from '#store'
import { joinInstallation } from '../join.ts'
import { newcircuitModalClick } from './new-circuit.ts'

const value = (id: string) => document.querySelector<HTMLSelectElement>(`#${id}`)?.value

test('while a board is being made, one circuit follows another until the user leaves the dialog', async () => {
  document.body.innerHTML = '<div id="mainForm"></div><div id="wait-mask"></div>'
  joinShell()
  joinForms()
  joinInstallation()
  await createIDBStores()
  await setStore('board', [board({ boardID: 'A', inspectionID: 7 })])
  setKeys({ inspectionID: 7, boardID: 'A', filterID: 0, boardNoPhases: '3', circuitLastNo: 2, circuitLastPhase: 'L2' })
  page.bWizardAdd = true

  await newcircuitModalClick()
  await vi.waitFor(() => expect([value('circuit-no-focus'), value('circuit-phase-focus')]).toEqual(['2', 'L3']))
  document.querySelector<HTMLElement>('.new-circuit-submit')?.click()
  await vi.waitFor(() => expect([value('circuit-no-focus'), value('circuit-phase-focus')]).toEqual(['3', 'L1']))
  expect(await getIDBStoreInclEmptyP('circuit')).toMatchObject([{ circuitNo: '2', circuitPhase: 'L3' }])

  document.querySelector<HTMLElement>('.cancel-circuit-button')?.click()
  expect(page.bWizardAdd).toBe(false)
})
