/*
 * Czech wording for the moments when a job's changes may exist only on the device: working
 * offline, saving a job to a file, opening it again, clearing the device and managing stored
 * files. The texts tell the user where the changes are now and what each answer does to them, so a
 * wrong translation here can cost someone their work. Numbered slots such as `{0}` stay in the
 * strings to be filled later, whereas the support link is built into the last two entries when the
 * module loads. That is why those two are template literals and the others are plain strings.
 */
import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

/**
 * Five situations (changing user, changing job, closing, new job, other job offline) each have
 * three texts: sOK offers a file, sPD says a partly downloaded job cannot be saved, so OK loses
 * the changes and Zrušit keeps them, and siOS says the browser cannot save files. Slots go by
 * number, not position: siOSMsgNewJob names the new job `{1}` before the current job `{0}`. In
 * sOKMsgCloseJobNS, `{1}` and `{2}` are instead the date and time of the last change. Headers such
 * as csSavedJobListHeader end in a space so that a question can follow; trimming it would join the
 * sentences.
 */
export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Údaje nebyly odebrány',
  alertMsgCloseJobOfflineLogout:
    'Jste offline a v tomto zařízení jsou změny, které nebyly odeslány do cloudu. Budete odhlášeni, ale vaše údaje v tomto zařízení zůstanou.',
  csFileLoadAnyMessage: 'Vyberte soubor zakázky, který chcete otevřít.',
  JobFileNotWritten:
    'Zakázku se nepodařilo uložit jako soubor, proto zůstává otevřená. Uvolněte v tomto zařízení místo a zkuste to znovu.',
  JobToSaveFirst: 'Pokračovat můžete až po uložení zakázky „{0}“ jako souboru.',
  JobLeftUnsent:
    'V tomto zařízení jsou změny zakázky „{0}“, které se ještě nedostaly do cloudu. Otevřením zakázky je odešlete, potom to zkuste znovu.',
  JobNotSent:
    'Některé změny zakázky „{0}“ se nedostaly do cloudu. V tomto zařízení jsou v bezpečí. Zkontrolujte připojení a zkuste to znovu.',
  KeptWhileWorkedOn: 'Smazání „{0}“ bylo zrušeno, protože mezitím někdo provedl změny.',
  ChangesUndone: 'Některé změny v „{0}“ byly zrušeny, protože k nim nemáte oprávnění.',
  JobNotShared:
    'Zakázka „{0}“ už není sdílená s vašimi skupinami uživatelů. Pokud ji ještě potřebujete, obraťte se na správce svého účtu.',
  JobNotRemoved:
    'Poslední zakázku se nepodařilo z tohoto zařízení odebrat. Zavřete všechny ostatní stránky aplikace Orvanta a zkuste to znovu.',
  csOfflineJobButtonCurrent: 'V tomto zařízení',
  csOfflineJobMsg:
    'Pracujete offline. Můžete pokračovat v otevřené zakázce, vytvořit zakázku, nebo otevřít zakázku, kterou jste uložili jako textový soubor.',
  csOfflineJobMsgCordova: 'Pracujete offline. Můžete otevřít zakázky, které jsou uloženy v tomto zařízení.',
  csOfflineJobTitle: 'Otevřít uloženou zakázku',
  csOpenSavedJobMenu: 'Otevřít zakázku ze souboru',
  SaveJobToFile: 'Uložit otevřenou zakázku do souboru',
  ClearLocalData: 'Vymazat toto zařízení',
  ClearLocalDataQuestion:
    'Vaše změny se odešlou do cloudu. Potom se z tohoto zařízení odeberou všechny údaje aplikace Orvanta a znovu se přihlásíte. Chcete pokračovat?',
  ClearLocalDataNotSent: 'Vaše změny se nepodařilo odeslat do cloudu, proto nebylo nic odebráno. ',
  ClearLocalDataOfferFile: 'Chcete otevřenou zakázku uložit jako soubor?',
  csOfflineSavedJobListHeader: 'Zakázka „{0}“ byla vytvořena offline a uložena do souboru „{1}“. ',
  csOfflineSavedJobChoice: 'Chcete ji otevřít z tohoto souboru?',
  csOfflineSavedJobDoNotOpen:
    'Údaje ze souboru „{0}“ už byly odeslány do cloudu. Otevřete místo toho zakázku „{1}“ ze seznamu zakázek.',
  csSavedJobListHeader: 'Zakázka „{0}“ má v souboru „{1}“ změny, které nebyly odeslány do cloudu. ',
  csSavedJobChoice:
    'Chcete otevřít místní soubor, nebo kopii v cloudu? Pokud otevřete kopii v cloudu, nebude obsahovat změny ze souboru.',
  OtherFileChoice: 'Vybraný soubor je neobsahuje. Chcete ho přesto otevřít?',
  FileMayBeSent:
    'Změny v tomto souboru zakázky „{0}“ byly uloženy {1} v {2} a mezitím se mohly dostat do cloudu. Pokud soubor otevřete, přepíší se tím novější hodnoty v cloudu. Chcete jej přesto otevřít?',
  csSavedJobChoiceOffline:
    'K této zakázce existuje novější soubor: „{0}“. Soubor, který jste vybrali, byl uložen {1} v {2}. Chcete jej přesto otevřít?',
  sOKMsgChangeUserNS:
    'Zakázka „{0}“ má změny, které nebyly odeslány do cloudu. Chcete ji před změnou uživatele uložit jako textový soubor?',
  sPDMsgChangeUserNS:
    'Zakázka „{0}“ má změny, které nebyly odeslány do cloudu, a nelze ji uložit jako soubor, protože není úplně stažená. Volbou OK změníte uživatele a o tyto změny přijdete, volbou Zrušit je zachováte.',
  siOSMsgChangeUserNS:
    'Zakázka „{0}“ má změny, které nebyly odeslány do cloudu, a tento prohlížeč neumí ukládat soubory. Chcete změnit uživatele bez kopie?',
  sOKMsgChangeJobNS:
    'Zakázku „{0}“ se nepodařilo uložit do cloudu. Chcete ji uložit jako textový soubor, než otevřete „{1}“?',
  sPDMsgChangeJobNS:
    'Zakázku „{0}“ se nepodařilo uložit do cloudu ani jako soubor, protože není úplně stažená. Volbou OK otevřete „{1}“ a o neuložené změny přijdete, volbou Zrušit zůstanete v této zakázce.',
  siOSMsgChangeJobNS:
    'Zakázku „{0}“ se nepodařilo uložit do cloudu a tento prohlížeč neumí ukládat soubory. Chcete otevřít „{1}“ bez kopie svých změn?',
  sOKMsgCloseJobNS:
    'Zakázku „{0}“ se nepodařilo uložit do cloudu. Naposledy byla změněna {1} v {2}. Chcete ji před zavřením uložit jako textový soubor?',
  sPDMsgCloseJobNS:
    'Zakázku „{0}“ se nepodařilo uložit do cloudu ani jako soubor, protože není úplně stažená. Volbou OK ji zavřete a o neuložené změny přijdete, volbou Zrušit ji necháte otevřenou.',
  siOSMsgCloseJobNS:
    'Zakázku „{0}“ se nepodařilo uložit do cloudu a tento prohlížeč neumí ukládat soubory. Chcete ji zavřít bez kopie svých změn?',
  sOKMsgNewJob:
    'Pracujete offline. Chcete zakázku „{0}“ uložit jako textový soubor, než vytvoříte „{1}“? Soubor můžete později znovu otevřít.',
  sPDMsgNewJob:
    'Pracujete offline a zakázku „{0}“ nelze uložit jako soubor, protože není úplně stažená. Volbou OK vytvoříte „{1}“ a o neuložené změny přijdete, volbou Zrušit zůstanete v této zakázce.',
  siOSMsgNewJob:
    'Pracujete offline a tento prohlížeč neumí ukládat soubory. Chcete vytvořit „{1}“ bez kopie svých změn zakázky „{0}“?',
  sOKMsgOfflineJob: 'Pracujete offline. Chcete zakázku „{0}“ uložit jako textový soubor, než otevřete jinou?',
  sPDMsgOfflineJob:
    'Pracujete offline a zakázku „{0}“ nelze uložit jako soubor, protože není úplně stažená. Volbou OK otevřete jinou zakázku a o neuložené změny přijdete, volbou Zrušit zůstanete v této zakázce.',
  siOSMsgOfflineJob:
    'Pracujete offline a tento prohlížeč neumí ukládat soubory. Chcete otevřít jinou zakázku bez kopie svých změn zakázky „{0}“?',
  cordovaFileSection: 'Správa úložiště souborů aplikace',
  cordovaFileSectionLabel: 'Soubory zakázek v tomto zařízení',
  cordovaAppFileOpenJobAlertNotSynced:
    'Poznámka: aby se údaje zakázky synchronizovaly s cloudem, musíte ji otevřít online.',
  cordovaFileListTableHeaders_1: 'Název zakázky',
  cordovaFileListTableHeaders_2: 'Název souboru',
  cordovaFileListTableHeaders_3: 'Velikost (KB)',
  cordovaFileListTableHeaders_4: 'Změněno',
  cordovaFileListTableHeaders_5: 'Všechny údaje v cloudu',
  cordovaFileListTableHeaders_6: 'Smazat',
  cordovaAppFileListCurrentOpenJob: 'Právě otevřená zakázka',
  cordovaFileListNone: 'V tomto zařízení nejsou žádné soubory zakázek.',
  cordovaTotalFileSize: 'Celkem místa:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Zálohovat vše do cloudu',
  cordovaFilesDelete: 'Smazat vybrané',
  cordovaFilesDeleteConfirmTitle: 'Potvrdit smazání souborů',
  cordovaFilesDeleteConfirm:
    'Opravdu chcete vybrané soubory smazat? Soubory vybrané ke smazání se nejprve zálohují do cloudu.',
  cordovaFileDeleteNoneSelectedError: 'Není vybrán žádný soubor.',
  cordovaFileDeleteFileDoesNotExistErr: 'Nelze smazat. Soubor neexistuje',
  cordovaFileDeleteError: 'Chyba při mazání souboru.',
  cordovaFileDeleteSuccess: 'Soubor byl smazán.',
  cordovaFilesDeleteError1: 'Při mazání souborů z tohoto zařízení došlo k chybě. Zkuste to prosím znovu.',
  cordovaFilesDeleteError2:
    'Ke smazání souborů ze zařízení potřebujete připojení k internetu, jinak je nelze zálohovat do cloudu. Zkontrolujte prosím připojení a zkuste to znovu.',
  cordovaFileUploadStarted: 'Zálohování souborů začalo.',
  cordovaAllFilesUploadedToCloud:
    'Záložní soubory byly zkopírovány do cloudu. Každou zakázku s údaji, které ještě nebyly synchronizovány, však musíte otevřít.',
  cordovaAppAllFilesUploadFail: 'K nahrání souborů do cloudu musíte být online.',
  cordovaViewFileModal1: 'Název souboru {0}',
  cordovaViewFileModal2Emailfile: 'Poslat kopii tohoto souboru e-mailem',
  cordovaAppFileCannotOpenEmailClient: 'Nemáte nainstalovaný vhodný e-mailový program.',
  cordovaAppFileOpenJobWarn: 'Otevřením této zakázky se zavře současná zakázka {0}. Změny se uloží do cloudu.',
  cordovaAppFileOpenJobError:
    'Novou zakázku nelze otevřít, protože se současnou zakázku nepodařilo uložit do cloudu. Zkontrolujte prosím připojení k internetu a zkuste to znovu.',
  cordovaAppFileListCannotOpenInspection3: 'Zakázku z tohoto souboru nelze otevřít, protože ji už máte otevřenou.',
  cordovaAppFileListCannotOpenInspection: `Údaje z tohoto souboru už byly odeslány do cloudu a existuje novější verze zakázky „{0}“. Otevřete ji ze seznamu zakázek. Pokud potřebujete pomoc, napište na ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Údaje z tohoto souboru už byly odeslány do cloudu a v úložišti je novější soubor „{0}“. Pokud potřebujete pomoc, napište na ${supportLink}`,
}
