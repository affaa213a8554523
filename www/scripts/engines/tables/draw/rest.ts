/** A long list stands with the rows that a screen shows. The others follow in portions, and the page answers in between. */
import { type DrawnTable, drawnTables } from './drawn.ts'
import { rowElements, widthOf } from './write.ts'

/** Rows at a time. */
const portion = 100

const isWhole = ({ table, elements }: DrawnTable): boolean => elements.size === table.rows.length

const rowsAbove = ({ table, elements }: DrawnTable): number =>
  Math.max(
    0,
    table.rows.findIndex((row) => elements.has(row)),
  )

/** The place of the rows that are still to come, above and below the others: nothing moves when they do. */
function keepPlace(drawn: DrawnTable): void {
  const { table, element, elements } = drawn
  const above = rowsAbove(drawn)
  const places = [above, table.rows.length - elements.size - above]
  element.querySelectorAll<HTMLElement>(':scope > .unseen').forEach((place, i) => {
    place.style.height = `calc(${places[i]} * var(--unseen))`
    if (isWhole(drawn)) place.remove()
  })
}

/** The rows below those that stand come first. */
function addRows(drawn: DrawnTable, count: number): void {
  const { table, element, elements } = drawn
  const body = element.tBodies[0]
  const lacking = table.rows.filter((row) => !elements.has(row))
  const above = rowsAbove(drawn)
  const some = lacking.length > above ? lacking.slice(above, above + count) : lacking.slice(-count)
  const made = rowElements(some, widthOf(table))
  some.forEach((row, i) => {
    elements.set(row, made[i] as HTMLTableRowElement)
  })
  let last: HTMLTableRowElement | undefined
  for (const row of table.rows) {
    const there = elements.get(row)
    if (there && !there.isConnected)
      if (last) last.after(there)
      else body?.prepend(there)
    last = there ?? last
  }
  keepPlace(drawn)
}

/** For whoever needs every row now. */
export function completeTables(): void {
  for (const drawn of drawnTables()) if (!isWhole(drawn)) addRows(drawn, drawn.table.rows.length)
}

/** What the user does in between is answered, and the answer painted, before the next portion. */
export const painted = (): Promise<void> => new Promise((done) => requestAnimationFrame(() => setTimeout(done)))

export async function followWithRest(drawn: DrawnTable): Promise<void> {
  if (isWhole(drawn)) return
  const place = (): HTMLElement => Object.assign(document.createElement('div'), { className: 'unseen' })
  drawn.element.tBodies[0]?.before(place())
  drawn.element.tBodies[0]?.after(place())
  keepPlace(drawn)
  while (!isWhole(drawn)) {
    await painted()
    if (!drawn.element.isConnected) return
    addRows(drawn, portion)
  }
}
