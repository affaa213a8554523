/** Rows of the job's appliances, one for each test, and of the company's test groups. */
import { editCompanyTestGroupLocal } from '#records'
import { changePage } from '#screens'
import { setPageLoaded, setStatus } from '#shell'
import { removeLocalStore, setStore } from '#store'
import { deleteTest } from '#test-records'
import { phrases } from '#texts'
import { GetClientForNewPATAsset } from './client.ts'
import { copyPATAsset } from './copy-asset.ts'
import { copyTestGroup } from './copy-test-group.ts'
import { choosePicture } from './picture.ts'
import { addCopy, type ClickedRow, mayDeleteRow, type RowAction, rowHandler, takeOffList } from './row.ts'
import { status } from './statuses.ts'

/**
 * GetClientForNewPATAsset runs without its argument, so it opens no blank page and only stores the
 * job's client. When it answers false, none of the keys below has changed and the user stays on
 * the list.
 */
async function openAppliance({ id, testID }: ClickedRow): Promise<void> {
  if (!(await GetClientForNewPATAsset())) return setPageLoaded()
  void setStore('testID', testID)
  void setStore('assetID', id)
  // Emptied before the page opens, so that it finds nothing here from an appliance opened earlier.
  for (const key of ['linktestID', 'PATsite', 'PATarea', 'PATEnvironment'] as const) void setStore(key, '')
  removeLocalStore('includeColVals')
  await changePage('pattest')
}

/**
 * Deleting asks first and then passes on only the row's testID. Copying needs both ids: the asset
 * gives the new record its fields, the test gives it its limits.
 */
export const applianceActions: Readonly<Record<string, RowAction>> = {
  'patasset-open-button': openAppliance,
  // The appliance stays its client's.
  'patasset-delete-button': async (row) => (await mayDeleteRow(row)) && deleteTest(row.testID),
  'patasset-copy-button': ({ id, testID }) => addCopy('copyPATAsset', () => copyPATAsset(id, testID)),
  assetImage: choosePicture,
}

export const PATassetLinkClick = rowHandler(applianceActions, openAppliance)

function openTestGroup({ id }: ClickedRow): Promise<void> {
  void setStore('companyTestGroupID', id)
  removeLocalStore('includeColVals')
  return changePage('pattestgroupdetail')
}

/** Its atomic tests stay, and so do the results that were made with it. */
function deleteTestGroup(id: string): Promise<void> {
  setStatus(phrases.Deleting, 2000)
  // The edit is handed over as a function, so it does not start before takeOffList calls it. The
  // record itself stays stored under its id.
  return takeOffList(id, 'deleteTestGroup', () => editCompanyTestGroupLocal(id, { statusCode: status.deleted }))
}

/**
 * A refused question ends the delete at `&&`, before deleteTestGroup is reached.
 */
export const testGroupActions: Readonly<Record<string, RowAction>> = {
  'pattestgroup-open-button': openTestGroup,
  'pattestgroup-delete-button': async (row) => (await mayDeleteRow(row)) && deleteTestGroup(row.id),
  'pattestgroup-copy-button': ({ id }) => addCopy('copyTestGroup', () => copyTestGroup(id)),
}

export const PATTestGroupLinkClick = rowHandler(testGroupActions, openTestGroup)
