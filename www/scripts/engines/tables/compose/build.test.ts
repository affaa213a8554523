/*
 * Checks what the tables show for a given job: which columns and titles, which menu entries and
 * reports, and which rows with which cells. Most cases first store keys with given, then call code
 * that reads them back through readSetting, so the keys must be in place before the call. Columns
 * and menus are asked directly, while the row cases go through build, which hands made-up records
 * to buildTable with every action on offer. Before each test the shared keys return to their
 * defaults; a test that stores anything else has to put it back itself.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import { blockID, filterType, regionConst } from '#config'
import { joinFeature } from '#content'
import { inspection, test } from '#records'
import { createIDBStores, getIDBStoreP, type KeyValues, setKeys, setStore } from '#store'
import { BSENRegs, postAmendment2Regs } from '#texts'
import { lengths } from '../cells/lengths.ts'
import type { Loaded, Request, Row, TableType } from '../kind.ts'
import { actionEntries, reportsOf } from '../menus.ts'
import { readSetting } from '../setting.ts'
import { columnGroups, titlesOf, visibleColumns } from './columns.ts'
import { jobNameIsLink } from './name-cell.ts'
import { buildTable } from './table.ts'

/**
 * The block number behind this name is 131, as the control ids tested further down show.
 */
const circuits = blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary

/**
 * The spread stands last, so a case names just the keys it changes: { boardNoPhases: '1' }
 * replaces the three phases and keeps the other five defaults.
 */
const given = (keys: KeyValues): void =>
  setKeys({
    filterID: 0,
    regionID: regionConst.UK,
    regCompliedWith: null,
    boardNoPhases: '3',
    obsTable: 2,
    userRoles: [],
    ...keys,
  })
/**
 * The setting is read at each call and not once for the suite, so the answer follows the keys
 * stored just before.
 */
const shown = (block: number): string[] =>
  visibleColumns(block, readSetting()).map(({ definition }) => definition.entryField)

// Without this reset the region or job type of one case would decide the columns of the next.
beforeEach(() => given({}))

describe('columns', () => {
  // Each case gives its name, the changed keys, the block, the fields that must show and those
  // that must not. Fields in neither list are not checked, and an empty list checks nothing: "one
  // phase" tests just that the phase-to-phase reading is gone.
  it.each<[string, KeyValues, number, string[], string[]]>([
    ['a condition report', {}, circuits, ['circuitImpRingFinalCircR1', 'circuitInsResPhasePhase'], ['circuitWorkDate']],
    ['one phase', { boardNoPhases: '1' }, circuits, [], ['circuitInsResPhasePhase']],
    ['minor works', { filterID: filterType.iMEWMultiFilter }, circuits, ['circuitWorkDate', 'circuitWorkCheck'], []],
    [
      'a compliance certificate',
      { filterID: filterType.iCoCFilter },
      circuits,
      ['circuitZsMeasLN'],
      ['circuitImpRingFinalCircR1', 'circuitImpAllCircR1R2'],
    ],
    ['Iberia', { regionID: regionConst.Iberia }, circuits, ['circuitLeakageCurrent', 'circuitImpRingFinalCircR1'], []],
    [
      'RCDs before amendment 2',
      { regCompliedWith: BSENRegs.a1_2018 },
      blockID.iRcdDetSummary,
      ['rcdopTimesAt5l'],
      ['rcdRampI'],
    ],
    [
      'RCDs since amendment 2',
      { regCompliedWith: postAmendment2Regs[0] as string },
      blockID.iRcdDetSummary,
      ['rcdopTimesAtl'],
      ['rcdopTimesAt5l', 'rcdopTimesAtHalfl'],
    ],
    [
      'charging points',
      { filterID: filterType.iEVCIRFilter },
      blockID.iBoardList,
      ['cctCount'],
      ['rcdCount', 'boardFormTypeAssoc'],
    ],
    ['observations of the job page', { obsTable: 0 }, blockID.iObservationTable, ['observationText'], ['obsBoardID']],
  ])('%s', async (_what, keys, block, present, absent) => {
    await given(keys)
    const fields = shown(block)
    for (const field of present) expect(fields).toContain(field)
    for (const field of absent) expect(fields).not.toContain(field)
  })

  it('every circuit column stands below the title of its group', () => {
    // Spans are counted over the visible columns, so their sum equals the number of columns only
    // if none is dropped or counted twice. A group without a title still has its span, which is
    // why titled groups are counted apart.
    const columns = visibleColumns(circuits, readSetting())
    const groups = columnGroups(circuits, columns, 0)
    expect(groups.reduce((sum, { span }) => sum + span, 0)).toBe(columns.length)
    expect(groups.filter(({ title }) => title).length).toBeGreaterThan(5)
  })

  // The first entry of the variants whose flag the job carries decides alone. With solar and
  // lighting together solar wins, and as it has no wording for "Outcome" the title stays, though
  // lighting alone would make it "OK". The case of the fire flag shows that an empty title is a
  // real answer and does not fall back to the original.
  it.each<[Parameters<typeof titlesOf>[1]['flags'], string, string]>([
    [['bJobTypeSolar'], 'Circuits', 'Circuits/Strings'],
    [['bJobTypeLighting'], 'Outcome', 'OK'],
    [['bJobTypeSolar', 'bJobTypeLighting'], 'Outcome', 'Outcome'],
    [['bJobTypeFan'], 'Observation', 'Comments'],
    [['bJobTypeFire'], 'Outcome', ''],
    [[], 'Outcome', 'Outcome'],
  ])('with %o the title "%s" reads "%s"', (flags, displayTextShort, title) => {
    // Holds just the fields that titlesOf reads. jsIdentifier has to be a string because it is
    // searched for the location mark, and the sub tags are there to show that the long title loses
    // them: "R2".
    const column = { displayTextShort, displayText: 'R<sub>2</sub>', jsIdentifier: '' } as never
    expect(titlesOf(column, { flags })).toEqual({ short: title, long: 'R2' })
  })
})

