/** The sync section of an open dialog: a line per table, a note, a bar. Without that section nothing happens. */
import { type Content, html, type Markup, raw } from '#base'
import { phrases } from '#texts'

/** A run without a page, as in tests, has no elements. */
export const part = (id: string): HTMLElement | null =>
  typeof document === 'undefined' ? null : document.getElementById(id)

/** Parts of the section start hidden. */
function show(element: HTMLElement): void {
  element.style.display = ''
}

const spinner = raw('<img class="sync-spinner" src="../imgMain/spinner.gif" alt="">')

interface StageTexts {
  sSyncInBatchesMessage: string
  sUploadString: Markup
  sUpdateString: Markup
  sCompleteString: Markup
}

/** The texts of a table's line: what is being done, with how many rows. */
export function createStringsForSyncModal(name: string, inThisPart: number, all: number): StageTexts {
  const count = all === 0 ? '' : all > inThisPart ? `${inThisPart}  / ${all} ` : `${inThisPart} `
  const line = (stage: string, ...more: Content[]): Markup => html`${stage} ${count} ${name} ${more}`
  return {
    sSyncInBatchesMessage: all > inThisPart ? phrases.SyncInBatches : '',
    sUploadString: line(all === 0 ? phrases.SyncFromCloud : phrases.SyncUploading, spinner),
    sUpdateString: line(all === 0 ? phrases.SyncFromCloud : phrases.SyncUpdating, spinner),
    sCompleteString: line(phrases.SyncCompleted),
  }
}

/** An empty identifier stands for any run. */
const isOwn = (syncIdentifier: string): boolean => {
  const owner = part('syncIdentifier')
  return owner !== null && (syncIdentifier === '' || owner.textContent === syncIdentifier)
}

const write = (element: Element, text: Markup | string): void => {
  if (typeof text === 'string') element.textContent = text
  else element.innerHTML = text.toString()
}

/** Writes one part ("syncStage", "syncStatus") of a table's line. A text is shown as text, never as markup. */
export function updateParaOnModal(
  syncIdentifier: string,
  sStore: string,
  spanCnt: string,
  text: Markup | string,
): void {
  const list = part('syncProgression')
  if (!list || !isOwn(syncIdentifier)) return
  let line = part(`${sStore}_syncProgression`)
  if (!line) {
    line = document.createElement('p')
    line.id = `${sStore}_syncProgression`
    list.append(line)
  }
  let span = part(`${sStore}_${spanCnt}`)
  if (!span) {
    span = document.createElement('span')
    span.id = `${sStore}_${spanCnt}`
    line.append(span, ' ')
  }
  write(span, text)
  show(list)
}

/** The report preview goes on in its own words once its synchronisation is over. */
export function hideSyncSection(): void {
  part('syncMessages')?.classList.add('hide')
}

const fieldOf = (modalCnt: string, syncIdentifier: string): HTMLElement | null =>
  isOwn(syncIdentifier) ? part(modalCnt) : null

const linesWith = (field: HTMLElement, text: string): Text[] =>
  [...field.childNodes].filter((node): node is Text => node instanceof Text && node.data.includes(text))

function addLine(field: HTMLElement, text: string, linebreak: boolean): void {
  field.append(text, ...(linebreak ? [document.createElement('br')] : []))
}

/** A text takes the place of an earlier one: so a note stands once, however many tables give it. */
export function replaceFieldOnModal(
  modalCnt: string,
  syncIdentifier: string,
  textToAdd: string,
  textToReplace = '',
  linebreak = true,
): void {
  const field = fieldOf(modalCnt, syncIdentifier)
  if (!field) return
  const [earlier] = textToReplace ? linesWith(field, textToReplace) : []
  if (earlier) earlier.data = earlier.data.replace(textToReplace, () => textToAdd)
  else addLine(field, textToAdd, linebreak)
  show(field)
}

/** A label with a number: the next number takes the place of the last. */
export function updateFieldOnModal(
  modalCnt: string,
  syncIdentifier: string,
  textToAddTitle: string,
  textToAddData = '',
  linebreak = true,
): void {
  const field = fieldOf(modalCnt, syncIdentifier)
  if (!field) return
  const known = linesWith(field, textToAddTitle)
  if (known.length === 0) addLine(field, textToAddTitle + textToAddData, linebreak)
  for (const line of known) {
    const labelled = line.data.indexOf(textToAddTitle) + textToAddTitle.length
    if (/^\d+$/.test(line.data.slice(labelled))) line.data = line.data.slice(0, labelled) + textToAddData
  }
  show(field)
}

/** One finished table moves the bar by its share. */
export function updateProgressBarOnModal(progressBarName: string): void {
  const bar = part(progressBarName)
  if (!bar) return
  const share = Number.parseFloat(part('progressBarChunkLength')?.textContent ?? '') || 0
  bar.style.width = `${Math.min(100, (Number.parseFloat(bar.style.width) || 0) + share)}%`
}
