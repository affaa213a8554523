/*
 * Holds the Icelandic texts for jobs kept on the device or in files: warnings about changes not
 * yet in the cloud, choices between a file and the cloud copy, and the app's file management
 * screen. The values are strings with numbered slots for job names, file names, dates and times,
 * filled by the code that shows them. Two messages are template strings so that the support link
 * can be spliced in when the module loads. Their {0} has no dollar sign in front, so it survives
 * that step as ordinary text and is still there to be filled later.
 */
import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

/**
 * The sOK, sPD and siOS prefixes mark three variants of five situations: changing user, changing
 * job, closing, creating and opening offline. sOK offers a text file, sPD says the job is not
 * fully downloaded so no file is possible and OK loses the changes, and siOS says the browser
 * cannot save files. Slot meanings vary by key: csSavedJobListHeader has the job in {0} and the
 * file in {1}, csOfflineSavedJobDoNotOpen the reverse. sOKMsgCloseJobNS uses {1} and {2} for date
 * and time. Trailing spaces, as in ClearLocalDataNotSent, let a question follow directly, so keep
 * them.
 */
export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Gögn ekki fjarlægð',
  alertMsgCloseJobOfflineLogout:
    'Þú ert án nettengingar og í þessu tæki eru breytingar sem hafa ekki verið sendar í skýið. Útskráningin fer fram en gögnin þín verða áfram í þessu tæki.',
  csFileLoadAnyMessage: 'Veldu verkskrána sem þú vilt opna.',
  JobFileNotWritten:
    'Ekki tókst að vista verkið sem skrá, svo það er áfram opið. Losaðu um rými í þessu tæki og reyndu svo aftur.',
  JobToSaveFirst: 'Þú getur ekki haldið áfram fyrr en verkið „{0}“ hefur verið vistað sem skrá.',
  JobLeftUnsent:
    'Í þessu tæki eru breytingar á verkinu „{0}“ sem hafa ekki enn borist í skýið. Opnaðu verkið til að senda þær og reyndu svo aftur.',
  JobNotSent:
    'Sumar breytingar á verkinu „{0}“ hafa ekki borist í skýið. Þær eru öruggar í þessu tæki. Athugaðu nettenginguna og reyndu svo aftur.',
  KeptWhileWorkedOn: 'Eyðing „{0}“ var afturkölluð því að einhver gerði breytingar á meðan.',
  ChangesUndone: 'Sumar breytingar á „{0}“ voru afturkallaðar því að þú hefur ekki heimild til að gera þær.',
  JobNotShared:
    'Verkinu „{0}“ er ekki lengur deilt með notendahópunum þínum. Ef þú þarft enn á því að halda skaltu leita til umsjónarmanns aðgangsins.',
  JobNotRemoved:
    'Ekki tókst að fjarlægja síðasta verkið úr þessu tæki. Lokaðu öllum öðrum Orvanta-síðum og reyndu svo aftur.',
  csOfflineJobButtonCurrent: 'Í þessu tæki',
  csOfflineJobMsg:
    'Þú vinnur án nettengingar. Þú getur haldið áfram með opna verkið, stofnað verk eða opnað verk sem þú hefur vistað sem textaskrá.',
  csOfflineJobMsgCordova: 'Þú vinnur án nettengingar. Þú getur opnað verkin sem eru vistuð í þessu tæki.',
  csOfflineJobTitle: 'Opna vistað verk',
  csOpenSavedJobMenu: 'Opna verk úr skrá',
  SaveJobToFile: 'Vista opið verk í skrá',
  ClearLocalData: 'Hreinsa þetta tæki',
  ClearLocalDataQuestion:
    'Breytingarnar þínar eru sendar í skýið. Síðan eru öll Orvanta-gögn fjarlægð úr þessu tæki og þú skráir þig inn aftur. Viltu halda áfram?',
  ClearLocalDataNotSent: 'Ekki tókst að senda breytingarnar þínar í skýið, svo ekkert var fjarlægt. ',
  ClearLocalDataOfferFile: 'Viltu vista opna verkið sem skrá?',
  csOfflineSavedJobListHeader: 'Verkið „{0}“ var stofnað án nettengingar og vistað í skránni „{1}“. ',
  csOfflineSavedJobChoice: 'Viltu opna það úr þeirri skrá?',
  csOfflineSavedJobDoNotOpen:
    'Gögnin í skránni „{0}“ hafa þegar verið send í skýið. Opnaðu heldur verkið „{1}“ úr verkalistanum.',
  csSavedJobListHeader: 'Í skránni „{1}“ eru breytingar á verkinu „{0}“ sem hafa ekki verið sendar í skýið. ',
  csSavedJobChoice:
    'Viltu opna skrána í tækinu eða eintakið í skýinu? Ef þú opnar eintakið í skýinu fylgja breytingarnar í skránni ekki með.',
  OtherFileChoice: 'Skráin sem þú valdir inniheldur þær ekki. Viltu opna hana samt?',
  FileMayBeSent:
    'Breytingarnar í þessari skrá verksins „{0}“ voru vistaðar {1} kl. {2} og hafa hugsanlega borist í skýið síðan. Ef þú opnar hana koma þær í stað nýrri gilda þar. Viltu opna hana samt?',
  csSavedJobChoiceOffline:
    'Til er nýrri skrá fyrir þetta verk: „{0}“. Skráin sem þú valdir var vistuð {1} kl. {2}. Viltu opna hana samt?',
  sOKMsgChangeUserNS:
    'Í verkinu „{0}“ eru breytingar sem hafa ekki verið sendar í skýið. Viltu vista það sem textaskrá áður en skipt er um notanda?',
  sPDMsgChangeUserNS:
    'Í verkinu „{0}“ eru breytingar sem hafa ekki verið sendar í skýið, og ekki er hægt að vista það sem skrá því það hefur ekki verið sótt að fullu. Veldu Í lagi til að skipta um notanda og glata þessum breytingum, eða Hætta við til að halda þeim.',
  siOSMsgChangeUserNS:
    'Í verkinu „{0}“ eru breytingar sem hafa ekki verið sendar í skýið, og þessi vafri getur ekki vistað skrár. Viltu skipta um notanda án afrits?',
  sOKMsgChangeJobNS: 'Ekki tókst að vista verkið „{0}“ í skýið. Viltu vista það sem textaskrá áður en þú opnar „{1}“?',
  sPDMsgChangeJobNS:
    'Ekki tókst að vista verkið „{0}“ í skýið eða sem skrá, því það hefur ekki verið sótt að fullu. Veldu Í lagi til að opna „{1}“ og glata óvistuðu breytingunum, eða Hætta við til að vera áfram í þessu verki.',
  siOSMsgChangeJobNS:
    'Ekki tókst að vista verkið „{0}“ í skýið, og þessi vafri getur ekki vistað skrár. Viltu opna „{1}“ án afrits af breytingunum þínum?',
  sOKMsgCloseJobNS:
    'Ekki tókst að vista verkið „{0}“ í skýið. Því var síðast breytt {1} kl. {2}. Viltu vista það sem textaskrá áður en þú lokar því?',
  sPDMsgCloseJobNS:
    'Ekki tókst að vista verkið „{0}“ í skýið eða sem skrá, því það hefur ekki verið sótt að fullu. Veldu Í lagi til að loka því og glata óvistuðu breytingunum, eða Hætta við til að hafa það áfram opið.',
  siOSMsgCloseJobNS:
    'Ekki tókst að vista verkið „{0}“ í skýið, og þessi vafri getur ekki vistað skrár. Viltu loka því án afrits af breytingunum þínum?',
  sOKMsgNewJob:
    'Þú vinnur án nettengingar. Viltu vista verkið „{0}“ sem textaskrá áður en þú stofnar „{1}“? Þú getur opnað skrána aftur síðar.',
  sPDMsgNewJob:
    'Þú vinnur án nettengingar, og ekki er hægt að vista verkið „{0}“ sem skrá því það hefur ekki verið sótt að fullu. Veldu Í lagi til að stofna „{1}“ og glata óvistuðu breytingunum, eða Hætta við til að vera áfram í þessu verki.',
  siOSMsgNewJob:
    'Þú vinnur án nettengingar, og þessi vafri getur ekki vistað skrár. Viltu stofna „{1}“ án afrits af breytingum þínum á „{0}“?',
  sOKMsgOfflineJob: 'Þú vinnur án nettengingar. Viltu vista verkið „{0}“ sem textaskrá áður en þú opnar annað?',
  sPDMsgOfflineJob:
    'Þú vinnur án nettengingar, og ekki er hægt að vista verkið „{0}“ sem skrá því það hefur ekki verið sótt að fullu. Veldu Í lagi til að opna annað verk og glata óvistuðu breytingunum, eða Hætta við til að vera áfram í þessu verki.',
  siOSMsgOfflineJob:
    'Þú vinnur án nettengingar, og þessi vafri getur ekki vistað skrár. Viltu opna annað verk án afrits af breytingum þínum á „{0}“?',
  cordovaFileSection: 'Umsjón skráageymslu í appinu',
  cordovaFileSectionLabel: 'Verkskrár í þessu tæki',
  cordovaAppFileOpenJobAlertNotSynced:
    'Ath.: þú verður að opna verk með nettengingu til að samstilla gögn þess við skýið.',
  cordovaFileListTableHeaders_1: 'Heiti verks',
  cordovaFileListTableHeaders_2: 'Heiti skrár',
  cordovaFileListTableHeaders_3: 'Stærð (KB)',
  cordovaFileListTableHeaders_4: 'Breytt',
  cordovaFileListTableHeaders_5: 'Öll gögn samstillt við skýið',
  cordovaFileListTableHeaders_6: 'Eyða',
  cordovaAppFileListCurrentOpenJob: 'Verk sem er opið núna',
  cordovaFileListNone: 'Engar verkskrár eru í þessu tæki.',
  cordovaTotalFileSize: 'Heildarstærð:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Öryggisafrita allt í skýið',
  cordovaFilesDelete: 'Eyða völdum',
  cordovaFilesDeleteConfirmTitle: 'Staðfesta eyðingu skráa',
  cordovaFilesDeleteConfirm: 'Viltu örugglega eyða völdum skrám? Fyrst er tekið öryggisafrit af þeim í skýið.',
  cordovaFileDeleteNoneSelectedError: 'Engin skrá valin.',
  cordovaFileDeleteFileDoesNotExistErr: 'Ekki hægt að eyða. Skráin er ekki til',
  cordovaFileDeleteError: 'Villa við að eyða skrá.',
  cordovaFileDeleteSuccess: 'Skrá eytt.',
  cordovaFilesDeleteError1: 'Villa kom upp þegar skrám var eytt úr þessu tæki. Reyndu aftur.',
  cordovaFilesDeleteError2:
    'Þú þarft nettengingu til að eyða skrám úr tækinu þínu - ekki er hægt að taka öryggisafrit í skýið. Athugaðu nettenginguna og reyndu aftur.',
  cordovaFileUploadStarted: 'Öryggisafritun skráa hafin.',
  cordovaAllFilesUploadedToCloud:
    'Öryggisafrit skránna hafa verið afrituð í skýið. Athugaðu að þú þarft samt að opna hvert verk með gögnum sem hafa ekki enn verið samstillt.',
  cordovaAppAllFilesUploadFail: 'Þú þarft nettengingu til að hlaða skrám upp í skýið.',
  cordovaViewFileModal1: 'Heiti skrár: {0}',
  cordovaViewFileModal2Emailfile: 'Senda afrit af þessari skrá í tölvupósti',
  cordovaAppFileCannotOpenEmailClient: 'Þú ert ekki með hentugt tölvupóstforrit uppsett.',
  cordovaAppFileOpenJobWarn: 'Ef þú opnar þetta verk lokast núverandi verk, {0}. Breytingar verða vistaðar í skýið.',
  cordovaAppFileOpenJobError:
    'Ekki er hægt að opna nýtt verk því vandi kom upp við að vista núverandi verk í skýið. Athugaðu nettenginguna og reyndu aftur.',
  cordovaAppFileListCannotOpenInspection3: 'Ekki er hægt að opna verkið úr þessari skrá því það er þegar opið hjá þér.',
  cordovaAppFileListCannotOpenInspection: `Gögnin í þessari skrá hafa þegar verið send í skýið, og til er nýrri útgáfa af verkinu „{0}“. Opnaðu það úr verkalistanum. Ef þú þarft aðstoð skaltu skrifa á ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Gögnin í þessari skrá hafa þegar verið send í skýið, og nýrri skrá, „{0}“, er í geymslu. Ef þú þarft aðstoð skaltu skrifa á ${supportLink}`,
}
