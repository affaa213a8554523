import { modalIDs } from '#config'
import { openDialog } from '#shell'

/** Sends the file of a job to the service, which makes a job from it. */
export const openJobImport = (): Promise<void> => openDialog(modalIDs.importJobModal)
