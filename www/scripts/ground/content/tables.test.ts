/*
 * Checks that the table definitions and the content built from them agree on titles, places,
 * markers and cell editors. The texts are loaded first, and the modules under test are imported
 * after that, so the order of the first statements matters. The numbers, fields and markers
 * expected here are a contract: renaming or moving a column in the tables has to be matched here.
 */
import { expect, it } from 'vitest'
import { loadTexts } from '#texts'

// A static import of the two modules below would be evaluated before this line, with no texts
// loaded yet.
await loadTexts('EN')
const { tables } = await import('./tables.ts')
const content = await import('./index.ts')

/**
 * An unknown block gives an empty list, so `place` answers undefined for it and does not throw.
 */
const columnsOf = (block: number) => content.blockData.find(({ blockID }) => blockID === block)?.controls ?? []
const place = (block: number, field: string) =>
  columnsOf(block).find(({ entryField }) => entryField === field)?.blockEntrySequence

it.each(Object.keys(tables).map(Number))('every column of table %i has a title and a place of its own', (block) => {
  const columns = columnsOf(block)
  // Keeps an empty column list from passing, since the loop below would then check nothing.
  expect(columns.length).toBeGreaterThan(3)
  // A set drops duplicates, so equal sizes mean that no two columns share a place.
  expect(new Set(columns.map(({ blockEntrySequence }) => blockEntrySequence)).size).toBe(columns.length)
  for (const column of columns) {
    expect(column.displayTextShort, column.entryField).toBeTruthy()
    // Malformed JSON throws, and that alone fails the test.
    if (column.tableCssClass) JSON.parse(column.tableCssClass)
  }
  const editors = content.ruvoControls.find(({ blockID }) => blockID === block)?.controls
  // Editors are indexed by the place of their column, not by its position in the list. A block
  // without editors gets an empty list and is skipped.
  for (const { blockEntrySequence, cell, displayText } of editors ? columns : [])
    expect(editors?.[blockEntrySequence]?.keyOther, `editor of ${cell}`).toBe(displayText)
})

it('keeps the places that the cell editor and the table sorter know', () => {
  expect([place(131, 'circuitMasterID'), place(131, 'rcdid')]).toEqual([2, 3])
  expect([place(172, 'circuitMasterID'), place(172, 'rcdid')]).toEqual([1, 2])
  expect([place(46, 'tiissuedToID'), place(154, 'tiissuedToID')]).toEqual([10, 10])
  // Column 5 of the page, after the row number and the name.
  expect(columnsOf(42).findIndex(({ entryField }) => entryField === 'uprn')).toBe(3)
})

it('has a column for every field and marker by which columns are shown or hidden', () => {
  // The six blocks are pooled, so a field or marker passes if any one of them has it.
  const all = [90, 98, 99, 131, 39, 56].flatMap(columnsOf)
  const fields = `circuitAFDDBSEN circuitAFDDRating boardArea circuitMaxMeasEarthFaultLoopImpA circuitMaxMeasZsInternal
    circuitMaxMeasZsInternalA circuitEarthElectrRes circuitLeakageCurrent rcdTouchVoltage rcdRampI rcdopTimesAt2l
    rcdopTimesAtHalfl rcdopTimesAt5l circuitPolarity circuitImpAllCircR1R2 circuitImpAllCircR2 circuitImpRingFinalCircR1
    circuitImpRingFinalCircRn circuitImpRingFinalCircR2cpc circuitInsResPhaseNeutral rcdnoOfPoles circuitInsResPhasePhase`
  for (const field of fields.split(/\s+/)) expect(all.map(({ entryField }) => entryField)).toContain(field)
  const markers = `jsAoCR1 mew jsMEWck jsCircuitsSelectedOnCert jsSIObservation jsSILocation jsSIImage jsSIDeleteBtn
    jsSIOpenBtn jsObsSIID jsObsOutcomeInsp jsObsOutcomeInst jsGoToBoardObservations jsAddObsBtn jsUnitType jsGoToRCDs
    jsPrintBoard jsSINo connectBt jsJobGroup jsObsLocation AUS_NZ`
  const marks = all.map(({ jsIdentifier }) => jsIdentifier).join(' ')
  for (const marker of markers.split(/\s+/)) expect(marks).toContain(marker)
})

it('edits a cell with the control of its field, its rules and its limits', () => {
  // A field without a place falls back to index -1, which finds nothing and yields the empty text.
  const editor = (block: number, field: string) =>
    content.ruvoControls.find(({ blockID }) => blockID === block)?.controls[place(block, field) ?? -1]?.keyName ?? ''
  expect(editor(131, 'circuitMaxZsPerm')).toMatch(
    /^<input type="text" id="\{1\}\*mod" class="kitecontrol saveControl jsZs jsZsMax"/,
  )
  const standards = editor(131, 'circuitOPDBSEN')
  expect(standards).toMatch(
    /^<ul id="\{1\}\*mod" class="kitecontrol saveControl jsOPD OtherCnt"><li id="li0" class="outcome-select blankLi"/,
  )
  expect(standards).toContain('data-value="60898"')
  expect(editor(131, 'rcdid')).toBe('')
  expect(editor(39, 'rcdopTimesAtl')).toContain('jsRCDOp')
})
