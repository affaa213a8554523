/*
 * Supplies the Finnish wording for jobs kept on the device or in files: unsent changes, offline
 * work, opening and saving job files, and clearing the device. It is one constant object with no
 * logic, so whoever looks up a key also has to fill the numbered places {0}, {1} and {2}. The
 * annotation Texts['savedJobs'] ties the keys to the shared dictionary, and the type import leaves
 * nothing behind at run time. supportLink is different: it is a real value, read once while the
 * module loads and built into the two messages that tell the user where to write for help.
 */
import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

/**
 * The number, not the position, says which value goes where: siOSMsgNewJob names {1}, the job to
 * create, before {0}, the open one. In sOKMsgCloseJobNS, {0} is the job, {1} the date and {2} the
 * time after "klo". Keep the inflected noun before a name, as in "työn ”{0}”", because it carries
 * the case ending and the name can stay unchanged. Within a family, sOK offers a text file, sPD
 * says the job is not fully loaded, and siOS says the browser cannot save files. The sPD texts
 * mention OK and Peruuta, so the dialog buttons must match. Texts ending in a space leave room for
 * another sentence.
 */
export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Tietoja ei poistettu',
  alertMsgCloseJobOfflineLogout:
    'Olet offline-tilassa, ja tällä laitteella on muutoksia, joita ei ole lähetetty pilveen. Sinut kirjataan ulos, mutta tietosi jäävät tälle laitteelle.',
  csFileLoadAnyMessage: 'Valitse työtiedosto, jonka haluat avata.',
  JobFileNotWritten:
    'Työtä ei voitu tallentaa tiedostona, joten se jää auki. Vapauta tilaa tältä laitteelta ja yritä uudelleen.',
  JobToSaveFirst: 'Voit jatkaa vasta, kun työ ”{0}” on tallennettu tiedostona.',
  JobLeftUnsent:
    'Tällä laitteella on työhön ”{0}” muutoksia, jotka eivät ole vielä päässeet pilveen. Lähetä ne avaamalla työ ja yritä sitten uudelleen.',
  JobNotSent:
    'Osa työn ”{0}” muutoksista ei ole päässyt pilveen. Ne ovat turvassa tällä laitteella. Tarkista yhteytesi ja yritä uudelleen.',
  KeptWhileWorkedOn: 'Kohteen ”{0}” poisto on kumottu, koska joku on sillä välin tehnyt muutoksia.',
  ChangesUndone: 'Osa kohteen ”{0}” muutoksista on kumottu, koska sinulla ei ole oikeutta tehdä niitä.',
  JobNotShared:
    'Työtä ”{0}” ei enää jaeta käyttäjäryhmillesi. Jos tarvitset sitä vielä, kysy yrityksesi Account Managerilta.',
  JobNotRemoved:
    'Viimeisintä työtä ei voitu poistaa tältä laitteelta. Sulje kaikki muut Orvantan sivut ja yritä uudelleen.',
  csOfflineJobButtonCurrent: 'Tällä laitteella',
  csOfflineJobMsg:
    'Työskentelet offline-tilassa. Voit jatkaa avoinna olevaa työtä, luoda työn tai avata työn, jonka olet tallentanut tekstitiedostona.',
  csOfflineJobMsgCordova: 'Työskentelet offline-tilassa. Voit avata tälle laitteelle tallennettuja töitä.',
  csOfflineJobTitle: 'Avaa tallennettu työ',
  csOpenSavedJobMenu: 'Avaa työ tiedostosta',
  SaveJobToFile: 'Tallenna avoinna oleva työ tiedostoon',
  ClearLocalData: 'Tyhjennä tämä laite',
  ClearLocalDataQuestion:
    'Muutoksesi lähetetään pilveen. Sen jälkeen kaikki Orvantan tiedot poistetaan tältä laitteelta ja kirjaudut sisään uudelleen. Haluatko jatkaa?',
  ClearLocalDataNotSent: 'Muutoksiasi ei voitu lähettää pilveen, joten mitään ei poistettu. ',
  ClearLocalDataOfferFile: 'Haluatko tallentaa avoinna olevan työn tiedostona?',
  csOfflineSavedJobListHeader: 'Työ ”{0}” luotiin offline-tilassa ja tallennettiin tiedostoon ”{1}”. ',
  csOfflineSavedJobChoice: 'Haluatko avata sen tästä tiedostosta?',
  csOfflineSavedJobDoNotOpen:
    'Tiedoston ”{0}” tiedot on jo lähetetty pilveen. Avaa työ ”{1}” sen sijaan työluettelosta.',
  csSavedJobListHeader: 'Työllä ”{0}” on tiedostossa ”{1}” muutoksia, joita ei ole lähetetty pilveen. ',
  csSavedJobChoice:
    'Haluatko avata paikallisen tiedoston vai pilvikopion? Jos avaat pilvikopion, tiedoston muutokset eivät ole mukana.',
  OtherFileChoice: 'Valitsemasi tiedosto ei sisällä niitä. Haluatko silti avata sen?',
  FileMayBeSent:
    'Työn ”{0}” muutokset tässä tiedostossa tallennettiin {1} klo {2}, ja ne ovat voineet sen jälkeen päästä pilveen. Jos avaat tiedoston, ne korvaavat siellä olevat uudemmat arvot. Haluatko silti avata sen?',
  csSavedJobChoiceOffline:
    'Tästä työstä on uudempi tiedosto: ”{0}”. Valitsemasi tiedosto tallennettiin {1} klo {2}. Haluatko silti avata sen?',
  sOKMsgChangeUserNS:
    'Työllä ”{0}” on muutoksia, joita ei ole lähetetty pilveen. Haluatko tallentaa sen tekstitiedostona, ennen kuin käyttäjä vaihtuu?',
  sPDMsgChangeUserNS:
    'Työllä ”{0}” on muutoksia, joita ei ole lähetetty pilveen, eikä sitä voi tallentaa tiedostona, koska sitä ei ole ladattu kokonaan. Valitse OK, jos haluat vaihtaa käyttäjää ja menettää nämä muutokset, tai Peruuta, jos haluat säilyttää ne.',
  siOSMsgChangeUserNS:
    'Työllä ”{0}” on muutoksia, joita ei ole lähetetty pilveen, eikä tämä selain pysty tallentamaan tiedostoja. Haluatko vaihtaa käyttäjää ilman kopiota?',
  sOKMsgChangeJobNS:
    'Työtä ”{0}” ei voitu tallentaa pilveen. Haluatko tallentaa sen tekstitiedostona, ennen kuin avaat työn ”{1}”?',
  sPDMsgChangeJobNS:
    'Työtä ”{0}” ei voitu tallentaa pilveen eikä tiedostona, koska sitä ei ole ladattu kokonaan. Valitse OK, jos haluat avata työn ”{1}” ja menettää tallentamattomat muutokset, tai Peruuta, jos haluat pysyä tässä työssä.',
  siOSMsgChangeJobNS:
    'Työtä ”{0}” ei voitu tallentaa pilveen, eikä tämä selain pysty tallentamaan tiedostoja. Haluatko avata työn ”{1}” ilman kopiota muutoksistasi?',
  sOKMsgCloseJobNS:
    'Työtä ”{0}” ei voitu tallentaa pilveen. Sitä muutettiin viimeksi {1} klo {2}. Haluatko tallentaa sen tekstitiedostona ennen sulkemista?',
  sPDMsgCloseJobNS:
    'Työtä ”{0}” ei voitu tallentaa pilveen eikä tiedostona, koska sitä ei ole ladattu kokonaan. Valitse OK, jos haluat sulkea sen ja menettää tallentamattomat muutokset, tai Peruuta, jos haluat pitää sen auki.',
  siOSMsgCloseJobNS:
    'Työtä ”{0}” ei voitu tallentaa pilveen, eikä tämä selain pysty tallentamaan tiedostoja. Haluatko sulkea sen ilman kopiota muutoksistasi?',
  sOKMsgNewJob:
    'Työskentelet offline-tilassa. Haluatko tallentaa työn ”{0}” tekstitiedostona, ennen kuin luot työn ”{1}”? Voit avata tiedoston myöhemmin uudelleen.',
  sPDMsgNewJob:
    'Työskentelet offline-tilassa, eikä työtä ”{0}” voi tallentaa tiedostona, koska sitä ei ole ladattu kokonaan. Valitse OK, jos haluat luoda työn ”{1}” ja menettää tallentamattomat muutokset, tai Peruuta, jos haluat pysyä tässä työssä.',
  siOSMsgNewJob:
    'Työskentelet offline-tilassa, eikä tämä selain pysty tallentamaan tiedostoja. Haluatko luoda työn ”{1}” ilman kopiota työn ”{0}” muutoksista?',
  sOKMsgOfflineJob:
    'Työskentelet offline-tilassa. Haluatko tallentaa työn ”{0}” tekstitiedostona, ennen kuin avaat toisen työn?',
  sPDMsgOfflineJob:
    'Työskentelet offline-tilassa, eikä työtä ”{0}” voi tallentaa tiedostona, koska sitä ei ole ladattu kokonaan. Valitse OK, jos haluat avata toisen työn ja menettää tallentamattomat muutokset, tai Peruuta, jos haluat pysyä tässä työssä.',
  siOSMsgOfflineJob:
    'Työskentelet offline-tilassa, eikä tämä selain pysty tallentamaan tiedostoja. Haluatko avata toisen työn ilman kopiota työn ”{0}” muutoksista?',
  cordovaFileSection: 'Sovelluksen tiedostojen hallinta',
  cordovaFileSectionLabel: 'Työtiedostot tällä laitteella',
  cordovaAppFileOpenJobAlertNotSynced: 'Huomaa: työ on avattava verkossa, jotta sen tiedot synkronoidaan pilveen.',
  cordovaFileListTableHeaders_1: 'Työn nimi',
  cordovaFileListTableHeaders_2: 'Tiedoston nimi',
  cordovaFileListTableHeaders_3: 'Koko (KB)',
  cordovaFileListTableHeaders_4: 'Muokattu',
  cordovaFileListTableHeaders_5: 'Kaikki tiedot tallennettu pilveen',
  cordovaFileListTableHeaders_6: 'Poista',
  cordovaAppFileListCurrentOpenJob: 'Avoinna oleva työ',
  cordovaFileListNone: 'Tällä laitteella ei ole työtiedostoja.',
  cordovaTotalFileSize: 'Tilaa käytetty yhteensä:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Varmuuskopioi kaikki pilveen',
  cordovaFilesDelete: 'Poista valitut',
  cordovaFilesDeleteConfirmTitle: 'Vahvista tiedostojen poistaminen',
  cordovaFilesDeleteConfirm:
    'Haluatko varmasti poistaa valitut tiedostot? Poistettavat tiedostot varmuuskopioidaan ensin pilveen.',
  cordovaFileDeleteNoneSelectedError: 'Tiedostoa ei ole valittu.',
  cordovaFileDeleteFileDoesNotExistErr: 'Poistaminen ei onnistu. Tiedostoa ei ole',
  cordovaFileDeleteError: 'Virhe tiedoston poistamisessa.',
  cordovaFileDeleteSuccess: 'Tiedosto poistettu.',
  cordovaFilesDeleteError1: 'Tiedostojen poistamisessa tältä laitteelta tapahtui virhe. Yritä uudelleen.',
  cordovaFilesDeleteError2:
    'Tiedostojen poistaminen laitteelta vaatii internetyhteyden, koska pilvivarmuuskopiota ei muuten voi tehdä. Tarkista internetyhteytesi ja yritä uudelleen.',
  cordovaFileUploadStarted: 'Tiedostojen varmuuskopiointi aloitettu.',
  cordovaAllFilesUploadedToCloud:
    'Varmuuskopiotiedostosi on kopioitu pilveen. Huomaa, että sinun on silti avattava jokainen työ, jonka tietoja ei ole vielä synkronoitu.',
  cordovaAppAllFilesUploadFail: 'Tiedostojen lataaminen pilveen vaatii verkkoyhteyden.',
  cordovaViewFileModal1: 'Tiedoston nimi {0}',
  cordovaViewFileModal2Emailfile: 'Lähetä kopio tästä tiedostosta sähköpostilla',
  cordovaAppFileCannotOpenEmailClient: 'Laitteellasi ei ole sopivaa sähköpostiohjelmaa.',
  cordovaAppFileOpenJobWarn: 'Tämän työn avaaminen sulkee avoinna olevan työn: {0}. Muutokset tallennetaan pilveen.',
  cordovaAppFileOpenJobError:
    'Uutta työtä ei voi avata, koska avoinna olevan työn tallentamisessa pilveen oli ongelma. Tarkista internetyhteytesi ja yritä uudelleen.',
  cordovaAppFileListCannotOpenInspection3: 'Et voi avata työtä tästä tiedostosta, koska työ on jo avoinna.',
  cordovaAppFileListCannotOpenInspection: `Tämän tiedoston tiedot on jo lähetetty pilveen, ja työstä ”{0}” on uudempi versio. Avaa se työluettelosta. Jos tarvitset apua, kirjoita osoitteeseen ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Tämän tiedoston tiedot on jo lähetetty pilveen, ja tallennustilassa on uudempi tiedosto ”{0}”. Jos tarvitset apua, kirjoita osoitteeseen ${supportLink}`,
}
