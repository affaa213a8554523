import { byId, html, type Markup, setMarkup } from '#base'
import { isApp } from '#platform'
import { hasVideos, shellAsks } from '#shell'
import { getLocalStore } from '#store'
import { csOpenSavedJobMenu, navName, phrases } from '#texts'
import { isPageOffered, mayOpenPage } from '../offered-pages.ts'
import type { PageCode } from '../page-codes.ts'
import { returnPoint } from '../return-point.ts'

interface Link {
  code: PageCode
  text: () => string
  shown?: () => boolean
}

const link = (code: PageCode, text: () => string, shown?: () => boolean): Link => ({
  code,
  text,
  ...(shown && { shown }),
})

interface Menu {
  title: () => string
  id?: string
  links: readonly Link[]
  /** Entries that open no page. */
  more?: () => Markup | false
}

const canGoBackToJob = (): boolean => {
  const page = returnPoint()?.page
  return page !== undefined && page !== getLocalStore('sPage')
}

const command = (name: string, text: string): Markup => html`<li><a href="#" class="${name}">${text}</a></li>`

/** A browser keeps no job files of its own: its user does. */
const localData = (): Markup | false =>
  shellAsks.saveLocalStorage.answered &&
  html`${!isApp() && command('open-job-file', csOpenSavedJobMenu)}${
    !isApp() && getLocalStore('inspectionID') && command('save-job-file', phrases.SaveJobToFile)
  }${command('clear-local-data', phrases.ClearLocalData)}`

/** A menu whose user has one link left is that link. */
const menus: readonly Menu[] = [
  {
    id: 'jobButton',
    title: () => navName.csCurrentJobs,
    links: [
      link('J', () => navName.csBackToJob, canGoBackToJob),
      link('O', () => navName.csCurrentJobs),
      link('F', () => navName.csForApprovalJobs),
      link('C', () => navName.csApprovedJobs),
      link('A', () => navName.csArchivedJobs),
    ],
    more: localData,
  },
  {
    title: () => navName.csContactBookTitle,
    links: [link('Psn', () => navName.csContactsTitle), link('Psnp', () => navName.csContactsPositionTitle)],
  },
  {
    title: () => navName.csTestInstrumentsTitle,
    links: [
      link('TI', () => navName.csTIcurrent),
      link('TIA', () => navName.csTIarchived),
      link('TIRH', () => navName.csTIhistory),
    ],
  },
  { title: () => navName.csCircuitTemplates, links: [link('CD', () => navName.csCircuitTemplates)] },
  {
    title: () => phrases.HVAssets,
    links: [link('AAT', () => phrases.HVAssets), link('AATA', () => phrases.HVArchivedAssets)],
  },
  {
    title: () => navName.csAdminTitle,
    links: [
      link('MA', () => navName.csMyAccount),
      link('CA', () => navName.csAccountManagement),
      link('GA', () => navName.csGroupManagement),
      link('AA', () => navName.csKorrantAdmin),
      link('AFSM', () => navName.csAppFileStorageManager, isApp),
    ],
  },
  {
    title: () => navName.csHelpTitle,
    links: [
      link('FAQ', () => navName.csFAQs),
      link('HT', () => navName.csHowTo, hasVideos),
      link('WNEW', () => navName.csWhatsNew),
      link('ABOUT', () => navName.csAboutUs),
    ],
  },
]

const item = ({ code, text }: Link): Markup => html`<li><a href="#" class="changePage${code}">${text()}</a></li>`

function drawMenu({ id, title, links, more }: Menu): Markup | undefined {
  const shown = links.filter(({ code, shown = () => true }) => isPageOffered(code) && mayOpenPage(code) && shown())
  const [only] = shown
  if (!only) return undefined
  if (shown.length === 1) return html`<li><a href="#" class="changePage${only.code}">${title()}</a></li>`
  return html`<li class="dropdown"><a href="#" class="dropdown-toggle" aria-haspopup="true" aria-expanded="false"><span${id && html` id="${id}"`}>${title()}</span> <span class="caret"></span></a><ul class="dropdown-menu">${shown.map(item)}${more?.()}</ul></li>`
}

/** The masthead's navigation for the user's roles and what the app offers him. */
export function CreateNavButtonBar(): void {
  const bar = byId('navButtonBar')
  if (!bar) return
  setMarkup(bar, html`<ul class="nav">${menus.map(drawMenu)}</ul>`)
}
