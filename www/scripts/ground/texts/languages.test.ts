import { expect, test } from 'vitest'
import { scheduleTexts, standardPhrases } from '../../printed/english.ts'
import { remarks } from '../content/remarks.ts'
import remarksTable from '../content/remarks.tsv?raw'
import type { Language, PartialLanguage } from './dictionary.ts'
import { catalogue } from './languages/en/catalogue.ts'
import { families, english as source } from './languages/en/index.ts'
import { storedWords } from './stored-words.ts'
import storedTable from './stored-words.tsv?raw'

/** Letters that each language has besides a to z. Codes and units stay Latin everywhere. */
const letters: Record<string, string> = {
  bg: 'абвгдежзийклмнопрстуфхцчшщъьюяѝ',
  cs: 'áčďéěíňóřšťúůýž',
  da: 'æøåé',
  de: 'äöüß',
  el: 'αβγδεζηθικλμνξοπρστυφχψωςάέήίόύώϊϋΐΰ',
  'en-us': '',
  es: 'áéíñóúüºª',
  fi: 'äöå',
  fr: 'àâæçéèêëîïôœùûü',
  hr: 'čćđšž',
  hu: 'áéíóöőúüű',
  is: 'áðéíóúýþæö',
  it: 'àèéìòù',
  mk: 'абвгдѓежзѕијклљмнњопрстќуфхцчџшѐѝ',
  nl: 'éëïóèöü',
  no: 'æøåéòô',
  pl: 'ąćęłńóśźż',
  pt: 'áâãàçéêíóôõúºª',
  ro: 'ăâîșțşţ',
  sk: 'áäčďéíĺľňóôŕšťúýž',
}

const english: Record<string, Record<string, string>> = {
  ...families,
  words: source.words,
  catalogue,
  schedule: scheduleTexts,
  standardPhrases,
}

const folders = import.meta.glob<Language | PartialLanguage>(['./languages/*/index.ts', '!./languages/en/index.ts'])
const written = await Promise.all(
  Object.entries(folders).map(async ([path, load]) => {
    const { partial, setOnly, dictionaryOnly, ...texts } = await load()
    return {
      code: path.split('/')[2] ?? '',
      partial,
      printed: { ...dictionaryOnly, ...setOnly },
      texts: texts as Record<string, Record<string, string>>,
    }
  }),
)

/** Codes, names and units that have foreign letters */
const names = /ÖVE|ÖNORM|[Ω\u2126Δµμ]/g
const foreign = (text: string, code: string): string =>
  (
    text
      .replace(/<[^>]*>|&\w+;/g, ' ')
      .replace(names, '')
      .normalize('NFC')
      .toLowerCase()
      .match(/\p{L}+/gu) ?? []
  )
    .filter((word) => {
      const own = [...word].filter((letter) => !/[a-z]/.test(letter))
      const latin = own.length < word.length
      return own.some((letter) => !letters[code]?.includes(letter) || (latin && !/\p{Script=Latin}|º/u.test(letter)))
    })
    .join()

const listed = (text: string, pattern: RegExp): string => (text.match(pattern) ?? []).sort().join()
/** What must be the same in every language. A sentence may name the same thing once or twice. */
const kept: Record<string, (text: string) => string> = {
  placeholders: (text) => [...new Set(text.match(/\{\d+\}/g))].sort().join(),
  tags: (text) => listed(text.replace(/<\s*(\/?)\s*/g, '<$1').toLowerCase(), /<\/?\w+/g),
  'clause numbers': (text) => [...new Set(text.match(/\b\d{3}\.\d+(\.\d+)*/g))].sort().join(),
}

/** A job stores the name of its standard, and it is looked up by that name. */
const standards = [
  ...['HSE_HSG1073rdEdition', 'CodeOfPractice5thEdition', 'OVEONORM', 'ESTI', 'NIV', 'DINVDE0701_0702'],
  ...['DGUVVorschrift3', 'EuropeanNorm', 'BSEN62446_2016', 'BSEN62446_2016_A12018', 'ASNZ30002018'],
]
/** The same with the editions of BS 7671, but for the word for amendment */
const editions = /^(BS76712|Amendment3|BS2018Amendment2|BSAmendment76712(_\d)?)$/

function faultsOf(key: string, text: string, english: string | undefined, code: string): string[] {
  if (english === undefined) return ['English has no such text']
  if (!text.trim()) return ['empty']
  const faults = Object.entries(kept).flatMap(([what, of]) => (of(text) === of(english) ? [] : [what]))
  // "Downloaded 3 of 5" is put together. The help desk joins its labels itself.
  if (!key.startsWith('beacon') && [/^\s/, /\s$/].some((edge) => edge.test(english) && !edge.test(text)))
    faults.push('the blank at its edge')
  if (foreign(text, code)) faults.push(`foreign letters in ${foreign(text, code)}`)
  if (standards.includes(key) && text !== english) faults.push('a standard under another name')
  if (editions.test(key) && `${text.match(/\d+/g)}` !== `${english.match(/\d+/g)}`)
    faults.push('figures of the edition')
  return faults
}

test.each(written)('what must not change in translation is as in English: $code', ({ code, texts }) => {
  const wrong = Object.entries(texts).flatMap(([family, own]) =>
    Object.entries(own).flatMap(([key, text]) =>
      faultsOf(key, text, english[family]?.[key], code).map((fault) => `${family}.${key}: ${fault}`),
    ),
  )
  expect(wrong).toEqual([])
})

test.each(written.filter(({ partial }) => !partial))('no table text is left in English: $code', ({ texts }) => {
  const missing = (own = {}, all = {}) => Object.keys(all).filter((key) => !(key in own))
  expect(missing(texts.schedule, scheduleTexts)).toEqual([])
  expect(missing(texts.standardPhrases, standardPhrases)).toEqual([])
})

test.each([{ code: 'en', texts: english }, ...written.filter(({ partial }) => !partial)])(
  'whoever lacks a test group is told where one is made, by the name that the screen has for it: $code',
  ({ texts }) => {
    const said = Object.assign({}, ...Object.values(texts))
    expect(said.NoTestGroupYet).toContain(`<strong>${texts.words?.MenuNew}</strong>`)
    expect(said.PATChooseTestGroup).toContain(said.TestGroups)
  },
)

const tables = [
  ['stored-words.tsv', storedWords, storedTable],
  ['../content/remarks.tsv', remarks, remarksTable],
] as const

test('the tables of words know every language, also what it said before. Write them anew with --update', async () => {
  const known = new Map(
    tables.flatMap(([, , table]) =>
      table.split('\n').map((line) => [line.split('\t', 1)[0], line.split('\t').slice(1)] as const),
    ),
  )
  const said = (key: string): string[] =>
    [
      ...(known.get(key) ?? []),
      (source.phrases as Record<string, string>)[key] ?? '',
      ...written.flatMap(({ texts, printed }) => [...Object.values(texts).map((own) => own[key]), printed[key]]),
    ].filter((word) => word !== undefined)
  const lineOf = (key: string): string => [key, ...new Set(said(key))].join('\t')
  for (const [file, keys] of tables) await expect(`${keys.map(lineOf).join('\n')}\n`).toMatchFileSnapshot(file)

  const lines = tables.flatMap(([, keys]) => keys.map(lineOf))
  const words = lines.flatMap((line) => [...new Set(line.toLowerCase().split('\t').slice(1))])
  expect(
    words.filter((word, i) => words.indexOf(word) !== i),
    'words with two meanings',
  ).toEqual([])
})
