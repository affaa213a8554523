/*
 * Holds the German wording for jobs kept on the device or in files: unsent changes, opening a
 * saved file, clearing the device and managing the app's job files. Many messages tell the user
 * whether work would be kept or lost by going on, so their wording has to agree with what the
 * calling code then does. Placeholders such as {0} stay in the strings for the caller to fill, and
 * their meaning differs from entry to entry. The one value put in here is supportLink, which
 * becomes part of two messages when the module loads.
 */
import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

/**
 * The sOK, sPD and siOS entries cover the same five situations: sOK offers a text file, sPD says
 * the job isn't fully downloaded and can't be saved, siOS that the browser can't save files. {1}
 * is the other job in ChangeJobNS and NewJob, but the date in sOKMsgCloseJobNS.
 * csOfflineSavedJobListHeader takes job, then file; csOfflineSavedJobDoNotOpen takes file, then
 * job. Keep the space ending ClearLocalDataNotSent and both ListHeader texts, since a question can
 * follow directly. The „sie“ in OtherFileChoice means the changes named in csSavedJobListHeader.
 * In the backtick strings, {0} without a dollar sign stays a placeholder.
 */
export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Daten nicht entfernt',
  alertMsgCloseJobOfflineLogout:
    'Sie sind offline, und auf diesem Gerät gibt es Änderungen, die noch nicht in die Cloud gesendet wurden. Sie werden abgemeldet, Ihre Daten bleiben aber auf diesem Gerät.',
  csFileLoadAnyMessage: 'Wählen Sie die Auftragsdatei, die Sie öffnen möchten.',
  JobFileNotWritten:
    'Der Auftrag konnte nicht als Datei gespeichert werden und bleibt deshalb geöffnet. Geben Sie auf diesem Gerät Speicherplatz frei und versuchen Sie es dann erneut.',
  JobToSaveFirst: 'Sie können erst fortfahren, wenn der Auftrag „{0}“ als Datei gespeichert ist.',
  JobLeftUnsent:
    'Auf diesem Gerät gibt es Änderungen am Auftrag „{0}“, die die Cloud noch nicht erreicht haben. Öffnen Sie den Auftrag, um sie zu senden, und versuchen Sie es dann erneut.',
  JobNotSent:
    'Einige Änderungen am Auftrag „{0}“ haben die Cloud nicht erreicht. Sie sind auf diesem Gerät sicher. Prüfen Sie Ihre Verbindung und versuchen Sie es dann erneut.',
  KeptWhileWorkedOn:
    'Das Löschen von „{0}“ wurde rückgängig gemacht, weil inzwischen jemand Änderungen vorgenommen hat.',
  ChangesUndone: 'Einige Änderungen an „{0}“ wurden rückgängig gemacht, weil Sie dazu nicht berechtigt sind.',
  JobNotShared:
    'Der Auftrag „{0}“ ist für Ihre Benutzergruppen nicht mehr freigegeben. Wenn Sie ihn noch brauchen, wenden Sie sich an Ihren „Account Manager“.',
  JobNotRemoved:
    'Der letzte Auftrag konnte nicht von diesem Gerät entfernt werden. Schließen Sie alle anderen Seiten von Orvanta und versuchen Sie es dann erneut.',
  csOfflineJobButtonCurrent: 'Auf diesem Gerät',
  csOfflineJobMsg:
    'Sie arbeiten offline. Sie können den offenen Auftrag fortsetzen, einen Auftrag anlegen oder einen Auftrag öffnen, den Sie als Textdatei gespeichert haben.',
  csOfflineJobMsgCordova:
    'Sie arbeiten offline. Sie können die Aufträge öffnen, die auf diesem Gerät gespeichert sind.',
  csOfflineJobTitle: 'Gespeicherten Auftrag öffnen',
  csOpenSavedJobMenu: 'Auftrag aus Datei öffnen',
  SaveJobToFile: 'Offenen Auftrag als Datei speichern',
  ClearLocalData: 'Dieses Gerät leeren',
  ClearLocalDataQuestion:
    'Ihre Änderungen werden in die Cloud gesendet. Danach werden alle Daten von Orvanta von diesem Gerät entfernt, und Sie melden sich neu an. Möchten Sie fortfahren?',
  ClearLocalDataNotSent: 'Ihre Änderungen konnten nicht in die Cloud gesendet werden, deshalb wurde nichts entfernt. ',
  ClearLocalDataOfferFile: 'Möchten Sie den offenen Auftrag als Datei speichern?',
  csOfflineSavedJobListHeader: 'Der Auftrag „{0}“ wurde offline angelegt und in der Datei „{1}“ gespeichert. ',
  csOfflineSavedJobChoice: 'Möchten Sie ihn aus dieser Datei öffnen?',
  csOfflineSavedJobDoNotOpen:
    'Die Daten in der Datei „{0}“ wurden bereits in die Cloud gesendet. Öffnen Sie stattdessen den Auftrag „{1}“ aus der Liste der Aufträge.',
  csSavedJobListHeader:
    'In der Datei „{1}“ gibt es Änderungen am Auftrag „{0}“, die noch nicht in die Cloud gesendet wurden. ',
  csSavedJobChoice:
    'Möchten Sie die lokale Datei oder die Cloud-Kopie öffnen? In der Cloud-Kopie fehlen die Änderungen aus der Datei.',
  OtherFileChoice: 'Die Datei, die Sie gewählt haben, enthält sie nicht. Möchten Sie sie trotzdem öffnen?',
  FileMayBeSent:
    'Die Änderungen in dieser Datei des Auftrags „{0}“ wurden am {1} um {2} gespeichert und haben die Cloud inzwischen vielleicht erreicht. Wenn Sie die Datei öffnen, ersetzen sie dort neuere Werte. Möchten Sie sie trotzdem öffnen?',
  csSavedJobChoiceOffline:
    'Für diesen Auftrag gibt es eine neuere Datei: „{0}“. Die von Ihnen gewählte Datei wurde am {1} um {2} gespeichert. Möchten Sie sie trotzdem öffnen?',
  sOKMsgChangeUserNS:
    'Am Auftrag „{0}“ gibt es Änderungen, die noch nicht in die Cloud gesendet wurden. Möchten Sie ihn als Textdatei speichern, bevor der Benutzer wechselt?',
  sPDMsgChangeUserNS:
    'Am Auftrag „{0}“ gibt es Änderungen, die noch nicht in die Cloud gesendet wurden. Er kann nicht als Datei gespeichert werden, weil er nicht vollständig heruntergeladen ist. Mit „OK“ wechseln Sie den Benutzer und verlieren diese Änderungen, mit „Abbrechen“ behalten Sie sie.',
  siOSMsgChangeUserNS:
    'Am Auftrag „{0}“ gibt es Änderungen, die noch nicht in die Cloud gesendet wurden, und dieser Browser kann keine Dateien speichern. Möchten Sie den Benutzer ohne Kopie wechseln?',
  sOKMsgChangeJobNS:
    'Der Auftrag „{0}“ konnte nicht in der Cloud gespeichert werden. Möchten Sie ihn als Textdatei speichern, bevor Sie „{1}“ öffnen?',
  sPDMsgChangeJobNS:
    'Der Auftrag „{0}“ konnte weder in der Cloud noch als Datei gespeichert werden, weil er nicht vollständig heruntergeladen ist. Mit „OK“ öffnen Sie „{1}“ und verlieren die nicht gespeicherten Änderungen, mit „Abbrechen“ bleiben Sie in diesem Auftrag.',
  siOSMsgChangeJobNS:
    'Der Auftrag „{0}“ konnte nicht in der Cloud gespeichert werden, und dieser Browser kann keine Dateien speichern. Möchten Sie „{1}“ ohne Kopie Ihrer Änderungen öffnen?',
  sOKMsgCloseJobNS:
    'Der Auftrag „{0}“ konnte nicht in der Cloud gespeichert werden. Er wurde zuletzt am {1} um {2} geändert. Möchten Sie ihn als Textdatei speichern, bevor Sie ihn schließen?',
  sPDMsgCloseJobNS:
    'Der Auftrag „{0}“ konnte weder in der Cloud noch als Datei gespeichert werden, weil er nicht vollständig heruntergeladen ist. Mit „OK“ schließen Sie ihn und verlieren die nicht gespeicherten Änderungen, mit „Abbrechen“ bleibt er geöffnet.',
  siOSMsgCloseJobNS:
    'Der Auftrag „{0}“ konnte nicht in der Cloud gespeichert werden, und dieser Browser kann keine Dateien speichern. Möchten Sie ihn ohne Kopie Ihrer Änderungen schließen?',
  sOKMsgNewJob:
    'Sie arbeiten offline. Möchten Sie den Auftrag „{0}“ als Textdatei speichern, bevor Sie „{1}“ anlegen? Sie können die Datei später wieder öffnen.',
  sPDMsgNewJob:
    'Sie arbeiten offline, und der Auftrag „{0}“ kann nicht als Datei gespeichert werden, weil er nicht vollständig heruntergeladen ist. Mit „OK“ legen Sie „{1}“ an und verlieren die nicht gespeicherten Änderungen, mit „Abbrechen“ bleiben Sie in diesem Auftrag.',
  siOSMsgNewJob:
    'Sie arbeiten offline, und dieser Browser kann keine Dateien speichern. Möchten Sie „{1}“ ohne Kopie Ihrer Änderungen an „{0}“ anlegen?',
  sOKMsgOfflineJob:
    'Sie arbeiten offline. Möchten Sie den Auftrag „{0}“ als Textdatei speichern, bevor Sie einen anderen öffnen?',
  sPDMsgOfflineJob:
    'Sie arbeiten offline, und der Auftrag „{0}“ kann nicht als Datei gespeichert werden, weil er nicht vollständig heruntergeladen ist. Mit „OK“ öffnen Sie einen anderen Auftrag und verlieren die nicht gespeicherten Änderungen, mit „Abbrechen“ bleiben Sie in diesem Auftrag.',
  siOSMsgOfflineJob:
    'Sie arbeiten offline, und dieser Browser kann keine Dateien speichern. Möchten Sie einen anderen Auftrag ohne Kopie Ihrer Änderungen an „{0}“ öffnen?',
  cordovaFileSection: 'App-Dateien verwalten',
  cordovaFileSectionLabel: 'Auftragsdateien auf diesem Gerät',
  cordovaAppFileOpenJobAlertNotSynced:
    'Hinweis: Sie müssen einen Auftrag online öffnen, damit seine Daten mit der Cloud synchronisiert werden.',
  cordovaFileListTableHeaders_1: 'Auftragsname',
  cordovaFileListTableHeaders_2: 'Dateiname',
  cordovaFileListTableHeaders_3: 'Größe (KB)',
  cordovaFileListTableHeaders_4: 'Geändert',
  cordovaFileListTableHeaders_5: 'Alles mit der Cloud synchronisiert',
  cordovaFileListTableHeaders_6: 'Löschen',
  cordovaAppFileListCurrentOpenJob: 'Zurzeit geöffneter Auftrag',
  cordovaFileListNone: 'Auf diesem Gerät gibt es keine Auftragsdateien.',
  cordovaTotalFileSize: 'Speicherplatz gesamt:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Alle in der Cloud sichern',
  cordovaFilesDelete: 'Ausgewählte löschen',
  cordovaFilesDeleteConfirmTitle: 'Löschen der Dateien bestätigen',
  cordovaFilesDeleteConfirm:
    'Möchten Sie die ausgewählten Dateien wirklich löschen? Sie werden vorher in der Cloud gesichert.',
  cordovaFileDeleteNoneSelectedError: 'Keine Datei ausgewählt.',
  cordovaFileDeleteFileDoesNotExistErr: 'Löschen nicht möglich. Die Datei gibt es nicht',
  cordovaFileDeleteError: 'Fehler beim Löschen der Datei.',
  cordovaFileDeleteSuccess: 'Datei gelöscht.',
  cordovaFilesDeleteError1:
    'Beim Löschen von Dateien auf diesem Gerät ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
  cordovaFilesDeleteError2:
    'Um Dateien von Ihrem Gerät zu löschen, brauchen Sie eine Internetverbindung, weil sie sonst nicht in der Cloud gesichert werden können. Bitte prüfen Sie Ihre Internetverbindung und versuchen Sie es erneut.',
  cordovaFileUploadStarted: 'Sicherung der Dateien gestartet.',
  cordovaAllFilesUploadedToCloud:
    'Ihre Sicherungsdateien wurden in die Cloud kopiert. Aufträge mit Daten, die noch nicht synchronisiert sind, müssen Sie trotzdem noch öffnen.',
  cordovaAppAllFilesUploadFail: 'Um Dateien in die Cloud hochzuladen, müssen Sie online sein.',
  cordovaViewFileModal1: 'Dateiname {0}',
  cordovaViewFileModal2Emailfile: 'Kopie dieser Datei per E-Mail senden',
  cordovaAppFileCannotOpenEmailClient: 'Auf diesem Gerät ist kein geeignetes E-Mail-Programm installiert.',
  cordovaAppFileOpenJobWarn:
    'Wenn Sie diesen Auftrag öffnen, wird der geöffnete Auftrag {0} geschlossen. Änderungen werden in der Cloud gespeichert.',
  cordovaAppFileOpenJobError:
    'Der neue Auftrag kann nicht geöffnet werden, weil der geöffnete Auftrag nicht in der Cloud gespeichert werden konnte. Bitte prüfen Sie Ihre Internetverbindung und versuchen Sie es erneut.',
  cordovaAppFileListCannotOpenInspection3:
    'Sie können den Auftrag nicht aus dieser Datei öffnen, weil er schon geöffnet ist.',
  cordovaAppFileListCannotOpenInspection: `Die Daten in dieser Datei wurden bereits in die Cloud gesendet, und es gibt eine neuere Version des Auftrags „{0}“. Öffnen Sie ihn aus der Liste der Aufträge. Wenn Sie Hilfe brauchen, schreiben Sie an ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Die Daten in dieser Datei wurden bereits in die Cloud gesendet, und im Speicher gibt es eine neuere Datei „{0}“. Wenn Sie Hilfe brauchen, schreiben Sie an ${supportLink}`,
}
