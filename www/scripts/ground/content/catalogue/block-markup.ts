import { type FilterType, filterType } from '#config'
import { formMarkup } from '../engine/markup.ts'
import { forms } from '../forms.ts'

interface BlockMarkup {
  blockID: number
  filterID: number
  /** Made when it is read. */
  readonly blockHtml: string
}

/** The two reserved job types have no forms. */
const withForms: FilterType[] = Object.values(filterType).filter((type) => type !== 5 && type !== 6)

const markupOf = (filterID: number): BlockMarkup[] =>
  Object.entries(forms).map(([block, form]) => ({
    blockID: Number(block),
    filterID,
    get blockHtml() {
      return formMarkup(Number(block), form, filterID).toString()
    },
  }))

/** The forms as a job type shows them; -1 stands for the pages outside a job. A text such as "7" counts as its number. */
export function findBlockHtmlForFilter(jobType: number | string): BlockMarkup[] {
  const type = Number(jobType)
  return withForms.includes(type as FilterType) ? markupOf(type) : []
}
