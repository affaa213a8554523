import type { Texts } from '../../dictionary.ts'

export const savedJobs: Partial<Texts['savedJobs']> = {
  alertTitleCloseJobOfflineLogout: 'Daten nicht entfernt',
  alertMsgCloseJobOfflineLogout:
    'Sie sind offline, und auf diesem Gerät gibt es Änderungen, die noch nicht in die Cloud gesendet wurden. Sie werden abgemeldet, Ihre Daten bleiben aber auf diesem Gerät.',
  csOfflineJobMsg:
    'Sie arbeiten offline. Sie können den offenen Auftrag fortsetzen, einen Auftrag anlegen oder einen Auftrag öffnen, den Sie als Textdatei gespeichert haben.',
  csOfflineJobMsgCordova:
    'Sie arbeiten offline. Sie können die Aufträge öffnen, die auf diesem Gerät gespeichert sind.',
  csOpenSavedJobMenu: 'Auftrag aus Datei öffnen',
  SaveJobToFile: 'Offenen Auftrag als Datei speichern',
}
