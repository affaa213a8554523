import { phrases } from '../dictionary.ts'

/** Captions and tool tips of buttons and lists */
export const {
  csAddSupplyButton,
  csBack,
  csBoardsList,
  csDeleteContact,
  csEVUnits,
  csFireValues,
  csLtgValues,
  csNew,
  csNewContact,
  csNext,
  csReturnToContactList,
  csReturnToList,
  csReturnToRCDList,
  csReturnToTestInstrumentList,
  csReturnTocircuitDefaultList,
  csReturnTocircuitList,
  csSectionOptions,
  csAddRCD,
  csAddTI,
  csConfirmToggleGrouping,
  csClose,
  csDelete,
  csDeleteConfirmTitle,
  csNAOption,
} = phrases
