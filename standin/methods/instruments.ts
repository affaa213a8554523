import { getNextGuid } from '#base'
import { csUserRoleAccountManager, tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { recordFields } from '#records'
import { within } from '../disk.ts'
import { isStorable, recordsOf, textOf } from '../sent.ts'
import type { Call, Methods } from '../service.ts'
import { openJob } from '../sync/answer.ts'
import { isViewer, setLink, sightOf } from '../sync/members.ts'
import { tableOf } from '../sync/tables.ts'

const kept = (call: Call) => within(call.service.disk, `company ${call.company.companyID}`)

/** Device logs write dates as "5-03-2026 14:30:00", the filter as "05/03/2026". */
function dateOf(text: string, hours = 0, minutes = 0): number {
  const [day = 0, month = 0, year = 0, h = hours, m = minutes, s = 0] = text.split(/[^\d]+/).map(Number)
  return new Date(year, month - 1, day, h, m, s).getTime()
}

interface Entry {
  sent: Row
  userID: string
}

/** Those of a job, of a client, or all that the caller may see, each with the names of its place. */
function appliancesInScope(call: Call): Row[] {
  const { ciAssetTable, ciLocationTable, ciSiteTable, ciTestTable } = tableIdent
  const rows = (table: number, job?: number) => call.books.shelf(tableOf(table), job).rows
  const client = call.text('clientID')
  const job = openJob(call.books, call.user, call.id('inspectionID'))
  const tests = job === undefined ? [] : [...rows(ciTestTable, job).values()]
  const tested = new Set(tests.filter(({ statusCode }) => statusCode === 'O').map(({ assetID }) => assetID))
  return [...rows(ciAssetTable).values()]
    .filter(sightOf(call.books, tableOf(ciAssetTable), call.user))
    .filter(({ product, statusCode }) => product === 'PAT' && statusCode === 'O')
    .filter(
      ({ clientID, assetID }) => (!client || clientID === client) && (!call.id('inspectionID') || tested.has(assetID)),
    )
    .map(({ assetNo, assetName, assetType, siteID, locationID }) => ({
      assetNo,
      assetName,
      assetType,
      site: rows(ciSiteTable).get(String(siteID))?.siteName,
      location: rows(ciLocationTable).get(String(locationID))?.locationName,
    }))
}

export const instrumentMethods: Methods = {
  AddDeviceToDeviceConnection: (call) => {
    const seen = (kept(call).read('testers') as Row[] | undefined) ?? []
    const serial = call.text('testDeviceSerialNo')
    if (!serial) return false
    const tester = { name: call.text('testDeviceName'), serial, since: call.text('dateFirstConnected') }
    if (!seen.some((one) => one.serial === serial)) kept(call).write('testers', [...seen, tester])
    return true
  },

  UploadTestDeviceResultLogs: (call) => {
    const known = (kept(call).read('tester results') as Entry[] | undefined) ?? []
    const ids = new Set(known.map(({ sent }) => sent.testDeviceResultID))
    const rows = call.records('testDeviceResults').filter((row) => !ids.has(row.testDeviceResultID))
    kept(call).write('tester results', [...known, ...rows.map((sent) => ({ sent, userID: call.user.userID }))])
    return true
  },

  GetTestDeviceLogHistory: (call) => {
    const known = (kept(call).read('tester results') as Entry[] | undefined) ?? []
    const from = call.text('startDate') && dateOf(call.text('startDate'))
    const until = call.text('endDate') && dateOf(call.text('endDate'), 23, 59) + 59_999
    const job = call.id('queryInspectionID')
    // Only account managers may look at what others measured.
    const user = call.has(csUserRoleAccountManager) ? call.text('queryUserID') : call.user.userID
    return known
      .map(({ sent, userID }) => ({ sent, userID, at: dateOf(textOf(sent.createDate)) }))
      .filter(({ sent }) => job === null || Number(sent.inspectionID) === job)
      .filter(({ userID, at }) => (!user || userID === user) && (!from || at >= from) && (!until || at <= until))
      .map(({ sent, at }) => ({
        createDateTime: Number.isNaN(at) ? null : new Date(at).toISOString(),
        testType: sent.testType,
        result: JSON.stringify(sent.result ?? null),
      }))
  },

  UploadHVTestFiles: (call) => {
    const files = call.records('HVStreamedfileData')
    const container = call.text('HVcontainer')
    const { blobs } = call.service
    if (!blobs.isFiled(container)) return false
    const owner = call.text('HVdeviceID')
    for (const { fileName, fileDirectory, fileData } of files) {
      const name = [owner, textOf(fileDirectory), textOf(fileName)].join('/')
      blobs.file(call.company.companyID, container, name, Buffer.from(textOf(fileData), 'utf8'))
    }
    return files.length > 0
  },

  /**
   * The layout of the tester's database is the operator's, so this file is JSON and no tester will load it. Stored
   * files are read without a session: the random name keeps it secret.
   */
  ExportRQM550DBFile: (call) => {
    const appliances = appliancesInScope(call)
    const name = `${getNextGuid()}.db`
    const content = JSON.stringify({ databaseVersion: call.text('databaseVersion'), appliances }, null, 2)
    const file = { type: 'application/octet-stream', bytes: Buffer.from(content) }
    call.service.blobs.put('exports', name, file, { companyID: call.company.companyID })
    return { path: `/blob/exports/${name}` }
  },
}

const kinds = [
  { list: 'site', table: tableIdent.ciSiteTable, blank: recordFields.masterSite },
  { list: 'location', table: tableIdent.ciLocationTable, blank: recordFields.masterLocation },
  { list: 'asset', table: tableIdent.ciAssetTable, blank: recordFields.asset },
  { list: 'test', table: tableIdent.ciTestTable, blank: recordFields.test },
]

export const importMethods: Methods = {
  /** Files what an appliance tester's export brought. Answers the number of tests, -1 when nothing could be filed. */
  ProcessRQM550: (call) => {
    const data = call.record('dataImport')
    const job = openJob(call.books, call.user, call.id('inspectionID'))
    if (job === undefined || isViewer(call.user)) return -1
    const owner = {
      companyID: call.company.companyID,
      clientID: call.text('clientID') || null,
      userID: call.user.userID,
    }
    const tester = {
      inspectionID: job,
      personID: call.text('personID') || null,
      instrumentID: call.text('instrumentID') || null,
    }
    for (const { list, table: id, blank } of kinds) {
      const table = tableOf(id)
      const place = table.sTableType === 'inspection' ? job : undefined
      const sees = sightOf(call.books, table, call.user)
      const rows = recordsOf(data[list])
      if (rows.length) call.books.turn(table, place)
      for (const { actionImport, ...values } of rows) {
        const known = call.books.shelf(table, place).rows.get(textOf(values[table.sID]))
        if (!isStorable(values) || (known && !sees(known))) continue
        const fresh = { ...blank, [table.sID]: getNextGuid(), statusCode: 'O', ...owner }
        // What the export lacks leaves the stored value as it is.
        const given = Object.fromEntries(Object.entries(values).filter(([, value]) => value !== null && value !== ''))
        const named = list === 'test' ? { ...tester, testName: 'PAT' } : list === 'asset' ? { product: 'PAT' } : {}
        call.books.put(table, { ...(known ?? { ...fresh, ...named }), ...given }, place)
        const group = call.user.groups.find((id) => id === call.text('groupID'))
        if (list === 'asset' && !known && group) setLink(call.books, table, values.assetID, group, true, call.user)
      }
    }
    return recordsOf(data.test).length
  },
}
