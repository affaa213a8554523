/*
 * Checks how a language is chosen, loaded and turned into the texts that users see. The first
 * tests pass plain values to pure functions, while the later ones load languages into the shared
 * phrases object and read it afterwards. Because that object outlives a test, the group that
 * switches language puts English back after each one.
 */
import { afterEach, describe, expect, it, test, vi } from 'vitest'
import { html } from '#base'
import { chooseLanguage, type Hints } from './choice.ts'
import { htmlWords, phrases } from './dictionary.ts'
import { fill, fillNames } from './fill.ts'
import { called, insideSentence, loadTexts } from './language.ts'
import { families } from './languages/en/index.ts'
import { phraseFor } from './look-up.ts'
import { packs } from './packs.ts'

/**
 * The starting point for the table below: each row overrides only the hints it names.
 */
const none: Hints = { login: false, address: null, stored: null, region: null, browser: undefined }

// Rows with two hints fix the order of precedence. Region 3 beats a German browser, and region 13
// gives EN without falling back to that browser. A stored language beats the region, and an
// unknown one ends in EN rather than asking the browser. The address counts only when login is
// true; if it is no known language, the stored one is used.
test.each<[string, Partial<Hints>, string]>([
  ['nothing known', {}, 'EN'],
  ['first start in a German browser', { browser: 'de-DE' }, 'DE'],
  ['an American browser says nothing about the region', { browser: 'en-US' }, 'EN'],
  ['a country whose standards differ', { browser: 'de-AT' }, 'EN'],
  ['region USA outranks the browser', { region: '3', browser: 'de-DE' }, 'EN-US'],
  ['a region without a language of its own', { region: '13', browser: 'de-DE' }, 'EN'],
  ['stored with quotes and in lower case', { stored: '"de"', region: '1' }, 'DE'],
  ['an unknown language in the store', { stored: 'XX', browser: 'de-DE' }, 'EN'],
  ['login address', { login: true, address: 'fr', stored: 'DE' }, 'FR'],
  ['markup in the login address', { login: true, address: '<img>', stored: 'DE' }, 'DE'],
  ['empty login address', { login: true, address: '' }, 'EN'],
  ['the address of another page', { address: 'FR', stored: 'DE' }, 'DE'],
])('language: %s', (_, hints, code) => {
  expect(chooseLanguage({ ...none, ...hints })).toBe(code)
})

// Null, undefined and an empty string all count as unknown. The label goes along with its name,
// and so does the colon when nothing is left after it.
it.each([
  ['DB1', '3L1', 'Too high: board DB1, circuit 3L1'],
  ['', '3L1', 'Too high: circuit 3L1'],
  ['DB1', undefined, 'Too high: board DB1'],
  [null, '', 'Too high'],
])('leaves out names that are not known: board "%s", circuit "%s"', (board, circuit, filled) => {
  expect(fillNames('Too high: board {0}, circuit {1}', board, circuit)).toBe(filled)
})

describe('fill', () => {
  // The dollar row fails if values are passed to replace as a pattern string, where $& would
  // insert the match. The row with {1} as a value needs a single pass: a second one would turn
  // "{1} b" into "b b". A missing value leaves its placeholder standing, but an empty one removes
  // it.
  test.each([
    ['every place of a value', '{0} and {0}', ['a'], 'a and a'],
    ['a value that looks like a pattern', 'Board {0}', ['$& $1'], 'Board $&amp; $1'],
    ['a value that looks like a placeholder', '{0} {1}', ['{1}', 'b'], '{1} b'],
    ['a name that holds markup', 'Delete {0}?', ['<img onerror=x>'], 'Delete &lt;img onerror=x&gt;?'],
    ['markup of our own', 'Write to {0}', [html`<b>us</b>`], 'Write to <b>us</b>'],
    ['a value that is not given', '{0} {1}', ['a'], 'a {1}'],
    ['an empty value', '{0}!', [''], '!'],
  ])('%s', (_, text, values, filled) => {
    expect(fill(text, ...values)).toBe(filled)
  })

  // The real check here is made by the type checker: each expect-error directive is itself an
  // error once the line below it compiles. At run time the calls fill in the text as usual.
  test('a word that stands in the code does not compile', () => {
    const name = String('7')
    // @ts-expect-error
    expect(fill('{0}', 'board')).toBe('board')
    // @ts-expect-error
    expect(fill('{0}', `delete ${name}`)).toBe('delete 7')
    expect(fill('{0} {1}', `(${name})`, phrases.Board)).toBe('(7) Board')
  })
})

describe('a language without all texts', () => {
  // Mocks are restored first so that English is loaded through the real packs.find and not through
  // the stub. Returning the promise makes the runner wait for the load.
  afterEach(() => {
    vi.restoreAllMocks()
    return loadTexts('EN')
  })

  it('shows English where it has none of its own', async () => {
    await loadTexts('EN-US')
    expect(phrases.FileReadCancelled).toBe('Reading the file was canceled.')
    expect(phrases.CurrentJobs).toBe('Current Jobs')
  })

  // The result depends on the loaded language: English lowers the first letter but leaves RCD
  // alone, while German nouns keep their capital.
  it('has nouns inside sentences as its grammar wants', async () => {
    expect(['Test Group', 'RCD', 'Board'].map(insideSentence)).toEqual(['test group', 'RCD', 'board'])
    await loadTexts('EN-US')
    expect(called('Circuit Template')).toBe('a circuit template called')
    await loadTexts('DE')
    expect(called('Verteiler')).toBe('Verteiler')
    expect(insideSentence('Verteiler')).toBe('Verteiler')
  })

  it('shows characters, not their names', async () => {
    // The stub answers for whatever code is searched, with one family and two texts. Character
    // names are decoded in the plain text, but the text with a tag keeps its &quot; as it is.
    vi.spyOn(packs, 'find').mockReturnValue({
      code: 'FR',
      name: '',
      load: async () => ({ partial: true, shell: { AddNow: 'l&apos;essai (&Omega;)', WhatToImport: '<b>&quot;</b>' } }),
    })
    await loadTexts('FR')
    expect([phrases.AddNow, phrases.WhatToImport]).toEqual(["l'essai (Ω)", '<b>&quot;</b>'])
  })

  it('is English as a whole when nobody has written it', async () => {
    await loadTexts('TR')
    expect(phrases.CurrentJobs).toBe('Current Jobs')
    expect(htmlWords.Login).toBe('Log in')
  })
})

// The words come from the key itself: split at the capitals, without the number at the end. The
// second request for the same key must not warn again.
it('shows words for a key that has no text', () => {
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {})
  expect([phraseFor('AddNewShed_2'), phraseFor('AddNewShed_2')]).toEqual(['Add new shed', 'Add new shed'])
  expect(warned).toHaveBeenCalledOnce()
})

it('has each key in one family only', () => {
  const keys = Object.values(families).flatMap((family) => Object.keys(family))
  // Keeps each key whose first position is not its own, so a failure lists the repeated keys by
  // name. In a, b, a the last one has index 2 but is first found at 0.
  expect(keys.filter((key, i) => keys.indexOf(key) !== i)).toEqual([])
})