describe('menus', () => {
  // Keeps the first item of each menu entry, which names its look. The row is always job 1001, so
  // a leftUnsent list with that number makes it a job with unsent work.
  const entries = (block: number, filterID = 0, leftUnsent: unknown[] = []): string[] =>
    actionEntries(
      { filterID, inspectionID: 1001 },
      { block, setting: readSetting(), offers: () => true, loaded: { rows: [], leftUnsent } },
    ).map(([look]) => look)

  // toEqual compares in order, so a menu whose entries change places fails here too.
  it.each([
    [
      blockID.ijobsList,
      ['view-job', 'approve-button', 'archive-button', 'copy-button', 'reissue-button', 'change-type-button'],
    ],
    [
      blockID.iJobsForApproval,
      ['view-job', 'restore-button', 'approved-button', 'copy-button', 'reissue-button', 'change-type-button'],
    ],
    [blockID.iTestInstrumentSummary, ['archive-button', 'delete-button']],
    [blockID.iTestInstrumentSummaryArchived, ['restore-button', 'delete-button']],
    [
      blockID.iPATTestGroupTable,
      ['pattestgroup-open-button', 'pattestgroup-copy-button', 'pattestgroup-delete-button'],
    ],
  ])('block %i offers a signer %o', async (block, actions) => {
    await given({ userRoles: ['CertificateSignOff', 'AccountManager'] })
    expect(entries(block)).toEqual(actions)
  })

  it('a viewer changes nothing, and a temporary installation is not copied', async () => {
    await given({ userRoles: ['ViewerOnly'] })
    expect(entries(blockID.ijobsList)).toEqual([])
    await given({ userRoles: ['CertificateSignOff'] })
    expect(entries(blockID.ijobsList, filterType.iTEICFilter)).not.toContain('copy-button')
  })

  // Unsent work outweighs both the role and the list: 1001 is the row's own number, so the job
  // opens even from the approved and archived lists. With 1002 the work belongs to another job and
  // the approved list offers nothing to open.
  it.each(['User', 'ViewerOnly'])('a job whose work only this device has can be opened by "%s"', async (role) => {
    await given({ userRoles: [role] })
    for (const list of [blockID.ijobsList, blockID.iJobsForApproval, blockID.iJobsApproved, blockID.iJobsArchived]) {
      expect(entries(list, 0, [1001])).toContain('view-job')
      expect(jobNameIsLink(list, { roles: [role] }, true)).toBe(true)
    }
    expect(entries(blockID.iJobsApproved, 0, [1002])).not.toContain('view-job')
  })

  it('reports follow the edition and what the job has', async () => {
    const pat = { filterID: filterType.iPATFilter }
    expect(reportsOf({ ...pat, regCompliedWith: null }, 1)).toEqual([])
    expect(reportsOf({ filterID: 99 }, 1)).toEqual([])
    // A function, so that the reports are worked out again after the store has changed.
    const withCharger = () => reportsOf({ filterID: 0 }, 1).some(({ checkShowReportOption: option }) => option)
    expect(withCharger()).toBe(false)
    await setStore('jobHasEVBoard', true)
    expect(withCharger()).toBe(true)
    // given does not touch this entry, so it is cleared by hand or later tests would still find a
    // charger.
    await setStore('jobHasEVBoard', '')
  })

  it.each([
    [blockID.ijobsList, ['User'], true],
    [blockID.iJobsApproved, ['User'], false],
    [blockID.iJobsApproved, ['CertificateSignOff'], true],
    [blockID.iJobsArchived, ['CertificateSignOff'], false],
    [blockID.ijobsList, ['ViewerOnly'], false],
  ])('in list %i a name opens the job for %o: %s', (block, roles, opens) =>
    expect(jobNameIsLink(block, { roles })).toBe(opens),
  )
})

