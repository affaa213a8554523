import { expect, test, vi } from 'vitest'
import { joinCloud } from '#cloud'
import { joinShell } from '#shell'
import { runBoardChart } from './board-chart.ts'

const board = (boardID: string, boardName: string, boardSupplyType: number, boardCircuitSupplySource = '') => {
  const circuits = [1, 2].map((circuitNo) => ({
    ...{ circuitID: `${boardID}${circuitNo}`, circuitNo, circuitPhase: 'L1', statusCode: 'A' },
  }))
  return { boardID, boardName, boardSupplyType, boardCircuitSupplySource, statusCode: 'A', circuits }
}

test('every main board gets a chart that can be read, kept and exported', async () => {
  joinCloud()
  joinShell()
  document.body.innerHTML = '<div class="embedPDF"></div><div id="reportSection"></div>'
  const sent: Record<string, unknown>[] = []
  const boards = [board('A', 'DB1 &lt;x&gt;', 2), board('B', 'DB2', 1, 'A2'), board('C', 'DB3', 2)]
  vi.spyOn(window, 'fetch').mockImplementation(async (address, request) => {
    if (String(address).includes('ReturnBoardAndCircuits')) return Response.json(boards)
    sent.push(await new Response(request?.body ?? null).json())
    return Response.json(String(address).includes('UploadFileV42') ? { value: 'OK' } : 'OK')
  })

  await runBoardChart(7)
  const texts = [...document.querySelectorAll('#diagram1 text')].map(({ textContent }) => textContent)
  expect(texts).toEqual(['DB1 <x>', '2L1', 'DB2'])
  expect(document.querySelector('.embedPDF')).toBeNull()
  expect([...document.querySelectorAll('button')].map(({ textContent }) => textContent)).toEqual([
    'Export DB1 <x>',
    'Export DB3',
  ])

  const pictures = () => sent.filter(({ upSlice }) => upSlice)
  await vi.waitFor(() => expect(pictures()).toHaveLength(2))
  const picture = pictures().find(({ blobFileName }) => blobFileName === '7/a.jpg')
  expect(picture).toMatchObject({ sContainer: 'boardcharts', upSlice: expect.stringMatching(/^data:image\/jpeg/) })
  const image = new Image()
  image.src = String(picture?.upSlice)
  await image.decode()
  expect(image.width).toBeGreaterThan(1000)

  const saved = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => {})
  document.querySelector('button')?.click()
  expect(saved.mock.contexts[0]).toHaveProperty('download', 'DB1 <x>.svg')
})
