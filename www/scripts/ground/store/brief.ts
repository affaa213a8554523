/**
 * What the long lists show of their records. It is kept beside the records themselves, which have ten times as many
 * fields: on a phone, reading a thousand of them whole takes longer than showing them.
 */
import type { Tables } from './keys.ts'

/** A change here needs a new `IDBCurrentVersion`, which makes them anew. */
const shownFields = {
  inspection: [
    'inspectionID',
    'inspectionName',
    'inspectionStatus',
    'inspectionUCN',
    'inspectionIssueNo',
    'inspectionCreateDate',
    'filterID',
    'regCompliedWith',
    'installationName',
    'installationTradingTitle',
    'installationAddress1',
    'installationAddress2',
    'installationAddress3',
    'installationTown',
    'installationPostcode',
    'installationUPRN',
  ],
  asset: ['assetID', 'clientID', 'assetNo', 'assetThumbFile', 'assetImageFile', 'statusCode'],
  test: [
    'testID',
    'assetID',
    'clientID',
    'siteID',
    'locationID',
    'displayOrder',
    'assetName',
    'assetType',
    'testType',
    'testDate',
    'testStatus',
    'statusCode',
  ],
} as const

type Shown = typeof shownFields
type Brief<Name extends keyof Shown> = Pick<Tables[Name], Shown[Name][number] & keyof Tables[Name]>

declare module './keys.ts' {
  interface Tables {
    inspectionBrief: Brief<'inspection'>
    assetBrief: Brief<'asset'>
    testBrief: Brief<'test'>
  }
}

const isShown = (sStore: string): sStore is keyof Shown => Object.hasOwn(shownFields, sStore)

/** The store beside this one, where its records are shown in a long list. */
export const briefStore = (sStore: string): `${keyof Shown}Brief` | undefined =>
  isShown(sStore) ? `${sStore}Brief` : undefined

/** The store of the records that are shown in this one. */
export const wholeStore = (sStore: string): string | undefined =>
  Object.keys(shownFields).find((name) => briefStore(name) === sStore)

/** A field that the record lacks stays away. */
export const brief = (sStore: string, record: object): object =>
  isShown(sStore)
    ? Object.fromEntries(
        shownFields[sStore].flatMap((field) =>
          field in record ? [[field, record[field as keyof typeof record]]] : [],
        ),
      )
    : record

/** Whatever is written to the store of a transaction goes beside it, too. */
export function keepBrief(transaction: IDBTransaction, sStore: string): void {
  const beside = briefStore(sStore)
  if (!beside || !transaction.objectStoreNames.contains(beside)) return
  const [store, briefs] = [transaction.objectStore(sStore), transaction.objectStore(beside)]
  const [put, remove, clear] = [store.put, store.delete, store.clear]
  // A record that the database refuses has no brief either.
  const then = <T>(request: IDBRequest<T>, follow: () => void): IDBRequest<T> => {
    request.addEventListener('success', follow)
    return request
  }
  store.put = (record: object) => {
    const short = brief(sStore, record)
    return then(put.call(store, record), () => void briefs.put(short))
  }
  store.delete = (key) => then(remove.call(store, key), () => void briefs.delete(key))
  store.clear = () => then(clear.call(store), () => void briefs.clear())
}
