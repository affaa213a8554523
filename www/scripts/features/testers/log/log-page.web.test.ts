import { beforeAll, expect, test, vi } from 'vitest'
import { joinCloud } from '#cloud'
import { joinShell, setPageLoaded, shellAsks } from '#shell'
import { setStore } from '#store'
import { fillTIlogHistoryPageHTML, joinLogPage } from './index.ts'

const element = <Kind extends HTMLElement>(selector: string): Kind => document.querySelector(selector) as Kind

beforeAll(() => {
  joinCloud()
  joinShell()
  joinLogPage()
})

test('results are fetched for whole days, and a chosen day is no value of a record', async () => {
  await setStore('inspectionID', 1001)
  document.body.insertAdjacentHTML('beforeend', '<div id="TIResultHistorySection"></div>')
  const save = vi.fn()
  shellAsks.saveControlByClass.answer(save)
  HTMLInputElement.prototype.showPicker = vi.fn()
  const sent: Record<string, unknown>[] = []
  vi.spyOn(window, 'fetch').mockImplementation(async (address, request) => {
    if (String(address).includes('GetTestDeviceLogHistory')) sent.push(JSON.parse(String(request?.body)))
    return Response.json([{ createDateTime: '2026-12-24T10:00:00Z', testType: 'RCD', result: '{}' }])
  })

  await fillTIlogHistoryPageHTML()
  setPageLoaded()
  element('.open-calendar').click()
  const calendar = element<HTMLInputElement>('.calendar')
  calendar.value = '2026-12-24'
  calendar.dispatchEvent(new Event('change', { bubbles: true }))
  element('#fetchResultLogs').click()

  await vi.waitFor(() => expect(element('#testInstResultLogHistoryTable td').textContent).toBe('RCD'))
  expect(sent[0]).toMatchObject({ queryInspectionID: 1001, startDate: '24/12/2026', startHours: 0, startMins: 0 })
  expect(sent[0]).not.toHaveProperty('endDate')
  expect(save).not.toHaveBeenCalled()
})
