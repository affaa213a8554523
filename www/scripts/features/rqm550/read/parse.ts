/** From the rows of an export to its clients, their appliances and their tests. */
import { type RQM550Codes, RQM550CSVFieldsets, type RQM550Positions } from '#config'
import { fill, phrases } from '#texts'
import type { AssetEntry, ClientEntry, ResultEntry } from './entries.ts'
import { type Cells, classOf, resultOf } from './result.ts'
import { languageOf, type Row } from './rows.ts'

/** A file is taken whole or not at all: a test that is left out may be the one that failed. */
export type Reading = { filedata: ClientEntry[]; refusal?: undefined } | { filedata?: undefined; refusal: string }

const getRQM550CSVFieldset = (columns: number): RQM550Positions | undefined =>
  RQM550CSVFieldsets.find(({ totalFields }) => totalFields === columns)?.pos

const getRQM550CSVDataCodes = (header: Row): RQM550Codes | undefined => languageOf(header)?.codes

const cellsOf =
  (row: Row, pos: RQM550Positions): Cells =>
  (column) => {
    const [group = '', field = ''] = column.split('.')
    const place = pos[group]
    const at = typeof place === 'object' ? place[field] : place
    return (row[at ?? -1] ?? '').replaceAll('""', '"').trim()
  }

interface Line {
  cell: Cells
  result: ResultEntry | undefined
}

function grouped(lines: Line[], keyOf: (line: Line) => unknown): Line[][] {
  const groups = new Map<unknown, Line[]>()
  for (const line of lines) {
    const key = keyOf(line)
    const group = groups.get(key)
    if (group) group.push(line)
    else groups.set(key, [line])
  }
  return [...groups.values()]
}

/** The appliance is what and where its latest row says. */
function assetOf(lines: Line[], codes: RQM550Codes, sharesNumber: boolean): AssetEntry {
  const inTime = lines.toSorted((a, b) => (a.result?.date ?? '').localeCompare(b.result?.date ?? '', 'en'))
  const { cell } = inTime.at(-1) as Line
  return {
    id: cell('asset.id'),
    description: cell('asset.description'),
    type: classOf(cell, codes),
    serialno: cell('asset.serialNo'),
    location: cell('locationName'),
    room: cell('asset.roomID'),
    sharesNumber,
    companyTestGroupShortName: cell('testGroup.code'),
    results: inTime.flatMap(({ result }) => result ?? []),
  }
}

const lower =
  (column: string) =>
  ({ cell }: Line): string =>
    cell(column).toLowerCase()

/** Rows without a number are not one appliance. One may have got its site later. */
const assetsOf = (lines: Line[], codes: RQM550Codes): AssetEntry[] =>
  grouped(lines, (line) => lower('asset.id')(line) || line).flatMap((sameNumber) => {
    const sites = new Set(sameNumber.map(lower('locationName')).filter(Boolean))
    const assets = sites.size > 1 ? grouped(sameNumber, lower('locationName')) : [sameNumber]
    return assets.map((ofAsset) => assetOf(ofAsset, codes, assets.length > 1))
  })

function ParseRQM550csv(rows: readonly Row[], pos: RQM550Positions, codes: RQM550Codes): Reading {
  const [header = [], ...records] = rows
  const lines: Line[] = []
  for (const [i, row] of records.entries()) {
    if (row.every((text) => text.trim() === '')) continue
    const cell = cellsOf(row, pos)
    const result = resultOf(cell, codes)
    // In a row of another length the results are not in their columns; without a date nobody knows the latest test.
    if (row.length !== header.length || result?.date === '')
      return { refusal: fill(phrases.ExportRowUnreadable0, i + 2) }
    lines.push({ cell, result })
  }
  if (lines.length === 0) return { refusal: phrases.NoDatatoProcess }
  return {
    filedata: grouped(lines, ({ cell }) => cell('client.name')).map((ofClient) => ({
      name: ofClient[0]?.cell('client.name') ?? '',
      assets: assetsOf(ofClient, codes),
    })),
  }
}

export function checkCSVfiledata(rows: readonly Row[]): Reading {
  const [header, first] = rows
  if (!header || !first) return { refusal: phrases.NoDatatoProcess }
  const pos = getRQM550CSVFieldset(header.length)
  const codes = getRQM550CSVDataCodes(header)
  if (!pos || !codes || first.length !== header.length) return { refusal: phrases.IncorrectFileFormat }
  return ParseRQM550csv(rows, pos, codes)
}
