/** Kinds of sync run. Compared and logged as they are. */
export const synchTypeName = {
  csMinuteSynchCall: 'onMinuteSynchTables',
  csChangeJobSynchCall: 'changeJobSynchTables',
  csWholeJobSynchCall: 'wholeJobSynchTables',
  csSimpleSynchCall: 'simpleSynchTables',
  csUploadSynchCall: 'uploadSynchTables',
} as const
export type SynchTypeName = (typeof synchTypeName)[keyof typeof synchTypeName]

/** Which path started the save of a control; the end of the save acts on it. */
export const csAfterUploadSaveCall = 'onUploadOfflineData'
export const csModalSaveCall = 'onModalSaveData'
export const csInputChangeSaveCall = 'onInputChangeSaveData'
export const csTabReturnSaveCall = 'onTabReturnSaveData'
export const csphraseSaveCall = 'onphraseSaveData'
export const csDateSaveCall = 'onDateSaveData'
export const csFormSaveCall = 'onFormSaveData'
export const csUnloadSaveCall = 'onUnloadSaveData'
export const csOutcomeSaveCall = 'onOutcomeSaveData'
export type SaveCall =
  | typeof csAfterUploadSaveCall
  | typeof csModalSaveCall
  | typeof csInputChangeSaveCall
  | typeof csTabReturnSaveCall
  | typeof csphraseSaveCall
  | typeof csDateSaveCall
  | typeof csFormSaveCall
  | typeof csUnloadSaveCall
  | typeof csOutcomeSaveCall
  | typeof synchTypeName.csMinuteSynchCall
