/*
 * Gives the German wording around previewing and printing reports: why a report can't be made or
 * shown, what the user can do about it, and the simple certificate printed from the device itself.
 * Many messages name a cause and then the next step, such as checking the connection or opening
 * the job first.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Some messages quote labels that must match the screen word for word: OpenJobForCertificate sends
 * the user to „Von diesem Gerät drucken“, which is the text of PrintFromDevice, so rename both
 * together. MadeOnDevice has the only placeholder, and its "Am {0}" needs a value that starts with
 * a date.
 */
export const reports: Texts['reports'] = {
  ShowOptions: 'Optionen anzeigen',
  JobHasNoReport: 'Für diese Auftragsart gibt es keinen Bericht.',
  ReportNotSent:
    'Der Bericht wurde nicht erstellt, weil einige Ihrer Änderungen die Cloud nicht erreicht haben. Sie sind auf diesem Gerät sicher. Prüfen Sie Ihre Verbindung und versuchen Sie es dann erneut.',
  OpenJobBeforeReport:
    'Auf diesem Gerät gibt es Änderungen an diesem Auftrag, die die Cloud noch nicht erreicht haben. Öffnen Sie den Auftrag, um sie zu senden, und öffnen Sie die Berichtsvorschau dann von dort.',
  NoBoardToPrint:
    'Es gibt keinen Verteiler zum Drucken. Ein Verteiler wird gedruckt, sobald seine Angaben unter „Versorgt aus“ ausgefüllt sind.',
  NoSupplyToPrint: 'Es gibt keine Einspeisung zum Drucken. Fügen Sie unter „Einspeisung und Erdung“ eine hinzu.',
  NoPDFInPage:
    'Dieser Browser kann PDF-Dateien nicht in der Seite anzeigen. Laden Sie den Bericht über die Schaltfläche „Berichte“ oben auf der Seite herunter.',
  RightClickOnPDF: 'Klicken Sie mit der rechten Maustaste auf das PDF, um es zu speichern oder zu drucken',
  ReportIncomplete:
    'Dieser Bericht ist unvollständig. Geben Sie ihn nicht weiter: Schließen Sie diese Meldung und erstellen Sie ihn neu.',
  ViewIncompleteReport: 'Unvollständigen Bericht ansehen',
  PrintTestGroups: 'Vorschau der Liste der Prüfgruppen',
  PrintFromDevice: 'Von diesem Gerät drucken',
  PrintFromDeviceHint: 'Braucht keine Verbindung: ein einfaches Zertifikat, das von Hand unterschrieben wird.',
  MadeOnDevice: 'Am {0} aus den Daten auf dem Gerät des Prüfers erstellt.',
  CertificateItem: 'Prüfpunkt',
  NoCertificate: 'Es gibt kein Zertifikat zum Anzeigen',
  OpenJobForCertificate:
    'Öffnen Sie den Auftrag, gehen Sie zu „Berichtsvorschau“ und wählen Sie „Von diesem Gerät drucken“.',
  JobNotWholeOnDevice:
    'Der Auftrag konnte auf diesem Gerät nicht vollständig gelesen werden. Öffnen Sie ihn, während Sie online sind, und versuchen Sie es dann erneut.',
}
