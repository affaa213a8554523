/*
 * Prints several languages once, then checks the results in two ways: by running the English files
 * in one bare VM context, as a page runs classic scripts, and by matching the raw text of others.
 * The context keeps its globals between tests. The first test fills it, so the second, which reads
 * those globals, cannot run alone.
 */
import { createContext, runInContext } from 'node:vm'
import { beforeAll, describe, expect, it, vi } from 'vitest'

const page = createContext({})
const read = (expression: string) => runInContext(expression, page)
const files = { set: '', dictionary: '' }
const printed = { FR: files, NO: files, FI: files }

beforeAll(async () => {
  // The tables of texts are bound when they load, here by another test's setup.
  vi.resetModules()
  // Imported after the reset, so that the entries added here are in the module that `print` loads
  // later. Each key is a path into a table; the 0 counts the search terms that remain once the
  // newer blocks are dropped.
  const { setOnly } = await import('#ground/texts/languages/en-us/index.ts')
  Object.assign(setOnly ?? {}, { 'reportText.HVDCInsRep': 'DC report', 'helpScoutSearchTerms.0.searchTerm': 'jobs' })
  const { print } = await import('./index.ts')
  expect((await print('DE')).set).toContain('csCurrentJobs:"Aktuelle Aufträge"')
  // German is printed before this, so the English expected below also shows that no text of one
  // language stays behind for the next.
  Object.assign(files, await print('EN-US'))
  for (const code of ['FR', 'NO', 'FI'] as const) printed[code] = await print(code)
})

describe('the printed files of a language', () => {
  it('run one after the other; the phrases of the second replace those of the first', () => {
    runInContext(files.set, page)
    // The set declares no such variable, so the assignment makes an empty global. The table still
    // gives its text, because its entries are written out as strings and do not refer to phrase
    // variables.
    expect(read('[$_ProtectiveDevice_$ = "", tableGroupHeadersText.$_ProtectiveDevice_$]')[1]).toBe('Protective Device')
    expect(read('$_HVImportTestResults_$')).toBe('Import Test Results')
    runInContext(files.dictionary, page)
    expect(read('$_HVImportTestResults_$')).toBe('Import test results')
    expect(read('$_FileReadCancelled_$')).toBe('Reading the file was canceled.')
    expect(read('[$_ACB_$, _$Login$_, _$Message$_]')).toEqual(['ACB', 'Log in', 'Message'])
  })

  it('hold the tables of the edition that pages without modules know', () => {
    // One parse is enough: the variable holds JSON as a string, not an array.
    expect(read('JSON.parse(reportGroupingStr5).map(({ filters }) => filters)')).toEqual([[25], [13]])
    expect(read('[navName.csTestGroups, Object.keys(BSENRegs).length, Object.keys(reportText).length]')).toEqual([
      undefined,
      6,
      183,
    ])
    const articles = 'helpScoutArticles.flatMap((topic) => topic.topicGroups).flatMap((group) => group.topicArticles)'
    expect(read(`[helpScoutArticles.length, ${articles}.length, helpScoutSearchTerms.length]`)).toEqual([4, 37, 20])
    expect(read('[reportText.$_HVDCInsRep_$, helpScoutSearchTerms[0].searchTerm]')).toEqual(['DC report', 'jobs'])
    // The set declares this name with `const`, and a later script in the same context may not
    // declare it again with `var`.
    expect(() => read('var evChecklists')).toThrow()
  })

  it('have a text in each line, quotes as entities, and "_" before digits before letters', () => {
    const lines = files.dictionary.trimEnd().split('\n')
    expect(lines.filter((line) => !/^var (\$_[\w\u2126]+_\$|_\$\w+\$_) ="[^"]+";$/.test(line))).toEqual([])
    const names = lines.map((line) => line.match(/^var \$_(.*)_\$ /)?.[1])
    const first = names.indexOf('Address')
    // The sort puts "!" for "_", which comes before the digits in character order, so Address_3
    // precedes Address1. The bare Address is a prefix of the others and comes first.
    expect(names.slice(first, first + 6)).toEqual([
      'Address',
      'Address_3',
      'Address1',
      'Address2',
      'Address3',
      'AddressBook',
    ])
    expect(files.dictionary).toContain('&apos;')
  })

  it('keep the forms that some readers need', () => {
    // A plain box of the browser asks this.
    expect(printed.FR.dictionary).toMatch(/\$_HVStreamComplete_\$ =".+sur l'appareil/)
    // The additional name has to be the very last line, after the page words.
    expect(printed.NO.dictionary).toMatch(/\nvar _\$\w+\$_ =".+";\nvar _PurchasedW3_ ="[^"]+";\n$/)
    // A help icon is one tag, with the tags and the quotes of its help inside.
    expect(printed.FR.dictionary).toMatch(/="<a class=\\u0022info-pop\\u0022 [^&]+=\\u0022<p>[^\\]+ l&apos;[^\\]+<\/p>/)
  })

  it('keep words that the screens say better, and names that one language has alone', () => {
    expect(Object.values(printed.FI).map((file) => /[$.]_?Pass_\$\W+(\w+)/.exec(file)?.[1])).toEqual([
      'Kulkea',
      'Kulkea',
    ])
    // An empty text is still printed: a phrase is left out only when the language lacks its key,
    // as Finnish lacks Region1.
    expect(printed.FR.set).toContain('$_ChooseYourRegion_$ = "";\nvar $_Region1_$ = "Royaume-Uni"')
    expect(printed.FI.set).not.toContain('Region1')
  })
})
