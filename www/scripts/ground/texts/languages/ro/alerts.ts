import type { Texts } from '../../dictionary.ts'

export const alerts: Texts['alerts'] = {
  Information: 'Informație',
  ActionNeeded: 'Este necesară o acțiune',
  Warning: 'Atenție',
  YouAreWorkingOffline: 'Lucrați offline',
  NoObservationDescrip: 'Observație fără descriere',
  NoScheduleItemSelect: 'Niciun punct de inspecție selectat',
  NoOutcomeSelected: 'Niciun rezultat selectat',
  OfflineSaveNotPossib: 'Salvarea offline nu este posibilă',
  Regulation6511: 'Articolul 651.1 din BS 7671',
  Error: 'Eroare',
  Conflict: 'Conflict',
  Sorry: 'Ne pare rău',
  ServerError: 'Eroare de server',
  Success: 'Operațiune reușită',
  Redirect: 'Redirecționare',
  PleaseLoginAgain: 'Autentificați-vă din nou',
  ErrorAddingLogMessag0: 'O înregistrare din jurnal nu a putut fi scrisă: {0}',
  BrRoutineBrStatus012:
    '<p>Serviciul nu a putut face acest lucru. Datele dvs. sunt în siguranță pe acest dispozitiv. Încercați din nou peste câteva minute.</p><p>{0}<br />Rutină: {1}<br />Stare: {2}</p>',
  ThereWasAnError01: 'A apărut o eroare: {0}. {1}',
  YouCanOnlyTickFourFa: 'Puteți bifa cel mult patru funcții. Debifați una înainte de a bifa alta.',
  ThisIsNotLinkedToAIn01: 'Fără legătură cu agenda: {0} ({1}). Alegeți mai întâi o înregistrare din agendă.',
  ThisIsAUserFromYourCompany:
    'Acest contact este un utilizator al firmei dvs. Utilizatorii își modifică singuri datele în Profilul meu.',
  YouHaveChangedTheNam0:
    'Ați schimbat numele ({0}). Doriți să actualizați contactul din agendă? Selectați Nu pentru a păstra modificarea numai în această lucrare.',
  YouCanOnlyWhenYouAre0:
    'Acest lucru este posibil numai online: {0}. Conectați-vă la internet, apoi încercați din nou.',
  TheFileApisAreNotFul:
    'Acest browser nu poate citi fișiere. Folosiți o versiune actuală a browserului, apoi încercați din nou.',
  CannotBeBlank0: 'Câmpul nu poate fi gol: {0}.',
  YouMustEnterTextInto: 'Introduceți un nume, o denumire de firmă sau primul rând al adresei.',
  TheWebsiteHasNotBeen:
    'Orvanta nu a fost salvată complet pentru lucrul offline. Rămâneți online și reîncărcați pagina înainte de a lucra offline.',
  YouCannotChooseThisA01:
    'Nu puteți alege {1} ca alimentare pentru {0}, deoarece {1} este la rândul său alimentat din {0}. Alegeți altă alimentare.',
  SupplyChoiceError: 'Alimentarea nu a putut fi schimbată. Alegeți-o din nou.',
  PleaseSelectAnInspec: 'Acest contact nu are nume. Alegeți un contact care are nume.',
  ThereWasAnErrorDelet01: 'Nu s-a putut șterge: {0} {1}. Încercați din nou.',
  ThereWasAnErrorDelet0: 'Eroare la ștergere: {0}. Încercați din nou.',
  YouCannotDeleteBecau01:
    'Nu se poate șterge: {0}. Este folosit de: {1}. Modificați sau ștergeți mai întâi aceste elemente.',
  BSDoesNotListThisDev76714:
    'BS 7671 nu indică o Zs maximă pentru acest dispozitiv. Introduceți valoarea din datele producătorului.',
  TheDeviceSelectedIsA415:
    'Dispozitivul selectat este un DDR. Introduceți Zs maximă a acestuia din Tabelul 41.5 din BS 7671.',
  JobHasNotFullyDownlo:
    'Lucrarea nu este descărcată complet, așa că nu poate fi salvată ca fișier. Rămâneți online până la terminarea descărcării, apoi încercați din nou.',
  UnfortunatelyItIsNot:
    'Acest browser nu poate salva lucrarea ca fișier. Rămâneți online cât timp lucrați sau folosiți aplicația Orvanta.',
  FileNotFound: 'Fișierul nu a fost găsit. Alegeți-l din nou.',
  FileIsNotReadable:
    'Fișierul nu poate fi citit. Verificați că nu este deschis în alt program, apoi alegeți-l din nou.',
  FileReadCancelled: 'Citirea fișierului a fost anulată.',
  FieldNotGreaterThanLimit: '{0} nu poate depăși {1}.',
  YouCannotImportThisJ:
    'Această lucrare aparține altei firme, așa că nu poate fi deschisă aici. Autentificați-vă cu contul din care a fost salvată.',
  WarningYouHaveChecke:
    'Ați bifat IT. Schemele IT sunt rare și nu se folosesc pentru rețeaua publică din Regatul Unit. Verificați schema de legare la pământ.',
  WarningYouHaveChecke_2:
    'Ați bifat atât TN-S, cât și TN-C-S. O alimentare are în mod normal o singură schemă de legare la pământ. Verificați alegerea.',
  WarningYouHaveChecke_3:
    'Ați bifat TN-C. Schemele TN-C sunt rare și necesită o autorizare specială. Verificați schema de legare la pământ.',
  FailedTryAgainWhenYo0:
    'Acest lucru nu a putut fi făcut: {0}<br />Încercați din nou când aveți o conexiune bună la internet.',
  YourLoginAttemptWasN:
    'Numele de utilizator sau parola nu sunt corecte. Verificați-le pe amândouă, apoi autentificați-vă din nou.',
  ThereAreNoToChooseFr001: 'Nu există nimic de ales: {0}. Adăugați mai întâi o înregistrare la „{1}”.',
  ItHasNotBeenPossible0:
    'Lucrarea nu poate fi deschisă cât timp sunteți offline. Puteți continua cu {0} sau deschide o lucrare salvată ca fișier text.',
  YouCannotBecauseYouA0:
    'Sunteți offline, așa că acest lucru nu este posibil: {0}. Conectați-vă la internet, apoi încercați din nou.',
  ThereAreNoTestInstru:
    'Nu există instrumente de măsură din care să alegeți. Adăugați mai întâi unul la „Instrumente de măsură”.',
  YourLoginHasExpiredS:
    'Autentificarea dvs. a expirat. Autentificați-vă din nou. Datele dvs. sunt în siguranță pe acest dispozitiv.',
  MustBeANumber0: 'Introduceți un număr: {0}.',
  MustBeADate: 'Introduceți o dată, de exemplu 25.03.2026: {0}.',
  NotSavedTypedText: 'Nu s-a salvat. Textul introdus se păstrează aici: încercați din nou.',
  ThereIsAnObservation:
    'Există o observație automată pentru punctul pe care tocmai l-ați modificat. Doriți să o eliminați?',
  YouHaveUncheckedTheA2:
    'Ați debifat caseta pentru lipsa continuității, care a generat o observație automată. Doriți să eliminați observația?',
  YouHaveUncheckedTheP0:
    'Ați debifat caseta pentru conductorul de protecție. Observația se află încă în lista observațiilor ({0}).',
  ThereIsAnObservation_2:
    'Există o observație automată pentru acest curent nominal. Doriți să o eliminați, acum că valoarea s-a schimbat?',
  YouHaveChangedTheFai:
    'Ați modificat rezultatul respins al testului la jumătate din curentul nominal. Doriți să eliminați observația lui?',
  YouHaveChangedTheTri: 'Ați modificat timpul de declanșare. Doriți să eliminați observația lui?',
  PThisFieldHasPreviou:
    '<p>Polaritatea alimentării acestui tablou a generat anterior o observație.</p><p>Doriți să o eliminați?</p>',
  PThisFieldHasPreviou_2:
    '<p>Polaritatea acestui circuit a generat anterior o observație.</p><p>Doriți să o eliminați?</p>',
  PThisFieldHasPreviou_3:
    '<p>Polaritatea alimentării instalației a generat anterior o observație.</p><p>Doriți să o eliminați?</p>',
  PThisFieldHasPreviou_4:
    '<p>Succesiunea fazelor acestui tablou a generat anterior o observație.</p><p>Doriți să o eliminați?</p>',
  PThisFieldHasPreviou_5:
    '<p>Succesiunea fazelor instalației a generat anterior o observație.</p><p>Doriți să o eliminați?</p>',
  PThisFieldHasPreviou_6:
    '<p>Testul funcțional al SPD-ului de la acest tablou a generat anterior o observație.</p><p>Doriți să o eliminați?</p>',
  PObservationsHaveBee:
    '<p>Există observații C1, C2 sau FI care nu sunt marcate ca fiind în afara acestei lucrări.</p><p>Un certificat pentru lucrări noi nu ar trebui să le conțină. Rezolvați și ștergeți aceste observații înainte de a emite certificatul.</p>',
  PYouAreWorkingOfflin:
    '<p>Lucrați offline, iar această lucrare nu este salvată pe acest dispozitiv.</p><p>Conectați-vă la internet pentru a o deschide sau deschideți o lucrare salvată pe acest dispozitiv.</p>',
  PleaseSelectA0: 'Selectați: {0}.',
  ItHasNotBeenPossible: 'RCBO-ul nu a putut fi creat. Introduceți din nou denumirea lui.',
  AnErrorOccurredReadi: 'Fișierul nu a putut fi citit. Alegeți-l din nou.',
  WhereNoPreviousDocum:
    'Dacă nu există documente ale inspecțiilor anterioare, articolul 651.1 din BS 7671 cere să investigați instalația înainte de a efectua inspecția și testarea.',
  PThereWasAnErrorPAll0111:
    '<p>A apărut o eroare: {0}.</p><p>Toate modificările sunt salvate în continuare pe acest dispozitiv ({1}). Ele se trimit din nou la următoarea sincronizare.</p>',
  YouAlreadyHaveAJobWi:
    'Aveți deja o lucrare cu aceeași denumire sau cu același număr. Modificați denumirea sau numărul, apoi încercați din nou.',
  UploadFailed: 'Încărcarea a eșuat. Încercați din nou.',
  YouMustSelectAValidF0: 'Selectați un fișier valid ({0}).',
  WithTheSameName: 'cu aceeași denumire',
  TheMeasuredZsIsGreat: 'Zs măsurată este mai mare decât Zs maximă admisă.',
  TheObservationForThe: 'Zs măsurată se încadrează acum în limită. Observația ei a fost eliminată.',
  YourLoginRequestHasF:
    'Autentificarea nu a reușit. Verificați conexiunea la internet și încercați din nou peste câteva minute.',
  ItLooksAsIfYouAreOff:
    'Se pare că sunteți offline. Conectați-vă la internet pentru autentificare sau folosiți autentificarea offline, dacă este oferită.',
  YouHaveNotSelectedRCD: 'Nu este selectat niciun DDR pentru acest circuit. Selectați mai întâi un DDR.',
  BondOrContinuityInTG:
    'Un grup de teste poate conține fie testul „Rezistența PE”, fie testul „Continuitatea legării la pământ”, dar nu pe ambele. Dezactivați mai întâi celălalt test.',
  PThereWasAnErrorPItL0:
    '<p>A apărut o eroare: {0}.</p><p>Se pare că aceste date aparțin altui utilizator. Autentificați-vă cu propriul cont și încercați din nou.</p>',
  ThereWasAnError012: 'A apărut o eroare ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'Nu ați adăugat o descriere la această observație.',
  YouHaveNotSelectedAn: 'Nu ați selectat un rezultat pentru această observație.',
  AContactWillOnlyBeCr: 'Un contact se creează numai dacă are un nume.',
  YouCannotOverwriteAC: 'Nu puteți suprascrie un contact cu un nume gol.',
  SelectTheYouWantFrom0: 'Selectați din listă înregistrarea dorită: {0}.',
  DeviceIdsDoNotMatch: 'Acest fișier a fost salvat pe alt dispozitiv.',
  DownloadFailedSomePo:
    'Descărcarea a eșuat. Unele meniuri derulante nu vor fi disponibile până când aveți din nou conexiune la internet.',
  PBackupOfLocalDataFa:
    '<p>Nu s-a putut face copia de rezervă a datelor de pe acest dispozitiv.</p><p>Datele dvs. sunt salvate în continuare aici. Copia de rezervă se încearcă din nou mai târziu.</p>',
  MaxZsHasBeenSetTo0: 'Zs maximă a fost setată la {0}.',
  ThisPageCannotBeShow: 'Această pagină nu poate fi afișată. Alegeți altă pagină din meniu.',
  ItHasNotBeenPossible0_2: 'Acest lucru nu a fost posibil: {0}. Încercați din nou când sunteți online.',
  ThereIsNoDeviceInThe:
    'Nu există dispozitiv de protecție pentru acest circuit. Introduceți mai întâi standardul, tipul și curentul nominal ale acestuia.',
  CantContactServerYou0: 'Serverul nu este accesibil. Puteți continua cu {0}.',
  CantContactServerYou: 'Serverul nu este accesibil. Puteți deschide o lucrare salvată ca fișier text.',
  YouHaveNotSelectedAS: 'Nu ați selectat un punct de inspecție pentru această observație.',
  ObservationAddedForA: 'A fost adăugată o observație pentru lipsa continuității.',
  ObservationAddedForF: 'A fost adăugată o observație pentru curentul nominal al siguranței fuzibile.',
  ObservationAddedForF_2: 'A fost adăugată o observație pentru testul respins la jumătate din curentul nominal.',
  YouHaveUncheckedTheA0: 'Ați debifat caseta pentru lipsa continuității ({0}). Observația ei va fi eliminată.',
  YouHaveUncheckedTheA: 'Ați debifat caseta pentru lipsa continuității. Observația ei va fi eliminată.',
  PCObservationsHaveBe3:
    '<p>În această lucrare există observații C3.</p><p>Un certificat pentru lucrări noi nu ar trebui să le conțină. Rezolvați-le înainte de a emite certificatul.</p>',
  CantContactServerPle: 'Serverul nu este accesibil. Reîncărcați pagina.',
  YouHaveEnteredABSENF: 'Ați introdus standardul unui RCBO. Doriți să creați RCBO-ul?',
  TheRCDForCircuitCann0: 'DDR-ul pentru circuitul {0} nu a putut fi configurat. Selectați-l din nou.',
  PThisNewVersionHasNo:
    '<p>Această versiune Orvanta nu a fost încă pregătită pentru firma dvs.</p><p>Veți fi direcționat către site-ul nostru.</p>',
  YouWillNowBeReDirect: 'Veți fi direcționat acum către pagina corectă.',
  PleaseWaitWhileThePa: 'Așteptați până se reîncarcă pagina.',
  YouCannotUseThisFunc: 'Nu puteți folosi această funcție în timp ce se sincronizează datele. Așteptați un moment.',
  ThereWasAConflict012: 'A apărut un conflict ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Valorile Zs maxime sunt prevăzute numai pentru timpi de deconectare de 0,4 și 5 secunde. Introduceți dvs. valoarea.',
  TheMeasuredZsIsGreat_2: 'Zs măsurată este mai mare decât Zs maximă admisă. A fost adăugată o observație.',
  csMaintenanceModeLoginTitle: 'Orvanta se actualizează',
  csMaintenanceModeMessage:
    'Nu vă puteți autentifica în timpul actualizării. Încercați din nou peste câteva minute. Datele dvs. sunt în siguranță pe acest dispozitiv.',
}
