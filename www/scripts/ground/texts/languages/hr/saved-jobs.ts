/*
 * Provides the Croatian wording for keeping jobs on a device or in files, and for what happens to
 * unsent changes when the user, the job or the connection changes. Entries are plain strings with
 * numbered slots such as {0}, except two near the end that are template literals. Those two insert
 * supportLink as soon as the module is evaluated, so that import is a real run-time dependency,
 * unlike the type import. Their {0} has no dollar sign in front and therefore stays in the text,
 * to be filled later like the others.
 */
import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

/**
 * The sOK, sPD and siOS entries form a grid: each of five situations has one text offering a file,
 * one for a job not fully downloaded, and one for a browser that cannot save files. The sPD texts
 * explain the OK and Cancel buttons by name, so those labels must match the dialog. Slot meaning
 * varies: csOfflineSavedJobListHeader has the job in {0} and the file in {1},
 * csOfflineSavedJobDoNotOpen the reverse. The two ListHeader texts and ClearLocalDataNotSent end
 * in a space so another sentence can follow; OtherFileChoice says "them" and needs a sentence
 * about changes before it.
 */
export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Podaci nisu uklonjeni',
  alertMsgCloseJobOfflineLogout:
    'Nemate internetsku vezu, a na ovom su uređaju izmjene koje nisu poslane u oblak. Bit ćete odjavljeni, ali vaši podaci ostaju na ovom uređaju.',
  csFileLoadAnyMessage: 'Odaberite datoteku naloga koju želite otvoriti.',
  JobFileNotWritten:
    'Nalog se nije mogao spremiti kao datoteka, pa ostaje otvoren. Oslobodite prostor na ovom uređaju i pokušajte ponovno.',
  JobToSaveFirst: 'Možete nastaviti tek kad se nalog „{0}” spremi kao datoteka.',
  JobLeftUnsent:
    'Na ovom su uređaju izmjene naloga „{0}” koje još nisu stigle u oblak. Otvorite nalog da biste ih poslali, a zatim pokušajte ponovno.',
  JobNotSent:
    'Neke izmjene naloga „{0}” nisu stigle u oblak. Sigurne su na ovom uređaju. Provjerite vezu i pokušajte ponovno.',
  KeptWhileWorkedOn: 'Brisanje stavke „{0}” poništeno je jer je netko u međuvremenu unio izmjene.',
  ChangesUndone: 'Neke izmjene stavke „{0}” poništene su jer za njih nemate ovlaštenje.',
  JobNotShared:
    'Nalog „{0}” više se ne dijeli s vašim korisničkim grupama. Ako vam je još potreban, obratite se korisniku s ulogom Account Manager.',
  JobNotRemoved:
    'Posljednji nalog nije se mogao ukloniti s ovog uređaja. Zatvorite sve ostale stranice Orvante i pokušajte ponovno.',
  csOfflineJobButtonCurrent: 'Na ovom uređaju',
  csOfflineJobMsg:
    'Radite bez interneta. Možete nastaviti raditi na otvorenom nalogu, izraditi novi nalog ili otvoriti nalog koji ste spremili kao tekstnu datoteku.',
  csOfflineJobMsgCordova: 'Radite bez interneta. Možete otvoriti naloge koji su spremljeni na ovom uređaju.',
  csOfflineJobTitle: 'Otvaranje spremljenog naloga',
  csOpenSavedJobMenu: 'Otvori nalog iz datoteke',
  SaveJobToFile: 'Spremi otvoreni nalog u datoteku',
  ClearLocalData: 'Isprazni ovaj uređaj',
  ClearLocalDataQuestion:
    'Vaše će se izmjene poslati u oblak. Zatim će se s ovog uređaja ukloniti svi podaci Orvante, a vi ćete se ponovno prijaviti. Želite li nastaviti?',
  ClearLocalDataNotSent: 'Vaše se izmjene nisu mogle poslati u oblak, pa ništa nije uklonjeno. ',
  ClearLocalDataOfferFile: 'Želite li otvoreni nalog spremiti kao datoteku?',
  csOfflineSavedJobListHeader: 'Nalog „{0}” izrađen je bez internetske veze i spremljen u datoteku „{1}”. ',
  csOfflineSavedJobChoice: 'Želite li ga otvoriti iz te datoteke?',
  csOfflineSavedJobDoNotOpen:
    'Podaci iz datoteke „{0}” već su poslani u oblak. Umjesto toga otvorite nalog „{1}” s popisa naloga.',
  csSavedJobListHeader: 'Nalog „{0}” ima u datoteci „{1}” izmjene koje nisu poslane u oblak. ',
  csSavedJobChoice:
    'Želite li otvoriti lokalnu datoteku ili kopiju u oblaku? Ako otvorite kopiju u oblaku, izmjene iz datoteke nisu uključene.',
  OtherFileChoice: 'Odabrana datoteka ih ne sadrži. Želite li je ipak otvoriti?',
  FileMayBeSent:
    'Izmjene u ovoj datoteci naloga „{0}” spremljene su {1} u {2} i možda su u međuvremenu stigle u oblak. Ako je otvorite, zamijenit će ondje novije vrijednosti. Želite li je ipak otvoriti?',
  csSavedJobChoiceOffline:
    'Za ovaj nalog postoji novija datoteka: „{0}”. Datoteka koju ste odabrali spremljena je {1} u {2}. Želite li je ipak otvoriti?',
  sOKMsgChangeUserNS:
    'Nalog „{0}” ima izmjene koje nisu poslane u oblak. Želite li ga spremiti kao tekstnu datoteku prije promjene korisnika?',
  sPDMsgChangeUserNS:
    'Nalog „{0}” ima izmjene koje nisu poslane u oblak i ne može se spremiti kao datoteka jer nije u cijelosti preuzet. Odaberite „U redu” da biste promijenili korisnika i izgubili te izmjene ili „Odustani” da biste ih zadržali.',
  siOSMsgChangeUserNS:
    'Nalog „{0}” ima izmjene koje nisu poslane u oblak, a ovaj preglednik ne može spremati datoteke. Želite li promijeniti korisnika bez kopije?',
  sOKMsgChangeJobNS:
    'Nalog „{0}” nije se mogao spremiti u oblak. Želite li ga spremiti kao tekstnu datoteku prije nego što otvorite „{1}”?',
  sPDMsgChangeJobNS:
    'Nalog „{0}” nije se mogao spremiti ni u oblak ni kao datoteka jer nije u cijelosti preuzet. Odaberite „U redu” da biste otvorili „{1}” i izgubili nespremljene izmjene ili „Odustani” da biste ostali u ovom nalogu.',
  siOSMsgChangeJobNS:
    'Nalog „{0}” nije se mogao spremiti u oblak, a ovaj preglednik ne može spremati datoteke. Želite li otvoriti „{1}” bez kopije svojih izmjena?',
  sOKMsgCloseJobNS:
    'Nalog „{0}” nije se mogao spremiti u oblak. Posljednji je put izmijenjen {1} u {2}. Želite li ga spremiti kao tekstnu datoteku prije zatvaranja?',
  sPDMsgCloseJobNS:
    'Nalog „{0}” nije se mogao spremiti ni u oblak ni kao datoteka jer nije u cijelosti preuzet. Odaberite „U redu” da biste ga zatvorili i izgubili nespremljene izmjene ili „Odustani” da bi ostao otvoren.',
  siOSMsgCloseJobNS:
    'Nalog „{0}” nije se mogao spremiti u oblak, a ovaj preglednik ne može spremati datoteke. Želite li ga zatvoriti bez kopije svojih izmjena?',
  sOKMsgNewJob:
    'Radite bez interneta. Želite li nalog „{0}” spremiti kao tekstnu datoteku prije nego što izradite „{1}”? Datoteku možete poslije ponovno otvoriti.',
  sPDMsgNewJob:
    'Radite bez interneta, a nalog „{0}” ne može se spremiti kao datoteka jer nije u cijelosti preuzet. Odaberite „U redu” da biste izradili „{1}” i izgubili nespremljene izmjene ili „Odustani” da biste ostali u ovom nalogu.',
  siOSMsgNewJob:
    'Radite bez interneta, a ovaj preglednik ne može spremati datoteke. Želite li izraditi „{1}” bez kopije svojih izmjena u nalogu „{0}”?',
  sOKMsgOfflineJob:
    'Radite bez interneta. Želite li nalog „{0}” spremiti kao tekstnu datoteku prije nego što otvorite drugi?',
  sPDMsgOfflineJob:
    'Radite bez interneta, a nalog „{0}” ne može se spremiti kao datoteka jer nije u cijelosti preuzet. Odaberite „U redu” da biste otvorili drugi nalog i izgubili nespremljene izmjene ili „Odustani” da biste ostali u ovom nalogu.',
  siOSMsgOfflineJob:
    'Radite bez interneta, a ovaj preglednik ne može spremati datoteke. Želite li otvoriti drugi nalog bez kopije svojih izmjena u nalogu „{0}”?',
  cordovaFileSection: 'Upravljanje datotekama aplikacije',
  cordovaFileSectionLabel: 'Datoteke naloga na ovom uređaju',
  cordovaAppFileOpenJobAlertNotSynced:
    'Napomena: da bi se podaci naloga sinkronizirali s oblakom, nalog morate otvoriti dok imate internetsku vezu.',
  cordovaFileListTableHeaders_1: 'Naziv naloga',
  cordovaFileListTableHeaders_2: 'Naziv datoteke',
  cordovaFileListTableHeaders_3: 'Veličina (KB)',
  cordovaFileListTableHeaders_4: 'Izmijenjeno',
  cordovaFileListTableHeaders_5: 'Svi podaci sinkronizirani u oblak',
  cordovaFileListTableHeaders_6: 'Izbriši',
  cordovaAppFileListCurrentOpenJob: 'Trenutačno otvoreni nalog',
  cordovaFileListNone: 'Na ovom uređaju nema datoteka naloga.',
  cordovaTotalFileSize: 'Ukupni prostor:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Spremi sve u oblak',
  cordovaFilesDelete: 'Izbriši odabrano',
  cordovaFilesDeleteConfirmTitle: 'Potvrda brisanja datoteka',
  cordovaFilesDeleteConfirm:
    'Želite li zaista izbrisati odabrane datoteke? Prije brisanja njihova se kopija sprema u oblak.',
  cordovaFileDeleteNoneSelectedError: 'Datoteka nije odabrana.',
  cordovaFileDeleteFileDoesNotExistErr: 'Brisanje nije moguće. Datoteka ne postoji',
  cordovaFileDeleteError: 'Greška pri brisanju datoteke.',
  cordovaFileDeleteSuccess: 'Datoteka je izbrisana.',
  cordovaFilesDeleteError1: 'Došlo je do greške pri brisanju datoteka s ovog uređaja. Pokušajte ponovno.',
  cordovaFilesDeleteError2:
    'Za brisanje datoteka s uređaja potrebna je internetska veza jer se bez nje kopija ne može spremiti u oblak. Provjerite internetsku vezu i pokušajte ponovno.',
  cordovaFileUploadStarted: 'Spremanje kopije datoteke je počelo.',
  cordovaAllFilesUploadedToCloud:
    'Sigurnosne kopije vaših datoteka spremljene su u oblak. Naloge s podacima koji još nisu sinkronizirani i dalje morate otvoriti.',
  cordovaAppAllFilesUploadFail: 'Za prijenos datoteka u oblak potrebna je internetska veza.',
  cordovaViewFileModal1: 'Naziv datoteke {0}',
  cordovaViewFileModal2Emailfile: 'Pošalji kopiju ove datoteke e-poštom',
  cordovaAppFileCannotOpenEmailClient: 'Nemate instaliran prikladan program za e-poštu.',
  cordovaAppFileOpenJobWarn: 'Otvaranjem ovog naloga zatvara se sadašnji nalog, {0}. Izmjene će se spremiti u oblak.',
  cordovaAppFileOpenJobError:
    'Novi se nalog ne može otvoriti jer se sadašnji nije mogao spremiti u oblak. Provjerite internetsku vezu i pokušajte ponovno.',
  cordovaAppFileListCannotOpenInspection3: 'Nalog se ne može otvoriti iz ove datoteke jer je već otvoren.',
  cordovaAppFileListCannotOpenInspection: `Podaci iz ove datoteke već su poslani u oblak i postoji novija verzija naloga „{0}”. Otvorite ga s popisa naloga. Ako trebate pomoć, pišite na ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Podaci iz ove datoteke već su poslani u oblak i u spremištu postoji novija datoteka „{0}”. Ako trebate pomoć, pišite na ${supportLink}`,
}
