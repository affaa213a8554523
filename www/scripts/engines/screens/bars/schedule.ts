import { html, type Markup } from '#base'
import { filterObject, filterShowHideColumns, htmlPage } from '#config'
import { getLocalStore } from '#store'
import { BSENRegs, csFireValues, csLtgValues, csSectionOptions, isPostAmendment2, isSameEdition, phrases } from '#texts'
import { jobTypeHas } from '../place.ts'
import { button, fillSlot } from './button.ts'
import { fillBottom, neighbours, nextButton } from './next.ts'

/** Groups of the schedule that the user has folded, as pairs of item and display. Unreadable ones count as none. */
function isAnyFolded(): boolean {
  const kept = getLocalStore('siShowHideToggles')
  try {
    const pairs: unknown = typeof kept === 'string' ? JSON.parse(kept) : kept
    return Array.isArray(pairs) && pairs.some((pair) => Array.isArray(pair) && pair[1] === 'none')
  } catch {
    return false
  }
}

const edition = (): string => getLocalStore('regCompliedWith') ?? ''

/** Newer editions of some certificates have nothing to preset outside the charging-point checklist. */
function hasSectionOptions(): boolean {
  if (!jobTypeHas('bUseSetDefaultModal')) return false
  const hidden = filterObject(filterShowHideColumns, 'filterID', getLocalStore('filterID'), 'hideColumns')
  return (
    getLocalStore('jobPage') === htmlPage.csEVChecklist ||
    !isPostAmendment2(edition()) ||
    !hidden.includes('sHideSetDefaultButtonA2')
  )
}

function foldButton(): Markup | false {
  const folds =
    jobTypeHas('bJobTypeInstallation') &&
    getLocalStore('sPage') === htmlPage.csInspSched &&
    isSameEdition(edition(), BSENRegs.a2_2018)
  const folded = isAnyFolded()
  return (
    folds &&
    html`<button type="button" id="showHideSIButton" class="btn showHideSIButton" data-switch="${folded ? 'off' : 'on'}">${folded ? phrases.ShowAll : phrases.CollapseAll}</button>`
  )
}

export function ButtonsSITable(): void {
  fillSlot(
    'btnDivTop',
    nextButton('Top'),
    neighbours(),
    hasSectionOptions() && button('setDefaultSI', 'set-default-modal', csSectionOptions),
    html`<button type="button" id="fillAllSIButton" class="btn fillAllSIButton">${phrases.FillAll}</button>`,
    foldButton(),
  )
  fillBottom()
}

const valuesBar = (id: string, text: () => string) => (): void => {
  fillSlot('btnDivTop', button(id, id, text()))
  fillSlot('btnDivBot')
}

export const ButtonsLtgTable = valuesBar('set-lighting-yes', () => csLtgValues)
export const ButtonsfireTable = valuesBar('set-fire-yes', () => csFireValues)
