import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Údaje neboli odstránené',
  alertMsgCloseJobOfflineLogout:
    'Ste offline a v tomto zariadení sú zmeny, ktoré neboli odoslané do cloudu. Odhlásite sa, ale vaše údaje zostanú v tomto zariadení.',
  csFileLoadAnyMessage: 'Vyberte súbor zákazky, ktorý chcete otvoriť.',
  JobFileNotWritten:
    'Zákazku sa nepodarilo uložiť ako súbor, preto zostáva otvorená. Uvoľnite v tomto zariadení miesto a skúste to znova.',
  JobToSaveFirst: 'Pokračovať môžete až po uložení zákazky „{0}“ ako súboru.',
  JobLeftUnsent:
    'V tomto zariadení sú zmeny zákazky „{0}“, ktoré sa ešte nedostali do cloudu. Otvorte zákazku, aby sa odoslali, a potom to skúste znova.',
  JobNotSent:
    'Niektoré zmeny zákazky „{0}“ sa nedostali do cloudu. V tomto zariadení sú v bezpečí. Skontrolujte pripojenie a skúste to znova.',
  KeptWhileWorkedOn: 'Odstránenie „{0}“ bolo zrušené, pretože medzitým niekto vykonal zmeny.',
  ChangesUndone: 'Niektoré zmeny v „{0}“ boli zrušené, pretože na ne nemáte oprávnenie.',
  JobNotShared:
    'Zákazka „{0}“ už nie je zdieľaná s vašimi skupinami používateľov. Ak ju ešte potrebujete, obráťte sa na správcu svojho účtu.',
  JobNotRemoved:
    'Poslednú zákazku sa nepodarilo odstrániť z tohto zariadenia. Zavrite všetky ostatné stránky aplikácie Orvanta a skúste to znova.',
  csOfflineJobButtonCurrent: 'V tomto zariadení',
  csOfflineJobMsg:
    'Pracujete offline. Môžete pokračovať v otvorenej zákazke, vytvoriť zákazku alebo otvoriť zákazku, ktorú ste uložili ako textový súbor.',
  csOfflineJobMsgCordova: 'Pracujete offline. Môžete otvoriť zákazky, ktoré sú uložené v tomto zariadení.',
  csOfflineJobTitle: 'Otvoriť uloženú zákazku',
  csOpenSavedJobMenu: 'Otvoriť zákazku zo súboru',
  SaveJobToFile: 'Uložiť otvorenú zákazku do súboru',
  ClearLocalData: 'Vymazať údaje v tomto zariadení',
  ClearLocalDataQuestion:
    'Vaše zmeny sa odošlú do cloudu. Potom sa z tohto zariadenia odstránia všetky údaje aplikácie Orvanta a prihlásite sa znova. Chcete pokračovať?',
  ClearLocalDataNotSent: 'Vaše zmeny sa nepodarilo odoslať do cloudu, preto sa nič neodstránilo. ',
  ClearLocalDataOfferFile: 'Chcete otvorenú zákazku uložiť ako súbor?',
  csOfflineSavedJobListHeader: 'Zákazka „{0}“ bola vytvorená offline a uložená v súbore „{1}“. ',
  csOfflineSavedJobChoice: 'Chcete ju otvoriť z tohto súboru?',
  csOfflineSavedJobDoNotOpen:
    'Údaje v súbore „{0}“ už boli odoslané do cloudu. Namiesto toho otvorte zákazku „{1}“ zo zoznamu zákaziek.',
  csSavedJobListHeader: 'Zákazka „{0}“ má v súbore „{1}“ zmeny, ktoré neboli odoslané do cloudu. ',
  csSavedJobChoice:
    'Chcete otvoriť miestny súbor alebo kópiu v cloude? Ak otvoríte kópiu v cloude, zmeny v súbore v nej nebudú.',
  OtherFileChoice: 'Vybraný súbor ich neobsahuje. Chcete ho napriek tomu otvoriť?',
  FileMayBeSent:
    'Zmeny v tomto súbore zákazky „{0}“ boli uložené dňa {1} o {2} a odvtedy sa už mohli dostať do cloudu. Ak ho otvoríte, nahradia tam novšie hodnoty. Chcete ho napriek tomu otvoriť?',
  csSavedJobChoiceOffline:
    'K tejto zákazke existuje novší súbor: „{0}“. Súbor, ktorý ste vybrali, bol uložený dňa {1} o {2}. Chcete ho napriek tomu otvoriť?',
  sOKMsgChangeUserNS:
    'Zákazka „{0}“ má zmeny, ktoré neboli odoslané do cloudu. Chcete ju pred zmenou používateľa uložiť ako textový súbor?',
  sPDMsgChangeUserNS:
    'Zákazka „{0}“ má zmeny, ktoré neboli odoslané do cloudu, a nedá sa uložiť ako súbor, pretože nie je úplne stiahnutá. Ak vyberiete OK, používateľ sa zmení a tieto zmeny sa stratia. Ak vyberiete Zrušiť, zmeny zostanú zachované.',
  siOSMsgChangeUserNS:
    'Zákazka „{0}“ má zmeny, ktoré neboli odoslané do cloudu, a tento prehliadač nevie ukladať súbory. Chcete zmeniť používateľa bez kópie?',
  sOKMsgChangeJobNS:
    'Zákazku „{0}“ sa nepodarilo uložiť do cloudu. Chcete ju uložiť ako textový súbor skôr, ako otvoríte „{1}“?',
  sPDMsgChangeJobNS:
    'Zákazku „{0}“ sa nepodarilo uložiť do cloudu ani ako súbor, pretože nie je úplne stiahnutá. Ak vyberiete OK, otvorí sa „{1}“ a neuložené zmeny sa stratia. Ak vyberiete Zrušiť, zostanete v tejto zákazke.',
  siOSMsgChangeJobNS:
    'Zákazku „{0}“ sa nepodarilo uložiť do cloudu a tento prehliadač nevie ukladať súbory. Chcete otvoriť „{1}“ bez kópie svojich zmien?',
  sOKMsgCloseJobNS:
    'Zákazku „{0}“ sa nepodarilo uložiť do cloudu. Naposledy bola zmenená dňa {1} o {2}. Chcete ju uložiť ako textový súbor skôr, ako ju zavriete?',
  sPDMsgCloseJobNS:
    'Zákazku „{0}“ sa nepodarilo uložiť do cloudu ani ako súbor, pretože nie je úplne stiahnutá. Ak vyberiete OK, zavrie sa a neuložené zmeny sa stratia. Ak vyberiete Zrušiť, zostane otvorená.',
  siOSMsgCloseJobNS:
    'Zákazku „{0}“ sa nepodarilo uložiť do cloudu a tento prehliadač nevie ukladať súbory. Chcete ju zavrieť bez kópie svojich zmien?',
  sOKMsgNewJob:
    'Pracujete offline. Chcete zákazku „{0}“ uložiť ako textový súbor skôr, ako vytvoríte „{1}“? Súbor môžete neskôr znova otvoriť.',
  sPDMsgNewJob:
    'Pracujete offline a zákazka „{0}“ sa nedá uložiť ako súbor, pretože nie je úplne stiahnutá. Ak vyberiete OK, vytvorí sa „{1}“ a neuložené zmeny sa stratia. Ak vyberiete Zrušiť, zostanete v tejto zákazke.',
  siOSMsgNewJob:
    'Pracujete offline a tento prehliadač nevie ukladať súbory. Chcete vytvoriť „{1}“ bez kópie svojich zmien v zákazke „{0}“?',
  sOKMsgOfflineJob: 'Pracujete offline. Chcete zákazku „{0}“ uložiť ako textový súbor skôr, ako otvoríte inú?',
  sPDMsgOfflineJob:
    'Pracujete offline a zákazka „{0}“ sa nedá uložiť ako súbor, pretože nie je úplne stiahnutá. Ak vyberiete OK, otvorí sa iná zákazka a neuložené zmeny sa stratia. Ak vyberiete Zrušiť, zostanete v tejto zákazke.',
  siOSMsgOfflineJob:
    'Pracujete offline a tento prehliadač nevie ukladať súbory. Chcete otvoriť inú zákazku bez kópie svojich zmien v zákazke „{0}“?',
  cordovaFileSection: 'Správa úložiska súborov aplikácie',
  cordovaFileSectionLabel: 'Súbory zákaziek v tomto zariadení',
  cordovaAppFileOpenJobAlertNotSynced:
    'Poznámka: údaje zákazky sa synchronizujú s cloudom, len keď ju otvoríte online.',
  cordovaFileListTableHeaders_1: 'Názov zákazky',
  cordovaFileListTableHeaders_2: 'Názov súboru',
  cordovaFileListTableHeaders_3: 'Veľkosť (kB)',
  cordovaFileListTableHeaders_4: 'Zmenené',
  cordovaFileListTableHeaders_5: 'Všetky údaje sú synchronizované s cloudom',
  cordovaFileListTableHeaders_6: 'Odstrániť',
  cordovaAppFileListCurrentOpenJob: 'Zákazka je práve otvorená',
  cordovaFileListNone: 'V tomto zariadení nie sú žiadne súbory zákaziek.',
  cordovaTotalFileSize: 'Celková veľkosť:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'kB',
  cordovaSendAllToCloud: 'Zálohovať všetko do cloudu',
  cordovaFilesDelete: 'Odstrániť označené',
  cordovaFilesDeleteConfirmTitle: 'Potvrdiť odstránenie súborov',
  cordovaFilesDeleteConfirm: 'Naozaj chcete odstrániť vybrané súbory? Predtým sa zálohujú do cloudu.',
  cordovaFileDeleteNoneSelectedError: 'Nie je vybraný žiadny súbor.',
  cordovaFileDeleteFileDoesNotExistErr: 'Nedá sa odstrániť. Súbor neexistuje',
  cordovaFileDeleteError: 'Chyba pri odstraňovaní súboru.',
  cordovaFileDeleteSuccess: 'Súbor bol odstránený.',
  cordovaFilesDeleteError1: 'Pri odstraňovaní súborov z tohto zariadenia sa vyskytla chyba. Skúste to znova.',
  cordovaFilesDeleteError2:
    'Na odstránenie súborov z tohto zariadenia potrebujete internetové pripojenie, inak sa nedajú zálohovať do cloudu. Skontrolujte internetové pripojenie a skúste to znova.',
  cordovaFileUploadStarted: 'Zálohovanie súborov sa začalo.',
  cordovaAllFilesUploadedToCloud:
    'Vaše záložné súbory boli skopírované do cloudu. Zákazky s údajmi, ktoré ešte neboli synchronizované, však musíte otvoriť.',
  cordovaAppAllFilesUploadFail: 'Ak chcete nahrať súbory do cloudu, musíte byť online.',
  cordovaViewFileModal1: 'Názov súboru {0}',
  cordovaViewFileModal2Emailfile: 'Odoslať kópiu tohto súboru e-mailom',
  cordovaAppFileCannotOpenEmailClient: 'Nemáte nainštalovaný vhodný e-mailový program.',
  cordovaAppFileOpenJobWarn: 'Otvorením tejto zákazky sa zavrie súčasná zákazka, {0}. Zmeny sa uložia do cloudu.',
  cordovaAppFileOpenJobError:
    'Novú zákazku nie je možné otvoriť, pretože súčasnú zákazku sa nepodarilo uložiť do cloudu. Skontrolujte internetové pripojenie a skúste to znova.',
  cordovaAppFileListCannotOpenInspection3: 'Zákazku nie je možné otvoriť z tohto súboru, pretože ju už máte otvorenú.',
  cordovaAppFileListCannotOpenInspection: `Údaje v tomto súbore už boli odoslané do cloudu a existuje novšia verzia zákazky „{0}“. Otvorte ju zo zoznamu zákaziek. Ak potrebujete pomoc, napíšte na ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Údaje v tomto súbore už boli odoslané do cloudu a v úložisku je novší súbor „{0}“. Ak potrebujete pomoc, napíšte na ${supportLink}`,
}
