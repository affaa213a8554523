import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Az adatok nincsenek eltávolítva',
  alertMsgCloseJobOfflineLogout:
    'Ön offline van, és ezen az eszközön a felhőbe még el nem küldött módosítások vannak. A rendszer kijelentkezteti Önt, de adatai ezen az eszközön maradnak.',
  csFileLoadAnyMessage: 'Válassza ki a megnyitandó megbízásfájlt.',
  JobFileNotWritten:
    'A megbízást nem sikerült fájlként menteni, ezért nyitva marad. Szabadítson fel helyet ezen az eszközön, majd próbálja újra.',
  JobToSaveFirst: 'Csak akkor folytathatja, ha a megbízást („{0}”) fájlként mentette.',
  JobLeftUnsent:
    'Ezen az eszközön a megbízásnak („{0}”) olyan módosításai vannak, amelyek még nem jutottak el a felhőbe. Az elküldésükhöz nyissa meg a megbízást, majd próbálja újra.',
  JobNotSent:
    'A megbízás („{0}”) néhány módosítása nem jutott el a felhőbe. Ezen az eszközön biztonságban vannak. Ellenőrizze a kapcsolatot, majd próbálja újra.',
  KeptWhileWorkedOn: '„{0}” törlése vissza lett vonva, mert közben valaki módosításokat végzett.',
  ChangesUndone: 'Néhány módosítás („{0}”) vissza lett vonva, mert Önnek nincs hozzá jogosultsága.',
  JobNotShared:
    'A megbízás („{0}”) már nincs megosztva az Ön felhasználói csoportjaival. Ha még szüksége van rá, forduljon cégének „Account Manager” szerepkörű felhasználójához.',
  JobNotRemoved:
    'Az utolsó megbízást nem sikerült eltávolítani erről az eszközről. Zárja be az Orvanta összes többi lapját, majd próbálja újra.',
  csOfflineJobButtonCurrent: 'Ezen az eszközön',
  csOfflineJobMsg:
    'Ön offline dolgozik. Folytathatja a nyitott megbízást, létrehozhat egy megbízást, vagy megnyithat egy szövegfájlként mentett megbízást.',
  csOfflineJobMsgCordova: 'Ön offline dolgozik. Megnyithatja az ezen az eszközön mentett megbízásokat.',
  csOfflineJobTitle: 'Mentett megbízás megnyitása',
  csOpenSavedJobMenu: 'Megbízás megnyitása fájlból',
  SaveJobToFile: 'Nyitott megbízás mentése fájlba',
  ClearLocalData: 'Eszköz kiürítése',
  ClearLocalDataQuestion:
    'Módosításai elküldésre kerülnek a felhőbe. Ezután minden Orvanta-adat törlődik erről az eszközről, és újra be kell jelentkeznie. Szeretné folytatni?',
  ClearLocalDataNotSent: 'Módosításait nem sikerült elküldeni a felhőbe, ezért semmi sem lett eltávolítva. ',
  ClearLocalDataOfferFile: 'Szeretné fájlként menteni a nyitott megbízást?',
  csOfflineSavedJobListHeader: 'A megbízás („{0}”) offline jött létre, és ebben a fájlban van mentve: „{1}”. ',
  csOfflineSavedJobChoice: 'Szeretné ebből a fájlból megnyitni?',
  csOfflineSavedJobDoNotOpen:
    'A fájl („{0}”) adatai már a felhőbe kerültek. Helyette a megbízások listájából nyissa meg ezt a megbízást: „{1}”.',
  csSavedJobListHeader:
    'A megbízásnak („{0}”) ebben a fájlban a felhőbe még el nem küldött módosításai vannak: „{1}”. ',
  csSavedJobChoice:
    'A helyi fájlt vagy a felhőbeli másolatot szeretné megnyitni? Ha a felhőbeli másolatot nyitja meg, a fájlban lévő módosítások nem lesznek benne.',
  OtherFileChoice: 'A kiválasztott fájl ezeket nem tartalmazza. Ennek ellenére megnyitja?',
  FileMayBeSent:
    'A megbízás („{0}”) e fájlban lévő módosításainak mentési ideje: {1}, {2}. Azóta már a felhőbe kerülhettek. Ha megnyitja a fájlt, az ott lévő újabb értékek helyére ezek kerülnek. Szeretné mindenképp megnyitni?',
  csSavedJobChoiceOffline:
    'Ehhez a megbízáshoz van egy újabb fájl: „{0}”. Az Ön által választott fájl mentési ideje: {1}, {2}. Szeretné mindenképp megnyitni?',
  sOKMsgChangeUserNS:
    'A megbízásnak („{0}”) a felhőbe még el nem küldött módosításai vannak. Szeretné szövegfájlként menteni, mielőtt a felhasználó megváltozik?',
  sPDMsgChangeUserNS:
    'A megbízásnak („{0}”) a felhőbe még el nem küldött módosításai vannak, és fájlként nem menthető, mert nem töltődött le teljesen. Az „OK” gombbal felhasználót vált, és ezek a módosítások elvesznek, a „Mégse” gombbal megtartja őket.',
  siOSMsgChangeUserNS:
    'A megbízásnak („{0}”) a felhőbe még el nem küldött módosításai vannak, és ez a böngésző nem tud fájlokat menteni. Szeretne másolat nélkül felhasználót váltani?',
  sOKMsgChangeJobNS:
    'A megbízást („{0}”) nem sikerült a felhőbe menteni. Szeretné szövegfájlként menteni, mielőtt megnyitja ezt: „{1}”?',
  sPDMsgChangeJobNS:
    'A megbízást („{0}”) nem sikerült sem a felhőbe, sem fájlként menteni, mert nem töltődött le teljesen. Az „OK” gombbal megnyitja ezt: „{1}”, és a nem mentett módosítások elvesznek, a „Mégse” gombbal ebben a megbízásban marad.',
  siOSMsgChangeJobNS:
    'A megbízást („{0}”) nem sikerült a felhőbe menteni, és ez a böngésző nem tud fájlokat menteni. Szeretné a módosítások másolata nélkül megnyitni ezt: „{1}”?',
  sOKMsgCloseJobNS:
    'A megbízást („{0}”) nem sikerült a felhőbe menteni. Utolsó módosítás: {1}, {2}. Szeretné szövegfájlként menteni, mielőtt bezárja?',
  sPDMsgCloseJobNS:
    'A megbízást („{0}”) nem sikerült sem a felhőbe, sem fájlként menteni, mert nem töltődött le teljesen. Az „OK” gombbal bezárja, és a nem mentett módosítások elvesznek, a „Mégse” gombbal nyitva hagyja.',
  siOSMsgCloseJobNS:
    'A megbízást („{0}”) nem sikerült a felhőbe menteni, és ez a böngésző nem tud fájlokat menteni. Szeretné a módosítások másolata nélkül bezárni?',
  sOKMsgNewJob:
    'Ön offline dolgozik. Szeretné szövegfájlként menteni a megbízást („{0}”), mielőtt létrehozza ezt: „{1}”? A fájlt később újra megnyithatja.',
  sPDMsgNewJob:
    'Ön offline dolgozik, és a megbízás („{0}”) nem menthető fájlként, mert nem töltődött le teljesen. Az „OK” gombbal létrehozza ezt: „{1}”, és a nem mentett módosítások elvesznek, a „Mégse” gombbal ebben a megbízásban marad.',
  siOSMsgNewJob:
    'Ön offline dolgozik, és ez a böngésző nem tud fájlokat menteni. Szeretné létrehozni ezt: „{1}”, a nyitott megbízás („{0}”) módosításainak másolata nélkül?',
  sOKMsgOfflineJob:
    'Ön offline dolgozik. Szeretné szövegfájlként menteni a megbízást („{0}”), mielőtt egy másikat megnyit?',
  sPDMsgOfflineJob:
    'Ön offline dolgozik, és a megbízás („{0}”) nem menthető fájlként, mert nem töltődött le teljesen. Az „OK” gombbal megnyit egy másik megbízást, és a nem mentett módosítások elvesznek, a „Mégse” gombbal ebben a megbízásban marad.',
  siOSMsgOfflineJob:
    'Ön offline dolgozik, és ez a böngésző nem tud fájlokat menteni. Szeretne megnyitni egy másik megbízást a nyitott megbízás („{0}”) módosításainak másolata nélkül?',
  cordovaFileSection: 'Alkalmazás fájljainak kezelése',
  cordovaFileSectionLabel: 'Megbízásfájlok ezen az eszközön',
  cordovaAppFileOpenJobAlertNotSynced:
    'Megjegyzés: ahhoz, hogy egy megbízás adatai a felhőbe kerüljenek, a megbízást online kell megnyitnia.',
  cordovaFileListTableHeaders_1: 'Megbízás neve',
  cordovaFileListTableHeaders_2: 'Fájlnév',
  cordovaFileListTableHeaders_3: 'Méret (KB)',
  cordovaFileListTableHeaders_4: 'Módosítva',
  cordovaFileListTableHeaders_5: 'Minden adat szinkronizálva a felhővel',
  cordovaFileListTableHeaders_6: 'Törlés',
  cordovaAppFileListCurrentOpenJob: 'Jelenleg nyitott megbízás',
  cordovaFileListNone: 'Ezen az eszközön nincsenek megbízásfájlok.',
  cordovaTotalFileSize: 'Összes tárhely:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Összes mentése a felhőbe',
  cordovaFilesDelete: 'Kijelöltek törlése',
  cordovaFilesDeleteConfirmTitle: 'Fájlok törlésének megerősítése',
  cordovaFilesDeleteConfirm:
    'Biztosan törli a kijelölt fájlt vagy fájlokat? A törlésre kijelölt fájlokról előbb biztonsági másolat készül a felhőben.',
  cordovaFileDeleteNoneSelectedError: 'Nincs fájl kijelölve.',
  cordovaFileDeleteFileDoesNotExistErr: 'Nem törölhető. A fájl nem létezik',
  cordovaFileDeleteError: 'Hiba a fájl törlésekor.',
  cordovaFileDeleteSuccess: 'Fájl törölve.',
  cordovaFilesDeleteError1: 'Hiba történt a fájlok törlésekor ezen az eszközön. Próbálja újra.',
  cordovaFilesDeleteError2:
    'Fájlok törléséhez az eszközről internetkapcsolat szükséges, mert nélküle nem készülhet biztonsági másolat a felhőben. Ellenőrizze az internetkapcsolatot, és próbálja újra.',
  cordovaFileUploadStarted: 'A fájlok biztonsági mentése elindult.',
  cordovaAllFilesUploadedToCloud:
    'A biztonsági másolatok a felhőbe kerültek. Azokat a megbízásokat, amelyeknek még nem szinkronizált adatai vannak, továbbra is meg kell nyitnia.',
  cordovaAppAllFilesUploadFail: 'Fájlokat csak online tölthet fel a felhőbe.',
  cordovaViewFileModal1: 'Fájlnév: {0}',
  cordovaViewFileModal2Emailfile: 'Fájl másolatának küldése e-mailben',
  cordovaAppFileCannotOpenEmailClient: 'Nincs telepítve megfelelő levelezőprogram.',
  cordovaAppFileOpenJobWarn:
    'E megbízás megnyitásakor a jelenleg nyitott megbízás ({0}) bezárul. A módosítások mentésre kerülnek a felhőbe.',
  cordovaAppFileOpenJobError:
    'Az új megbízás nem nyitható meg, mert a jelenlegi megbízást nem sikerült a felhőbe menteni. Ellenőrizze az internetkapcsolatot, és próbálja újra.',
  cordovaAppFileListCannotOpenInspection3: 'A megbízás ebből a fájlból nem nyitható meg, mert már nyitva van.',
  cordovaAppFileListCannotOpenInspection: `A fájl adatai már a felhőbe kerültek, és a megbízásnak („{0}”) újabb verziója van. Nyissa meg a megbízások listájából. Ha segítségre van szüksége, írjon ide: ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `A fájl adatai már a felhőbe kerültek, és a tárhelyen van egy újabb fájl: „{0}”. Ha segítségre van szüksége, írjon ide: ${supportLink}`,
}
