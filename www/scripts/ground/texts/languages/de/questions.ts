/*
 * Holds the German titles, questions and sentence parts for confirmation dialogs, from deleting
 * and duplicating to resetting, archiving and editing users. It is plain data without logic:
 * numbered marks such as {0} stay in the strings until a caller puts values in. Some entries are
 * whole questions, while others, such as csValues or csConfirmDupContact, are only words or
 * phrases meant to stand within or beside other text. German grammar therefore ties the entries to
 * the values: the words around a mark fix the case, and sometimes the gender, of what may fill it.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * In csDeleteConfirm {0} needs an accusative with its article: "den Stromkreis" and "3" give
 * 'Möchten Sie den Stromkreis „3“ löschen?'. Where a colon precedes the mark, as in
 * csDeleteConfirmGeneral, a bare noun fits. csConfirmUpdate says "in der {1}", so {1} must be
 * feminine. csConfirmUpdateNoName uses {1} without {0}; renumbering it would pull in the other
 * value. csConfirmDupContact is lower case and accusative to follow "Es gibt schon". Only
 * csConfirmDeleteContacts and csConfirmDupContact2 carry <p> tags, so they need output that
 * renders HTML. csConfirmSetcircuitIR promises which circuits change, so it must match the code
 * that sets them.
 */
