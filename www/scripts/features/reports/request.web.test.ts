import { expect, test, vi } from 'vitest'

const service = vi.hoisted(() => ({ sendEverything: vi.fn(), askReportService: vi.fn() }))
vi.mock('./service.ts', () => service)
vi.mock('./run/files.ts', () => ({ getReportFile: async () => 'eic' }))

import { outcomeTypeID, reportType } from '#config'
import { observation } from '#records'
import { joinShell } from '#shell'
import { createIDBStores, setKeys, setStore } from '#store'
import type { ReportDialog } from './dialog.ts'
import { joinReports } from './join.ts'
import { newRequest } from './params.ts'
import { makeReport } from './request.ts'

test("a certificate for new work is not called ready without a word about a colleague's finding that has just come", async () => {
  document.body.innerHTML = '<div id="mainForm"></div><div id="wait-mask"></div>'
  await createIDBStores()
  joinShell()
  joinReports()
  setKeys({ inspectionID: 7 })
  const danger = observation({ observationGUID: 'o', obsInspectionID: 7, outcomeID: outcomeTypeID.ciOutcomeC1 }, true)
  service.sendEverything.mockImplementation(async (dialog: ReportDialog) => {
    await dialog.showProgress()
    await setStore('observation', [danger])
  })
  await makeReport({ pvwParams: newRequest(7, reportType.iEICReport) })
  await vi.waitFor(() => expect(document.querySelector('#status')?.textContent).toContain('ready'))
  await vi.waitFor(() => expect(document.querySelector('#alert-msg')?.textContent).toContain('C1, C2 or FI'))
})
