/** Tells where a test has its place when the open page has none for it. */
import { html, type Markup, raw } from '#base'
import { getLocalStore } from '#store'
import { fill, insideSentence, KZRBLEconstants as texts } from '#texts'
import type { WayThere } from './feedback.ts'
import type { TestMode } from './frames/types.ts'
import { fills } from './page-place.ts'

const pagesFor = (mode: TestMode): string[] => [
  ...(fills(mode, 'circuit') ? [texts.circuitsTable] : []),
  ...(fills(mode, 'rcd') ? [texts.RCDsTable] : []),
  ...(fills(mode, 'board') ? [texts.boardPage] : []),
  ...(fills(mode, 'supply') || fills(mode, 'inspectionJobData') ? [texts.supplyPage] : []),
]

function wayTo(mode: TestMode): Markup {
  const pages = pagesFor(mode)
  const [only] = pages
  if (!only) return raw(texts.doesNotExistInOrvanta)
  if (pages.length === 1) return raw(fill(texts.doesNotExistonCurrentPage, only))
  return html`${raw(texts.doesNotExistonCurrentPageExtended1)}<ul class="tester-results">${pages.map((page) => html`<li>${page}</li>`)}</ul>`
}

/** Boards are opened from their list. */
const toBoards = (): Markup =>
  html`<p>${raw(fill(texts.doesNotExistGoToPage, texts.boardList, insideSentence(texts.resultsBoard)))}</p>`

export const wayFor =
  (mode: TestMode): WayThere =>
  (results) => {
    const log = fill(texts.doesNotExistonCurrentPageExtended2, raw(texts.KZRW3visitLogHistory))
    const needsBoard =
      !getLocalStore('boardID') && (fills(mode, 'circuit') || fills(mode, 'rcd') || fills(mode, 'board'))
    return html`${wayTo(mode)}${needsBoard && toBoards()}<div class="tester-log-entry">${results}</div>${raw(log)}`
  }
