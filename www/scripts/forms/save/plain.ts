import { csFormSaveCall, page } from '../../config/index.ts'
import { findBlock } from '../../content/index.ts'
import { displayAlertMessage, setPageLoaded } from '../../shell/index.ts'
import { getLocalStore } from '../../store/index.ts'
import { csOKButton, errAlert, phrases } from '../../texts/index.ts'
import { closeEditor } from '../cells/write-back.ts'
import { targetOf } from '../control-id.ts'
import { entryTypeOf, valueIn } from '../entry-types.ts'
import { logError } from '../log.ts'
import { forgetTyped, keepTyped } from '../typed.ts'
import { markSaveComplete, release } from './complete.ts'
import type { SaveJob } from './job.ts'
import { clearReason, showReason } from './reason.ts'
import { dosaveRefresh } from './titles.ts'
import { writeField } from './write.ts'

/** The value is not in the record: it stays where it was typed, an open editor too, and whoever waits goes on. */
function keepOnScreen({ control }: SaveJob, reason: string): void {
  keepTyped(control.id, valueIn(control))
  showReason(control, reason)
  release()
  setPageLoaded()
}

/** Stores what the control holds and ends the save. True when the record has the value. */
export async function plainSave(job: SaveJob): Promise<boolean> {
  const { control } = job
  if (!control.id) {
    await closeEditor(job.afterwards)
    return false
  }
  const block = getLocalStore('currentBlock')
  if (block === null || !findBlock(block)?.bSaveBlock) {
    logError('doSave', `Block ${block} is not saved | Control: ${control.id}`)
    markSaveComplete(job)
    return false
  }
  const reading = entryTypeOf(control.id).read(control, control.id)
  if (!reading) {
    markSaveComplete(job)
    return false
  }
  if ('refused' in reading) {
    keepOnScreen(job, reading.refused)
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: reading.refused,
      sButton: csOKButton,
      sOKAlertFunction: () => control.focus(),
    })
    return false
  }
  if (!(await writeField(targetOf(reading.id), reading.value))) {
    keepOnScreen(job, phrases.NotSavedTypedText)
    return false
  }
  clearReason(control)
  if (valueIn(control) === job.typed) forgetTyped(control.id)
  dosaveRefresh(control, reading.value)
  markSaveComplete(job)
  return true
}

/** The save of a control that another room has just set; `afterwards` replaces the way back to the table. */
export const doSave = (control: HTMLElement, afterwards?: () => void): Promise<boolean> =>
  plainSave({ control, callType: page.callType ?? csFormSaveCall, typed: valueIn(control), afterwards })
