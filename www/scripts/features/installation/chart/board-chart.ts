/** Charts of what feeds what in a job, one for each board that a supply feeds, in place of the report on the preview page. */
import { decodeHTML, html, htmlRemove, raw, setMarkup, stored } from '#base'
import { appCall, request } from '#cloud'
import { iSupplyTypeMain, tableIdent } from '#config'
import { saveTextFileWeb } from '#platform'
import { setPageLoaded, setPageLoading } from '#shell'
import { traced } from '#store'
import { fill, phrases } from '#texts'
import { uploadFileInSlices, uploadSettings } from '#uploads'
import { drawChart, pictureOf } from './drawing.ts'
import { type ChartBoard, type ChartNode, extractCircuitsFromBoards, groupBoardByMSB } from './nodes.ts'

/** The service keeps a picture of each chart. */
async function upload(inspectionID: number, boardID: string, upFile: string): Promise<void> {
  const fileName = htmlRemove(boardID.toLowerCase())
  await uploadFileInSlices(
    uploadSettings({
      sType: 'add',
      sContainer: 'boardcharts',
      selectedFile: { type: 'image/jpeg' },
      origFileName: fileName,
      blobFileName: `${inspectionID}/${fileName}.jpg`,
      iTable: tableIdent.ciMasterPersonTable,
      iUploadID: inspectionID,
      upFile,
    }),
  )
}

interface Diagram {
  data: readonly ChartNode[]
  /** Charts of a page count from 1. */
  index: number
  mainBoardName: string
}

/** A chart in its frame, and what gives it to the user. */
function boardDiagram({ data, index, mainBoardName }: Diagram) {
  const chart = drawChart(data)
  const file = new Blob([`${chart}`], { type: 'image/svg+xml' })
  return {
    chart,
    markup: html`<div id="diagram${index}" style="width: 100%; height: 500px; overflow: auto; border: 2px solid #000000; background: white">${chart}</div>`,
    exportDiagram: () => saveTextFileWeb(file, `${decodeHTML(mainBoardName)}.svg`),
  }
}

/** Draws the chart of a main board, the first of the nodes, below the button that exports it. */
export function createDigram(place: Element, n: number, nodes: readonly ChartNode[], inspectionID: number): void {
  const [main] = nodes
  if (!main) return
  const { chart, markup, exportDiagram } = boardDiagram({ data: nodes, index: n, mainBoardName: main.Role })
  const button = document.createElement('button')
  button.type = 'button'
  button.className = 'btn btn-secondary'
  button.style.cssText = `width: 100%; margin: ${n > 1 ? 60 : 0}px 0 10px`
  setMarkup(button, raw(fill(phrases.ExportChart, stored(main.Role))))
  button.addEventListener('click', exportDiagram)
  place.append(button)
  place.insertAdjacentHTML('beforeend', `${markup}`)
  void pictureOf(chart)
    .then((picture) => upload(inspectionID, main.Id, picture))
    .catch(traced('createDigram'))
}

export async function runBoardChart(inspectionID: number): Promise<void> {
  setPageLoading()
  const params = { inspectionID }
  const { answer } = await request<ChartBoard[] | null>({
    kind: appCall,
    method: 'ReturnBoardAndCircuitsForInspection',
    params,
  })
  setPageLoaded()
  const boards = answer?.result
  const place = document.getElementById('reportSection')
  if (!boards?.length || !place) return
  for (const report of document.querySelectorAll('.embedPDF')) report.remove()
  // The options of the report make room.
  document.querySelector('.reveal-options-flip')?.closest('a')?.click()
  const mainBoards = boards.filter(({ boardSupplyType }) => Number(boardSupplyType) === iSupplyTypeMain)
  for (const [i, board] of mainBoards.entries())
    createDigram(place, i + 1, extractCircuitsFromBoards(groupBoardByMSB(boards, board)), inspectionID)
}
