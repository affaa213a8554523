/*
 * Collects the Hungarian texts for alerts, from one-word titles to questions about removing an
 * observation. Values that vary go into numbered slots, and a slot may occur more than once in a
 * sentence. Some entries carry paragraph and line-break tags and need to be shown as HTML, while
 * the rest are plain text. A key is not a sure guide to either point: FailedTryAgainWhenYo0
 * contains a line break without the P seen on many tagged entries, YouHaveUncheckedTheA2 has no
 * slot despite its digit, and FieldNotGreaterThanLimit has two slots without digits.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Near-identical entries differ in what they say happened to an observation: YouHaveUncheckedTheA2
 * asks whether to remove it, YouHaveUncheckedTheA says it is being deleted, and
 * YouHaveUncheckedTheP0 says it is still listed. Swapping them would misinform the user.
 * YouCannotChooseThisA01 uses both slots twice: with DB1 in {0} and DB2 in {1}, it says DB1 cannot
 * be fed from DB2 because DB2 is itself fed from DB1. Forms such as "{0}:" keep inserted names
 * free of Hungarian endings, which depend on the word's vowels. WithTheSameName is a lower-case
 * fragment, not a sentence.
 */
export const alerts: Texts['alerts'] = {
  Information: 'Tájékoztatás',
  ActionNeeded: 'Teendő',
  Warning: 'Figyelmeztetés',
  YouAreWorkingOffline: 'Ön offline dolgozik',
  NoObservationDescrip: 'Hiányzik a megállapítás leírása',
  NoScheduleItemSelect: 'Nincs felülvizsgálati tétel kiválasztva',
  NoOutcomeSelected: 'Nincs minősítés kiválasztva',
  OfflineSaveNotPossib: 'Offline nem menthető',
  Regulation6511: '651.1. szakasz',
  Error: 'Hiba',
  Conflict: 'Ütközés',
  Sorry: 'Sajnáljuk',
  ServerError: 'Szerverhiba',
  Success: 'Sikerült',
  Redirect: 'Átirányítás',
  PleaseLoginAgain: 'Jelentkezzen be újra',
  ErrorAddingLogMessag0: 'Egy naplóbejegyzést nem sikerült rögzíteni: {0}',
  BrRoutineBrStatus012:
    '<p>A szolgáltatás ezt nem tudta végrehajtani. Munkája ezen az eszközön biztonságban van. Próbálja újra néhány perc múlva.</p><p>{0}<br />Rutin: {1}<br />Állapot: {2}</p>',
  ThereWasAnError01: 'Hiba történt: {0}. {1}',
  YouCanOnlyTickFourFa: 'Legfeljebb négy beépített funkciót jelölhet be. Előbb vegye ki a jelölést egy másiknál.',
  ThisIsNotLinkedToAIn01:
    'Nincs összekapcsolva a címjegyzékkel: {0} ({1}). Előbb válasszon egy bejegyzést a címjegyzékből.',
  ThisIsAUserFromYourCompany:
    'Ez a névjegy a cégének egyik felhasználója. A felhasználók a „Saját profil” oldalon maguk módosítják az adataikat.',
  YouHaveChangedTheNam0:
    'Itt megváltoztatott egy nevet ({0}). Szeretné frissíteni a névjegyet a címjegyzékben? Ha azt szeretné, hogy a módosítás csak erre a megbízásra vonatkozzon, válassza a „Nem” gombot.',
  YouCanOnlyWhenYouAre0: 'Ez csak online lehetséges: {0}. Csatlakozzon az internethez, majd próbálja újra.',
  TheFileApisAreNotFul:
    'Ez a böngésző nem tud fájlokat olvasni. Használja a böngésző friss verzióját, majd próbálja újra.',
  CannotBeBlank0: '{0}: nem maradhat üresen.',
  YouMustEnterTextInto: 'Írjon be egy nevet, egy cégnevet vagy a cím első sorát.',
  TheWebsiteHasNotBeen:
    'Az Orvanta még nincs teljesen elmentve az offline használathoz. Maradjon online, és frissítse az oldalt, mielőtt offline dolgozna.',
  YouCannotChooseThisA01:
    '{0} nem kaphat betáplálást {1} felől, mert {1} maga is {0} felől kap betáplálást. Válasszon másik betáplálást.',
  SupplyChoiceError: 'A betáplálást nem sikerült módosítani. Válassza ki újra.',
  PleaseSelectAnInspec: 'Ennek a névjegynek nincs neve. Válasszon olyan névjegyet, amelynek van neve.',
  ThereWasAnErrorDelet01: 'Nem sikerült törölni: {0} {1}. Próbálja újra.',
  ThereWasAnErrorDelet0: 'Hiba történt a törlés közben: {0}. Próbálja újra.',
  YouCannotDeleteBecau01: 'Nem törölhető: {0}. Még használatban van itt: {1}. Előbb ezeket módosítsa vagy törölje.',
  BSDoesNotListThisDev76714:
    'A BS 7671 ehhez a védelmi eszközhöz nem ad meg legnagyobb Zs-értéket. Írja be a gyártó adataiban szereplő értéket.',
  TheDeviceSelectedIsA415:
    'A kiválasztott védelmi eszköz áram-védőkapcsoló (RCD). A legnagyobb Zs-értékét a BS 7671 41.5. táblázatából írja be.',
  JobHasNotFullyDownlo:
    'A megbízás még nem töltődött le teljesen, ezért nem menthető fájlként. Maradjon online a letöltés végéig, majd próbálja újra.',
  UnfortunatelyItIsNot:
    'Ez a böngésző nem tudja fájlként menteni a megbízást. Munka közben maradjon online, vagy használja az Orvanta alkalmazást.',
  FileNotFound: 'A fájl nem található. Válassza ki újra.',
  FileIsNotReadable:
    'A fájl nem olvasható. Ellenőrizze, nincs-e megnyitva egy másik programban, majd válassza ki újra.',
  FileReadCancelled: 'A fájl olvasása megszakítva.',
  FieldNotGreaterThanLimit: '{0}: nem lehet nagyobb ennél: {1}.',
  YouCannotImportThisJ:
    'Ez a megbízás egy másik cégé, ezért itt nem nyitható meg. Jelentkezzen be azzal a fiókkal, amelyből mentették.',
  WarningYouHaveChecke:
    'Az IT rendszert jelölte be. Az IT rendszer ritka, és az Egyesült Királyság közcélú hálózatában nem használják. Ellenőrizze a földelési rendszert.',
  WarningYouHaveChecke_2:
    'A TN-S és a TN-C-S rendszert is bejelölte. Egy betáplálásnak rendszerint csak egy földelési rendszere van. Ellenőrizze a választását.',
  WarningYouHaveChecke_3:
    'A TN-C rendszert jelölte be. A TN-C rendszer ritka, és külön engedély szükséges hozzá. Ellenőrizze a földelési rendszert.',
  FailedTryAgainWhenYo0: 'Ezt nem sikerült végrehajtani: {0}<br />Próbálja újra, amikor jó az internetkapcsolat.',
  YourLoginAttemptWasN:
    'A felhasználónév vagy a jelszó nem megfelelő. Ellenőrizze mindkettőt, majd jelentkezzen be újra.',
  ThereAreNoToChooseFr001: 'Itt még nincs miből választani: {0}. Előbb vegyen fel egyet itt: „{1}”.',
  ItHasNotBeenPossible0:
    'A megbízás offline nem nyitható meg. Tovább dolgozhat ezen: {0}, vagy megnyithat egy szövegfájlként mentett megbízást.',
  YouCannotBecauseYouA0:
    'Ön offline van, ezért ez nem lehetséges: {0}. Csatlakozzon az internethez, majd próbálja újra.',
  ThereAreNoTestInstru: 'Még nincs választható mérőműszer. Előbb vegyen fel egyet a „Mérőműszerek” oldalon.',
  YourLoginHasExpiredS: 'A bejelentkezése lejárt. Jelentkezzen be újra. Adatai ezen az eszközön biztonságban vannak.',
  MustBeANumber0: '{0}: számot kell megadni.',
  MustBeADate: '{0}: dátumot kell megadni (nap.hónap.év), például 25.03.2026.',
  NotSavedTypedText: 'Nincs mentve. Amit beírt, itt megmaradt: próbálja újra.',
  ThereIsAnObservation: 'Az imént módosított tételhez automatikus megállapítás tartozik. Szeretné eltávolítani?',
  YouHaveUncheckedTheA2:
    'Kivette a jelölést a folytonosság hiányánál, amelyhez automatikus megállapítás tartozik. Szeretné eltávolítani a megállapítást?',
  YouHaveUncheckedTheP0:
    'Kivette a jelölést a védővezetőnél. A hozzá tartozó megállapítás még szerepel a megállapítások listájában ({0}).',
  ThereIsAnObservation_2:
    'Ehhez a névleges áramhoz automatikus megállapítás tartozik. Szeretné eltávolítani most, hogy a névleges áram megváltozott?',
  YouHaveChangedTheFai:
    'Módosította azt az eredményt, amely a névleges különbözeti áram felénél nem felelt meg. Szeretné eltávolítani a hozzá tartozó megállapítást?',
  YouHaveChangedTheTri: 'Módosította a kioldási időt. Szeretné eltávolítani a hozzá tartozó megállapítást?',
  PThisFieldHasPreviou:
    '<p>Az elosztó betáplálásának polaritásához már tartozik megállapítás.</p><p>Szeretné eltávolítani?</p>',
  PThisFieldHasPreviou_2: '<p>Az áramkör polaritásához már tartozik megállapítás.</p><p>Szeretné eltávolítani?</p>',
  PThisFieldHasPreviou_3:
    '<p>A berendezés betáplálásának polaritásához már tartozik megállapítás.</p><p>Szeretné eltávolítani?</p>',
  PThisFieldHasPreviou_4: '<p>Az elosztó fázissorrendjéhez már tartozik megállapítás.</p><p>Szeretné eltávolítani?</p>',
  PThisFieldHasPreviou_5:
    '<p>A berendezés fázissorrendjéhez már tartozik megállapítás.</p><p>Szeretné eltávolítani?</p>',
  PThisFieldHasPreviou_6:
    '<p>Az elosztó túlfeszültség-védelmének (SPD) működési próbájához már tartozik megállapítás.</p><p>Szeretné eltávolítani?</p>',
  PObservationsHaveBee:
    '<p>Vannak olyan C1, C2 vagy FI megállapítások, amelyek nincsenek a munka terjedelmén kívülinek jelölve.</p><p>Új munka tanúsítványán ilyenek ne szerepeljenek. A tanúsítvány kiadása előtt szüntesse meg a hibákat, és törölje ezeket a megállapításokat.</p>',
  PYouAreWorkingOfflin:
    '<p>Ön offline dolgozik, és ez a megbízás nincs ezen az eszközön mentve.</p><p>A megnyitásához csatlakozzon az internethez, vagy nyisson meg egy ezen az eszközön mentett megbízást.</p>',
  PleaseSelectA0: 'Válassza ki a következőt: {0}.',
  ItHasNotBeenPossible: 'Az RCBO-t nem sikerült létrehozni. Írja be újra a nevét.',
  AnErrorOccurredReadi: 'A fájlt nem sikerült beolvasni. Válassza ki újra.',
  WhereNoPreviousDocum:
    'Ha korábbi felülvizsgálatokról nincsenek dokumentumok, a 651.1. szakasz előírja a berendezés átvizsgálását a felülvizsgálat és a mérések elvégzése előtt.',
  PThereWasAnErrorPAll0111:
    '<p>Hiba történt: {0}.</p><p>Minden módosítás továbbra is mentve van ezen az eszközön ({1}). A következő szinkronizáláskor újra elküldjük őket.</p>',
  YouAlreadyHaveAJobWi: 'Már van ugyanilyen nevű vagy számú megbízása. Módosítsa, majd próbálja újra.',
  UploadFailed: 'A feltöltés nem sikerült. Próbálja újra.',
  YouMustSelectAValidF0: 'Válasszon érvényes fájlt ({0}).',
  WithTheSameName: 'ugyanezzel a névvel',
  TheMeasuredZsIsGreat: 'A mért Zs nagyobb a megengedett legnagyobb Zs-nél.',
  TheObservationForThe: 'A mért Zs most a határértéken belül van. A hozzá tartozó megállapítás el lett távolítva.',
  YourLoginRequestHasF:
    'A bejelentkezés nem sikerült. Ellenőrizze az internetkapcsolatot, és próbálja újra néhány perc múlva.',
  ItLooksAsIfYouAreOff:
    'Úgy tűnik, hogy Ön offline van. A bejelentkezéshez csatlakozzon az internethez, vagy használja az offline bejelentkezést, ha az oldal felkínálja.',
  YouHaveNotSelectedRCD: 'Ehhez az áramkörhöz nincs RCD kiválasztva. Előbb válasszon RCD-t.',
  BondOrContinuityInTG:
    'Egy vizsgálatcsoportban vagy a védővezető ellenállásának, vagy a védővezető folytonosságának vizsgálata szerepelhet, a kettő együtt nem. Előbb kapcsolja ki a másik vizsgálatot.',
  PThereWasAnErrorPItL0:
    '<p>Hiba történt: {0}.</p><p>Úgy tűnik, hogy ezek az adatok egy másik felhasználóhoz tartoznak. Jelentkezzen be a saját fiókjával, és próbálja újra.</p>',
  ThereWasAnError012: 'Hiba történt ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'Ehhez a megállapításhoz nem írt leírást.',
  YouHaveNotSelectedAn: 'Ehhez a megállapításhoz nem választott minősítést.',
  AContactWillOnlyBeCr: 'Névjegy csak akkor jön létre, ha van neve.',
  YouCannotOverwriteAC: 'Névjegyet nem lehet üres névvel felülírni.',
  SelectTheYouWantFrom0: 'Válassza ki a kívántat a listából: {0}.',
  DeviceIdsDoNotMatch: 'Ezt a fájlt egy másik eszközön mentették.',
  DownloadFailedSomePo:
    'A letöltés nem sikerült. Néhány legördülő menü nem lesz elérhető, amíg újra nincs internetkapcsolat.',
  PBackupOfLocalDataFa:
    '<p>Az ezen az eszközön lévő adatokról nem sikerült biztonsági másolatot készíteni.</p><p>Munkája továbbra is mentve van itt. A biztonsági mentést később újra megkíséreljük.</p>',
  MaxZsHasBeenSetTo0: 'A megengedett Zs új értéke: {0}.',
  ThisPageCannotBeShow: 'Ez az oldal nem jeleníthető meg. Válasszon másik oldalt a menüből.',
  ItHasNotBeenPossible0_2: 'Ez nem sikerült: {0}. Próbálja újra, amikor online van.',
  ThereIsNoDeviceInThe:
    'Ehhez az áramkörhöz nincs védelmi eszköz megadva. Előbb írja be a szabványát, típusát és névleges áramát.',
  CantContactServerYou0: 'A szerver nem érhető el. Tovább dolgozhat ezen: {0}.',
  CantContactServerYou: 'A szerver nem érhető el. Megnyithat egy szövegfájlként mentett megbízást.',
  YouHaveNotSelectedAS: 'Ehhez a megállapításhoz nem választott felülvizsgálati tételt.',
  ObservationAddedForA: 'A folytonosság hiányához megállapítás került a listába.',
  ObservationAddedForF: 'A biztosító névleges áramához megállapítás került a listába.',
  ObservationAddedForF_2:
    'A névleges különbözeti áram felével végzett, nem megfelelt vizsgálathoz megállapítás került a listába.',
  YouHaveUncheckedTheA0: 'Kivette a jelölést a folytonosság hiányánál ({0}). A hozzá tartozó megállapítás törlődik.',
  YouHaveUncheckedTheA: 'Kivette a jelölést a folytonosság hiányánál. A hozzá tartozó megállapítás törlődik.',
  PCObservationsHaveBe3:
    '<p>Ebben a megbízásban C3 megállapítások vannak.</p><p>Új munka tanúsítványán ilyenek ne szerepeljenek. A tanúsítvány kiadása előtt szüntesse meg a hibákat.</p>',
  CantContactServerPle: 'A szerver nem érhető el. Frissítse az oldalt.',
  YouHaveEnteredABSENF: 'Egy RCBO szabványát írta be. Szeretné létrehozni az RCBO-t?',
  TheRCDForCircuitCann0: 'Az áramkör ({0}) RCD-jét nem sikerült beállítani. Válassza ki újra.',
  PThisNewVersionHasNo:
    '<p>Az Orvanta ezen változata az Ön cége számára még nincs beállítva.</p><p>Átirányítjuk a webhelyünkre.</p>',
  YouWillNowBeReDirect: 'Most átirányítjuk a megfelelő oldalra.',
  PleaseWaitWhileThePa: 'Várjon, amíg az oldal frissül.',
  YouCannotUseThisFunc: 'Ez a funkció az adatok szinkronizálása közben nem használható. Várjon egy kicsit.',
  ThereWasAConflict012: 'Ütközés történt ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Megengedett Zs-értékek csak 0,4 és 5 másodperces lekapcsolási időhöz vannak megadva. Írja be kézzel az értéket.',
  TheMeasuredZsIsGreat_2: 'A mért Zs nagyobb a megengedett legnagyobb Zs-nél. Megállapítás került a listába.',
  csMaintenanceModeLoginTitle: 'Az Orvanta frissítése folyamatban van',
  csMaintenanceModeMessage:
    'A frissítés alatt nem lehet bejelentkezni. Próbálja újra néhány perc múlva. Adatai ezen az eszközön biztonságban vannak.',
}
