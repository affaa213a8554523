import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Gegevens niet verwijderd',
  alertMsgCloseJobOfflineLogout:
    'U bent offline en op dit apparaat staan wijzigingen die niet naar de cloud zijn verzonden. U wordt afgemeld, maar uw gegevens blijven op dit apparaat staan.',
  csFileLoadAnyMessage: 'Kies het opdrachtbestand dat u wilt openen.',
  JobFileNotWritten:
    'De opdracht kon niet als bestand worden opgeslagen en blijft daarom geopend. Maak ruimte vrij op dit apparaat en probeer het daarna opnieuw.',
  JobToSaveFirst: 'U kunt pas verdergaan als opdracht ‘{0}’ als bestand is opgeslagen.',
  JobLeftUnsent:
    'Op dit apparaat staan wijzigingen van opdracht ‘{0}’ die de cloud nog niet hebben bereikt. Open de opdracht om ze te verzenden en probeer het daarna opnieuw.',
  JobNotSent:
    'Sommige wijzigingen van opdracht ‘{0}’ hebben de cloud niet bereikt. Ze staan veilig op dit apparaat. Controleer uw verbinding en probeer het daarna opnieuw.',
  KeptWhileWorkedOn:
    'Het verwijderen van ‘{0}’ is ongedaan gemaakt, omdat iemand intussen wijzigingen heeft aangebracht.',
  ChangesUndone: 'Sommige wijzigingen in ‘{0}’ zijn ongedaan gemaakt, omdat u ze niet mag aanbrengen.',
  JobNotShared:
    'Opdracht ‘{0}’ wordt niet meer gedeeld met uw toegangsgroepen. Hebt u de opdracht nog nodig, vraag dan uw accountbeheerder.',
  JobNotRemoved:
    "De laatste opdracht kon niet van dit apparaat worden verwijderd. Sluit alle andere pagina's van Orvanta en probeer het daarna opnieuw.",
  csOfflineJobButtonCurrent: 'Op dit apparaat',
  csOfflineJobMsg:
    'U werkt offline. U kunt doorgaan met de geopende opdracht, een opdracht aanmaken of een opdracht openen die u als tekstbestand hebt opgeslagen.',
  csOfflineJobMsgCordova: 'U werkt offline. U kunt de opdrachten openen die op dit apparaat zijn opgeslagen.',
  csOfflineJobTitle: 'Opgeslagen opdracht openen',
  csOpenSavedJobMenu: 'Opdracht uit bestand openen',
  SaveJobToFile: 'Geopende opdracht als bestand opslaan',
  ClearLocalData: 'Dit apparaat leegmaken',
  ClearLocalDataQuestion:
    'Uw wijzigingen worden naar de cloud verzonden. Daarna worden alle Orvanta-gegevens van dit apparaat verwijderd en meldt u zich opnieuw aan. Wilt u doorgaan?',
  ClearLocalDataNotSent: 'Uw wijzigingen konden niet naar de cloud worden verzonden, dus er is niets verwijderd. ',
  ClearLocalDataOfferFile: 'Wilt u de geopende opdracht als bestand opslaan?',
  csOfflineSavedJobListHeader: 'Opdracht ‘{0}’ is offline aangemaakt en opgeslagen in het bestand ‘{1}’. ',
  csOfflineSavedJobChoice: 'Wilt u de opdracht uit dat bestand openen?',
  csOfflineSavedJobDoNotOpen:
    'De gegevens in het bestand ‘{0}’ zijn al naar de cloud verzonden. Open in plaats daarvan de opdracht ‘{1}’ uit de lijst van opdrachten.',
  csSavedJobListHeader: 'Opdracht ‘{0}’ heeft wijzigingen in het bestand ‘{1}’ die niet naar de cloud zijn verzonden. ',
  csSavedJobChoice:
    'Wilt u het lokale bestand of de cloudkopie openen? Als u de cloudkopie opent, zitten de wijzigingen uit het bestand er niet in.',
  OtherFileChoice: 'Het gekozen bestand bevat deze niet. Wilt u het toch openen?',
  FileMayBeSent:
    'De wijzigingen in dit bestand van opdracht ‘{0}’ zijn opgeslagen op {1} om {2} en hebben de cloud intussen misschien bereikt. Als u het bestand opent, vervangen ze daar nieuwere waarden. Wilt u het toch openen?',
  csSavedJobChoiceOffline:
    'Er is een nieuwer bestand voor deze opdracht: ‘{0}’. Het bestand dat u hebt gekozen, is opgeslagen op {1} om {2}. Wilt u het toch openen?',
  sOKMsgChangeUserNS:
    'Opdracht ‘{0}’ heeft wijzigingen die niet naar de cloud zijn verzonden. Wilt u de opdracht als tekstbestand opslaan voordat van gebruiker wordt gewisseld?',
  sPDMsgChangeUserNS:
    'Opdracht ‘{0}’ heeft wijzigingen die niet naar de cloud zijn verzonden, en kan niet als bestand worden opgeslagen omdat de opdracht niet volledig is gedownload. Met ‘OK’ wisselt u van gebruiker en gaan deze wijzigingen verloren, met ‘Annuleren’ behoudt u ze.',
  siOSMsgChangeUserNS:
    'Opdracht ‘{0}’ heeft wijzigingen die niet naar de cloud zijn verzonden, en deze browser kan geen bestanden opslaan. Wilt u zonder kopie van gebruiker wisselen?',
  sOKMsgChangeJobNS:
    'Opdracht ‘{0}’ kon niet in de cloud worden opgeslagen. Wilt u de opdracht als tekstbestand opslaan voordat u ‘{1}’ opent?',
  sPDMsgChangeJobNS:
    'Opdracht ‘{0}’ kon niet in de cloud en ook niet als bestand worden opgeslagen, omdat de opdracht niet volledig is gedownload. Met ‘OK’ opent u ‘{1}’ en gaan de niet opgeslagen wijzigingen verloren, met ‘Annuleren’ blijft u in deze opdracht.',
  siOSMsgChangeJobNS:
    'Opdracht ‘{0}’ kon niet in de cloud worden opgeslagen en deze browser kan geen bestanden opslaan. Wilt u ‘{1}’ openen zonder kopie van uw wijzigingen?',
  sOKMsgCloseJobNS:
    'Opdracht ‘{0}’ kon niet in de cloud worden opgeslagen. De laatste wijziging was op {1} om {2}. Wilt u de opdracht als tekstbestand opslaan voordat u deze sluit?',
  sPDMsgCloseJobNS:
    'Opdracht ‘{0}’ kon niet in de cloud en ook niet als bestand worden opgeslagen, omdat de opdracht niet volledig is gedownload. Met ‘OK’ sluit u de opdracht en gaan de niet opgeslagen wijzigingen verloren, met ‘Annuleren’ blijft de opdracht geopend.',
  siOSMsgCloseJobNS:
    'Opdracht ‘{0}’ kon niet in de cloud worden opgeslagen en deze browser kan geen bestanden opslaan. Wilt u de opdracht sluiten zonder kopie van uw wijzigingen?',
  sOKMsgNewJob:
    'U werkt offline. Wilt u opdracht ‘{0}’ als tekstbestand opslaan voordat u ‘{1}’ aanmaakt? U kunt het bestand later weer openen.',
  sPDMsgNewJob:
    'U werkt offline en opdracht ‘{0}’ kan niet als bestand worden opgeslagen, omdat de opdracht niet volledig is gedownload. Met ‘OK’ maakt u ‘{1}’ aan en gaan de niet opgeslagen wijzigingen verloren, met ‘Annuleren’ blijft u in deze opdracht.',
  siOSMsgNewJob:
    'U werkt offline en deze browser kan geen bestanden opslaan. Wilt u ‘{1}’ aanmaken zonder kopie van uw wijzigingen in ‘{0}’?',
  sOKMsgOfflineJob: 'U werkt offline. Wilt u opdracht ‘{0}’ als tekstbestand opslaan voordat u een andere opent?',
  sPDMsgOfflineJob:
    'U werkt offline en opdracht ‘{0}’ kan niet als bestand worden opgeslagen, omdat de opdracht niet volledig is gedownload. Met ‘OK’ opent u een andere opdracht en gaan de niet opgeslagen wijzigingen verloren, met ‘Annuleren’ blijft u in deze opdracht.',
  siOSMsgOfflineJob:
    'U werkt offline en deze browser kan geen bestanden opslaan. Wilt u een andere opdracht openen zonder kopie van uw wijzigingen in ‘{0}’?',
  cordovaFileSection: 'Bestandsopslag van de app',
  cordovaFileSectionLabel: 'Opdrachtbestanden op dit apparaat',
  cordovaAppFileOpenJobAlertNotSynced:
    'Let op: om de opdrachtgegevens met de cloud te synchroniseren, moet u een opdracht openen terwijl u online bent.',
  cordovaFileListTableHeaders_1: 'Naam van de opdracht',
  cordovaFileListTableHeaders_2: 'Bestandsnaam',
  cordovaFileListTableHeaders_3: 'Grootte (KB)',
  cordovaFileListTableHeaders_4: 'Gewijzigd',
  cordovaFileListTableHeaders_5: 'Alle gegevens met de cloud gesynchroniseerd',
  cordovaFileListTableHeaders_6: 'Verwijderen',
  cordovaAppFileListCurrentOpenJob: 'Nu geopende opdracht',
  cordovaFileListNone: 'Er staan geen opdrachtbestanden op dit apparaat.',
  cordovaTotalFileSize: 'Totale ruimte:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Back-up van alles in de cloud maken',
  cordovaFilesDelete: 'Selectie verwijderen',
  cordovaFilesDeleteConfirmTitle: 'Bestanden verwijderen bevestigen',
  cordovaFilesDeleteConfirm:
    'Weet u zeker dat u de geselecteerde bestanden wilt verwijderen? Van de bestanden wordt eerst een back-up in de cloud gemaakt.',
  cordovaFileDeleteNoneSelectedError: 'Geen bestand geselecteerd.',
  cordovaFileDeleteFileDoesNotExistErr: 'Verwijderen niet mogelijk. Het bestand bestaat niet',
  cordovaFileDeleteError: 'Fout bij het verwijderen van het bestand.',
  cordovaFileDeleteSuccess: 'Bestand verwijderd.',
  cordovaFilesDeleteError1:
    'Er is een fout opgetreden bij het verwijderen van bestanden van dit apparaat. Probeer het opnieuw.',
  cordovaFilesDeleteError2:
    'U hebt een internetverbinding nodig om bestanden van uw apparaat te verwijderen, omdat er anders geen back-up in de cloud kan worden gemaakt. Controleer uw internetverbinding en probeer het opnieuw.',
  cordovaFileUploadStarted: 'Het maken van de back-up is begonnen.',
  cordovaAllFilesUploadedToCloud:
    'Uw back-upbestanden zijn naar de cloud gekopieerd. Let op: opdrachten met gegevens die nog niet zijn gesynchroniseerd, moet u nog openen.',
  cordovaAppAllFilesUploadFail: 'U moet online zijn om bestanden naar de cloud te uploaden.',
  cordovaViewFileModal1: 'Bestandsnaam {0}',
  cordovaViewFileModal2Emailfile: 'Kopie van dit bestand per e-mail verzenden',
  cordovaAppFileCannotOpenEmailClient: 'Er is geen geschikt e-mailprogramma geïnstalleerd.',
  cordovaAppFileOpenJobWarn:
    'Als u deze opdracht opent, wordt de geopende opdracht {0} gesloten. Wijzigingen worden in de cloud opgeslagen.',
  cordovaAppFileOpenJobError:
    'De nieuwe opdracht kan niet worden geopend, omdat de geopende opdracht niet in de cloud kon worden opgeslagen. Controleer uw internetverbinding en probeer het opnieuw.',
  cordovaAppFileListCannotOpenInspection3:
    'U kunt de opdracht niet uit dit bestand openen, omdat deze opdracht al is geopend.',
  cordovaAppFileListCannotOpenInspection: `De gegevens in dit bestand zijn al naar de cloud verzonden en er is een nieuwere versie van opdracht ‘{0}’. Open die uit de lijst van opdrachten. Als u hulp nodig hebt, schrijf dan naar ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `De gegevens in dit bestand zijn al naar de cloud verzonden en er staat een nieuwer bestand ‘{0}’ in de opslag. Als u hulp nodig hebt, schrijf dan naar ${supportLink}`,
}
