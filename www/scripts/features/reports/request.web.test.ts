import { beforeAll, expect, test, vi } from 'vitest'

const service = vi.hoisted(() => ({ sendEverything: vi.fn(), askReportService: vi.fn() }))
vi.mock('./service.ts', () => service)
vi.mock('./run/files.ts', () => ({ getReportFile: async () => 'eic' }))

import { outcomeTypeID, reportSectionType, reportType } from '#config'
import { board, observation, rcd } from '#records'
import { joinShell } from '#shell'
import { createIDBStores, setKeys, setStore } from '#store'
import { ReportDialog } from './dialog.ts'
import { joinReports } from './join.ts'
import { newRequest } from './params.ts'
import { makeReport } from './request.ts'
import { boardsOf } from './run/boards.ts'

beforeAll(async () => {
  document.body.innerHTML = '<div id="mainForm"></div><div id="wait-mask"></div>'
  await createIDBStores()
  joinShell()
  joinReports()
  setKeys({ inspectionID: 7 })
})

test('a reading that a tester sends while the user chooses the print options is on the report', async () => {
  service.sendEverything.mockImplementation((dialog: ReportDialog) => dialog.showProgress())
  void makeReport({ pvwParams: newRequest(7, reportType.iEICRReport), options: 'dialog' })
  await vi.waitFor(() => expect(document.querySelector('#savePrintOptions')).not.toBeNull())
  expect(service.sendEverything).toHaveBeenCalledOnce()
  await setStore('rcd', [rcd({ rcdid: 'r', rcdopTimesAtl: '412' })])
  document.querySelector<HTMLElement>('#savePrintOptions')?.click()
  await vi.waitFor(() => expect(service.sendEverything).toHaveBeenCalledTimes(2))
})

test("a certificate for new work is not called ready without a word about a colleague's finding that has just come", async () => {
  await setStore('rcd', [])
  const danger = observation({ observationGUID: 'o', obsInspectionID: 7, outcomeID: outcomeTypeID.ciOutcomeC1 }, true)
  service.sendEverything.mockImplementation(async (dialog: ReportDialog) => {
    await dialog.showProgress()
    await setStore('observation', [danger])
  })
  await makeReport({ pvwParams: newRequest(7, reportType.iEICReport) })
  await vi.waitFor(() => expect(document.querySelector('#status')?.textContent).toContain('ready'))
  await vi.waitFor(() => expect(document.querySelector('#alert-msg')?.textContent).toContain('C1, C2 or FI'))
})

test('a report stays one of its job when another tab opens another job meanwhile', async () => {
  setKeys({ inspectionID: 7 })
  service.sendEverything.mockImplementation(async () => setKeys({ inspectionID: 8 }))
  const pvwParams = newRequest(7, reportType.iEICRReport)
  await makeReport({ pvwParams })
  expect(pvwParams.iInspection).toBe(7)
  await setStore('board', [board({ boardID: 'other', inspectionID: 8 })])
  service.askReportService.mockResolvedValueOnce('[{ "boardID": "own" }]')
  const boards = await boardsOf(new ReportDialog('EICR'), pvwParams, reportSectionType.ciRepboard)
  expect(boards).toEqual([{ boardID: 'own' }])
})
