import { decodeHTML } from '#base'
import { getLocalStore, type PlainKeys, removeLocalStore, setStore } from '#store'
import type { Row } from '../kind.ts'

/** A filter of a list as its search box or list above the table keeps it. */
export type Filter = PlainKeys['includeColVals'][number]

/**
 * The filters in force: a search holds, whoever draws the list, for as long as its box is on the page. An empty table
 * tells whether filters hide its rows.
 */
export function readFilters(): Filter[] {
  const filters = getLocalStore('includeColVals')
  const list = (Array.isArray(filters) ? filters : []).filter(({ id }) => !id || document.querySelector(id))
  if (filters && list.length < filters.length) void setStore('includeColVals', list)
  if (list.length > 0) void setStore('tableFiltered', true)
  else removeLocalStore('tableFiltered')
  return list
}

const lower = (value: unknown): string => String(value ?? '').toLowerCase()
const lacks = (row: Row, field: string): boolean => !(field in row)
const holds = (row: Row, field: string, value: unknown): boolean =>
  Boolean(row[field]) && lower(decodeHTML(String(row[field]))).includes(lower(value))

/** The search box shows what the table is filtered by, unless another search is being typed. */
function showAgain({ id, value }: Filter): void {
  const box = id ? document.querySelector<HTMLInputElement>(id) : null
  if (box && box !== document.activeElement) box.value = String(value)
}

/** Jobs: the fields are tried in order; one that jobs do not have ends the test, for the search was another list's. */
export function filterTableByIncludeList<Job extends object>(jobs: readonly Job[], filters: readonly Filter[]): Job[] {
  for (const filter of filters) showAgain(filter)
  return jobs.filter((job) =>
    filters.every(({ column, value }) =>
      column.some((field) => lacks(job as Row, field) || holds(job as Row, field, value)),
    ),
  )
}

/** Appliance tests: a field that the rows do not have passes them all. */
export function filterTests(rows: readonly Row[], filters: readonly Filter[]): Row[] {
  for (const filter of filters) showAgain(filter)
  return rows.filter((row) =>
    filters.every(
      ({ column, value }) =>
        column.some((field) => lacks(row, field)) || column.some((field) => holds(row, field, value)),
    ),
  )
}

/** Test groups: only fields that the first row fills take part. */
export const filterGroups = (rows: readonly Row[], filters: readonly Filter[]): Row[] =>
  filters.reduce<Row[]>(
    (left, filter) => {
      showAgain(filter)
      const fields = filter.column.filter((field) => left[0]?.[field])
      return fields.length === 0 ? left : left.filter((row) => fields.some((field) => holds(row, field, filter.value)))
    },
    [...rows],
  )

/** Boards: an exact choice from a list above the table. One that no row has any more chooses nothing. */
export const filterByLists = (rows: readonly Row[], filters: readonly Filter[]): Row[] =>
  filters.reduce<Row[]>(
    (left, { inputID, column: [field = ''], value }) => {
      const isChosen = (row: Row): boolean => String(row[field] ?? '') === String(value).trim()
      return inputID && rows.some(isChosen) ? left.filter(isChosen) : left
    },
    [...rows],
  )
