import { byId, html, setMarkup } from '#base'
import { filterType, htmlPage } from '#config'
import { findPage, type JobTypeEntry } from '#content'
import { getLocalStore } from '#store'
import { phrases, usefulJoins, usefulPhrases } from '#texts'
import { companyPages, jobPages } from '../page-groups.ts'
import { openJobType, selectedName } from '../place.ts'

/** The title in the masthead and the shorter one of small screens. */
export function writeHeaderTitle(title: string, short = title, hover = ''): void {
  const header = byId('repType')
  if (header) setMarkup(header, html`<h2 id="tleHeader" aria-level="1" title="${hover}">${title}</h2>`)
  const mobile = byId('repTypeMobile')
  if (mobile) mobile.textContent = short
}

/** Minor works come with one circuit or several, and their abbreviation does not say which. */
const kindOf = ({ filterID, jobAbbrShort }: JobTypeEntry): string => {
  if (filterID === filterType.iMEWMultiFilter) return `${usefulPhrases.csMultiCircuit} ${jobAbbrShort}`
  return filterID === filterType.iMEWSingleFilter ? `${usefulPhrases.csSingleCircuit} ${jobAbbrShort}` : jobAbbrShort
}

interface Title {
  text: string
  short?: string
  hover?: string
}

function titleOf(page: string): Title | undefined {
  if (companyPages.has(page)) return { text: findPage(page)?.pageTitle ?? '' }
  const groups = page === htmlPage.csPATTestGroupTable
  if (!groups && !jobPages.has(page)) return undefined
  const name = groups ? phrases.TestGroups : selectedName('inspectionName')
  const jobType = openJobType()
  if (!jobType) return { text: name }
  return {
    text: `${name}${usefulJoins.hyphenSpaces}${kindOf(jobType)}`,
    short: name,
    hover: jobType.reportAbbrLong,
  }
}

/** The name of the open job, or of the page. The jobs lists write theirs when they are drawn. */
export function SetHeaderBarTitle(): void {
  const title = titleOf(getLocalStore('sPage') ?? '')
  if (title) writeHeaderTitle(title.text, title.short, title.hover)
}