describe('rows', () => {
  // The fixed request supplies the parts that come back in row tags: b1 as the owner's id and 132
  // as the detail block. loaded is spread after the rows and adds what a kind of table needs
  // besides them, such as outcomes.
  const build = (tableType: TableType, iBlock: number, rows: Row[], loaded: Partial<Loaded> = {}) => {
    const request: Request = { tableType, iBlock, iID: 'b1', tableName: '', tableClass: ' newTable', iDetailBlock: 132 }
    return buildTable(request, { rows, ...loaded }, () => true)
  }

  it('a circuit without links, with markup in its name and an unknown phase has its row, as text', () => {
    const [row] = build('circuit', circuits, [
      {
        circuitID: 'c1',
        circuitNo: '4',
        circuitPhase: 'L*9',
        circuitDesignation: '<img src=x onerror=alert(1)>',
        circuitOPDRating: null,
      },
    ]).rows
    const markup = row?.cells.map(({ body }) => body).join('') ?? ''
    expect(markup).toContain('&lt;img src=x onerror=alert(1)&gt;')
    expect(markup).not.toContain('<img')
    // A "*" in a name would shift the parts that the owner of the row reads.
    expect(row?.tag.split('*')).toEqual(['cct', 'b1', '', 'c1', '4L·9', '132'])
  })

  it('every kind of table draws a row of which nothing is known', async () => {
    joinFeature('reports')
    const blocks: [TableType, number][] = [
      ['inspection', 56],
      ['board', 90],
      ['circuit', 131],
      ['circuit', 142],
      ['rcd', 39],
      ['observation', 99],
      ['scheduleItem', 98],
      ['person', 44],
      ['ti', 46],
      ['circuitDefault', 52],
      ['test', 156],
      ['asset', 159],
      ['allassets', 160],
      ['pattesttable', 180],
      ['pattestgrouptable', 183],
    ]
    // The last row is taken because a schedule can put a title row of a single cell before the
    // item. More than three cells means the number, the name and at least two columns.
    for (const [type, block] of blocks)
      expect(build(type, block, [{}]).rows.at(-1)?.cells.length, type).toBeGreaterThan(3)
  })

  it('a cell knows its record, its field and its editor', () => {
    const { plan, rows } = build('circuit', circuits, [
      { circuitID: 'c1', circuitNo: '1', rcdid: { sValue: 'r1', name: 'RCBO' } },
    ])
    // The number and the name come before the planned columns, hence the 2 added to the index.
    const at = (field: string) =>
      rows[0]?.cells[plan.columns.findIndex(({ definition }) => definition.entryField === field) + 2]?.body
    // After the column's own parts come the record c1, the row word cct, the place 0 of the first
    // row and the sequence once more; the back reference demands that both sequences agree.
    expect(at('circuitDesignation')).toMatch(/id="1\*8\*circuitDesignation\*0\*131\*(\d+)\*c1\*cct\*0\*\1"/)
    expect(at('rcdid')).toMatch(/\*c1\*cct\*0\*3\*r1">RCBO</)
  })

  it('readings beyond their limit are marked', () => {
    const row = {
      circuitID: 'c1',
      circuitMaxZsPerm: '1.37',
      circuitMaxMeasEarthFaultLoopImp: '1.62',
      circuitImpRingFinalCircR1: ' x',
    }
    const { plan, rows } = build('circuit', circuits, [
      row,
      { ...row, circuitMaxMeasEarthFaultLoopImp: '1.37' },
      { ...row, circuitMaxMeasEarthFaultLoopImp: 'LIM' },
    ])
    const place =
      plan.columns.findIndex(({ definition }) => definition.entryField === 'circuitMaxMeasEarthFaultLoopImp') + 2
    // A reading of 1.62 against a limit of 1.37 fails, one equal to the limit passes, and "LIM" is
    // no number to compare and stays unmarked.
    expect(rows.map(({ cells }) => cells[place]?.look.includes('reading-fail'))).toEqual([true, false, false])
  })

  it('an appliance has a row of its own for each of its tests, and a failed one is marked', () => {
    const rows = build('pattesttable', blockID.iPATAssetTable, [
      { assetID: 'a1', testID: 't1', verdict: 'P' },
      { assetID: 'a1', testID: 't2', verdict: 'F' },
    ]).rows
    // Both rows are of appliance a1, so a key made from the appliance alone would leave a single
    // entry in the set.
    expect(new Set(rows.map(({ key }) => key)).size).toBe(2)
    expect(rows.map(({ cells }) => cells.some(({ body }) => body.includes('lozenge danger')))).toEqual([false, true])
  })

  it('a fault shows on an item that only asks for Yes or No', () => {
    const observed = { obsList: [{ observationGUID: 'o1', outcomeID: 3 }], si: null } as never
    const item = { scheduleItemID: 5, scheduleItemGroupID: 1, outcome: 3 }
    // The first row is the title of the section, so the item is the second.
    const [, row] = build('scheduleItem', blockID.iSITable, [item], { outcomes: () => observed }).rows
    const markup = row?.cells.map(({ body }) => body).join('')
    expect(markup).toContain('<b aria-hidden="true">C2</b>')
    expect(markup).toMatch(/value="3" selected/)
  })

  it.each([
    ['inspection', 'inspection', blockID.ijobsList, inspection({ inspectionID: 7, filterID: filterType.iPATFilter })],
    ['test', 'pattesttable', blockID.iPATAssetTable, test({ testID: 't' })],
  ] as const)(
    'what is kept of each %s for its long list is all that the list shows',
    async (store, type, block, record) => {
      await createIDBStores()
      await given({ userRoles: ['CertificateSignOff'] })
      await setStore(store, [record] as never)
      const kept: Row[] = await getIDBStoreP(`${store}Brief`)
      const missed: string[] = []
      // Notes each field that the drawing code asks for and the full record has but the brief one
      // lacks. Fields that neither has are no loss and are not noted.
      const watch = (row: Row): Row =>
        new Proxy(row, {
          get(_, field: string) {
            if (field in record && !(field in row)) missed.push(field)
            return row[field]
          },
        })
      const { rows, plan } = build(type, block, kept.map(watch))
      // Cells are drawn when first read, so this check also makes the renderers run; without it
      // nothing would be noted from them.
      expect(rows[0]?.cells).toHaveLength(plan.columns.length + 2)
      // The drawn row carries the watched record itself, so what lengths, menus and reports read
      // below is noted as well.
      const [row = {}] = rows.map((drawn) => drawn.row)
      for (const { definition } of plan.columns) lengths[definition.cell]?.(row, definition)
      actionEntries(row, plan.table)
      reportsOf(row, 1)
      // Every row is asked whether it is a circuit.
      expect(missed.filter((field) => field !== 'circuitID')).toEqual([])
    },
  )

  it('a schedule has a title above each section and a line for each observation', async () => {
    const item = { scheduleItemID: 5, scheduleItemGroupID: 1, scheduleItemNo: '4.01', outcome: 2 }
    const observed = {
      obsList: [{ observationGUID: 'o1', outcomeID: 2, observationText: 'Scorched' }],
      si: null,
    } as never
    const { rows, plan } = build(
      'scheduleItem',
      blockID.iSITable,
      [item, { ...item, scheduleItemID: 6 }, { ...item, scheduleItemID: 7, scheduleItemGroupID: 2 }],
      {
        outcomes: (row) => (row.scheduleItemID === 5 ? observed : { obsList: [], si: null }),
      },
    )
    // Sections 1, 1 and 2 give title, item, item, title, item: a title comes only where the
    // section changes.
    expect(rows.map(({ isTitle }) => Boolean(isTitle))).toEqual([true, false, false, true, false])
    // Row 0 is the title, so row 1 is item 5, the one with the observation.
    const verdict = rows[1]?.cells[plan.columns.findIndex(({ look }) => look === 'verdict') + 2]?.body ?? ''
    expect(verdict.match(/class="entry"/g)).toHaveLength(2)
    expect(verdict).toContain('id="outcome*o1*Obs"')
    expect(verdict).toContain('<b aria-hidden="true">C1</b>')
  })
})
