import type { Section } from './sections.ts'

/** Sections of the files that the first releases wrote. Later files have others besides. */
// biome-ignore format: a list to be read, not a column
const known = [
  'observation', 'phrase', 'tickCountTable', 'masterPerson', 'masterTestInstrument', 'boardNoPhases',
  'board', 'circuitMaster', 'boardName', 'circuit', 'deviceRealID', 'inspectionID',
  'inspectionJobDataID', 'inspectionLog', 'Current Version', 'Current User', 'Current Device', 'Current inspection',
  'Date', 'authToken', 'bLogin', 'bNewPerson', 'boardID', 'circuitID',
  'circuitLastNo', 'circuitLastPhase', 'companyID', 'currentBlock', 'currentJobType', 'deviceID',
  'deviceOfflineIDs', 'filterID', 'inspection', 'inspectionJobData', 'inspectionName', 'inspRowData',
  'jobBlock', 'jobFilter', 'jobPage', 'lsDataNotSaved', 'newinspection', 'nextID',
  'obsTable', 'personID', 'phraseList', 'previousBlock', 'previousBlockPos', 'previousinspection',
  'rcd', 'rcdid', 'ReloadVersionID', 'scheduleInspection', 'sPage', 'userDisplayName',
  'userID', 'userName', 'userRoles', 'userStatus', 'versionID',
]

const isList = (text: string): boolean => {
  try {
    return Array.isArray(JSON.parse(text))
  } catch {
    return false
  }
}
const isFlag = (text: string): boolean => text === 'true' || text === 'false'

const forms: Readonly<Record<string, (text: string) => boolean>> = {
  circuit: isList,
  board: isList,
  circuitMaster: isList,
  inspectionLog: isList,
  masterPerson: isList,
  masterTestInstrument: isList,
  observation: isList,
  phrase: isList,
  tickCountTable: isList,
  bLogin: isFlag,
  bNewPerson: isFlag,
  lsDataNotSaved: isFlag,
}

/** What is wrong with a file of the first releases. */
export function verifyFileContents(sections: readonly Section[]): { dataValid: boolean; errMsg: string } {
  const body = sections.slice(0, -1)
  const strange = body.find(({ key }) => !known.includes(key))
  if (strange) return { dataValid: false, errMsg: `The data for ${strange.key} cannot be located or is corrupt.` }
  const wrong = body.find(({ key, text }) => forms[key]?.(text) === false)
  if (wrong) return { dataValid: false, errMsg: `The data for ${wrong.key} is in the wrong format.` }
  return { dataValid: true, errMsg: '' }
}
