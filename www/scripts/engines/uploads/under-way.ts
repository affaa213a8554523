import { ask, type FileUnderWay, filesArrive, filesText, filesUnderWay, setPageLoading } from '#shell'
import { countChanges } from '#sync'
import { errAlert, phrases } from '#texts'
import { Stopped } from './failure.ts'

const recount = (): void => void countChanges().catch(() => {})

/** From its choice until its record names it the file counts as unsent. */
export async function untilArrived<Result>(file: FileUnderWay, work: () => Promise<Result>): Promise<Result> {
  filesUnderWay.add(file)
  recount()
  try {
    return await work()
  } catch (error) {
    // Who has gone on without the file knows.
    throw filesUnderWay.has(file) ? error : new Stopped()
  } finally {
    filesUnderWay.delete(file)
    recount()
  }
}

/** In ms: most files arrive in this time. */
const patience = 10_000

/** The files arrive, or their user goes on without them. False: he keeps them. */
export async function settleFiles(): Promise<boolean> {
  if (filesUnderWay.size === 0) return true
  setPageLoading()
  await filesArrive(patience)
  if (filesUnderWay.size === 0) return true
  const mayGo = await ask(errAlert.csAlertTitleWarning, filesText(), {
    sButtonOK: phrases.UnsentWorkLose,
    sButtonFail: phrases.UnsentWorkKeep,
    bNoAsDefault: true,
  })
  if (mayGo) filesUnderWay.clear()
  // They may have arrived while he was reading.
  return filesUnderWay.size === 0
}

/** A reload, a closed tab: the browser asks in its own words. */
export function keepPageForFiles(event: BeforeUnloadEvent): void {
  if (filesUnderWay.size === 0) return
  event.preventDefault()
  // Older browsers look at this alone.
  event.returnValue = true
}
