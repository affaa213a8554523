/** Opens the link to an older tester for one transfer, which lasts as long as its dialog. */
import { byId, wait } from '#base'
import { type ClassicLink, classicSerial } from '#platform'
import { setStatus } from '#shell'
import { csDataTransferError } from '#texts'
import { traceLink } from '../link/trace.ts'
import { openTransferDialog, progress, setUserMessage } from './dialog.ts'

/** Time in ms between two tries: the user may have to switch the tester on. */
const retryPause = 500

/** Aborted when the dialog closes, whichever way. */
function whileDialogStands(): AbortSignal {
  const end = new AbortController()
  byId('empty-modal')?.addEventListener('dialoghidden', () => end.abort(), { once: true })
  return end.signal
}

interface Transfer {
  /** Tries until the tester answers or the user closes the dialog. */
  isPatient: boolean
  /** Takes the link over; resolves when everything has arrived. */
  run: (link: ClassicLink, stop: AbortSignal) => Promise<unknown>
}

const tellLost = (): void => setStatus('DEVICE DISCONNECTED', 5000)

async function connect(id: string, isPatient: boolean, stop: AbortSignal, lost: () => void) {
  while (!stop.aborted)
    try {
      const link = await classicSerial.connect(id, lost)
      if (!stop.aborted) return link
      await link.disconnect()
    } catch (error) {
      if (!isPatient) {
        tellLost()
        throw error
      }
      await wait(retryPause, stop)
    }
  return undefined
}

/** The user learns in the dialog when the transfer breaks off; nothing of it is stored then. */
export async function transfer(id: string, { isPatient, run }: Transfer): Promise<void> {
  await openTransferDialog()
  const stop = whileDialogStands()
  let link: ClassicLink | undefined
  try {
    await new Promise<unknown>((resolve, reject) => {
      stop.addEventListener('abort', resolve)
      const lost = () => {
        tellLost()
        reject(new Error('The link was lost'))
      }
      connect(id, isPatient, stop, lost)
        .then((opened) => {
          link = opened
          return opened && run(opened, stop)
        })
        .then(resolve, reject)
    })
  } catch (error) {
    traceLink(`Transfer: ${error}`, { id })
    setUserMessage(progress(csDataTransferError))
  } finally {
    await link?.disconnect()
  }
}
