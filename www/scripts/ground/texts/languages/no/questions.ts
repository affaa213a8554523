/*
 * Words the Norwegian confirmations asked before something is deleted, replaced, reset, archived
 * or overwritten. Short titles head the dialogs, and the longer entries put the question, often
 * after a sentence on what agreeing will do. A few lower-case entries, such as 'verdier' and
 * 'kontrollskjemaet', are fragments meant to sit inside another sentence, so they take no capital
 * or full stop. Most questions are plain text, but csConfirmDeleteContacts and
 * csConfirmDupContact2 carry paragraph tags and need a place that shows HTML.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Slot numbers name a value, not its place in the sentence, so they must survive rewording. With
 * 'kurs', '3' and 'DB1', csDeleteConfirmboard reads 'Vil du slette kurs «3» på tavle «DB1»?'.
 * csConfirmUpdateNoName uses {1} without {0}, matching the numbering of csConfirmUpdate;
 * renumbering it would show the other value. csConfirmChangeOutcome and csConfirmToggleGrouping
 * repeat {0}, so each occurrence has to be filled. Where the kind of thing varies, wordings such
 * as 'dette: {0}' avoid an article that would have to agree with its gender. Several texts also
 * promise limits, as csConfirmSetcircuitIR does: only readings that are empty or still hold the
 * previous value change.
 */
export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Bekreft sletting',
  csReplaceConfirmTitle: 'Bekreft erstatning',
  csSaveConfirmTitle: 'Bekreft lagring',
  csUpdateConfirmTitle: 'Bekreft oppdatering',
  csNotSavedConfirmTitle: 'Kan ikke lagre offline',
  csDuplicateConfirmTitle: 'Bekreft dobbelt navn',
  csDuplicateArchiveTitle: 'Bekreft arkivering',
  csSettingConfirmTitle: 'Bekreft innstilling',
  csChangeConfirmTitle: 'Bekreft endring',
  csResetConfirmTitle: 'Bekreft tilbakestilling',
  csOpenJobConfirmTitle: 'Bekreft åpning av jobb',
  csDeleteContactConfirmTitle: 'Bekreft',
  csConnectionExpiredConfirmTitle: 'Forbindelsen er utløpt',
  csSignaturesConfirmTitle: 'Legg til signaturer',
  csAreYouSureConfirmTitle: 'Er du sikker?',
  csCopyResultsConfirm: 'Bekreft kopiering av resultater',
  csCopyResultsMsg:
    'Når du velger OK, tar du ansvar for å kontrollere at de kopierte testresultatene er riktige for hver kurs.',
  csDeleteConfirm: 'Vil du slette {0} «{1}»?',
  csDeleteConfirmGeneral: 'Vil du slette dette: {0}?',
  csDeleteConfirmboard: 'Vil du slette {0} «{1}» på tavle «{2}»?',
  csDeleteConfirmboardSolar: 'Vil du slette {0} «{1}» på enhet «{2}»?',
  csDeleteConfirmFrom: 'Vil du slette {0} «{1}» herfra ({2})?',
  csDeleteConfirmInUse: 'Denne {0} brukes av: {1}. Vil du slette den likevel?',
  csConfirmDuplicate: 'Finnes allerede: {0} «{1}». Vil du opprette en til {2}?',
  csConfirmDuplicateMultiple: 'Du har allerede {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Vil du sette isolasjonsresistansen for de eksisterende kursene i denne tavlen til denne verdien? Bare måleverdier som er tomme eller fortsatt har den forrige verdien i dette feltet, endres.',
  csConfirmChange: 'Vil du endre dette: {0}?',
  csConfirmUpdate: 'Vil du oppdatere {0} ({1})?',
  csConfirmUpdateNoName: 'Vil du oppdatere dette: {1}?',
  ChoiceHasOwnChecklist:
    'Et annet valg har sin egen sjekkliste, og ikke alle svar hittil følger med. Vil du endre valget?',
  csConfirmReset: 'Vil du tilbakestille detaljene ({0}) til verdiene ({1}) for {2}?',
  csConfirmUnset: 'Vil du fjerne alt dette: {0} ({1})?',
  csConfirmChangeOutcome: 'Når du endrer «{0}», fjernes dette: {1}. Vil du endre «{0}»?',
  csConfirmRCDChange:
    'Kursens RCD er en RCBO, men standarden for kursens vern er ikke standarden for en RCBO. Vil du fjerne RCD-en fra kursen?',
  csConfirmVersionLoad: 'En ny versjon av Orvanta er tilgjengelig. Vil du laste den inn nå?',
  csConfirmSignatures: 'Vil du legge til signaturer i denne rapporten?',
  csConfirmSetDefaults:
    'Du setter standardverdier for {0}. Når du velger OK, bekrefter du at du har verifisert hvert punkt. Resultater som er forskjellige fra standardverdiene, blir endret.',
  csConfirmOverWriteResults:
    'Vil du bruke dette: {0}? Testresultatene her ({1}) blir overskrevet med resultatene derfra.',
  csConfirmMoveToArchive:
    'Bare en bruker med rollen Account Manager kan gjenopprette en jobb fra arkivet. Vil du arkivere denne jobben?',
  csValues: 'verdier',
  csUnsetsoIT: 'kontrollskjemaet',
  csUnsetlighting: 'nødlysanlegget',
  csUnsetFire: 'brannalarmanlegget',
  csConfirmDeleteContacts:
    '<p>Du kan fjerne kontaktene fra denne enheten når du logger ut. De lastes ned igjen neste gang du logger inn, så fram til da er de ikke tilgjengelige offline.</p><p>Vil du fjerne dem nå?</p>',
  csConfirmDeleteUser: 'Vil du slette denne brukeren?',
  csConfirmEditUsr: 'Når du endrer en brukers navn, endres det på alle brukerens rapporter. Vil du endre navnet?',
  csConfirmEditUsrEmail:
    'Når du endrer en brukers e-postadresse, endres også brukernavnet: Brukeren logger inn med den nye adressen. Vil du endre den?',
  csConfirmEditAccountHolderDetails: 'Vil du oppdatere opplysningene om kontoeieren?',
  csConfirmEditAccountHolderTelDetails: 'Vil du oppdatere kontoeierens telefonnummer?',
  csConfirmEditAccountHolderEmail: 'Vil du oppdatere kontoeierens e-postadresse?',
  csConfirmObservation: 'observasjon',
  csConfirmDupContactAdd1: 'Adresse:',
  csConfirmDupContactTT: 'Firma:',
  csConfirmDupContactName: 'Kontaktnavn:',
  csConfirmArchiveTI: 'Vil du arkivere dette måleinstrumentet i stedet?',
  csConfirmDupContact: 'én eller flere kontakter med følgende',
  csConfirmDupContact2: '<p>Vil du fortsatt legge til denne kontakten?</p>',
  csConfirmToggleGrouping:
    'Vil du slå av gruppering for {0}? Alle brukere ser da alt av denne typen i firmaet ditt ({0}).',
  csConfirmLoseiOSData: 'Endringene som ikke er sendt til skyen, går tapt. Vil du fortsette uten en kopi?',
}
