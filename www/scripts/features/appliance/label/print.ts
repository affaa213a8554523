import { perform } from '#forms'
import { isApp, type PrintOutcome, printOnLabelPrinter } from '#platform'
import { displayAlertMessage } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { errAlert, fill, type PhraseKey, phrases } from '#texts'
import { openNow } from '../page/open.ts'
import { allSaved } from '../page/save.ts'
import { readTest } from '../results/document.ts'
import { labelOf } from './content.ts'

const messages: Record<PrintOutcome['step'], PhraseKey> = {
  sent: 'LabelSent',
  notFound: 'LabelNoPrinter',
  search: 'LabelFindPrinterError0',
  setUp: 'LabelSetPrinterError0',
  print: 'LabelPrintError0',
  plugin: 'LabelPluginError0',
}

async function printInApp(canvas: HTMLCanvasElement): Promise<void> {
  const { step, error } = await printOnLabelPrinter(canvas.toDataURL('image/png').replace(/^[^,]*,/, ''))
  displayAlertMessage({
    sTitleSpn: step === 'sent' ? errAlert.csAlertTitleSuccess : errAlert.csAlertTitleError,
    sMessage: fill(phrases[messages[step]], error),
  })
}

function printInBrowser(canvas: HTMLCanvasElement): void {
  document.getElementById(canvas.id)?.remove()
  document.body.append(canvas)
  const mark = (isOn: boolean) => {
    for (const element of [document.body, canvas]) element.classList.toggle('printlabel', isOn)
  }
  mark(true)
  // A phone's browser returns from printing at once and lays the page out later, so the mark stays until the user is back.
  const back = new AbortController()
  back.signal.addEventListener('abort', () => mark(false))
  for (const type of ['pointerdown', 'keydown']) addEventListener(type, () => back.abort(), { signal: back.signal })
  print()
}

/**
 * Prints the label of the open test. All of it comes from the records, once the changes on their way are stored: the
 * number in the page's field may be another appliance's, typed and not yet confirmed.
 */
export async function PATPrintLabel(): Promise<void> {
  if (!(await allSaved())) return void displayAlertMessage({ sMessage: phrases.PATResultNotKept })
  await perform('PATPrintLabel', async () => {
    const { drawLabel } = await import('./drawing.ts')
    const test = await readTest(openNow().testID)
    if (!test) return
    const asset = await getIDBStoreFromPrimaryKeyP('asset', test.assetID)
    const canvas = await drawLabel(labelOf(test, asset?.assetNo ?? null, getLocalStore('companyName')))
    await (isApp() ? printInApp : printInBrowser)(canvas)
  })
}
