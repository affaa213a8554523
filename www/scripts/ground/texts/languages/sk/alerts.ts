import type { Texts } from '../../dictionary.ts'

export const alerts: Texts['alerts'] = {
  Information: 'Informácia',
  ActionNeeded: 'Potrebný zásah',
  Warning: 'Upozornenie',
  YouAreWorkingOffline: 'Pracujete offline',
  NoObservationDescrip: 'Chýba popis zistenia',
  NoScheduleItemSelect: 'Nie je vybraná položka kontroly',
  NoOutcomeSelected: 'Nie je vybrané hodnotenie',
  OfflineSaveNotPossib: 'Offline sa nedá uložiť',
  Regulation6511: 'Článok 651.1',
  Error: 'Chyba',
  Conflict: 'Konflikt',
  Sorry: 'Ľutujeme',
  ServerError: 'Chyba servera',
  Success: 'Podarilo sa',
  Redirect: 'Presmerovanie',
  PleaseLoginAgain: 'Prihláste sa znova',
  ErrorAddingLogMessag0: 'Nepodarilo sa zapísať záznam do denníka: {0}',
  BrRoutineBrStatus012:
    '<p>Služba to nedokázala vykonať. Vaša práca je v tomto zariadení v bezpečí. Skúste to znova o niekoľko minút.</p><p>{0}<br />Rutina: {1}<br />Stav: {2}</p>',
  ThereWasAnError01: 'Vyskytla sa chyba: {0}. {1}',
  YouCanOnlyTickFourFa:
    'Označiť môžete najviac štyri prvky výbavy. Skôr ako označíte ďalší, zrušte označenie jedného z nich.',
  ThisIsNotLinkedToAIn01: 'Kontakt nie je prepojený s adresárom: {0} ({1}). Najprv ho vyberte z adresára.',
  ThisIsAUserFromYourCompany:
    'Tento kontakt je používateľom vašej firmy. Používatelia si svoje údaje menia sami na stránke Môj profil.',
  YouHaveChangedTheNam0:
    'Zmenili ste meno kontaktu ({0}). Chcete aktualizovať aj kontakt v adresári? Ak má zmena platiť len v tejto zákazke, vyberte „Nie“.',
  YouCanOnlyWhenYouAre0: 'Toto je možné len online: {0}. Pripojte sa na internet a skúste to znova.',
  TheFileApisAreNotFul: 'Tento prehliadač nevie čítať súbory. Použite aktuálnu verziu prehliadača a skúste to znova.',
  CannotBeBlank0: '{0}: pole nesmie byť prázdne.',
  YouMustEnterTextInto: 'Zadajte meno, obchodný názov alebo prvý riadok adresy.',
  TheWebsiteHasNotBeen:
    'Orvanta sa neuložila úplne na používanie offline. Zostaňte online a obnovte stránku, skôr ako začnete pracovať offline.',
  YouCannotChooseThisA01:
    '{1} sa nedá vybrať ako napájanie pre {0}, pretože {1} sa sám napája z {0}. Vyberte iné napájanie.',
  SupplyChoiceError: 'Napájanie sa nepodarilo zmeniť. Vyberte ho znova.',
  PleaseSelectAnInspec: 'Tento kontakt nemá meno. Vyberte kontakt, ktorý má meno.',
  ThereWasAnErrorDelet01: 'Nepodarilo sa odstrániť: {0} {1}. Skúste to znova.',
  ThereWasAnErrorDelet0: 'Pri odstraňovaní sa vyskytla chyba: {0}. Skúste to znova.',
  YouCannotDeleteBecau01: 'Nedá sa odstrániť: {0}. Ešte to používajú: {1}. Najprv ich zmeňte alebo odstráňte.',
  BSDoesNotListThisDev76714: 'BS 7671 pre tento prístroj neuvádza maximálnu Zs. Zadajte hodnotu z údajov výrobcu.',
  TheDeviceSelectedIsA415:
    'Zvolený prístroj je prúdový chránič. Zadajte jeho maximálnu Zs z tabuľky 41.5 normy BS 7671.',
  JobHasNotFullyDownlo:
    'Zákazka nie je úplne stiahnutá, preto sa nedá uložiť ako súbor. Zostaňte online, kým sa sťahovanie nedokončí, a potom to skúste znova.',
  UnfortunatelyItIsNot:
    'Tento prehliadač nevie uložiť zákazku ako súbor. Počas práce zostaňte online alebo používajte aplikáciu Orvanta.',
  FileNotFound: 'Súbor sa nenašiel. Vyberte ho znova.',
  FileIsNotReadable:
    'Súbor sa nedá prečítať. Skontrolujte, či nie je otvorený v inom programe, a potom ho vyberte znova.',
  FileReadCancelled: 'Čítanie súboru bolo zrušené.',
  FieldNotGreaterThanLimit: '{0}: hodnota nesmie byť väčšia ako {1}.',
  YouCannotImportThisJ:
    'Táto zákazka patrí inej firme, preto sa tu nedá otvoriť. Prihláste sa účtom, z ktorého bola uložená.',
  WarningYouHaveChecke:
    'Označili ste IT. Siete IT sú zriedkavé a vo verejnej sieti Spojeného kráľovstva sa nepoužívajú. Skontrolujte druh siete.',
  WarningYouHaveChecke_2:
    'Označili ste TN-S aj TN-C-S. Prívod má zvyčajne len jeden druh siete. Skontrolujte svoj výber.',
  WarningYouHaveChecke_3:
    'Označili ste TN-C. Siete TN-C sú zriedkavé a potrebujú osobitné povolenie. Skontrolujte druh siete.',
  FailedTryAgainWhenYo0: 'Toto sa nepodarilo: {0}<br />Skúste to znova, keď budete mať dobré internetové pripojenie.',
  YourLoginAttemptWasN: 'Používateľské meno alebo heslo nie je správne. Skontrolujte oboje a prihláste sa znova.',
  ThereAreNoToChooseFr001: 'Nie je z čoho vyberať: {0}. Najprv pridajte položku v časti „{1}“.',
  ItHasNotBeenPossible0:
    'Zákazku nie je možné otvoriť, kým ste offline. Môžete pokračovať v zákazke {0} alebo otvoriť zákazku, ktorú ste uložili ako textový súbor.',
  YouCannotBecauseYouA0: 'Ste offline, preto toto nie je možné: {0}. Pripojte sa na internet a skúste to znova.',
  ThereAreNoTestInstru:
    'Nie sú tu žiadne meracie prístroje na výber. Najprv pridajte prístroj v časti Meracie prístroje.',
  YourLoginHasExpiredS:
    'Platnosť vášho prihlásenia vypršala. Prihláste sa znova. Vaše údaje sú v tomto zariadení v bezpečí.',
  MustBeANumber0: '{0}: zadajte číslo.',
  MustBeADate: '{0}: zadajte dátum, napríklad 25.03.2026.',
  NotSavedTypedText: 'Neuložené. Čo ste napísali, tu zostalo: skúste to znova.',
  ThereIsAnObservation:
    'K položke, ktorú ste práve zmenili, existuje automatické zistenie. Chcete toto zistenie odstrániť?',
  YouHaveUncheckedTheA2:
    'Zrušili ste označenie políčka o chýbajúcej spojitosti, ktoré vyvolalo automatické zistenie. Chcete toto zistenie odstrániť?',
  YouHaveUncheckedTheP0:
    'Zrušili ste označenie políčka ochranného vodiča. Príslušné zistenie ({0}) je stále v zozname zistení.',
  ThereIsAnObservation_2:
    'K tomuto menovitému prúdu existuje automatické zistenie. Menovitý prúd sa zmenil. Chcete zistenie odstrániť?',
  YouHaveChangedTheFai:
    'Zmenili ste výsledok, ktorý nevyhovel pri polovici menovitého rozdielového prúdu. Chcete odstrániť jeho zistenie?',
  YouHaveChangedTheTri: 'Zmenili ste vypínací čas. Chcete odstrániť jeho zistenie?',
  PThisFieldHasPreviou:
    '<p>Polarita napájania tohto rozvádzača predtým vyvolala zistenie.</p><p>Chcete toto zistenie odstrániť?</p>',
  PThisFieldHasPreviou_2:
    '<p>Polarita tohto obvodu predtým vyvolala zistenie.</p><p>Chcete toto zistenie odstrániť?</p>',
  PThisFieldHasPreviou_3:
    '<p>Polarita napájania inštalácie predtým vyvolala zistenie.</p><p>Chcete toto zistenie odstrániť?</p>',
  PThisFieldHasPreviou_4:
    '<p>Sled fáz tohto rozvádzača predtým vyvolal zistenie.</p><p>Chcete toto zistenie odstrániť?</p>',
  PThisFieldHasPreviou_5: '<p>Sled fáz inštalácie predtým vyvolal zistenie.</p><p>Chcete toto zistenie odstrániť?</p>',
  PThisFieldHasPreviou_6:
    '<p>Funkčná skúška prepäťovej ochrany v tomto rozvádzači predtým vyvolala zistenie.</p><p>Chcete toto zistenie odstrániť?</p>',
  PObservationsHaveBee:
    '<p>Sú tu zistenia C1, C2 alebo FI, ktoré nie sú označené ako mimo rozsahu prác.</p><p>Certifikát o nových prácach by ich nemal obsahovať. Nedostatky odstráňte a zistenia vymažte skôr, ako certifikát vydáte.</p>',
  PYouAreWorkingOfflin:
    '<p>Pracujete offline a táto zákazka nie je v tomto zariadení uložená.</p><p>Ak ju chcete otvoriť, pripojte sa na internet, alebo otvorte zákazku, ktorá je v tomto zariadení uložená.</p>',
  PleaseSelectA0: 'Vyberte: {0}.',
  ItHasNotBeenPossible: 'RCBO sa nepodarilo vytvoriť. Zadajte jeho názov znova.',
  AnErrorOccurredReadi: 'Súbor sa nepodarilo prečítať. Vyberte ho znova.',
  WhereNoPreviousDocum:
    'Ak nie sú k dispozícii záznamy o predchádzajúcich revíziách, článok 651.1 vyžaduje inštaláciu preskúmať skôr, ako vykonáte prehliadku a skúšky.',
  PThereWasAnErrorPAll0111:
    '<p>Vyskytla sa chyba: {0}.</p><p>Všetky zmeny sú stále uložené v tomto zariadení ({1}). Pri ďalšej synchronizácii sa odošlú znova.</p>',
  YouAlreadyHaveAJobWi: 'Zákazku s rovnakým názvom alebo číslom už máte. Zmeňte ho a skúste to znova.',
  UploadFailed: 'Nahrávanie sa nepodarilo. Skúste to znova.',
  YouMustSelectAValidF0: 'Vyberte platný súbor ({0}).',
  WithTheSameName: 's rovnakým názvom',
  TheMeasuredZsIsGreat: 'Nameraná Zs je vyššia ako najväčšia dovolená Zs.',
  TheObservationForThe: 'Nameraná Zs je už v rámci limitu. Jej zistenie bolo odstránené.',
  YourLoginRequestHasF:
    'Prihlásenie sa nepodarilo. Skontrolujte internetové pripojenie a skúste to znova o niekoľko minút.',
  ItLooksAsIfYouAreOff:
    'Zdá sa, že ste offline. Ak sa chcete prihlásiť, pripojte sa na internet alebo použite prihlásenie offline, ak je v ponuke.',
  YouHaveNotSelectedRCD: 'Pre tento obvod nie je vybraný žiadny RCD. Najprv vyberte RCD.',
  BondOrContinuityInTG:
    'Skupina skúšok môže obsahovať skúšku „Odpor ochranného vodiča“ alebo „Spojitosť ochranného vodiča“, ale nie obe. Najprv vypnite druhú skúšku.',
  PThereWasAnErrorPItL0:
    '<p>Vyskytla sa chyba: {0}.</p><p>Zdá sa, že tieto údaje patria inému používateľovi. Prihláste sa vlastným účtom a skúste to znova.</p>',
  ThereWasAnError012: 'Vyskytla sa chyba ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'K tomuto zisteniu ste nepridali popis.',
  YouHaveNotSelectedAn: 'Pre toto zistenie ste nevybrali hodnotenie.',
  AContactWillOnlyBeCr: 'Kontakt sa vytvorí, až keď má meno.',
  YouCannotOverwriteAC: 'Meno kontaktu nie je možné nahradiť prázdnym menom.',
  SelectTheYouWantFrom0: 'Vyberte požadovanú položku zo zoznamu: {0}.',
  DeviceIdsDoNotMatch: 'Tento súbor bol uložený v inom zariadení.',
  DownloadFailedSomePo:
    'Sťahovanie sa nepodarilo. Niektoré rozbaľovacie ponuky nebudú dostupné, kým sa neobnoví internetové pripojenie.',
  PBackupOfLocalDataFa:
    '<p>Údaje v tomto zariadení sa nepodarilo zálohovať.</p><p>Vaša práca je tu stále uložená. Zálohovanie sa zopakuje neskôr.</p>',
  MaxZsHasBeenSetTo0: 'Maximálna Zs bola nastavená na {0}.',
  ThisPageCannotBeShow: 'Túto stránku nie je možné zobraziť. Vyberte v menu inú stránku.',
  ItHasNotBeenPossible0_2: 'Toto sa nepodarilo: {0}. Skúste to znova, keď budete online.',
  ThereIsNoDeviceInThe:
    'Pre tento obvod nie je zadaný ochranný prístroj. Najprv zadajte jeho normu, typ a menovitý prúd.',
  CantContactServerYou0: 'Server nie je dostupný. Môžete pokračovať v zákazke {0}.',
  CantContactServerYou: 'Server nie je dostupný. Môžete otvoriť zákazku, ktorú ste uložili ako textový súbor.',
  YouHaveNotSelectedAS: 'Pre toto zistenie ste nevybrali položku kontroly.',
  ObservationAddedForA: 'Pridané zistenie o chýbajúcej spojitosti.',
  ObservationAddedForF: 'Pridané zistenie o menovitom prúde poistky.',
  ObservationAddedForF_2: 'Pridané zistenie o nevyhovujúcej skúške pri polovici menovitého rozdielového prúdu.',
  YouHaveUncheckedTheA0: 'Zrušili ste označenie chýbajúcej spojitosti: {0}. Príslušné zistenie sa odstráni.',
  YouHaveUncheckedTheA: 'Zrušili ste označenie chýbajúcej spojitosti. Príslušné zistenie sa odstráni.',
  PCObservationsHaveBe3:
    '<p>V tejto zákazke sú zistenia C3.</p><p>Certifikát o nových prácach by ich nemal obsahovať. Nedostatky odstráňte skôr, ako certifikát vydáte.</p>',
  CantContactServerPle: 'Server nie je dostupný. Obnovte stránku.',
  YouHaveEnteredABSENF: 'Zadali ste normu RCBO. Chcete vytvoriť RCBO?',
  TheRCDForCircuitCann0: 'RCD pre obvod {0} sa nepodarilo nastaviť. Vyberte ho znova.',
  PThisNewVersionHasNo:
    '<p>Táto verzia aplikácie Orvanta ešte nie je pre vašu firmu nastavená.</p><p>Prejdete na našu webovú stránku.</p>',
  YouWillNowBeReDirect: 'Teraz prejdete na správnu stránku.',
  PleaseWaitWhileThePa: 'Počkajte, kým sa stránka obnoví.',
  YouCannotUseThisFunc: 'Počas synchronizácie údajov nie je možné túto funkciu použiť. Chvíľu počkajte.',
  ThereWasAConflict012: 'Vyskytol sa konflikt ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Hodnoty maximálnej Zs sú k dispozícii len pre časy odpojenia 0,4 a 5 sekúnd. Zadajte hodnotu sami.',
  TheMeasuredZsIsGreat_2: 'Nameraná Zs je vyššia ako najväčšia dovolená Zs. Zistenie bolo pridané.',
  csMaintenanceModeLoginTitle: 'Orvanta sa aktualizuje',
  csMaintenanceModeMessage:
    'Počas aktualizácie sa nie je možné prihlásiť. Skúste to znova o niekoľko minút. Vaše údaje sú v tomto zariadení v bezpečí.',
}
