import type { Texts } from '../../dictionary.ts'

export const alerts: Texts['alerts'] = {
  Information: 'Informace',
  ActionNeeded: 'Je nutná akce',
  Warning: 'Varování',
  YouAreWorkingOffline: 'Pracujete offline',
  NoObservationDescrip: 'Chybí popis zjištění',
  NoScheduleItemSelect: 'Není vybrána položka kontroly',
  NoOutcomeSelected: 'Není vybráno hodnocení',
  OfflineSaveNotPossib: 'Offline nelze uložit',
  Regulation6511: 'Článek 651.1',
  Error: 'Chyba',
  Conflict: 'Konflikt',
  Sorry: 'Omlouváme se',
  ServerError: 'Chyba serveru',
  Success: 'Hotovo',
  Redirect: 'Přesměrování',
  PleaseLoginAgain: 'Přihlaste se prosím znovu',
  ErrorAddingLogMessag0: 'Záznam do protokolu se nepodařilo zapsat: {0}',
  BrRoutineBrStatus012:
    '<p>Službě se to nepodařilo provést. Vaše práce je v tomto zařízení v bezpečí. Zkuste to znovu za několik minut.</p><p>{0}<br />Rutina: {1}<br />Stav: {2}</p>',
  ThereWasAnError01: 'Došlo k chybě: {0}. {1}',
  YouCanOnlyTickFourFa:
    'Zaškrtnout můžete nejvýše čtyři prvky výbavy. Než zaškrtnete další, zrušte některé zaškrtnutí.',
  ThisIsNotLinkedToAIn01: 'Chybí vazba na adresář: {0} ({1}). Nejprve vyberte z adresáře: {0}.',
  ThisIsAUserFromYourCompany:
    'Tento kontakt je uživatelem vaší firmy. Uživatelé mění své údaje sami na stránce Můj profil.',
  YouHaveChangedTheNam0:
    'Změnili jste jméno ({0}). Chcete aktualizovat kontakt v adresáři? Vyberte Ne, pokud má změna zůstat jen v této zakázce.',
  YouCanOnlyWhenYouAre0: 'Toto je možné jen online: {0}. Připojte se k internetu a zkuste to znovu.',
  TheFileApisAreNotFul: 'Tento prohlížeč neumí číst soubory. Použijte aktuální verzi prohlížeče a zkuste to znovu.',
  CannotBeBlank0: 'Toto pole nesmí být prázdné: {0}.',
  YouMustEnterTextInto: 'Zadejte jméno, název firmy nebo první řádek adresy.',
  TheWebsiteHasNotBeen:
    'Aplikace Orvanta ještě není úplně uložená pro práci offline. Než začnete pracovat offline, zůstaňte online a načtěte stránku znovu.',
  YouCannotChooseThisA01:
    'Pro napájení {0} nelze vybrat {1}, protože {1} je napájen právě z {0}. Vyberte jiné napájení.',
  SupplyChoiceError: 'Napájení se nepodařilo změnit. Vyberte je prosím znovu.',
  PleaseSelectAnInspec: 'Tento kontakt nemá jméno. Vyberte kontakt, který jméno má.',
  ThereWasAnErrorDelet01: 'Nepodařilo se smazat: {0} {1}. Zkuste to prosím znovu.',
  ThereWasAnErrorDelet0: 'Při mazání došlo k chybě: {0}. Zkuste to prosím znovu.',
  YouCannotDeleteBecau01: 'Nelze smazat: {0}. Stále se používá zde: {1}. Nejprve změňte nebo smažte tyto položky.',
  BSDoesNotListThisDev76714: 'BS 7671 pro tento přístroj maximální Zs neuvádí. Zadejte hodnotu z údajů výrobce.',
  TheDeviceSelectedIsA415:
    'Vybraný přístroj je proudový chránič. Jeho maximální Zs zadejte podle tabulky 41.5 normy BS 7671.',
  JobHasNotFullyDownlo:
    'Zakázka není úplně stažená, proto ji nelze uložit jako soubor. Zůstaňte online, dokud se stahování nedokončí, a zkuste to znovu.',
  UnfortunatelyItIsNot:
    'Tento prohlížeč neumí zakázku uložit jako soubor. Při práci zůstaňte online, nebo použijte aplikaci Orvanta.',
  FileNotFound: 'Soubor nebyl nalezen. Vyberte jej znovu.',
  FileIsNotReadable: 'Soubor nelze přečíst. Zkontrolujte, zda není otevřený v jiném programu, a vyberte jej znovu.',
  FileReadCancelled: 'Čtení souboru bylo zrušeno.',
  FieldNotGreaterThanLimit: '{0}: hodnota nesmí být větší než {1}.',
  YouCannotImportThisJ:
    'Tato zakázka patří jiné firmě, proto ji zde nelze otevřít. Přihlaste se účtem, ze kterého byla uložena.',
  WarningYouHaveChecke:
    'Zaškrtli jste IT. Sítě IT jsou vzácné a ve Spojeném království se pro veřejnou síť nepoužívají. Zkontrolujte prosím druh sítě.',
  WarningYouHaveChecke_2:
    'Zaškrtli jste TN-S i TN-C-S. Přívod má obvykle jen jeden druh sítě. Zkontrolujte prosím svůj výběr.',
  WarningYouHaveChecke_3:
    'Zaškrtli jste TN-C. Sítě TN-C jsou vzácné a vyžadují zvláštní povolení. Zkontrolujte prosím druh sítě.',
  FailedTryAgainWhenYo0:
    'Toto se nepodařilo: {0}<br />Zkuste to prosím znovu, až budete mít dobré připojení k internetu.',
  YourLoginAttemptWasN: 'Uživatelské jméno nebo heslo není správné. Zkontrolujte prosím obojí a přihlaste se znovu.',
  ThereAreNoToChooseFr001: 'Není z čeho vybírat: {0}. Nejprve přidejte položku zde: {1}.',
  ItHasNotBeenPossible0:
    'Dokud jste offline, nelze tuto zakázku otevřít. Můžete pokračovat v zakázce „{0}“, nebo otevřít zakázku, kterou jste uložili jako textový soubor.',
  YouCannotBecauseYouA0: 'Jste offline, proto toto není možné: {0}. Připojte se k internetu a zkuste to znovu.',
  ThereAreNoTestInstru: 'Není k dispozici žádný měřicí přístroj. Nejprve jej přidejte na stránce Měřicí přístroje.',
  YourLoginHasExpiredS:
    'Platnost vašeho přihlášení vypršela. Přihlaste se prosím znovu. Vaše údaje jsou v tomto zařízení v bezpečí.',
  MustBeANumber0: '{0}: zadejte číslo.',
  MustBeADate: '{0}: zadejte datum, například 25.03.2026.',
  NotSavedTypedText: 'Neuloženo. Text, který jste napsali, zůstal zde: zkuste to prosím znovu.',
  ThereIsAnObservation: 'K položce, kterou jste právě změnili, existuje automatické zjištění. Chcete je odebrat?',
  YouHaveUncheckedTheA2:
    'Zrušili jste zaškrtnutí políčka o přerušení vodiče, které vytvořilo automatické zjištění. Chcete toto zjištění odebrat?',
  YouHaveUncheckedTheP0:
    'Zrušili jste zaškrtnutí políčka ochranného vodiče. Příslušné zjištění ({0}) je stále v seznamu zjištění.',
  ThereIsAnObservation_2:
    'K tomuto jmenovitému proudu existuje automatické zjištění. Chcete je odebrat, když se jmenovitý proud změnil?',
  YouHaveChangedTheFai:
    'Změnili jste výsledek, který při polovině jmenovitého reziduálního proudu nevyhověl. Chcete odebrat příslušné zjištění?',
  YouHaveChangedTheTri: 'Změnili jste vybavovací čas. Chcete odebrat příslušné zjištění?',
  PThisFieldHasPreviou:
    '<p>K polaritě přívodu tohoto rozváděče bylo dříve vytvořeno zjištění.</p><p>Chcete je odebrat?</p>',
  PThisFieldHasPreviou_2: '<p>K polaritě tohoto obvodu bylo dříve vytvořeno zjištění.</p><p>Chcete je odebrat?</p>',
  PThisFieldHasPreviou_3: '<p>K polaritě přívodu instalace bylo dříve vytvořeno zjištění.</p><p>Chcete je odebrat?</p>',
  PThisFieldHasPreviou_4:
    '<p>Ke sledu fází tohoto rozváděče bylo dříve vytvořeno zjištění.</p><p>Chcete je odebrat?</p>',
  PThisFieldHasPreviou_5: '<p>Ke sledu fází instalace bylo dříve vytvořeno zjištění.</p><p>Chcete je odebrat?</p>',
  PThisFieldHasPreviou_6:
    '<p>K funkční zkoušce přepěťové ochrany v tomto rozváděči bylo dříve vytvořeno zjištění.</p><p>Chcete je odebrat?</p>',
  PObservationsHaveBee:
    '<p>Jsou zde zjištění C1, C2 nebo FI, která nejsou označena jako mimo rozsah prací.</p><p>Certifikát pro nové práce by je neměl obsahovat. Než certifikát vydáte, závady odstraňte a tato zjištění smažte.</p>',
  PYouAreWorkingOfflin:
    '<p>Pracujete offline a tato zakázka není v tomto zařízení uložena.</p><p>Chcete-li ji otevřít, připojte se k internetu, nebo otevřete zakázku, která v tomto zařízení uložena je.</p>',
  PleaseSelectA0: 'Vyberte prosím: {0}.',
  ItHasNotBeenPossible: 'RCBO se nepodařilo vytvořit. Zadejte prosím jeho název znovu.',
  AnErrorOccurredReadi: 'Soubor se nepodařilo přečíst. Vyberte jej prosím znovu.',
  WhereNoPreviousDocum:
    'Pokud nejsou záznamy o předchozích revizích, článek 651.1 požaduje, abyste instalaci před prohlídkou a zkoušením prozkoumali.',
  PThereWasAnErrorPAll0111:
    '<p>Došlo k chybě: {0}.</p><p>Všechny změny ({1}) jsou v tomto zařízení stále uloženy. Odešlou se znovu při příští synchronizaci.</p>',
  YouAlreadyHaveAJobWi: 'Zakázku se stejným názvem nebo číslem už máte. Změňte je a zkuste to znovu.',
  UploadFailed: 'Nahrání se nezdařilo. Zkuste to prosím znovu.',
  YouMustSelectAValidF0: 'Vyberte prosím platný soubor: {0}.',
  WithTheSameName: 'se stejným názvem',
  TheMeasuredZsIsGreat: 'Naměřená Zs je větší než nejvyšší dovolená Zs.',
  TheObservationForThe: 'Naměřená Zs je nyní v mezích. Příslušné zjištění bylo odebráno.',
  YourLoginRequestHasF:
    'Nepodařilo se vás přihlásit. Zkontrolujte prosím připojení k internetu a zkuste to znovu za několik minut.',
  ItLooksAsIfYouAreOff:
    'Zdá se, že jste offline. K přihlášení se připojte k internetu, nebo použijte offline přihlášení, pokud je nabízeno.',
  YouHaveNotSelectedRCD: 'Pro tento obvod není vybrán žádný RCD. Nejprve vyberte RCD.',
  BondOrContinuityInTG:
    'Skupina zkoušek může obsahovat buď odpor ochranného vodiče, nebo spojitost ochranného vodiče, ale ne obojí. Nejprve vypněte druhou zkoušku.',
  PThereWasAnErrorPItL0:
    '<p>Došlo k chybě: {0}.</p><p>Zdá se, že tyto údaje patří jinému uživateli. Přihlaste se prosím svým vlastním účtem a zkuste to znovu.</p>',
  ThereWasAnError012: 'Došlo k chybě: {0}: {1} {2}',
  YouHaveNotAddedADesc: 'K tomuto zjištění jste nepřidali popis.',
  YouHaveNotSelectedAn: 'U tohoto zjištění jste nevybrali hodnocení.',
  AContactWillOnlyBeCr: 'Kontakt se vytvoří, jen když má jméno.',
  YouCannotOverwriteAC: 'Kontakt nelze přepsat prázdným jménem.',
  SelectTheYouWantFrom0: 'Vyberte ze seznamu požadovanou položku: {0}.',
  DeviceIdsDoNotMatch: 'Tento soubor byl uložen v jiném zařízení.',
  DownloadFailedSomePo:
    'Stahování se nezdařilo. Některé rozbalovací nabídky nebudou dostupné, dokud se připojení k internetu neobnoví.',
  PBackupOfLocalDataFa:
    '<p>Údaje v tomto zařízení se nepodařilo zálohovat.</p><p>Vaše práce je zde stále uložena. Zálohování se později zopakuje.</p>',
  MaxZsHasBeenSetTo0: 'Maximální Zs byla nastavena na {0}.',
  ThisPageCannotBeShow: 'Tuto stránku nelze zobrazit. Vyberte prosím v nabídce jinou stránku.',
  ItHasNotBeenPossible0_2: 'Toto se nepodařilo: {0}. Zkuste to prosím znovu, až budete online.',
  ThereIsNoDeviceInThe: 'Tento obvod nemá ochranný přístroj. Nejprve zadejte jeho normu, typ a jmenovitý proud.',
  CantContactServerYou0: 'Server není dostupný. Můžete pokračovat v zakázce „{0}“.',
  CantContactServerYou: 'Server není dostupný. Můžete otevřít zakázku, kterou jste uložili jako textový soubor.',
  YouHaveNotSelectedAS: 'U tohoto zjištění jste nevybrali položku kontroly.',
  ObservationAddedForA: 'Bylo přidáno zjištění o přerušeném vodiči.',
  ObservationAddedForF: 'Bylo přidáno zjištění o jmenovitém proudu pojistky.',
  ObservationAddedForF_2: 'Bylo přidáno zjištění o nevyhovující zkoušce polovinou jmenovitého reziduálního proudu.',
  YouHaveUncheckedTheA0: 'Zrušili jste zaškrtnutí políčka o přerušení vodiče ({0}). Příslušné zjištění bude odebráno.',
  YouHaveUncheckedTheA: 'Zrušili jste zaškrtnutí políčka o přerušení vodiče. Příslušné zjištění bude odebráno.',
  PCObservationsHaveBe3:
    '<p>V této zakázce jsou zjištění C3.</p><p>Certifikát pro nové práce by je neměl obsahovat. Než certifikát vydáte, vyřešte je.</p>',
  CantContactServerPle: 'Server není dostupný. Načtěte prosím stránku znovu.',
  YouHaveEnteredABSENF: 'Zadali jste normu přístroje RCBO. Chcete RCBO vytvořit?',
  TheRCDForCircuitCann0: 'RCD obvodu {0} se nepodařilo nastavit. Vyberte jej prosím znovu.',
  PThisNewVersionHasNo:
    '<p>Tato verze aplikace Orvanta ještě není pro vaši firmu připravena.</p><p>Budete přesměrováni na naše webové stránky.</p>',
  YouWillNowBeReDirect: 'Nyní budete přesměrováni na správnou stránku.',
  PleaseWaitWhileThePa: 'Počkejte prosím, než se stránka načte znovu.',
  YouCannotUseThisFunc: 'Během synchronizace údajů tuto funkci nelze použít. Počkejte prosím chvíli.',
  ThereWasAConflict012: 'Došlo ke konfliktu: {0}: {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Hodnoty maximální Zs jsou k dispozici jen pro doby odpojení 0,4 a 5 sekund. Zadejte hodnotu sami.',
  TheMeasuredZsIsGreat_2: 'Naměřená Zs je větší než nejvyšší dovolená Zs. Bylo přidáno zjištění.',
  csMaintenanceModeLoginTitle: 'Aplikace Orvanta se aktualizuje',
  csMaintenanceModeMessage:
    'Během aktualizace se nelze přihlásit. Zkuste to prosím znovu za několik minut. Vaše údaje jsou v tomto zařízení v bezpečí.',
}
