/** The Bluetooth label printer, loaded with labels of 29 by 90 mm. App build only. */
import type { BRLMChannelResult as Printer } from '@rdlabo/capacitor-brotherprint'

/** How far a label got. */
export interface PrintOutcome {
  step: 'sent' | 'notFound' | 'search' | 'setUp' | 'print' | 'plugin'
  error?: string
}

const loadPlugin = () => import('@rdlabo/capacitor-brotherprint')
type Plugin = Awaited<ReturnType<typeof loadPlugin>>

/** Paired printers are announced one by one, on Android after the search has answered, and nothing marks the last. */
const announcingTime = 4000

async function findPrinter({ BrotherPrint, BrotherPrintEventsEnum, BRLMPrinterPort }: Plugin) {
  let answer: (printer?: Printer) => void = () => {}
  const found = new Promise<Printer | undefined>((resolve) => {
    answer = resolve
  })
  const listener = await BrotherPrint.addListener(BrotherPrintEventsEnum.onPrinterAvailable, (printer) => {
    if (printer.modelName.includes('QL')) answer(printer)
  })
  try {
    await BrotherPrint.search({ port: BRLMPrinterPort.bluetooth, searchDuration: announcingTime / 1000 })
    setTimeout(answer, announcingTime)
    return await found
  } finally {
    void listener.remove()
  }
}

const send = (plugin: Plugin, printer: Printer, encodedImage: string): Promise<void> =>
  plugin.BrotherPrint.printImage({
    ...printer,
    location: '',
    modelName: plugin.BRLMPrinterModelName.QL_820NWB,
    labelName: plugin.BRLMPrinterLabelName.DieCutW29H90,
    // A label leaves the printer short edge first.
    imageRotation: plugin.BRLMPrinterImageRotation.Rotate90,
    scaleMode: plugin.BRLMPrinterScaleMode.FitPageAspect,
    halftone: plugin.BRLMPrinterHalftone.Threshold,
    encodedImage,
  })

/** Prints a PNG, given as Base64 text, on the first printer of the series that is found. Never rejects. */
export async function printOnLabelPrinter(png: string): Promise<PrintOutcome> {
  let step: PrintOutcome['step'] = 'plugin'
  try {
    const plugin = await loadPlugin()
    step = 'search'
    const printer = await findPrinter(plugin)
    if (!printer) return { step: 'notFound' }
    step = 'print'
    await send(plugin, printer, png)
    return { step: 'sent' }
  } catch (failure) {
    const error = failure instanceof Error ? failure.message : String(failure)
    // The plugin sets the printer up and prints in one call; its message tells which of the two failed.
    return { step: /openChannel/i.test(error) ? 'setUp' : step, error }
  }
}
