/** Tables that the device lacks come whole from the service. */
import { decodeHTML } from '#base'
import { ciLogError, csDeleted, page } from '#config'
import { findSINoFromSIID } from '#content'
import { keyValue } from '#platform'
import { CreateMessageLogLocal, storeAsks, writeEntry } from '#store'
import { csOKButton, errAlert, fill, inEnglish, usefulJoins } from '#texts'
import { held } from './held.ts'
import type { Records } from './records.ts'
import { endSync, type Rules } from './rules.ts'
import { getStore, type Row, same } from './store.ts'
import { links, tableOf } from './tables.ts'

const previous = 'previousinspection'
const ofCompany = ['masterTestInstrument', 'circuitMaster', 'masterAddress', 'masterPerson', links, 'phrase']
const ofJob = [
  ...['inspection', 'client', 'installation', 'inspector', 'authoriser', 'designer', 'constructor', 'inspectionResult'],
  ...['board', 'circuit', 'rcd', 'inspectionLog', previous, 'observation', 'scheduleInspection'],
]

/** 4 minutes */
const timeout = 240_000
/** The service's number for the links between contacts and addresses. */
const linkTable = 30

const isOfCompany = (sStore: string): boolean => ofCompany.includes(sStore)

function routeOf(sStore: string): string {
  if (isOfCompany(sStore)) return 'ReturnCompTableDetails'
  if (sStore === previous) return 'ReturnPreviousinspectionDetails'
  return sStore === 'inspection' ? 'ReturnInspectionDetails' : 'ReturnInspTableDetails'
}

/** The texts that the search for observations offers, those of an item of the schedule behind its number. */
export function createphraseListForSearch(): void {
  const texts: string[] = []
  for (const { phraseText, scheduleItemID, statusCode } of getStore<Row[]>('phrase') ?? []) {
    const text = decodeHTML(phraseText as string | null)
    if (statusCode === csDeleted || texts.includes(text)) continue
    const item = decodeHTML(scheduleItemID as string | null)
    texts.push(item ? findSINoFromSIID(item) + usefulJoins.hyphenSpaces + text : text)
  }
  writeEntry('phraseList', texts.sort())
}

export function createDownloads(older: boolean, rules: Rules, { board, circuit, rcd }: Records) {
  const rebuilt = new Map(older ? [] : Object.entries({ board, circuit, rcd }))

  /** What is stored of an answer. */
  function contentOf(value: unknown, sStore: string): unknown {
    if (sStore === previous) return value
    if (sStore === links) {
      const own = (getStore<Row[]>(links) ?? []).filter(({ additionTicker }) => additionTicker === held)
      const additionTicker = own.length > 0 && rules.getsetCurrentTickCount(tableOf('masterPerson')?.iTable as number)
      return [...(value as Row[]), ...own.map((link) => ({ ...link, additionTicker }))]
    }
    const content = (value as Row)[tableOf(sStore)?.sWebStore as string]
    const make = rebuilt.get(sStore)
    return make ? (content as Row[]).map((row) => make(row, true)) : content
  }

  /** Stores a download answer and gives what was stored; null for a key that is no table. */
  function onReturnDetails(value: unknown, sStore: string): unknown {
    const table = tableOf(sStore)
    if (!table && sStore !== previous && sStore !== links) return null
    const content = contentOf(value, sStore)
    writeEntry(sStore, content)
    if (sStore === 'phrase' && content) createphraseListForSearch()
    if (table) endSync(rules, table.iTable, (value as { tickCount: number }).tickCount)
    return content
  }

  async function download(sStore: string): Promise<unknown> {
    const iInspection = getStore('inspectionID')
    if (!isOfCompany(sStore) && !iInspection) return []
    const iTable = sStore === links ? linkTable : tableOf(sStore)?.iTable
    const ask = () => storeAsks.downloadTable(routeOf(sStore), { iInspection, iTable }, timeout)
    const answer = await ask()
      .catch(ask)
      .catch(() => {
        throw sStore
      })
    const isOtherJob = !isOfCompany(sStore) && !same(getStore('inspectionID'), iInspection)
    // What the user has added meanwhile stays: the table's counters did not move, so the next run brings the rest.
    if (isOtherJob || (sStore !== links && getStore(sStore))) return getStore(sStore)
    return onReturnDetails(answer.result, sStore)
  }

  const running = new Map<string, Promise<unknown>>()

  /** The table as it stands on the device, fetched if need be. Rejects with its name when it did not come twice. */
  async function fetchTable(sStore: string): Promise<unknown> {
    const stored = getStore(sStore)
    if (stored) return stored
    const fetching = running.get(sStore) ?? download(sStore).finally(() => running.delete(sStore))
    running.set(sStore, fetching)
    return fetching
  }

  return {
    onReturnDetails,

    /** Tells the user which table did not come, and resolves all the same. */
    async downloadUserP(): Promise<void> {
      page.downloadStoreList.push(...ofCompany)
      try {
        await Promise.all(ofCompany.map(fetchTable))
      } catch (sStore) {
        CreateMessageLogLocal({
          iLogType: ciLogError,
          sDetails: 'downloadUserP',
          sDetails2: `Download failed for ${sStore}`,
        })
        storeAsks.displayAlertMessage({
          sTitleSpn: errAlert.csAlertTitleError,
          sMessage: fill(
            errAlert.csAlertSpecifyError,
            inEnglish(`downloading ${sStore}`, String(sStore)),
            errAlert.csAlertLogOutIn,
          ),
          sButton: csOKButton,
        })
      }
    },

    async downloadinspectionP(iInspection: unknown): Promise<true> {
      if (!iInspection) return true
      page.downloadStoreList = [...ofJob]
      await Promise.all(ofJob.map(fetchTable))
      return true
    },

    /** Nobody waits for these: the next check asks again for what did not come. */
    downloadCheck(): void {
      const stores = [...(getStore('inspectionID') ? ofJob : []), ...ofCompany]
      for (const sStore of stores) if (sStore !== links) fetchTable(sStore).catch(() => {})
    },

    async clearUser(): Promise<void> {
      ofCompany.forEach(keyValue.remove)
      writeEntry('masterAddress', [])
    },
  }
}
export type Downloads = ReturnType<typeof createDownloads>
