/** What the screens ask of these editions: entries of drop-down lists, forms, the version of the data. */
import {
  returnSetMasterListLocal as choosePresets,
  findBlockHtmlForFilter,
  htmlBlockStatic,
  scheduleItemGroups,
  scheduleItems,
  tableVariableList as settingsOfTable,
} from '#content'
import { usefulJoins } from '#texts'
import { getStore, type Row, same } from './store.ts'

/** The sections that hold items of a report type, whichever company or edition of the regulations these are for. */
export function returnscheduleItemGroupListLocal({ iReportType, sDDLID, iBlock }: Row) {
  const filled = new Set(
    scheduleItems()
      .filter(({ reportTypeID }) => same(reportTypeID, iReportType))
      .map(({ scheduleItemGroupID }) => scheduleItemGroupID),
  )
  const ddlList = scheduleItemGroups()
    .filter(({ scheduleItemGroupID }) => filled.has(scheduleItemGroupID))
    .map(({ scheduleItemGroupID, scheduleItemGroupNo, scheduleItemGroupName }) => ({
      keyValue: scheduleItemGroupID,
      keyName: [scheduleItemGroupNo?.trim(), scheduleItemGroupName].filter(Boolean).join(usefulJoins.hyphenSpaces),
    }))
  return { ddlList, ddlType: 'sig', ddlid: sDDLID, iBlock }
}

/** The presets of the open job's type. */
export const returnSetMasterListLocal = ({ ddlid, iBlock }: Row) => ({
  ddlList: choosePresets(),
  ddlType: 'soit',
  ddlid,
  iBlock,
})

export function tableVariableList(params?: Parameters<typeof settingsOfTable>[0]) {
  const { fileNames: _files, boards: _boards, circuits: _circuits, ...settings } = settingsOfTable(params)
  return settings
}

/** A form as a job type shows it, or null. */
export const getBlock = (iBlock: number | string, iFilter: number | string): string | null =>
  [...findBlockHtmlForFilter(iFilter), ...htmlBlockStatic].find(({ blockID }) => same(blockID, iBlock))?.blockHtml ??
  null

/** Data without a version counts as the second. */
export function checkVersion2(): boolean {
  const version = getStore('versionID') || getStore('VersionID')
  return !version || String(version).startsWith('2')
}
