/** The bar above the test page: which appliance it is, how its sections stand, and whether it has passed. */
import { html, type Markup, stored } from '#base'
import { applianceClass } from '#content'
import { getLocalStore } from '#store'
import { phrases } from '#texts'
import type { Outcome } from '../results/judge.ts'
import { sectionStates } from '../results/status.ts'
import type { Shown } from './open.ts'

const looks = {
  P: { mark: 'passed', verdict: 'ok', word: 'Pass' },
  F: { mark: 'failed', verdict: 'danger', word: 'Fail' },
  S: { mark: '', verdict: '', word: 'PATNotDecided' },
} as const

export const showsNextTestDate = (): boolean => Boolean(getLocalStore('PAT_local_shownexttestdate'))

function mark(item: string, icon: string, name: string, state: Outcome): Markup {
  const title = `${name}: ${phrases[looks[state].word]}`
  return html`<div id="section*${item}" class="pat-sub-menu-item menu-item-needed ${looks[state].mark}" role="img" title="${title}"><i class="icon-${icon}"></i></div>`
}

export function createPATButtonsMenu({ asset, test, results = {}, plan }: Shown): Markup {
  if (!asset) return html`<h2 id="subMenuTitle">${phrases.PATSelectAppliance}</h2>`
  const { visual, ofClass } = sectionStates(results, plan)
  const own = applianceClass(plan.assetType)?.mark
  const hasIntervals = results.riskAssessmentVisual && results.riskAssessmentElectrical
  // What the list, the label and the report say of the test.
  const { verdict, word } = looks[test?.testStatus as Outcome] ?? looks.S
  return html`<h2 id="subMenuTitle">${stored(asset.assetNo)}</h2>
    ${mark('1', 'eye', phrases.PATVisualTestIcon, visual)}
    ${own ? mark(own[0], 'plug', phrases[own[1]], ofClass) : mark('7', 'question', phrases.ApplianceClass, 'S')}
    ${showsNextTestDate() && mark('6', 'clock', phrases.PATNxtTestDteIcon, hasIntervals ? 'P' : 'S')}
    <span id="patOverallStatus" class="lozenge ${verdict}">${phrases[word]}</span>`
}
