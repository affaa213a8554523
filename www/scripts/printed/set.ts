import * as config from '#config'
import * as texts from '#texts'
import { literal } from './literals.ts'
import {
  isFixed,
  keyedByPhrase,
  newerArticles,
  newerKeys,
  newerSearchBlocks,
  ofAppOnly,
  setNames,
} from './set-names.ts'

type Value = Parameters<typeof literal>[0]
type Table = Record<string, Value>

const isData = (value: unknown): boolean => typeof value === 'string' || typeof value === 'object'
const phrase = (key: string): string => (texts.phrases as Record<string, string>)[key] ?? ''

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
  const newer = newerKeys[name]?.split(/\s+/) ?? []
  return Object.fromEntries(marked.filter(([key]) => !newer.includes(key)))
}

/** "table.key" or "table.0.key" of a language's own texts for the set. */
function put(tables: Table, path: string, text: string): void {
  const names = path.split('.')
  const last = names.pop() ?? ''
  const table = names.reduce<unknown>((inner, name) => (inner as Table | undefined)?.[name], tables) as Table
  if (!table || !(last in table)) throw new Error(`No set has an entry ${path}`)
  table[last] = text
}

/** The tables of the loaded language with their texts written out, for a page that has none of our modules. */
export function printSet(entries: Readonly<Record<string, string>>): string {
  const ofApp = Object.entries(texts).filter(([name, value]) => isData(value) && !ofAppOnly.includes(name))
  const all = { ...(Object.fromEntries(ofApp) as Table), ...ownTables() }
  for (const [path, text] of Object.entries(entries)) put(all, path, text)
  const tables = Object.fromEntries(Object.entries(all).map(([name, table]) => [name, withoutNewer(name, table)]))

  const rest = Object.keys(tables)
    .filter((name) => !setNames.includes(name))
    .sort()
  return setNames
    .flatMap((name) => (name === '...' ? rest : [name]))
    .map((name) => {
      const value = name.startsWith('$_') ? phrase(name.slice(2, -2)) : tables[name]
      if (value === undefined) throw new Error(`The set has no ${name}`)
      const text = name.startsWith('reportGroupingStr') ? JSON.stringify(value) : literal(value)
      return `${isFixed(name) ? 'const' : 'var'} ${name} = ${text};\n`
    })
    .join('')
}
