import { beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { joinCloud } from '#cloud'
import { csUserRoleAccountManager } from '#config'
import { joinScreens } from '#screens'
import { joinShell, setPageLoaded, shellAsks } from '#shell'
import { setKeys, setStore } from '#store'
import { fillTIlogHistoryPageHTML, joinLogPage } from './index.ts'
import { joinResultLog } from './join.ts'

const element = <Kind extends HTMLElement>(selector: string): Kind => document.querySelector(selector) as Kind

beforeAll(() => {
  joinCloud()
  joinShell()
  joinScreens()
  joinLogPage()
  joinResultLog()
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

  fillTIlogHistoryPageHTML()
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

  const files: string[] = []
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    files.push(this.download)
  })
  element('#fetchResultSaveAsFile').dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }))
  expect(files).toEqual([expect.stringContaining('OrvantaTIlog.csv')])
  vi.restoreAllMocks()
})

test('on a slow line nobody can wander off before the page opens, and it waits for one answer only', async () => {
  const address = location.href
  history.replaceState(null, '', '/users/main.html')
  onTestFinished(() => history.replaceState(null, '', address))
  document.body.innerHTML = `<main id="formDiv"><div id="simpleBlock"><div id="pageMessageText"></div>
    <div id="JsPlaceHolder"></div></div></main><a class="goto-test-instrument-log-history"></a>`
  setKeys({ sPage: 'test-instruments', currentBlock: 46, userRoles: [csUserRoleAccountManager] })
  const answers: Record<string, () => void> = {}
  vi.spyOn(window, 'fetch').mockImplementation((address) => {
    const method = String(address).split('/').at(-1) ?? ''
    return new Promise((done) => {
      answers[method] = () => done(Response.json('OK'))
    })
  })

  element('.goto-test-instrument-log-history').click()
  await vi.waitFor(() => expect(answers).toHaveProperty('IsConnectionAlive'))
  expect(document.body.ariaBusy).toBe('true')
  answers.IsConnectionAlive?.()

  // The list of users is still on its way.
  await vi.waitFor(() => expect(element('.open-calendar')).toBeTruthy())
  expect(answers).toHaveProperty('GetUserList')
  expect(document.body.ariaBusy).toBeNull()
})
