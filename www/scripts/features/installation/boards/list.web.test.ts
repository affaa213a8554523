import { expect, test, vi } from 'vitest'
import { joinForms } from '#forms'
import { board, circuit } from '#records'
import { joinShell } from '#shell'
import { createIDBStores, getLocalStore, setKeys, setStore, storeAsks } from '#store'
import { phrases } from '#texts'
import { joinInstallation } from '../join.ts'
import { boardLinkClick } from './list.ts'

const dialog = () => document.getElementById('empty-modal')
const plus = '<tr id="brd*A*DB1"><td id="brd*A*Circuit" class="detailLink">+</td></tr>'

test('circuits that have not arrived are not taken for none', async () => {
  document.body.innerHTML = `<div id="mainForm"></div><div id="wait-mask"></div><table>${plus}</table>`
  joinShell()
  joinForms()
  joinInstallation()
  await createIDBStores()
  await setStore('board', [board({ boardID: 'A', inspectionID: 7 })])
  setKeys({ inspectionID: 7, filterID: 0, newinspection: 7 })
  const [row, cell] = ['tr', 'td'].map((name) => document.querySelector<HTMLElement>(name) as HTMLElement)
  const click = () => boardLinkClick(row as HTMLElement, { target: cell } as unknown as Event)

  storeAsks.downloadTable.answer(() => Promise.reject(new Error('no signal')))
  await click()
  await vi.waitFor(() => expect(dialog()?.textContent).toContain(phrases.ListNotLoaded))
  document.getElementById('btnAlertOK')?.click()
  await vi.waitFor(() => expect(dialog()?.hidden).toBe(true))

  storeAsks.downloadTable.answer(async () => ({ sType: 'WS', result: [circuit({ circuitID: '1', boardID: 'A' })] }))
  storeAsks.onReturnDetails.answer((rows) => setStore('circuit', rows as []))
  await click()
  expect([getLocalStore('sPage'), dialog()?.hidden]).toEqual(['boardDetails', true])
})
