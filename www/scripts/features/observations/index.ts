export { checkForcircuitObservationLocal } from './automatic/notes.ts'
export { askAgain } from './automatic/propose.ts'
export { deletecircuitObservationLocal } from './automatic/scopes.ts'
export { onAInfoObsDeleted, onExceedNCObsAdded } from './automatic/tell.ts'
export { AddNewObs } from './findings/table.ts'
export { searchphraseModalClick } from './findings/text-dialog.ts'
export { joinObservations } from './join.ts'
export { addphraseLocal } from './phrases/phrases.ts'
export {
  addNewObservationLocal,
  deleteObservationLocal,
  getObservationByID,
  type NewObservation,
} from './records/observations.ts'
export { checkMapScheduleItems } from './schedule/edition.ts'
export { setAllDefaultsLocal } from './schedule/presets.ts'
export { setSectionDefaultLocal } from './schedule/sections.ts'
