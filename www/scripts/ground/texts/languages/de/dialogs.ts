/*
 * German wording for dialog titles and headings, covering the language, logout, profile and
 * new-circuit dialogs.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Partial allows gaps in this section. The value of newCctTitleForBrd is a lowercase preposition,
 * not a title, so it reads correctly only with a noun after it.
 */
export const dialogs: Partial<Texts['dialogs']> = {
  changeLanguageTitle: 'Sprache ändern',
  confirmLogoutTitle: 'Abmelden',
  EditProfileTitleYourSig: 'Ihre Unterschrift',
  EditProfileTitleYourCompColo: 'Ihre Firmenfarbe',
  newCctTitle: 'Neuer Stromkreis',
  newCctTitleAddCct: 'Stromkreise hinzufügen',
  newCctTitleForBrd: 'für',
  EditProfileCurrentSig: 'Aktuelle Signatur',
  EditProfileHdrTitleYourCompColo: 'Unternehmensfarbe ändern',
  EditProfileHdrTitleYourCompLogo: 'Firmenlogo hochladen',
  EditProfileSaveSig: 'Als meine Signatur speichern',
}
