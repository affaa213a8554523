/*
 * Provides the Icelandic wording for confirmation dialogs: short titles, the questions themselves,
 * and small words meant to be dropped into those questions. Everything is a fixed string, so no
 * work happens here beyond creating the object. Where a question depends on the situation it
 * carries numbered slots such as {0}, and the code that shows the dialog has to supply the values.
 * Slot numbers, not their position in the sentence, tie a value to its place, which lets the
 * Icelandic word order differ from the order in which the values are passed.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Many questions put the inserted noun after 'þessu:' or 'þetta:' because Icelandic nouns inflect,
 * and the colon lets the noun keep its dictionary form. With {0} as 'athugasemd' and {1} as 'A1',
 * csDeleteConfirm reads 'Viltu eyða þessu: athugasemd „A1“?'. Keep the slot numbers when
 * rewording: csDeleteConfirmFrom shows {2} first, and csConfirmUpdateNoName uses {1} without {0}.
 * Lower-case entries such as csValues and csUnsetFire are fragments for the middle of a sentence.
 * csConfirmSetcircuitIR promises a limited change: going from 200 to 500, blank readings and those
 * still at 200 change, while 350 stays.
 */
export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Staðfesta eyðingu',
  csReplaceConfirmTitle: 'Staðfesta útskiptingu',
  csSaveConfirmTitle: 'Staðfesta vistun',
  csUpdateConfirmTitle: 'Staðfesta uppfærslu',
  csNotSavedConfirmTitle: 'Ekki hægt að vista án nettengingar',
  csDuplicateConfirmTitle: 'Staðfesta tvítekið heiti',
  csDuplicateArchiveTitle: 'Staðfesta geymslu',
  csSettingConfirmTitle: 'Staðfesta stillingu',
  csChangeConfirmTitle: 'Staðfesta breytingu',
  csResetConfirmTitle: 'Staðfesta endurstillingu',
  csOpenJobConfirmTitle: 'Staðfesta opnun verks',
  csDeleteContactConfirmTitle: 'Staðfesta',
  csConnectionExpiredConfirmTitle: 'Tenging útrunnin',
  csSignaturesConfirmTitle: 'Bæta við undirskriftum',
  csAreYouSureConfirmTitle: 'Ertu viss?',
  csCopyResultsConfirm: 'Staðfesta afritun niðurstaðna',
  csCopyResultsMsg:
    'Með því að velja Í lagi tekur þú ábyrgð á að athuga hvort afrituðu prófniðurstöðurnar séu réttar fyrir hverja straumrás.',
  csDeleteConfirm: 'Viltu eyða þessu: {0} „{1}“?',
  csDeleteConfirmGeneral: 'Viltu eyða þessu: {0}?',
  csDeleteConfirmboard: 'Viltu eyða þessu: {0} „{1}“ í töflunni „{2}“?',
  csDeleteConfirmboardSolar: 'Viltu eyða þessu: {0} „{1}“ í einingunni „{2}“?',
  csDeleteConfirmFrom: 'Viltu eyða þessu hér ({2}): {0} „{1}“?',
  csDeleteConfirmInUse: 'Enn í notkun: {0}, notað af: {1}. Viltu eyða því samt?',
  csConfirmDuplicate: 'Þetta er þegar til: {0} „{1}“. Viltu búa til annað {2}?',
  csConfirmDuplicateMultiple: 'Fyrir er {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Viltu setja einangrunarviðnám straumrása sem fyrir eru í þessari töflu á þetta gildi? Aðeins breytast mæligildi sem eru auð eða hafa enn fyrra gildi þessa reits.',
  csConfirmChange: 'Viltu breyta þessu: {0}?',
  csConfirmUpdate: 'Viltu uppfæra {0} ({1})?',
  csConfirmUpdateNoName: 'Viltu uppfæra þetta: {1}?',
  ChoiceHasOwnChecklist:
    'Annað val hefur eigin gátlista og ekki flytjast öll svörin sem þegar eru komin yfir á hann. Viltu breyta valinu?',
  csConfirmReset: 'Viltu endurstilla upplýsingarnar ({0}) á gildin ({1}) fyrir: {2}?',
  csConfirmUnset: 'Viltu fjarlægja allt þetta: {0} ({1})?',
  csConfirmChangeOutcome: 'Ef þú breytir þessu: {0}, er þetta fjarlægt: {1}. Viltu breyta því?',
  csConfirmRCDChange:
    'RCD-rofi þessarar straumrásar er RCBO, en staðall varnarbúnaðar hennar er ekki staðall RCBO-rofa. Viltu fjarlægja RCD-rofann af straumrásinni?',
  csConfirmVersionLoad: 'Ný útgáfa af Orvanta er tiltæk. Viltu hlaða henni inn núna?',
  csConfirmSignatures: 'Viltu bæta undirskriftum við þessa skýrslu?',
  csConfirmSetDefaults:
    'Þú ert að setja sjálfgildi fyrir: {0}. Með því að velja Í lagi staðfestir þú að þú hafir sannreynt hvert atriði. Niðurstöðum sem víkja frá sjálfgildunum verður breytt.',
  csConfirmOverWriteResults:
    'Viltu nota þetta: {0}? Skrifað verður yfir prófniðurstöðurnar hér ({1}) með niðurstöðum þess.',
  csConfirmMoveToArchive:
    'Aðeins notandi með hlutverkið Account Manager getur endurheimt verk úr geymslu. Viltu setja þetta verk í geymslu?',
  csValues: 'gildi',
  csUnsetsoIT: 'skoðunarlistinn',
  csUnsetlighting: 'neyðarlýsingarkerfið',
  csUnsetFire: 'brunaviðvörunarkerfið',
  csConfirmDeleteContacts:
    '<p>Þú getur fjarlægt tengiliðina úr þessu tæki þegar þú skráir þig út. Þeir eru sóttir aftur við næstu innskráningu, svo fram að því eru þeir ekki tiltækir án nettengingar.</p><p>Viltu fjarlægja þá núna?</p>',
  csConfirmDeleteUser: 'Viltu eyða þessum notanda?',
  csConfirmEditUsr: 'Ef nafni notanda er breytt breytist það á öllum skýrslum hans. Viltu breyta nafninu?',
  csConfirmEditUsrEmail:
    'Ef netfangi notanda er breytt breytist einnig notandanafnið: notandinn skráir sig inn með nýja netfanginu. Viltu breyta því?',
  csConfirmEditAccountHolderDetails: 'Viltu uppfæra upplýsingar um eiganda aðgangsins?',
  csConfirmEditAccountHolderTelDetails: 'Viltu uppfæra símanúmer eiganda aðgangsins?',
  csConfirmEditAccountHolderEmail: 'Viltu uppfæra netfang eiganda aðgangsins?',
  csConfirmObservation: 'athugasemd',
  csConfirmDupContactAdd1: 'Heimilisfang:',
  csConfirmDupContactTT: 'Firmaheiti:',
  csConfirmDupContactName: 'Nafn tengiliðar:',
  csConfirmArchiveTI: 'Viltu heldur setja þetta mælitæki í geymslu?',
  csConfirmDupContact: 'tengiliður eða tengiliðir með eftirfarandi',
  csConfirmDupContact2: '<p>Viltu samt bæta við þessum tengilið?</p>',
  csConfirmToggleGrouping:
    'Viltu slökkva á hópaskiptingu ({0})? Þá sjá allir notendur allt af þeirri gerð í fyrirtækinu þínu.',
  csConfirmLoseiOSData: 'Breytingarnar sem hafa ekki verið sendar í skýið glatast. Viltu halda áfram án afrits?',
}