export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Löschen bestätigen',
  csReplaceConfirmTitle: 'Ersetzen bestätigen',
  csSaveConfirmTitle: 'Speichern bestätigen',
  csUpdateConfirmTitle: 'Aktualisieren bestätigen',
  csNotSavedConfirmTitle: 'Offline speichern nicht möglich',
  csDuplicateConfirmTitle: 'Doppelten Namen bestätigen',
  csDuplicateArchiveTitle: 'Archivieren bestätigen',
  csSettingConfirmTitle: 'Einstellung bestätigen',
  csChangeConfirmTitle: 'Änderung bestätigen',
  csResetConfirmTitle: 'Zurücksetzen bestätigen',
  csOpenJobConfirmTitle: 'Auftrag öffnen bestätigen',
  csDeleteContactConfirmTitle: 'Bestätigen',
  csConnectionExpiredConfirmTitle: 'Verbindung abgelaufen',
  csSignaturesConfirmTitle: 'Unterschriften hinzufügen',
  csAreYouSureConfirmTitle: 'Sind Sie sicher?',
  csCopyResultsConfirm: 'Kopieren der Ergebnisse bestätigen',
  csCopyResultsMsg:
    'Mit OK übernehmen Sie die Verantwortung dafür, zu prüfen, ob die kopierten Prüfergebnisse für jeden Stromkreis richtig sind.',
  csDeleteConfirm: 'Möchten Sie {0} „{1}“ löschen?',
  csDeleteConfirmGeneral: 'Möchten Sie das löschen: {0}?',
  csDeleteConfirmboard: 'Möchten Sie {0} „{1}“ im Verteiler „{2}“ löschen?',
  csDeleteConfirmboardSolar: 'Möchten Sie {0} „{1}“ in der Einheit „{2}“ löschen?',
  csDeleteConfirmFrom: 'Möchten Sie {0} „{1}“ hier löschen ({2})?',
  csDeleteConfirmInUse: '{0} wird noch verwendet von: {1}. Möchten Sie trotzdem löschen?',
  csConfirmDuplicate: 'Es gibt schon {0} „{1}“. Möchten Sie noch einen Eintrag {2} anlegen?',
  csConfirmDuplicateMultiple: 'Es gibt schon {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Möchten Sie den Isolationswiderstand der vorhandenen Stromkreise dieses Verteilers auf diesen Wert setzen? Geändert wird er nur dort, wo nichts eingetragen ist oder noch der bisherige Wert dieses Feldes steht.',
  csConfirmChange: 'Möchten Sie das ändern: {0}?',
  csConfirmUpdate: 'Möchten Sie {0} in der {1} aktualisieren?',
  csConfirmUpdateNoName: 'Möchten Sie die {1} aktualisieren?',
  ChoiceHasOwnChecklist:
    'Eine andere Auswahl hat eine eigene Checkliste, in die nicht alle bisherigen Antworten übernommen werden. Möchten Sie die Auswahl ändern?',
  csConfirmReset: 'Möchten Sie die Angaben ({0}) auf die Werte ({1}) von {2} zurücksetzen?',
  csConfirmUnset: 'Möchten Sie alle Angaben entfernen: {0} ({1})?',
  csConfirmChangeOutcome: 'Wenn Sie die {0} ändern, wird diese Angabe entfernt: {1}. Möchten Sie die {0} ändern?',
  csConfirmRCDChange:
    'Der RCD dieses Stromkreises ist ein RCBO, die eingetragene Norm der Schutzeinrichtung ist aber nicht die eines RCBO. Möchten Sie den RCD aus dem Stromkreis entfernen?',
  csConfirmVersionLoad: 'Es gibt eine neue Version von Orvanta. Möchten Sie sie jetzt laden?',
  csConfirmSignatures: 'Möchten Sie Unterschriften zu diesem Bericht hinzufügen?',
  csConfirmSetDefaults:
    'Sie legen Vorgabewerte fest für: {0}. Mit OK bestätigen Sie, dass Sie jeden Punkt geprüft haben. Ergebnisse, die von den Vorgabewerten abweichen, werden geändert.',
  csConfirmOverWriteResults:
    'Möchten Sie das übernehmen: {0}? Die Prüfergebnisse hier ({1}) werden mit den dortigen ({0}) überschrieben.',
  csConfirmMoveToArchive:
    'Nur Benutzer mit der Rolle „Account Manager“ können einen Auftrag aus dem Archiv wiederherstellen. Möchten Sie diesen Auftrag archivieren?',
  csValues: 'Werte',
  csUnsetsoIT: 'Inspektionsplan',
  csUnsetlighting: 'Sicherheitsbeleuchtungsanlage',
  csUnsetFire: 'Brandmeldeanlage',
  csConfirmDeleteContacts:
    '<p>Sie können die Kontakte beim Abmelden von diesem Gerät entfernen. Bei der nächsten Anmeldung werden sie wieder heruntergeladen. Bis dahin sind sie offline nicht verfügbar.</p><p>Möchten Sie sie jetzt entfernen?</p>',
  csConfirmDeleteUser: 'Möchten Sie diesen Benutzer löschen?',
  csConfirmEditUsr:
    'Wenn Sie den Namen eines Benutzers ändern, ändert er sich auf allen seinen Berichten. Möchten Sie den Namen ändern?',
  csConfirmEditUsrEmail:
    'Wenn Sie die E-Mail-Adresse eines Benutzers ändern, ändert sich auch sein Benutzername: Er meldet sich dann mit der neuen Adresse an. Möchten Sie sie ändern?',
  csConfirmEditAccountHolderDetails: 'Möchten Sie die Angaben zum Kontoinhaber aktualisieren?',
  csConfirmEditAccountHolderTelDetails: 'Möchten Sie die Telefonnummer des Kontoinhabers aktualisieren?',
  csConfirmEditAccountHolderEmail: 'Möchten Sie die E-Mail-Adresse des Kontoinhabers aktualisieren?',
  csConfirmObservation: 'Feststellung',
  csConfirmDupContactAdd1: 'Adresse:',
  csConfirmDupContactTT: 'Firmenname:',
  csConfirmDupContactName: 'Name des Kontakts:',
  csConfirmArchiveTI: 'Möchten Sie dieses Prüfgerät stattdessen archivieren?',
  csConfirmDupContact: 'einen oder mehrere Kontakte mit diesen Angaben',
  csConfirmDupContact2: '<p>Möchten Sie diesen Kontakt trotzdem hinzufügen?</p>',
  csConfirmToggleGrouping:
    'Möchten Sie die Gruppen ausschalten ({0})? Jeder Benutzer sieht dann alle Einträge dieser Art in Ihrer Firma.',
  csConfirmLoseiOSData:
    'Die Änderungen, die noch nicht in die Cloud gesendet wurden, gehen verloren. Möchten Sie ohne Kopie fortfahren?',
}
