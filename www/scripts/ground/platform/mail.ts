/** The device's mail composer. App build only. */
import { deviceFiles } from './files.ts'

/** Asked on iOS before a file is offered by mail: without an account the composer does not open there. */
export async function canSendMail(): Promise<boolean> {
  const { EmailComposer } = await import('capacitor-email-composer')
  return (await EmailComposer.hasAccount()).hasAccount
}

/** Opens a new message with a file of the app's data folder attached. */
export async function composeMail(subject: string, file: string): Promise<void> {
  const { EmailComposer } = await import('capacitor-email-composer')
  const path = (await deviceFiles.address(file)).replace('file://', '')
  await EmailComposer.open({ subject, attachments: [{ type: 'absolute', path }] })
}
