/*
 * Provides German labels for common buttons, headings and notices on the app's screens, as plain
 * strings without placeholders.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Partial allows keys to be left out without a type error. Inspection reads „Auftrag“ here but
 * „Inspektion“ in printed-only.ts, so the same key can't be copied between the two. Five notices,
 * among them MultipleTabWarn and NoNews, are repeated word for word in shell.ts and need the same
 * edit there.
 */
export const screens: Partial<Texts['screens']> = {
  Language: 'Sprache',
  Actions: 'Aktionen',
  Delete: 'Löschen',
  Copy: 'Kopieren',
  Open: 'Öffnen',
  OpenJob: 'Auftrag öffnen',
  Archive: 'Archivieren',
  Restore: 'Wiederherstellen',
  Reports: 'Berichte',
  ShowAll: 'Alle anzeigen',
  ShowMore: 'Mehr anzeigen',
  ShowLess: 'Weniger anzeigen',
  Loading: 'Wird geladen ...',
  LogOut: 'Abmelden',
  NoNews: 'Zurzeit gibt es nichts Neues.',
  VersionOnDevice: 'Version auf diesem Gerät:',
  MultipleTabWarn:
    'Orvanta ist noch in einem anderen Tab geöffnet. Bitte schließen Sie den anderen Tab: Änderungen in zwei Tabs können einander überschreiben.',
  CookiesAndDataCollec: 'Cookies und Datenerfassung',
  PWeStoreSomeDataInYo:
    'Wir speichern einige Daten in Ihrem Browser, damit Sie offline arbeiten können und angemeldet bleiben. Außerdem erfassen wir, wie Orvanta genutzt wird, um Fehler zu finden und zu beheben.',
  JobName: 'Auftragsbezeichnung',
  NewBoard: 'Neuer Verteiler',
  Constructor: 'Errichter',
  NotApplicable: 'Nicht anwendbar',
  SynchronisingData: 'Ihre Daten werden in der Cloud gesichert ...',
  Inspection: 'Auftrag',
  Test: 'Prüfung',
  InspectionChecklist_2: 'Checkliste für die Inspektion',
}
