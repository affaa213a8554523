import type { Texts } from '../../dictionary.ts'

export const alerts: Texts['alerts'] = {
  Information: 'Informacija',
  ActionNeeded: 'Potrebna je radnja',
  Warning: 'Upozorenje',
  YouAreWorkingOffline: 'Radite bez interneta',
  NoObservationDescrip: 'Opažanje nema opis',
  NoScheduleItemSelect: 'Stavka pregleda nije odabrana',
  NoOutcomeSelected: 'Ocjena nije odabrana',
  OfflineSaveNotPossib: 'Bez interneta nije moguće spremiti',
  Regulation6511: 'Točka 651.1 propisa',
  Error: 'Greška',
  Conflict: 'Sukob podataka',
  Sorry: 'Žao nam je',
  ServerError: 'Greška poslužitelja',
  Success: 'Uspješno',
  Redirect: 'Preusmjeravanje',
  PleaseLoginAgain: 'Prijavite se ponovno',
  ErrorAddingLogMessag0: 'Zapis u dnevniku nije uspio: {0}',
  BrRoutineBrStatus012:
    '<p>Usluga to nije mogla izvršiti. Vaš je rad siguran na ovom uređaju. Pokušajte ponovno za nekoliko minuta.</p><p>{0}<br />Rutina: {1}<br />Status: {2}</p>',
  ThereWasAnError01: 'Došlo je do greške ({0}). {1}',
  YouCanOnlyTickFourFa: 'Možete označiti najviše četiri funkcije. Uklonite jednu oznaku prije nego što označite drugu.',
  ThisIsNotLinkedToAIn01:
    'Ova osoba ({0}) nema odgovarajući unos u adresaru ({1}). Najprije je odaberite iz adresara: {0}.',
  ThisIsAUserFromYourCompany:
    'Ovaj je kontakt korisnik vaše tvrtke. Korisnici sami mijenjaju svoje podatke na stranici Moj profil.',
  YouHaveChangedTheNam0:
    'Promijenili ste ime ovog kontakta ({0}). Želite li ažurirati kontakt u adresaru? Odaberite Ne ako izmjena treba ostati samo u ovom nalogu.',
  YouCanOnlyWhenYouAre0: 'Za ovo je potrebna internetska veza: {0}. Povežite se s internetom i pokušajte ponovno.',
  TheFileApisAreNotFul:
    'Ovaj preglednik ne može čitati datoteke. Upotrijebite noviju verziju preglednika i pokušajte ponovno.',
  CannotBeBlank0: 'Polje ne smije biti prazno: {0}.',
  YouMustEnterTextInto: 'Upišite ime, naziv tvrtke ili prvi redak adrese.',
  TheWebsiteHasNotBeen:
    'Orvanta nije u cijelosti spremljena za rad bez interneta. Ostanite povezani i osvježite stranicu prije nego što počnete raditi bez interneta.',
  YouCannotChooseThisA01: '{1} ne može napajati {0}, jer se {1} napaja iz {0}. Odaberite drugo napajanje.',
  SupplyChoiceError: 'Napajanje nije promijenjeno. Odaberite ga ponovno.',
  PleaseSelectAnInspec: 'Ovaj kontakt nema ime. Odaberite kontakt koji ima ime.',
  ThereWasAnErrorDelet01: 'Brisanje nije uspjelo: {0} {1}. Pokušajte ponovno.',
  ThereWasAnErrorDelet0: 'Greška pri brisanju: {0}. Pokušajte ponovno.',
  YouCannotDeleteBecau01: 'Brisanje nije moguće: {0}. O tome ovise: {1}. Najprije to promijenite ili izbrišite.',
  BSDoesNotListThisDev76714: 'BS 7671 ne navodi najveći Zs za ovaj uređaj. Upišite vrijednost iz podataka proizvođača.',
  TheDeviceSelectedIsA415:
    'Odabrani uređaj je zaštitni uređaj diferencijalne struje (RCD). Upišite njegov najveći Zs iz tablice 41.5 norme BS 7671.',
  JobHasNotFullyDownlo:
    'Nalog nije u cijelosti preuzet, pa se ne može spremiti kao datoteka. Ostanite povezani s internetom dok preuzimanje ne završi, a zatim pokušajte ponovno.',
  UnfortunatelyItIsNot:
    'Ovaj preglednik ne može spremiti nalog kao datoteku. Dok radite, ostanite povezani s internetom ili upotrijebite aplikaciju Orvanta.',
  FileNotFound: 'Datoteka nije pronađena. Odaberite je ponovno.',
  FileIsNotReadable:
    'Datoteka se ne može pročitati. Provjerite da nije otvorena u drugom programu, a zatim je ponovno odaberite.',
  FileReadCancelled: 'Čitanje datoteke je prekinuto.',
  FieldNotGreaterThanLimit: '{0}: vrijednost ne smije biti veća od {1}.',
  YouCannotImportThisJ:
    'Ovaj nalog pripada drugoj tvrtki i ne može se ovdje otvoriti. Prijavite se računom iz kojeg je spremljen.',
  WarningYouHaveChecke:
    'Označili ste IT. IT sustavi su rijetki i u Ujedinjenom Kraljevstvu ne koriste se za javnu mrežu. Provjerite sustav uzemljenja.',
  WarningYouHaveChecke_2:
    'Označili ste i TN-S i TN-C-S. Napajanje obično ima jedan sustav uzemljenja. Provjerite odabir.',
  WarningYouHaveChecke_3:
    'Označili ste TN-C. TN-C sustavi su rijetki i za njih je potrebno posebno odobrenje. Provjerite sustav uzemljenja.',
  FailedTryAgainWhenYo0: 'Nije uspjelo: {0}<br />Pokušajte ponovno kad budete imali dobru internetsku vezu.',
  YourLoginAttemptWasN: 'Korisničko ime ili lozinka nisu točni. Provjerite oboje i ponovno se prijavite.',
  ThereAreNoToChooseFr001: 'Nema ponuđenih unosa: {0}. Najprije dodajte unos ovdje: {1}.',
  ItHasNotBeenPossible0:
    'Nalog se ne može otvoriti bez internetske veze. Možete nastaviti raditi na nalogu {0} ili otvoriti nalog koji ste spremili kao tekstnu datoteku.',
  YouCannotBecauseYouA0: 'Bez internetske veze ovo nije moguće: {0}. Povežite se s internetom i pokušajte ponovno.',
  ThereAreNoTestInstru: 'Nema mjernih instrumenata za odabir. Najprije ih dodajte na stranici Mjerni instrumenti.',
  YourLoginHasExpiredS: 'Vaša je prijava istekla. Prijavite se ponovno. Vaši su podaci sigurni na ovom uređaju.',
  MustBeANumber0: 'Mora biti broj: {0}.',
  MustBeADate: 'Mora biti datum, npr. 25.03.2026: {0}.',
  NotSavedTypedText: 'Nije spremljeno. Upisani je tekst ovdje sačuvan: pokušajte ponovno.',
  ThereIsAnObservation: 'Za stavku koju ste upravo promijenili postoji automatsko opažanje. Želite li ga ukloniti?',
  YouHaveUncheckedTheA2:
    'Uklonili ste oznaku prekinutog vodiča prstena zbog koje je automatski dodano opažanje. Želite li ukloniti to opažanje?',
  YouHaveUncheckedTheP0: 'Uklonili ste oznaku zaštitnog vodiča. Opažanje je i dalje na popisu opažanja ({0}).',
  ThereIsAnObservation_2:
    'Za ovu nazivnu struju postoji automatsko opažanje. Želite li ga ukloniti sada kad je nazivna struja promijenjena?',
  YouHaveChangedTheFai:
    'Promijenili ste rezultat koji nije zadovoljio pri polovici nazivne struje. Želite li ukloniti pripadajuće opažanje?',
  YouHaveChangedTheTri: 'Promijenili ste vrijeme prorade. Želite li ukloniti pripadajuće opažanje?',
  PThisFieldHasPreviou:
    '<p>Zbog polariteta napajanja ovog razdjelnika prije je dodano opažanje.</p><p>Želite li ga ukloniti?</p>',
  PThisFieldHasPreviou_2:
    '<p>Zbog polariteta ovog strujnog kruga prije je dodano opažanje.</p><p>Želite li ga ukloniti?</p>',
  PThisFieldHasPreviou_3:
    '<p>Zbog polariteta napajanja instalacije prije je dodano opažanje.</p><p>Želite li ga ukloniti?</p>',
  PThisFieldHasPreviou_4:
    '<p>Zbog redoslijeda faza ovog razdjelnika prije je dodano opažanje.</p><p>Želite li ga ukloniti?</p>',
  PThisFieldHasPreviou_5:
    '<p>Zbog redoslijeda faza instalacije prije je dodano opažanje.</p><p>Želite li ga ukloniti?</p>',
  PThisFieldHasPreviou_6:
    '<p>Zbog funkcionalnog ispitivanja odvodnika prenapona u ovom razdjelniku prije je dodano opažanje.</p><p>Želite li ga ukloniti?</p>',
  PObservationsHaveBee:
    '<p>Postoje opažanja C1, C2 ili FI koja nisu označena kao izvan opsega radova.</p><p>Certifikat za nove radove ne bi ih smio sadržavati. Otklonite nedostatke i izbrišite ta opažanja prije nego što izdate certifikat.</p>',
  PYouAreWorkingOfflin:
    '<p>Radite bez interneta, a ovaj nalog nije spremljen na ovom uređaju.</p><p>Povežite se s internetom da biste ga otvorili ili otvorite nalog koji je spremljen na ovom uređaju.</p>',
  PleaseSelectA0: 'Odaberite: {0}.',
  ItHasNotBeenPossible: 'RCBO nije izrađen. Ponovno upišite njegov naziv.',
  AnErrorOccurredReadi: 'Datoteka se nije mogla pročitati. Odaberite je ponovno.',
  WhereNoPreviousDocum:
    'Ako nema zapisa o prethodnim pregledima, točka 651.1 propisa zahtijeva da instalaciju istražite prije pregleda i ispitivanja.',
  PThereWasAnErrorPAll0111:
    '<p>Došlo je do greške: {0}.</p><p>Sve izmjene ({1}) i dalje su spremljene na ovom uređaju. Ponovno će se poslati pri sljedećoj sinkronizaciji.</p>',
  YouAlreadyHaveAJobWi: 'Već imate nalog s istim nazivom ili brojem. Promijenite ga i pokušajte ponovno.',
  UploadFailed: 'Prijenos nije uspio. Pokušajte ponovno.',
  YouMustSelectAValidF0: 'Odaberite ispravnu datoteku: {0}.',
  WithTheSameName: 's istim nazivom',
  TheMeasuredZsIsGreat: 'Izmjereni Zs veći je od najvećeg dopuštenog Zs.',
  TheObservationForThe: 'Izmjereni Zs sada je unutar granice. Pripadajuće je opažanje uklonjeno.',
  YourLoginRequestHasF: 'Prijava nije uspjela. Provjerite internetsku vezu i pokušajte ponovno za nekoliko minuta.',
  ItLooksAsIfYouAreOff:
    'Čini se da nemate internetsku vezu. Povežite se s internetom za prijavu ili upotrijebite prijavu bez interneta, ako je ponuđena.',
  YouHaveNotSelectedRCD: 'Za ovaj strujni krug nije odabran RCD. Najprije odaberite RCD.',
  BondOrContinuityInTG:
    'Grupa ispitivanja može sadržavati ispitivanje „Otpor zaštitnog vodiča” ili „Neprekinutost uzemljenja”, ali ne oba. Najprije isključite ono drugo.',
  PThereWasAnErrorPItL0:
    '<p>Došlo je do greške: {0}.</p><p>Čini se da ovi podaci pripadaju drugom korisniku. Prijavite se vlastitim računom i pokušajte ponovno.</p>',
  ThereWasAnError012: 'Došlo je do greške ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'Niste dodali opis ovom opažanju.',
  YouHaveNotSelectedAn: 'Niste odabrali ocjenu za ovo opažanje.',
  AContactWillOnlyBeCr: 'Kontakt se stvara samo ako ima ime.',
  YouCannotOverwriteAC: 'Kontakt se ne može prebrisati praznim imenom.',
  SelectTheYouWantFrom0: 'Odaberite s popisa: {0}.',
  DeviceIdsDoNotMatch: 'Ova je datoteka spremljena na drugom uređaju.',
  DownloadFailedSomePo:
    'Preuzimanje nije uspjelo. Neki skočni izbornici neće biti dostupni dok ponovno ne budete imali internetsku vezu.',
  PBackupOfLocalDataFa:
    '<p>Sigurnosna kopija podataka s ovog uređaja nije uspjela.</p><p>Vaš je rad i dalje spremljen ovdje. Novi pokušaj slijedi poslije.</p>',
  MaxZsHasBeenSetTo0: 'Najveći Zs postavljen je na {0}.',
  ThisPageCannotBeShow: 'Ova se stranica ne može prikazati. Odaberite drugu stranicu u izborniku.',
  ItHasNotBeenPossible0_2: 'Nije uspjelo: {0}. Pokušajte ponovno kad budete imali internetsku vezu.',
  ThereIsNoDeviceInThe:
    'Za ovaj strujni krug nema zaštitnog uređaja. Najprije upišite njegovu normu, tip i nazivnu struju.',
  CantContactServerYou0: 'Poslužitelj nije dostupan. Možete nastaviti raditi na nalogu {0}.',
  CantContactServerYou: 'Poslužitelj nije dostupan. Možete otvoriti nalog koji ste spremili kao tekstnu datoteku.',
  YouHaveNotSelectedAS: 'Niste odabrali stavku pregleda za ovo opažanje.',
  ObservationAddedForA: 'Dodano je opažanje zbog prekinutog vodiča prstena.',
  ObservationAddedForF: 'Dodano je opažanje zbog nazivne struje osigurača.',
  ObservationAddedForF_2: 'Dodano je opažanje jer ispitivanje pri polovici nazivne struje nije zadovoljilo.',
  YouHaveUncheckedTheA0: 'Uklonili ste oznaku prekinutog vodiča za {0}. Pripadajuće će opažanje biti uklonjeno.',
  YouHaveUncheckedTheA: 'Uklonili ste oznaku prekinutog vodiča prstena. Pripadajuće će opažanje biti uklonjeno.',
  PCObservationsHaveBe3:
    '<p>U ovom nalogu postoje opažanja C3.</p><p>Certifikat za nove radove ne bi ih smio sadržavati. Otklonite nedostatke prije nego što izdate certifikat.</p>',
  CantContactServerPle: 'Poslužitelj nije dostupan. Osvježite stranicu.',
  YouHaveEnteredABSENF: 'Upisali ste normu za RCBO. Želite li izraditi RCBO?',
  TheRCDForCircuitCann0: 'RCD za strujni krug {0} nije postavljen. Odaberite ga ponovno.',
  PThisNewVersionHasNo:
    '<p>Ova verzija Orvante još nije pripremljena za vašu tvrtku.</p><p>Preusmjerit ćemo vas na našu internetsku stranicu.</p>',
  YouWillNowBeReDirect: 'Sada ćete biti preusmjereni na pravu stranicu.',
  PleaseWaitWhileThePa: 'Pričekajte dok se stranica osvježi.',
  YouCannotUseThisFunc: 'Ova se funkcija ne može koristiti tijekom sinkronizacije podataka. Pričekajte trenutak.',
  ThereWasAConflict012: 'Došlo je do sukoba podataka ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Vrijednosti najvećeg Zs dostupne su samo za vremena isklopa od 0,4 i 5 sekundi. Sami upišite vrijednost.',
  TheMeasuredZsIsGreat_2: 'Izmjereni Zs veći je od najvećeg dopuštenog Zs. Dodano je opažanje.',
  csMaintenanceModeLoginTitle: 'Orvanta se ažurira',
  csMaintenanceModeMessage:
    'Tijekom ažuriranja prijava nije moguća. Pokušajte ponovno za nekoliko minuta. Vaši su podaci sigurni na ovom uređaju.',
}
