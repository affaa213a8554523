/** A small import may be written straight into the device's own records; the next sync takes it to the service. */
import { asset, editAssetLocal, editTestLocal, masterLocation, masterSite, test } from '#records'
import { getLocalStore, setStore } from '#store'
import type { Changes } from './plan/changes.ts'

const withAction = <T extends { actionImport: string }>(action: string, changes: T[]) =>
  changes.flatMap(({ actionImport, ...values }) => (actionImport === action ? [values] : []))

/** Answers the number of tests. */
export async function importOnDevice(changes: Changes): Promise<number> {
  const owner = {
    clusterID: -1,
    statusCode: 'O',
    userID: getLocalStore('userID'),
    companyID: getLocalStore('companyID'),
    clientID: getLocalStore('inspectionClientID'),
  }
  const tester = {
    userID: owner.userID,
    personID: owner.userID,
    instrumentID: getLocalStore('testInstrumentID'),
  }
  const ofJob = { ...owner, ...tester, inspectionID: getLocalStore('inspectionID'), testName: 'PAT' }
  const added = {
    site: withAction('A', changes.site).map((values) => masterSite({ ...owner, ...values })),
    location: withAction('A', changes.location).map((values) => masterLocation({ ...owner, ...values })),
    asset: withAction('A', changes.asset).map((values) =>
      asset({ ...owner, ...values, product: 'PAT', assetCreated: new Date().toISOString() }),
    ),
    test: withAction('A', changes.test).map((values) => test({ ...ofJob, ...values })),
  }
  for (const store of ['site', 'location', 'asset', 'test'] as const) await setStore(store, added[store])
  for (const values of withAction('U', changes.asset)) await editAssetLocal(values.assetID, values)
  for (const values of withAction('U', changes.test)) await editTestLocal(values.testID, { ...tester, ...values })
  return changes.test.length
}
