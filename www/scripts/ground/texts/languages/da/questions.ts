/*
 * Holds the Danish text of confirmation dialogs: short titles, the questions that go with them,
 * and small fragments meant to sit inside a larger text. The object is plain data checked against
 * the questions section of Texts, so a key has to match that type while its value can be reworded
 * freely. What must survive rewording is the set of numbered marks, because a mark stands for an
 * argument by position and not by its place in the sentence. Many questions put the inserted term
 * after a colon or in brackets, as in "Vil du ændre dette: {0}?", which spares the sentence from
 * agreeing with the gender or number of that term.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Marks may repeat or skip numbers. csConfirmOverWriteResults uses {0} twice: with "Tavle A" and
 * "Tavle B" it asks about using Tavle A, then says the results in Tavle B are overwritten by those
 * from Tavle A. csConfirmUpdateNoName has {1} but no {0}, matching the positions in
 * csConfirmUpdate, so renumbering it would show the wrong argument. Lowercase values such as
 * csValues, csUnsetFire and csConfirmObservation are fragments, not sentences, and need no capital
 * or full stop. The two contact texts with paragraph tags need a display that renders HTML.
 * csConfirmSetcircuitIR states a limit: if the field went from 200 to 500, a reading of 350 stays.
 */
export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Bekræft sletning',
  csReplaceConfirmTitle: 'Bekræft erstatning',
  csSaveConfirmTitle: 'Bekræft lagring',
  csUpdateConfirmTitle: 'Bekræft opdatering',
  csNotSavedConfirmTitle: 'Kan ikke gemme offline',
  csDuplicateConfirmTitle: 'Bekræft gentaget navn',
  csDuplicateArchiveTitle: 'Bekræft arkivering',
  csSettingConfirmTitle: 'Bekræft indstilling',
  csChangeConfirmTitle: 'Bekræft ændring',
  csResetConfirmTitle: 'Bekræft nulstilling',
  csOpenJobConfirmTitle: 'Bekræft åbning af job',
  csDeleteContactConfirmTitle: 'Bekræft',
  csConnectionExpiredConfirmTitle: 'Forbindelsen er udløbet',
  csSignaturesConfirmTitle: 'Tilføj underskrifter',
  csAreYouSureConfirmTitle: 'Er du sikker?',
  csCopyResultsConfirm: 'Bekræft kopiering af resultater',
  csCopyResultsMsg:
    'Ved at vælge OK påtager du dig ansvaret for at kontrollere, at de kopierede testresultater er korrekte for hver strømkreds.',
  csDeleteConfirm: "Vil du slette {0} '{1}'?",
  csDeleteConfirmGeneral: 'Vil du slette dette: {0}?',
  csDeleteConfirmboard: "Vil du slette {0} '{1}' på tavlen '{2}'?",
  csDeleteConfirmboardSolar: "Vil du slette {0} '{1}' på enheden '{2}'?",
  csDeleteConfirmFrom: "Vil du slette {0} '{1}' her ({2})?",
  csDeleteConfirmInUse: '{0} bruges af: {1}. Vil du slette alligevel?',
  csConfirmDuplicate: "Der findes allerede {0} '{1}'. Vil du oprette endnu et element {2}?",
  csConfirmDuplicateMultiple: 'Der findes allerede {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Vil du sætte isolationsmodstanden for de eksisterende strømkredse i denne tavle til denne værdi? Kun aflæsninger, der er tomme eller stadig har dette felts tidligere værdi, ændres.',
  csConfirmChange: 'Vil du ændre dette: {0}?',
  csConfirmUpdate: 'Vil du opdatere {0} i {1}?',
  csConfirmUpdateNoName: 'Vil du opdatere {1}?',
  ChoiceHasOwnChecklist:
    'Et andet valg har sin egen tjekliste, og ikke alle hidtidige svar følger med. Vil du ændre valget?',
  csConfirmReset: 'Vil du nulstille detaljerne ({0}) til værdierne ({1}) for {2}?',
  csConfirmUnset: 'Vil du fjerne alle angivelser: {0} ({1})?',
  csConfirmChangeOutcome: 'Hvis du ændrer dette ({0}), fjernes den nuværende angivelse: {1}. Vil du fortsætte?',
  csConfirmRCDChange:
    "Strømkredsens RCD er en RCBO, men standarden for dens beskyttelsesudstyr er ikke en RCBO-standard. Vil du fjerne RCD'en fra strømkredsen?",
  csConfirmVersionLoad: 'Der er en ny version af Orvanta. Vil du indlæse den nu?',
  csConfirmSignatures: 'Vil du tilføje underskrifter til denne rapport?',
  csConfirmSetDefaults:
    'Du fastsætter standardværdier for: {0}. Ved at vælge OK bekræfter du, at du har verificeret hvert punkt. Resultater, der afviger fra standardværdierne, bliver ændret.',
  csConfirmOverWriteResults:
    'Vil du bruge dette: {0}? Testresultaterne her ({1}) overskrives med resultaterne derfra ({0}).',
  csConfirmMoveToArchive:
    'Kun en bruger med rollen Account Manager kan gendanne et job fra arkivet. Vil du arkivere dette job?',
  csValues: 'værdier',
  csUnsetsoIT: 'eftersynsplanen',
  csUnsetlighting: 'nødbelysningsanlægget',
  csUnsetFire: 'brandalarmanlægget',
  csConfirmDeleteContacts:
    '<p>Du kan fjerne kontakterne fra denne enhed, når du logger ud. De hentes igen, næste gang du logger ind, så indtil da er de ikke tilgængelige offline.</p><p>Vil du fjerne dem nu?</p>',
  csConfirmDeleteUser: 'Vil du slette denne bruger?',
  csConfirmEditUsr: 'Hvis du ændrer en brugers navn, ændres det på alle brugerens rapporter. Vil du ændre navnet?',
  csConfirmEditUsrEmail:
    'Hvis du ændrer en brugers e-mailadresse, ændres også brugernavnet: brugeren skal logge ind med den nye adresse. Vil du ændre den?',
  csConfirmEditAccountHolderDetails: 'Vil du opdatere kontoejerens oplysninger?',
  csConfirmEditAccountHolderTelDetails: 'Vil du opdatere kontoejerens telefonnummer?',
  csConfirmEditAccountHolderEmail: 'Vil du opdatere kontoejerens e-mailadresse?',
  csConfirmObservation: 'observation',
  csConfirmDupContactAdd1: 'Adresse:',
  csConfirmDupContactTT: 'Firmanavn:',
  csConfirmDupContactName: 'Kontaktnavn:',
  csConfirmArchiveTI: 'Vil du arkivere dette testinstrument i stedet?',
  csConfirmDupContact: 'en eller flere kontakter med følgende oplysninger',
  csConfirmDupContact2: '<p>Vil du stadig tilføje denne kontakt?</p>',
  csConfirmToggleGrouping:
    'Vil du slå gruppering fra ({0})? Alle brugere kan så se alle firmaets elementer af denne type ({0}).',
  csConfirmLoseiOSData: 'De ændringer, der ikke er sendt til skyen, går tabt. Vil du fortsætte uden en kopi?',
}
