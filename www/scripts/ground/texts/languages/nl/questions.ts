/*
 * Supplies the Dutch wording for confirmation dialogs: short titles, the questions themselves, and
 * small fragments such as 'bevinding' or 'de inspectielijst' that are worded to fit inside a
 * longer sentence. Questions about a particular item have numbered slots, which the caller fills
 * in the order the chosen sentence expects. A few entries contain paragraph tags and so need a
 * place that renders HTML, while the rest are plain text.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Many slots stand after a colon or in brackets, so an inserted name needs no matching article:
 * csConfirmUnset with 'de inspectielijst' and 'DB1' reads "Wilt u alle gegevens verwijderen: de
 * inspectielijst (DB1)?". csConfirmUpdateNoName uses only {1}, the same position as in
 * csConfirmUpdate, so the name still has to occupy {0}. csConfirmChangeOutcome repeats {0}, so
 * every occurrence must be replaced. Some questions promise an effect, such as
 * csConfirmSetcircuitIR, which says only empty readings or those still equal to the field's
 * previous value change; wording and behaviour have to be altered together.
 */
export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Verwijderen bevestigen',
  csReplaceConfirmTitle: 'Vervangen bevestigen',
  csSaveConfirmTitle: 'Opslaan bevestigen',
  csUpdateConfirmTitle: 'Bijwerken bevestigen',
  csNotSavedConfirmTitle: 'Offline opslaan niet mogelijk',
  csDuplicateConfirmTitle: 'Dubbele naam bevestigen',
  csDuplicateArchiveTitle: 'Archiveren bevestigen',
  csSettingConfirmTitle: 'Instelling bevestigen',
  csChangeConfirmTitle: 'Wijziging bevestigen',
  csResetConfirmTitle: 'Terugzetten bevestigen',
  csOpenJobConfirmTitle: 'Opdracht openen bevestigen',
  csDeleteContactConfirmTitle: 'Bevestigen',
  csConnectionExpiredConfirmTitle: 'Verbinding verlopen',
  csSignaturesConfirmTitle: 'Handtekeningen toevoegen',
  csAreYouSureConfirmTitle: 'Weet u het zeker?',
  csCopyResultsConfirm: 'Resultaten kopiëren bevestigen',
  csCopyResultsMsg:
    'Met ‘OK’ neemt u de verantwoordelijkheid op u om te controleren of de gekopieerde meetresultaten voor elke groep juist zijn.',
  csDeleteConfirm: 'Wilt u {0} ‘{1}’ verwijderen?',
  csDeleteConfirmGeneral: 'Wilt u dit verwijderen: {0}?',
  csDeleteConfirmboard: 'Wilt u {0} ‘{1}’ in verdeler ‘{2}’ verwijderen?',
  csDeleteConfirmboardSolar: 'Wilt u {0} ‘{1}’ in eenheid ‘{2}’ verwijderen?',
  csDeleteConfirmFrom: 'Wilt u {0} ‘{1}’ hier verwijderen ({2})?',
  csDeleteConfirmInUse: '{0} is nog in gebruik bij: {1}. Wilt u toch verwijderen?',
  csConfirmDuplicate: 'U hebt al {0} ‘{1}’. Wilt u er nog een {2} aanmaken?',
  csConfirmDuplicateMultiple: 'U hebt al {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Wilt u de isolatieweerstand van de bestaande groepen in deze verdeler op deze waarde instellen? Alleen meetwaarden die leeg zijn of nog de vorige waarde van dit veld hebben, veranderen.',
  csConfirmChange: 'Wilt u dit wijzigen: {0}?',
  csConfirmUpdate: 'Wilt u {0} in de {1} bijwerken?',
  csConfirmUpdateNoName: 'Wilt u de {1} bijwerken?',
  ChoiceHasOwnChecklist:
    'Een andere keuze heeft een eigen checklist, waar niet alle antwoorden tot nu toe naar overgaan. Wilt u de keuze wijzigen?',
  csConfirmReset: 'Wilt u de gegevens ({0}) terugzetten naar de waarden ({1}) van {2}?',
  csConfirmUnset: 'Wilt u alle gegevens verwijderen: {0} ({1})?',
  csConfirmChangeOutcome: 'Als u de {0} wijzigt, wordt dit verwijderd: {1}. Wilt u de {0} wijzigen?',
  csConfirmRCDChange:
    'De aardlekbeveiliging van deze groep is een aardlekautomaat, maar de norm van het beveiligingstoestel is niet die van een aardlekautomaat. Wilt u de aardlekbeveiliging bij de groep weghalen?',
  csConfirmVersionLoad: 'Er is een nieuwe versie van Orvanta beschikbaar. Wilt u die nu laden?',
  csConfirmSignatures: 'Wilt u handtekeningen aan dit rapport toevoegen?',
  csConfirmSetDefaults:
    'U stelt de standaardwaarden in voor: {0}. Met ‘OK’ bevestigt u dat u elk punt hebt gecontroleerd. Resultaten die van de standaardwaarden afwijken, worden gewijzigd.',
  csConfirmOverWriteResults: 'Wilt u dit gebruiken: {0}? De meetresultaten hier ({1}) worden daarmee overschreven.',
  csConfirmMoveToArchive:
    'Alleen een gebruiker met de rol ‘Account Manager’ kan een opdracht uit het archief terugzetten. Wilt u deze opdracht archiveren?',
  csValues: 'waarden',
  csUnsetsoIT: 'de inspectielijst',
  csUnsetlighting: 'de noodverlichtingsinstallatie',
  csUnsetFire: 'de brandmeldinstallatie',
  csConfirmDeleteContacts:
    '<p>U kunt de contacten van dit apparaat verwijderen wanneer u zich afmeldt. Ze worden opnieuw gedownload wanneer u zich weer aanmeldt. Tot die tijd zijn ze offline niet beschikbaar.</p><p>Wilt u ze nu verwijderen?</p>',
  csConfirmDeleteUser: 'Wilt u deze gebruiker verwijderen?',
  csConfirmEditUsr:
    'Als u de naam van een gebruiker wijzigt, verandert die op alle rapporten van die gebruiker. Wilt u de naam wijzigen?',
  csConfirmEditUsrEmail:
    'Als u het e-mailadres van een gebruiker wijzigt, verandert ook de gebruikersnaam: de gebruiker meldt zich dan met het nieuwe adres aan. Wilt u het wijzigen?',
  csConfirmEditAccountHolderDetails: 'Wilt u de gegevens van de accounteigenaar bijwerken?',
  csConfirmEditAccountHolderTelDetails: 'Wilt u het telefoonnummer van de accounteigenaar bijwerken?',
  csConfirmEditAccountHolderEmail: 'Wilt u het e-mailadres van de accounteigenaar bijwerken?',
  csConfirmObservation: 'bevinding',
  csConfirmDupContactAdd1: 'Adres:',
  csConfirmDupContactTT: 'Handelsnaam:',
  csConfirmDupContactName: 'Naam van het contact:',
  csConfirmArchiveTI: 'Wilt u dit meetinstrument in plaats daarvan archiveren?',
  csConfirmDupContact: 'een of meer contacten met deze gegevens',
  csConfirmDupContact2: '<p>Wilt u dit contact toch toevoegen?</p>',
  csConfirmToggleGrouping:
    'Wilt u het groeperen uitschakelen ({0})? Elke gebruiker ziet dan alles van deze soort in uw bedrijf.',
  csConfirmLoseiOSData:
    'De wijzigingen die niet naar de cloud zijn verzonden, gaan verloren. Wilt u doorgaan zonder kopie?',
}
