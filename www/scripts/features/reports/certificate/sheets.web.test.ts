import { expect, test } from 'vitest'
import { html, setMarkup } from '#base'
import { filterType, reportType } from '#config'
import { scheduleItems } from '#content'
import { board, circuit, inspection, inspectionJobData, observation, rcd, supply } from '#records'
import { createIDBStores, setStore } from '#store'
import { drawSheets } from './sheets.ts'

test('a certificate that the device prints marks the readings that fail on its forms', async () => {
  await createIDBStores()
  const job = inspection({ inspectionID: 7, inspectionJobDataID: 'j', filterID: filterType.iMEWSingleFilter })
  await setStore('inspectionJobData', [inspectionJobData({ inspectionJobDataID: 'j' })])
  await setStore('board', [board({ boardID: 'b', inspectionID: 7 })])
  await setStore('rcd', [rcd({ rcdid: 'r', boardID: 'b', rcdopTimesAtl: '24', rcdopTimesAt5l: '&gt;40' })])
  const zs = { circuitMaxZsPerm: '1.37', circuitMaxMeasEarthFaultLoopImp: '1.62' }
  const ring = { circuitRingFinalCircuit: true, circuitImpRingFinalCircR1AOC: true, circuitImpRingFinalCircRn: '0.4' }
  await setStore('circuit', [circuit({ circuitID: 'c', boardID: 'b', rcdid: 'r', ...zs, ...ring })])

  setMarkup(document.body, html`${await drawSheets(reportType.iMEWReport, job)}`)
  const failed = [...document.querySelectorAll('.fail-word')].map((word) => word.closest('dd')?.textContent)
  expect(failed).toEqual(['X Fail', '1.62 Ω Fail', '>40 ms Fail'])
})

test('a danger notice that the device prints says where each danger is, and what it is', async () => {
  await setStore('board', [board({ boardID: 'b', boardName: 'DB1', inspectionID: 7 })])
  await setStore('circuit', [circuit({ circuitID: 'c', boardID: 'b', circuitNo: '2', circuitPhase: 'L2' })])
  const item = scheduleItems().find(({ reportTypeID }) => reportTypeID === reportType.iEICRReport)
  const finding = { outcomeID: 2, scheduleItemID: item?.scheduleItemID }
  await setStore('observation', [
    observation({ ...finding, observationGUID: 'o1', obsBoardID: 'b', obsCircuitID: 'c' }),
    observation({ ...finding, observationGUID: 'o2', observationText: 'Bare &amp; live' }),
  ])
  const job = inspection({ inspectionID: 7, inspectionJobDataID: 'j', filterID: filterType.iEICRFilter })
  setMarkup(document.body, html`${await drawSheets(reportType.iElectricalDangerReport, job)}`)
  const rows = [...document.querySelectorAll('tbody tr')].map((row) => [...row.children].map((td) => td.textContent))
  expect(rows).toEqual([
    ['DB1 - 2L2', expect.stringContaining(String(item?.scheduleItemDescription)), 'C1'],
    ['–', 'Bare & live', 'C1'],
  ])
})

test('supplies and boards on it stand in the order of their lists', async () => {
  const inOrder = ['First', 'Second', 'Third']
  const rows = inOrder.map((name, i) => ({ name, id: `${3 - i}`, place: i + 1, inspectionID: 8 }))
  await setStore(
    'supply',
    rows.map(({ name, id, place }) => supply({ supplyID: id, supplyName: `${name} supply`, supplyIndex: place })),
  )
  await setStore(
    'board',
    rows.map(({ name, id, place }) => board({ boardID: id, boardName: `${name} board`, boardDisplayOrder: place })),
  )
  await setStore(
    'circuit',
    rows.map(({ id }) => circuit({ circuitID: `c${id}`, boardID: id, circuitWorkCheck: true })),
  )
  const job = inspection({ inspectionID: 8, inspectionJobDataID: 'j', filterID: filterType.iMEWMultiFilter })
  const text = String(html`${await drawSheets(reportType.iMEWReport, job)}`)
  for (const what of ['supply', 'board'])
    expect([...new Set(text.match(new RegExp(`(First|Second|Third)(?= ${what}<)`, 'g')))]).toEqual(inOrder)
})

test('a lighting certificate that the device prints marks each "No", and leaves out what a former checklist has found', async () => {
  const itemOf = (report: number) => scheduleItems().find(({ reportTypeID }) => reportTypeID === report)?.scheduleItemID
  const findings = [
    { observationText: 'Lamp is dark', scheduleItemID: itemOf(reportType.iELITCReport) },
    { observationText: 'No plan', scheduleItemID: itemOf(reportType.iELCCReport) },
  ]
  await setStore(
    'observation',
    findings.map((finding, i) =>
      observation({ ...finding, outcomeID: 9, observationGUID: `o${i}`, obsInspectionID: 7 }),
    ),
  )
  const job = inspection({ inspectionID: 7, inspectionJobDataID: 'j', filterID: filterType.iELITCFilter })
  await setStore('inspectionID', 7)
  setMarkup(document.body, html`${await drawSheets(reportType.iELITCReport, job)}`)
  expect(document.body.textContent?.match(/Lamp is dark|No plan/g)).toEqual(['Lamp is dark'])
  const denied = [...document.querySelectorAll('td:last-child')].filter((cell) => cell.textContent?.startsWith('N'))
  expect(denied.map((cell) => cell.textContent)).toEqual(['N Fail', 'N Fail'])
})
