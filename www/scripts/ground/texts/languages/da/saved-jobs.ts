/*
 * Provides the Danish wording for keeping, opening and clearing jobs on a device, and for warning
 * when work has not reached the cloud. The largest group covers leaving a job with unsaved
 * changes, where the wording depends on whether a copy can still be written to a file. Another
 * group serves the app's own file store, with its table headings, backup and deletion messages.
 * Two texts embed supportLink, which is read once when the module loads, while their {0} marks
 * remain as plain text to be filled later. Both kinds of insertion can share a string because a
 * template literal only replaces parts that begin with a dollar sign.
 */
import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

/**
 * Keys starting sOK, sPD and siOS are three answers to one situation: the job can be saved as a
 * text file, it cannot because it is not fully downloaded, or the browser cannot save files. The
 * sPD texts explain what OK and Annuller do, so those words must match the buttons. Mark meanings
 * shift between situations: {1} is the next job in the ChangeJob and NewJob texts, but the date in
 * sOKMsgCloseJobNS, with {2} the time. ClearLocalDataNotSent and the two ListHeader texts for
 * saved jobs end in a space so that another sentence can follow directly; trimming it would run
 * the two together.
 */
export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Data ikke fjernet',
  alertMsgCloseJobOfflineLogout:
    'Du er offline, og denne enhed indeholder ændringer, som ikke er sendt til skyen. Du bliver logget ud, men dine data bliver på denne enhed.',
  csFileLoadAnyMessage: 'Vælg den jobfil, du vil åbne.',
  JobFileNotWritten:
    'Jobbet kunne ikke gemmes som fil, så det forbliver åbent. Frigør plads på denne enhed, og prøv igen.',
  JobToSaveFirst: "Du kan først fortsætte, når jobbet '{0}' er gemt som fil.",
  JobLeftUnsent:
    "Denne enhed indeholder ændringer til jobbet '{0}', som endnu ikke er nået frem til skyen. Åbn jobbet for at sende dem, og prøv igen.",
  JobNotSent:
    "Nogle ændringer til jobbet '{0}' er ikke nået frem til skyen. De er sikre på denne enhed. Kontroller forbindelsen, og prøv igen.",
  KeptWhileWorkedOn: "Sletningen af '{0}' er annulleret, fordi nogen har foretaget ændringer i mellemtiden.",
  ChangesUndone: "Nogle ændringer i '{0}' er annulleret, fordi du ikke har tilladelse til at foretage dem.",
  JobNotShared:
    "Jobbet '{0}' deles ikke længere med dine brugergrupper. Spørg din Account Manager, hvis du stadig har brug for det.",
  JobNotRemoved: 'Det seneste job kunne ikke fjernes fra denne enhed. Luk alle andre Orvanta-sider, og prøv igen.',
  csOfflineJobButtonCurrent: 'På denne enhed',
  csOfflineJobMsg:
    'Du arbejder offline. Du kan fortsætte med det åbne job, oprette et job eller åbne et job, du har gemt som tekstfil.',
  csOfflineJobMsgCordova: 'Du arbejder offline. Du kan åbne de job, der er gemt på denne enhed.',
  csOfflineJobTitle: 'Åbn et gemt job',
  csOpenSavedJobMenu: 'Åbn job fra fil',
  SaveJobToFile: 'Gem det åbne job i en fil',
  ClearLocalData: 'Ryd denne enhed',
  ClearLocalDataQuestion:
    'Dine ændringer sendes til skyen. Derefter fjernes alle Orvanta-data fra denne enhed, og du logger ind igen. Vil du fortsætte?',
  ClearLocalDataNotSent: 'Dine ændringer kunne ikke sendes til skyen, så intet blev fjernet. ',
  ClearLocalDataOfferFile: 'Vil du gemme det åbne job som fil?',
  csOfflineSavedJobListHeader: "Jobbet '{0}' blev oprettet offline og gemt i filen '{1}'. ",
  csOfflineSavedJobChoice: 'Vil du åbne det fra den fil?',
  csOfflineSavedJobDoNotOpen:
    "Dataene i filen '{0}' er allerede sendt til skyen. Åbn i stedet jobbet '{1}' fra joblisten.",
  csSavedJobListHeader: "Jobbet '{0}' har ændringer i filen '{1}', som ikke er sendt til skyen. ",
  csSavedJobChoice:
    'Vil du åbne den lokale fil eller kopien i skyen? Hvis du åbner kopien i skyen, er ændringerne i filen ikke med.',
  OtherFileChoice: 'Den fil, du har valgt, indeholder dem ikke. Vil du åbne den alligevel?',
  FileMayBeSent:
    "Ændringerne i denne fil til jobbet '{0}' blev gemt den {1} kl. {2} og kan være nået frem til skyen siden. Hvis du åbner filen, erstatter de nyere værdier der. Vil du åbne den alligevel?",
  csSavedJobChoiceOffline:
    "Der er en nyere fil til dette job: '{0}'. Den fil, du har valgt, blev gemt den {1} kl. {2}. Vil du åbne den alligevel?",
  sOKMsgChangeUserNS:
    "Jobbet '{0}' har ændringer, som ikke er sendt til skyen. Vil du gemme det som tekstfil, før der skiftes bruger?",
  sPDMsgChangeUserNS:
    "Jobbet '{0}' har ændringer, som ikke er sendt til skyen, og det kan ikke gemmes som fil, fordi det ikke er hentet helt. Vælg OK for at skifte bruger og miste disse ændringer, eller Annuller for at beholde dem.",
  siOSMsgChangeUserNS:
    "Jobbet '{0}' har ændringer, som ikke er sendt til skyen, og denne browser kan ikke gemme filer. Vil du skifte bruger uden en kopi?",
  sOKMsgChangeJobNS: "Jobbet '{0}' kunne ikke gemmes i skyen. Vil du gemme det som tekstfil, før du åbner '{1}'?",
  sPDMsgChangeJobNS:
    "Jobbet '{0}' kunne hverken gemmes i skyen eller som fil, fordi det ikke er hentet helt. Vælg OK for at åbne '{1}' og miste de ændringer, der ikke er gemt, eller Annuller for at blive i dette job.",
  siOSMsgChangeJobNS:
    "Jobbet '{0}' kunne ikke gemmes i skyen, og denne browser kan ikke gemme filer. Vil du åbne '{1}' uden en kopi af dine ændringer?",
  sOKMsgCloseJobNS:
    "Jobbet '{0}' kunne ikke gemmes i skyen. Det blev sidst ændret den {1} kl. {2}. Vil du gemme det som tekstfil, før du lukker det?",
  sPDMsgCloseJobNS:
    "Jobbet '{0}' kunne hverken gemmes i skyen eller som fil, fordi det ikke er hentet helt. Vælg OK for at lukke det og miste de ændringer, der ikke er gemt, eller Annuller for at holde det åbent.",
  siOSMsgCloseJobNS:
    "Jobbet '{0}' kunne ikke gemmes i skyen, og denne browser kan ikke gemme filer. Vil du lukke det uden en kopi af dine ændringer?",
  sOKMsgNewJob:
    "Du arbejder offline. Vil du gemme jobbet '{0}' som tekstfil, før du opretter '{1}'? Du kan åbne filen igen senere.",
  sPDMsgNewJob:
    "Du arbejder offline, og jobbet '{0}' kan ikke gemmes som fil, fordi det ikke er hentet helt. Vælg OK for at oprette '{1}' og miste de ændringer, der ikke er gemt, eller Annuller for at blive i dette job.",
  siOSMsgNewJob:
    "Du arbejder offline, og denne browser kan ikke gemme filer. Vil du oprette '{1}' uden en kopi af dine ændringer til '{0}'?",
  sOKMsgOfflineJob: "Du arbejder offline. Vil du gemme jobbet '{0}' som tekstfil, før du åbner et andet?",
  sPDMsgOfflineJob:
    "Du arbejder offline, og jobbet '{0}' kan ikke gemmes som fil, fordi det ikke er hentet helt. Vælg OK for at åbne et andet job og miste de ændringer, der ikke er gemt, eller Annuller for at blive i dette job.",
  siOSMsgOfflineJob:
    "Du arbejder offline, og denne browser kan ikke gemme filer. Vil du åbne et andet job uden en kopi af dine ændringer til '{0}'?",
  cordovaFileSection: 'Administration af appens fillager',
  cordovaFileSectionLabel: 'Jobfiler på denne enhed',
  cordovaAppFileOpenJobAlertNotSynced:
    'Bemærk: Du skal åbne et job, mens du er online, for at synkronisere jobbets data til skyen.',
  cordovaFileListTableHeaders_1: 'Jobnavn',
  cordovaFileListTableHeaders_2: 'Filnavn',
  cordovaFileListTableHeaders_3: 'Størrelse (KB)',
  cordovaFileListTableHeaders_4: 'Ændret',
  cordovaFileListTableHeaders_5: 'Alle data synkroniseret til skyen',
  cordovaFileListTableHeaders_6: 'Slet',
  cordovaAppFileListCurrentOpenJob: 'Job, der er åbent nu',
  cordovaFileListNone: 'Der er ingen jobfiler på denne enhed.',
  cordovaTotalFileSize: 'Plads i alt:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Sikkerhedskopier alt til skyen',
  cordovaFilesDelete: 'Slet valgte',
  cordovaFilesDeleteConfirmTitle: 'Bekræft sletning af filer',
  cordovaFilesDeleteConfirm:
    'Er du sikker på, at du vil slette de valgte filer? Filer, der er valgt til sletning, sikkerhedskopieres først til skyen.',
  cordovaFileDeleteNoneSelectedError: 'Ingen fil valgt.',
  cordovaFileDeleteFileDoesNotExistErr: 'Kan ikke slettes. Filen findes ikke',
  cordovaFileDeleteError: 'Fejl ved sletning af filen.',
  cordovaFileDeleteSuccess: 'Fil slettet.',
  cordovaFilesDeleteError1: 'Der opstod en fejl under sletning af filer fra denne enhed. Prøv igen.',
  cordovaFilesDeleteError2:
    'Du skal have internetforbindelse for at slette filer fra din enhed - sikkerhedskopiering til skyen er ikke mulig. Kontroller din internetforbindelse, og prøv igen.',
  cordovaFileUploadStarted: 'Sikkerhedskopiering af filer startet.',
  cordovaAllFilesUploadedToCloud:
    'Dine sikkerhedskopier er kopieret til skyen. Bemærk, at du stadig skal åbne de job, der har data, som endnu ikke er synkroniseret.',
  cordovaAppAllFilesUploadFail: 'Du skal være online for at uploade filer til skyen.',
  cordovaViewFileModal1: 'Filnavn {0}',
  cordovaViewFileModal2Emailfile: 'Send en kopi af denne fil som e-mail',
  cordovaAppFileCannotOpenEmailClient: 'Du har ikke et egnet e-mailprogram installeret.',
  cordovaAppFileOpenJobWarn: 'Når du åbner dette job, lukkes det nuværende job, {0}. Ændringer gemmes i skyen.',
  cordovaAppFileOpenJobError:
    'Nyt job kan ikke åbnes, fordi der var et problem med at gemme det nuværende job i skyen. Kontroller din internetforbindelse, og prøv igen.',
  cordovaAppFileListCannotOpenInspection3:
    'Du kan ikke åbne jobbet fra denne fil, fordi du allerede har dette job åbent.',
  cordovaAppFileListCannotOpenInspection: `Dataene i denne fil er allerede sendt til skyen, og der er en nyere version af jobbet '{0}'. Åbn det fra joblisten. Hvis du har brug for hjælp, så skriv til ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Dataene i denne fil er allerede sendt til skyen, og der er en nyere fil '{0}' i lageret. Hvis du har brug for hjælp, så skriv til ${supportLink}`,
}
