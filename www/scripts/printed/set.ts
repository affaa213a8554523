/*
 * Prints the app's text tables as declarations that a page without modules can run. On loading, it
 * gathers the tables once, with marks in place of their texts, and fixes their order. For each
 * language, `printSet` then walks that order, fills the marks from the language's texts, drops the
 * newer keys and writes a line for each name. The phrases must hold their marks before this module
 * is first imported, since the tables built here are shared by all languages.
 */
import * as config from '#config'
import * as texts from '#texts'
import type { Texts } from './dictionary.ts'
import { literal, type Value } from './literals.ts'
import {
  isFixed,
  keyedByPhrase,
  newerArticles,
  newerKeys,
  newerSearchBlocks,
  ofAppOnly,
  setNames,
} from './set-names.ts'

type Table = Record<string, Value>

const isData = (value: unknown): boolean => typeof value === 'string' || typeof value === 'object'
const phrase = (key: string): string => (texts.phrases as Texts)[key] ?? ''

/**
 * These are marks at this point, to be filled for each language later.
 */
const { csDE_TestReport, Ubergabebericht, ECheck, FireAlarmVerificati2 } = texts.phrases

/** What stands in the sets otherwise than in the app's tables, or only there. */
function ownTables(): Table {
  const newer: string[] = newerArticles.map(phrase)
  const articles = texts.helpScoutArticles
    .map((topic) => ({
      ...topic,
      topicGroups: topic.topicGroups
        .map((group) => ({
          ...group,
          topicArticles: group.topicArticles.filter(({ topicArticleTitle }) => !newer.includes(topicArticleTitle)),
        }))
        .filter(({ topicArticles }) => topicArticles.length > 0),
    }))
    .filter(({ topicGroups }) => topicGroups.length > 0)
  const regions = Array.from({ length: 13 }, (_, i) => i + 1)
  return {
    ...Object.fromEntries(
      regions.map((region) => [`reportGroupingStr${region}`, JSON.stringify(config.findReportGrouping(region))]),
    ),
    csRepDE_TestReport: csDE_TestReport,
    csRepDE_Handover: Ubergabebericht,
    csRepDE_ECheck: ECheck,
    blockName: { ...texts.blockName, csBlockFireAlarmVerificationDetails: FireAlarmVerificati2 },
    BeaconId: config.BeaconId,
    BeaconIdIOS: config.BeaconIdIOS,
    helpScoutArticles: articles,
    helpScoutSearchTerms: texts.helpScoutSearchTerms
      .filter(({ blockID }) => !newerSearchBlocks.includes(blockID))
      .map(({ blockID, searchTerm }) => ({ blockID, searchTerm: searchTerm.replace(' - KZR', '') })),
  }
}

function withoutNewer(name: string, table: Value): Value {
  if (typeof table !== 'object' || Array.isArray(table)) return table
  const marked = Object.entries(table).map(
    ([key, text]) => [keyedByPhrase.includes(name) ? `$_${key}_$` : key, text] as const,
  )
  // The lists for tables keyed by phrase hold the full form, such as $_EFLI_Ohms_$, so keys are
  // compared after they are wrapped.
  const newer = newerKeys[name]?.split(/\s+/) ?? []
  return Object.fromEntries(marked.filter(([key]) => !newer.includes(key)))
}

const ofApp = Object.entries(texts).filter(([name, value]) => isData(value) && !ofAppOnly.includes(name))
/**
 * The own tables come last, so that their blockName replaces the app's.
 */
const tables: Table = { ...(Object.fromEntries(ofApp) as Table), ...ownTables() }

const rest = Object.keys(tables)
  .filter((name) => !setNames.includes(name))
  .sort()
const order = setNames.flatMap((name) => (name === '...' ? rest : [name]))

/** A language may say an entry otherwise in its set, under "table.key" or "table.0.key". */
function inLanguage(value: Value, path: string, own: Texts): Value {
  const text = own[path]
  // Phrases and paths share one record; the dot keeps a phrase named like a whole table from
  // replacing it.
  if (text !== undefined && path.includes('.')) return text
  // The shortest match keeps two marks in one string apart. A key without a text leaves nothing
  // behind.
  if (typeof value === 'string') return value.replace(/\ue000(.*?)\ue001/g, (_, key) => own[key] ?? '')
  if (typeof value !== 'object') return value
  const inner = Object.entries(value).map(([key, each]) => [key, inLanguage(each, `${path}.${key}`, own)] as const)
  return Array.isArray(value) ? inner.map(([, each]) => each) : Object.fromEntries(inner)
}

function tableOf(name: string, own: Texts): Value {
  if (name.startsWith('$_')) return own[name.slice(2, -2)] ?? ''
  const table = tables[name]
  if (table === undefined) throw new Error(`The sets have no ${name}`)
  // The language goes first, because its paths use the bare key: "reportText.HVDCInsRep" would not
  // match once the key is $_HVDCInsRep_$.
  return withoutNewer(name, inLanguage(table, name, own))
}

/** The tables of a language with their texts written out. */
export const printSet = (own: Texts): string =>
  order
    // Some phrases stand in the sets of few languages.
    .filter((name) => !name.startsWith('$_') || name.slice(2, -2) in own)
    .map((name) => {
      const value = tableOf(name, own)
      // The groupings are JSON already. `quoted` would turn their quotes into entities, and the
      // page could not parse them.
      const text = name.startsWith('reportGroupingStr') ? JSON.stringify(value) : literal(value)
      return `${isFixed(name) ? 'const' : 'var'} ${name} = ${text};\n`
    })
    .join('')
