/** A new job in three steps: group, type, name. */
import { byId, htmlEscape, setMarkup, stored, todayDate, todayTimeHrsMins } from '#base'
import { appCall, request, shortTimeout } from '#cloud'
import { modalIDs } from '#config'
import { reportFilters } from '#content'
import { ask, displayAlertMessage, once, openDialog, setPageLoaded, setPageLoading } from '#shell'
import {
  called,
  csConfirmDuplicate,
  csDuplicateConfirmTitle,
  csOKButton,
  errAlert,
  fill,
  phrases,
  usefulPhrases,
} from '#texts'
import { createJob } from '../open/create-job.ts'
import { createJobsBtnsListHTML, createJobTypeBtnsListHTML } from './job-types.ts'

const nameBox = (): HTMLInputElement | null => byId('inspection-name-focus') as HTMLInputElement | null

/**
 * The first id of a step is its section, where the focus goes; the second is the button that leads
 * back from it.
 */
const steps = {
  group: ['newJobModalSelectJobGroupTypeSection'],
  type: ['newJobModalSelectJobTypeSection', 'newInspectionPrevious1'],
  name: ['newJobModalenterNameSection', 'newInspectionPrevious2'],
} as const

/** The button that led here may be gone: who works with keys goes on at the first choice. */
export function showStep(step: keyof typeof steps): void {
  // Sets every part anew instead of undoing the last step, so any step can follow any other.
  // `showStep('type')` shows its section and `newInspectionPrevious1` and hides the remaining
  // parts.
  for (const [name, parts] of Object.entries(steps))
    for (const id of parts) byId(id)?.classList.toggle('hide', name !== step)
  document.querySelector('.new-inspection-submit')?.classList.toggle('hide', step !== 'name')
  // Must follow the toggling, since a hidden button takes no focus. The name step has no button in
  // its section; `chooseType` focuses the box itself.
  byId(steps[step][0])?.querySelector('button')?.focus()
}

export const openNewJobDialog = (): Promise<void> =>
  openDialog(modalIDs.newInspModal, { bodyTextSubs: [createJobTypeBtnsListHTML()] })

/**
 * "reportGroupList*0" gives 0, a position in the list of groups; "jobType*2" gives 2, a filter id.
 */
const idIn = ({ id }: Element): number => Number(id.split('*')[1])

export function chooseGroup(button: HTMLElement): void {
  const place = byId('newJobModalSelectJobTypeSectionLs')
  if (place) setMarkup(place, createJobsBtnsListHTML(idIn(button)))
  showStep('type')
}

const typeOf = (id: number) => reportFilters.find(({ filterID }) => filterID === id)

/** A start: most users type the address in its place. */
const usualName = (jobAbbrShort: string): string => `${jobAbbrShort} ${todayDate()} ${todayTimeHrsMins()}`

/** For a list of types beside the name. */
export function nameAfterType({ value }: HTMLInputElement): void {
  // Fills only an empty box, so a name that the user has typed survives a change of type.
  const [type, name] = [typeOf(Number(value)), nameBox()]
  if (type && name?.value === '') name.value = usualName(type.jobAbbrShort)
}

export function chooseType(button: HTMLElement): void {
  const type = typeOf(idIn(button))
  const [name, title, id] = [nameBox(), byId('newJobModalSelectedJob'), byId('newJobModalSelectedJobID')]
  if (!type || !name || !title || !id) return
  name.value = usualName(type.jobAbbrShort)
  title.textContent = type.reportAbbrLong
  // The hidden element carries the type to `createinspectionButtonClick`, which reads it back as a
  // number.
  id.textContent = String(type.filterID)
  showStep('name')
  name.focus()
  // With the text selected, typing replaces the proposed name.
  name.select()
}

interface SameName {
  keyName: string
  keyOther: string | null
}

/** The name to use, or nothing when the user wants another one. Without an answer of the service the name is free. */
export async function freeName(dupName: string): Promise<{ name?: string; isOnline: boolean }> {
  const params = { dupName, sTable: 'newjob', iID: null }
  const call = { kind: appCall, method: 'checkDupName', params, timeout: shortTimeout, quiet: true }
  const { answer } = await request<SameName | null>(call)
  if (!answer) return { name: dupName, isOnline: false }
  const { keyName, keyOther } = answer.result ?? { keyName: dupName, keyOther: null }
  // Only a `keyOther` that begins with "Dup" marks a taken name; null and '' let it pass.
  if (!keyOther?.startsWith('Dup')) return { name: keyName, isOnline: true }
  // Ends the busy state before the question, and leaves the dialog usable if the user answers no.
  setPageLoaded()
  const text = fill(csConfirmDuplicate, called(usefulPhrases.csJob), stored(keyName), errAlert.csAlertWithTheSameName)
  return (await ask(csDuplicateConfirmTitle, text)) ? { name: keyName, isOnline: true } : { isOnline: true }
}

const tell = (text: string, what: string): void =>
  void displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleError,
    sMessage: fill(text, what),
    sButton: csOKButton,
  })

/**
 * `once` keeps a second press from making a second job while the first still waits for the
 * service.
 */
export const createinspectionButtonClick = once(async () => {
  const name = htmlEscape(nameBox()?.value.trim() ?? '')
  // While no type is chosen the element is empty, which parses to NaN and leads to the message
  // below.
  const type = Number.parseInt(byId('newJobModalSelectedJobID')?.textContent ?? '', 10)
  if (!name) return tell(errAlert.csAlertBlank, phrases.JobName)
  if (Number.isNaN(type)) return tell(errAlert.csAlertPleaseSelect, 'job type')
  setPageLoading()
  const free = await freeName(name)
  // Without an answer of the service the job is still created, and `createJob` learns of it
  // through `isOnline`.
  if (free.name) await createJob(free.name, type, free.isOnline)
})
