/*
 * Covers in Norwegian what a user is told when a job's changes exist on the device or in a file
 * but not in the cloud. The messages follow a job through sending, saving to a file, reopening
 * from that file, and closing or switching while changes are unsent. A second group serves the
 * list of job files kept in the app, with its column headings, backup and deletion. Deletion there
 * is described as backup first, which is why cordovaFilesDeleteError2 refuses it without a
 * connection. Clearing the device is worded in the same order: changes are sent, then data is
 * removed.
 */
import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

/**
 * Keys starting sOKMsg, sPDMsg and siOSMsg are three versions of one situation: the job can be
 * saved as a text file, it is not fully downloaded, or the browser cannot save files. Agreeing
 * saves a copy in the first but goes on without one in the others, so they must not be swapped.
 * Slots keep their meaning across versions: siOSMsgNewJob names the new job {1} before the current
 * job {0}. csSavedJobListHeader, csOfflineSavedJobListHeader and ClearLocalDataNotSent end in a
 * space so that a question can follow. In the supportLink templates the link is inserted at load,
 * while {0} stays as text.
 */
export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Data ikke fjernet',
  alertMsgCloseJobOfflineLogout:
    'Du er offline, og denne enheten har endringer som ikke er sendt til skyen. Du blir logget ut, men dataene dine blir på denne enheten.',
  csFileLoadAnyMessage: 'Velg jobbfilen du vil åpne.',
  JobFileNotWritten:
    'Jobben kunne ikke lagres som fil, så den forblir åpen. Frigjør plass på denne enheten, og prøv igjen.',
  JobToSaveFirst: 'Du kan først fortsette når jobben «{0}» er lagret som fil.',
  JobLeftUnsent:
    'Denne enheten har endringer i jobben «{0}» som ikke har nådd skyen ennå. Åpne jobben for å sende dem, og prøv igjen.',
  JobNotSent:
    'Noen endringer i jobben «{0}» har ikke nådd skyen. De er trygge på denne enheten. Kontroller forbindelsen, og prøv igjen.',
  KeptWhileWorkedOn: 'Slettingen av «{0}» er angret, fordi noen har gjort endringer i mellomtiden.',
  ChangesUndone: 'Noen endringer i «{0}» er angret, fordi du ikke har tillatelse til å gjøre dem.',
  JobNotShared:
    'Jobben «{0}» deles ikke lenger med brukergruppene dine. Spør kontoadministratoren hvis du fortsatt trenger den.',
  JobNotRemoved:
    'Den forrige jobben kunne ikke fjernes fra denne enheten. Lukk alle andre Orvanta-sider, og prøv igjen.',
  csOfflineJobButtonCurrent: 'På denne enheten',
  csOfflineJobMsg:
    'Du arbeider offline. Du kan fortsette med den åpne jobben, opprette en jobb eller åpne en jobb som du har lagret som tekstfil.',
  csOfflineJobMsgCordova: 'Du arbeider offline. Du kan åpne jobbene som er lagret på denne enheten.',
  csOfflineJobTitle: 'Åpne en lagret jobb',
  csOpenSavedJobMenu: 'Åpne jobb fra fil',
  SaveJobToFile: 'Lagre den åpne jobben i en fil',
  ClearLocalData: 'Tøm denne enheten',
  ClearLocalDataQuestion:
    'Endringene dine sendes til skyen. Deretter fjernes alle Orvanta-data fra denne enheten, og du logger inn på nytt. Vil du fortsette?',
  ClearLocalDataNotSent: 'Endringene dine kunne ikke sendes til skyen, så ingenting ble fjernet. ',
  ClearLocalDataOfferFile: 'Vil du lagre den åpne jobben som fil?',
  csOfflineSavedJobListHeader: 'Jobben «{0}» ble opprettet offline og lagret i filen «{1}». ',
  csOfflineSavedJobChoice: 'Vil du åpne den fra den filen?',
  csOfflineSavedJobDoNotOpen:
    'Dataene i filen «{0}» er allerede sendt til skyen. Åpne i stedet jobben «{1}» fra jobblisten.',
  csSavedJobListHeader: 'Jobben «{0}» har endringer i filen «{1}» som ikke er sendt til skyen. ',
  csSavedJobChoice:
    'Vil du åpne den lokale filen eller kopien i skyen? Hvis du åpner kopien i skyen, er endringene i filen ikke med.',
  OtherFileChoice: 'Filen du har valgt, inneholder dem ikke. Vil du åpne den likevel?',
  FileMayBeSent:
    'Endringene i denne filen av jobben «{0}» ble lagret {1} kl. {2} og kan ha nådd skyen siden. Hvis du åpner den, erstatter de nyere verdier der. Vil du åpne den likevel?',
  csSavedJobChoiceOffline:
    'Det finnes en nyere fil for denne jobben: «{0}». Filen du har valgt, ble lagret {1} kl. {2}. Vil du åpne den likevel?',
  sOKMsgChangeUserNS:
    'Jobben «{0}» har endringer som ikke er sendt til skyen. Vil du lagre den som tekstfil før bytte av bruker?',
  sPDMsgChangeUserNS:
    'Jobben «{0}» har endringer som ikke er sendt til skyen, og den kan ikke lagres som fil fordi den ikke er lastet ned fullstendig. Velg OK for å bytte bruker og miste disse endringene, eller Avbryt for å beholde dem.',
  siOSMsgChangeUserNS:
    'Jobben «{0}» har endringer som ikke er sendt til skyen, og denne nettleseren kan ikke lagre filer. Vil du bytte bruker uten en kopi?',
  sOKMsgChangeJobNS: 'Jobben «{0}» kunne ikke lagres i skyen. Vil du lagre den som tekstfil før du åpner «{1}»?',
  sPDMsgChangeJobNS:
    'Jobben «{0}» kunne ikke lagres i skyen eller som fil, fordi den ikke er lastet ned fullstendig. Velg OK for å åpne «{1}» og miste endringene som ikke er lagret, eller Avbryt for å bli i denne jobben.',
  siOSMsgChangeJobNS:
    'Jobben «{0}» kunne ikke lagres i skyen, og denne nettleseren kan ikke lagre filer. Vil du åpne «{1}» uten en kopi av endringene dine?',
  sOKMsgCloseJobNS:
    'Jobben «{0}» kunne ikke lagres i skyen. Den ble sist endret {1} kl. {2}. Vil du lagre den som tekstfil før du lukker den?',
  sPDMsgCloseJobNS:
    'Jobben «{0}» kunne ikke lagres i skyen eller som fil, fordi den ikke er lastet ned fullstendig. Velg OK for å lukke den og miste endringene som ikke er lagret, eller Avbryt for å holde den åpen.',
  siOSMsgCloseJobNS:
    'Jobben «{0}» kunne ikke lagres i skyen, og denne nettleseren kan ikke lagre filer. Vil du lukke den uten en kopi av endringene dine?',
  sOKMsgNewJob:
    'Du arbeider offline. Vil du lagre jobben «{0}» som tekstfil før du oppretter «{1}»? Du kan åpne filen igjen senere.',
  sPDMsgNewJob:
    'Du arbeider offline, og jobben «{0}» kan ikke lagres som fil fordi den ikke er lastet ned fullstendig. Velg OK for å opprette «{1}» og miste endringene som ikke er lagret, eller Avbryt for å bli i denne jobben.',
  siOSMsgNewJob:
    'Du arbeider offline, og denne nettleseren kan ikke lagre filer. Vil du opprette «{1}» uten en kopi av endringene dine i «{0}»?',
  sOKMsgOfflineJob: 'Du arbeider offline. Vil du lagre jobben «{0}» som tekstfil før du åpner en annen?',
  sPDMsgOfflineJob:
    'Du arbeider offline, og jobben «{0}» kan ikke lagres som fil fordi den ikke er lastet ned fullstendig. Velg OK for å åpne en annen jobb og miste endringene som ikke er lagret, eller Avbryt for å bli i denne jobben.',
  siOSMsgOfflineJob:
    'Du arbeider offline, og denne nettleseren kan ikke lagre filer. Vil du åpne en annen jobb uten en kopi av endringene dine i «{0}»?',
  cordovaFileSection: 'Fillagring i appen',
  cordovaFileSectionLabel: 'Jobbfiler på denne enheten',
  cordovaAppFileOpenJobAlertNotSynced:
    'Merk: Du må åpne en jobb mens du er online for å synkronisere jobbdataene med skyen.',
  cordovaFileListTableHeaders_1: 'Jobbnavn',
  cordovaFileListTableHeaders_2: 'Filnavn',
  cordovaFileListTableHeaders_3: 'Størrelse (KB)',
  cordovaFileListTableHeaders_4: 'Endret',
  cordovaFileListTableHeaders_5: 'Alle data synkronisert med skyen',
  cordovaFileListTableHeaders_6: 'Slett',
  cordovaAppFileListCurrentOpenJob: 'Jobben er åpen nå',
  cordovaFileListNone: 'Det er ingen jobbfiler på denne enheten.',
  cordovaTotalFileSize: 'Samlet plass:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Sikkerhetskopier alt til skyen',
  cordovaFilesDelete: 'Slett valgte',
  cordovaFilesDeleteConfirmTitle: 'Bekreft sletting av filer',
  cordovaFilesDeleteConfirm:
    'Er du sikker på at du vil slette de valgte filene? Filer som er valgt for sletting, sikkerhetskopieres først til skyen.',
  cordovaFileDeleteNoneSelectedError: 'Ingen fil valgt.',
  cordovaFileDeleteFileDoesNotExistErr: 'Kan ikke slette. Filen finnes ikke',
  cordovaFileDeleteError: 'Feil ved sletting av filen.',
  cordovaFileDeleteSuccess: 'Filen er slettet.',
  cordovaFilesDeleteError1: 'Det oppsto en feil under sletting av filer fra denne enheten. Prøv igjen.',
  cordovaFilesDeleteError2:
    'Du må ha internettforbindelse for å slette filer fra enheten - sikkerhetskopiering til skyen kan ikke utføres. Kontroller internettforbindelsen, og prøv igjen.',
  cordovaFileUploadStarted: 'Sikkerhetskopiering av filer er startet.',
  cordovaAllFilesUploadedToCloud:
    'Sikkerhetskopiene dine er kopiert til skyen. Merk at du fortsatt må åpne alle jobber med data som ikke er synkronisert ennå.',
  cordovaAppAllFilesUploadFail: 'Du må være online for å laste opp filer til skyen.',
  cordovaViewFileModal1: 'Filnavn {0}',
  cordovaViewFileModal2Emailfile: 'Send en kopi av denne filen som e-post',
  cordovaAppFileCannotOpenEmailClient: 'Du har ikke installert noe egnet e-postprogram.',
  cordovaAppFileOpenJobWarn: 'Når du åpner denne jobben, lukkes den nåværende jobben, {0}. Endringer lagres i skyen.',
  cordovaAppFileOpenJobError:
    'Kan ikke åpne ny jobb, fordi det oppsto et problem da den nåværende jobben skulle lagres i skyen. Kontroller internettforbindelsen, og prøv igjen.',
  cordovaAppFileListCannotOpenInspection3:
    'Du kan ikke åpne jobben fra denne filen, fordi du allerede har denne jobben åpen.',
  cordovaAppFileListCannotOpenInspection: `Dataene i denne filen er allerede sendt til skyen, og det finnes en nyere versjon av jobben «{0}». Åpne den fra jobblisten. Hvis du trenger hjelp, kan du skrive til ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Dataene i denne filen er allerede sendt til skyen, og det finnes en nyere fil «{0}» i lageret. Hvis du trenger hjelp, kan du skrive til ${supportLink}`,
}
