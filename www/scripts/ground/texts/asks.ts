import { late, type Markup } from '#base'

/** What the texts ask of the rooms above them. */
export const asks = {
  /** Opens the change-language dialog with this body; its OK button runs `LanguageChanged`. */
  displayLanguageDialog: late<(body: Markup) => void>('displayLanguageDialog'),
  /** Drops the link to the tester that is stored under "macKZR". App build only. */
  disconnectTester: late<(deviceID: string) => void | Promise<void>>('disconnectTester'),
}
