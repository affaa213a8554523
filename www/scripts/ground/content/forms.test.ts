import { describe, expect, it } from 'vitest'
import { loadTexts } from '#texts'

await loadTexts('EN')
const { recordFields } = await import('#records')
const { layout } = await import('./engine/control.ts')
const { forms } = await import('./forms.ts')
const { optionLists, optionsOf } = await import('./options.ts')
const content = await import('./index.ts')

const jobTypes = content.reportFilters.map(({ filterID }) => filterID)
const ids = (markup: string): string[] => [...markup.matchAll(/ id=(['"])(.*?)\1/g)].map(([, , id]) => id as string)

describe.each(Object.entries(forms).map(([block, form]) => [Number(block), form] as const))(
  'form %i',
  (block, form) => {
    // Also proves that every field belongs to a record of the block: `layout` refuses a field that none has.
    it('has a place of its own for every field, and every bound id is made from it', () => {
      const controls = layout(block, form).flatMap((part) => part.controls)
      expect(new Set(controls.map(({ sequence }) => sequence)).size).toBe(controls.length)
      const known = new Set(controls.map(({ id }) => id))
      for (const type of [-1, ...jobTypes]) {
        const markup = content.findBlockHtmlForFilter(type).find(({ blockID }) => blockID === block)?.blockHtml ?? ''
        const found = ids(markup)
        expect(new Set(found).size, `ids of job type ${type}`).toBe(found.length)
        expect(markup).not.toContain('undefined')
        const bound = found.filter(
          (id) => /^[0-3]\*\d+\*\w+\*\d\*\d+\*\d+$/.test(id) && !id.includes('Graph*') && !id.includes('resultsJSON'),
        )
        expect(bound.filter((id) => !known.has(id) && !id.includes('*6*'))).toEqual([])
      }
    })
  },
)

describe('the catalogue', () => {
  for (const feature of [
    'jobs',
    'installation',
    'observations',
    'contacts',
    'register',
    'reports',
    'assets',
    'appliance',
    'testers',
    'admin',
  ] as const)
    content.joinFeature(feature)

  it('has an entry for every block of every order and page, and markup for every form in it', () => {
    for (const { filterID, blockNavOrder } of content.reportFilters) {
      const markup = content.findBlockHtmlForFilter(filterID)
      expect(blockNavOrder.length, `order of ${filterID}`).toBeGreaterThan(0)
      for (const { blockID, altBlockID = blockID } of blockNavOrder)
        for (const id of [blockID, altBlockID]) {
          const block = content.findBlock(id)
          expect(block, `block ${id}`).toBeDefined()
          if (block?.sBlockType !== 'Details') continue
          const drawn = markup.find((entry) => entry.blockID === id)?.blockHtml
          expect(drawn, `form ${id} of job type ${filterID}`).toContain('control-group')
        }
    }
    for (const { sPage, initialBlockID, pageBlocks = [] } of content.reportPages)
      for (const id of [
        initialBlockID,
        ...pageBlocks.flatMap((list) => list.blockNavOrder.map((entry) => entry.blockID)),
      ])
        if (id !== undefined) expect(content.findBlock(id), `block ${id} of page ${sPage}`).toBeDefined()
  })

  it('finds the markup of a job type by number or text, and none where there is no such type', () => {
    expect(content.findBlockHtmlForFilter('26').map(({ filterID }) => filterID)).toContain(26)
    for (const none of [5, 6, 17, 28, 'x']) expect(content.findBlockHtmlForFilter(none)).toEqual([])
  })
})

// A saved value is looked up by text when the first text equals its value, else by value: a list must be one or the other.
it.each(Object.keys(optionLists) as (keyof typeof optionLists)[])(
  'options of %s are told apart by text or by value',
  (name) => {
    const options = optionsOf(name)
    expect(options.length).toBeGreaterThan(0)
    const same = options.filter(({ value, text }) => value === text).length
    expect([0, options.length]).toContain(same)
  },
)

/** Keys, stamps, names of stored files, and what is kept or chosen elsewhere than on a form. */
const keptByCode = [
  /(ID|id|Id|GUID|Ticker|Status|statusCode|_Type|_Size|Thumb\w*|File|Orig|DisplayOrder|displayOrder|MaxZsScale)$/,
  /^(inspectionCreate|inspectionEndDate|inspectionGroupList|inspectionObsPrintOrder|scheduleInspectionsToHide|jobFile)/,
  /^(jobType|nextMEWUCN|obsNumber|boardFormTypeAssoc|private(Person|Company)|tiissuedTo|supplyIndex)$/,
  // Alternatives of one customer's printed forms.
  /^(rcdop\w+|rcdrating|rcdtestButton)Other$|^circuit(Final|ResistanceUnit)$/,
]

it.each([
  ['inspection', 3],
  ['inspectionJobData', 41],
  ['observation', 4],
  ['board', 6],
  ['circuit', 8],
  ['rcd', 12],
  ['supply', 40],
  ['masterPerson', 22],
  ['masterTestInstrument', 23],
  ['circuitMaster', 24],
] as const)('every field of %s that a user fills in has its place on a form', (record, table) => {
  const placed = new Set(
    Object.entries(forms)
      .flatMap(([block, form]) => layout(Number(block), form))
      .flatMap(({ controls }) => controls.filter((control) => control.table === table).map(({ name }) => name)),
  )
  const missing = Object.keys(recordFields[record]).filter(
    (name) => !placed.has(name) && !keptByCode.some((names) => names.test(name)),
  )
  expect(missing).toEqual([])
})

it('keeps the ids that other code names', () => {
  const html = (type: number, block: number) =>
    content.findBlockHtmlForFilter(type).find(({ blockID }) => blockID === block)?.blockHtml
  expect(html(0, 60)).toContain("id='1*4*observationText*0*60*0'")
  expect(html(0, 129)).toContain("id='1*6*boardArea*0*129*1'")
  expect(html(0, 130)).toContain("id='1*6*boardArea*0*130*2'")
  expect(html(2, 14)).toContain("id='1*3*installationType*0*14*3'")
  expect(html(30, 14)).toContain("id='0*3*clientName*0*14*1'")
  expect(html(0, 132)).toMatch(/id='1\*8\*circuitMaxZsPerm\*0\*132[^>]*><span>Ω<\/span>/)
})

it('has markup for every fixed block but the one of the administration page', () => {
  const fixed = content.reportBlocks.filter(({ sBlockType }) => sBlockType === 'Static').map(({ blockID }) => blockID)
  const drawn = content.htmlBlockStatic.map(({ blockID, blockHtml }) => {
    expect(blockHtml).toMatch(/^<(div|section|p|h3)/)
    expect(blockHtml).not.toContain('{0}')
    return blockID
  })
  expect(fixed.filter((id) => !drawn.includes(id))).toEqual([152])
})
