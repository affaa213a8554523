/*
 * Gives button captions of the loaded language names that code can import. The texts are read from
 * phrases once, when this module is first evaluated, so the language has to be loaded before that.
 */
import { phrases } from '../dictionary.ts'

export const buttonText = {
  csSearch: phrases.Search,
  csSave: phrases.Save,
  csKZR: phrases.KZR,
  csCancelButton: phrases.Cancel_2,
  saveChanges: phrases.SaveChanges,
  change: phrases.Change,
  close: phrases.Close,
  closeJob: phrases.CloseJob,
  confirm: phrases.Confirm,
  create: phrases.Create,
  select: phrases.Select_2,
  next: phrases.Next,
  upload: phrases.Upload,
  addItem: phrases.Add,
  done: phrases.Done,
  ok: phrases.OK,
  previous: phrases.Previous,
  skip: phrases.Skip,
  editDetails: phrases.EditDetails,
  addNow: phrases.AddNow,
  yes: phrases.Yes,
  no: phrases.No,
}

export const keyboardButtonText = { csClear: phrases.KeyboardClear, csDone: phrases.KeyboardDone }

export const csOKButton = phrases.OK
export const csYesButton = phrases.Yes
export const csNoButton = phrases.No
/**
 * Shares its phrase with csLocalButton, so a new wording of Local shows under both names.
 */
export const csOfflineButton = phrases.Local
export const csCloudButton = phrases.Cloud
export const csLocalButton = phrases.Local
export const csPreview = phrases.Preview
export const csPin = phrases.PinMenu
export const csUnpin = phrases.UnpinMenu
