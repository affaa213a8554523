import type { Texts } from '../../dictionary.ts'

export const alerts: Texts['alerts'] = {
  Information: 'Tiedoksi',
  ActionNeeded: 'Vaatii toimenpiteitä',
  Warning: 'Varoitus',
  YouAreWorkingOffline: 'Työskentelet offline-tilassa',
  NoObservationDescrip: 'Havainnon kuvaus puuttuu',
  NoScheduleItemSelect: 'Tarkastuskohtaa ei ole valittu',
  NoOutcomeSelected: 'Arviota ei ole valittu',
  OfflineSaveNotPossib: 'Offline-tallennus ei onnistu',
  Regulation6511: 'Kohta 651.1',
  Error: 'Virhe',
  Conflict: 'Ristiriita',
  Sorry: 'Pahoittelut',
  ServerError: 'Palvelinvirhe',
  Success: 'Onnistui',
  Redirect: 'Uudelleenohjaus',
  PleaseLoginAgain: 'Kirjaudu sisään uudelleen',
  ErrorAddingLogMessag0: 'Lokimerkintää ei voitu kirjoittaa: {0}',
  BrRoutineBrStatus012:
    '<p>Palvelu ei pystynyt tekemään tätä. Työsi on turvassa tällä laitteella. Yritä uudelleen muutaman minuutin kuluttua.</p><p>{0}<br />Rutiini: {1}<br />Tila: {2}</p>',
  ThereWasAnError01: 'Tapahtui virhe: {0}. {1}',
  YouCanOnlyTickFourFa: 'Varusteita voi valita enintään neljä. Poista yksi valinta, ennen kuin valitset toisen.',
  ThisIsNotLinkedToAIn01: 'Tätä ei ole linkitetty osoitekirjaan: {0} ({1}). Valitse se ensin osoitekirjasta.',
  ThisIsAUserFromYourCompany:
    'Tämä yhteystieto on yrityksesi käyttäjä. Käyttäjät muuttavat itse omia tietojaan kohdassa Oma profiili.',
  YouHaveChangedTheNam0:
    'Olet muuttanut nimeä: {0}. Haluatko päivittää yhteystiedon osoitekirjaan? Valitse Ei, jos haluat säilyttää muutoksen vain tässä työssä.',
  YouCanOnlyWhenYouAre0: 'Tämä onnistuu vain verkkoyhteydellä: {0}. Muodosta internetyhteys ja yritä uudelleen.',
  TheFileApisAreNotFul:
    'Tämä selain ei pysty lukemaan tiedostoja. Käytä selaimesi ajantasaista versiota ja yritä uudelleen.',
  CannotBeBlank0: 'Kenttä ei voi olla tyhjä: {0}.',
  YouMustEnterTextInto: 'Anna nimi, yrityksen nimi tai osoitteen ensimmäinen rivi.',
  TheWebsiteHasNotBeen:
    'Orvanta ei ole tallentunut kokonaan offline-käyttöä varten. Pysy verkossa ja päivitä sivu, ennen kuin työskentelet offline-tilassa.',
  YouCannotChooseThisA01:
    '{1} ei voi syöttää keskusta {0}, koska {1} saa itse syöttönsä keskuksesta {0}. Valitse toinen syöttö.',
  SupplyChoiceError: 'Syöttöä ei voitu vaihtaa. Valitse se uudelleen.',
  PleaseSelectAnInspec: 'Tällä yhteystiedolla ei ole nimeä. Valitse yhteystieto, jolla on nimi.',
  ThereWasAnErrorDelet01: 'Poistaminen ei onnistunut: {0} {1}. Yritä uudelleen.',
  ThereWasAnErrorDelet0: 'Poistamisessa tapahtui virhe: {0}. Yritä uudelleen.',
  YouCannotDeleteBecau01: 'Poistaminen ei onnistu: {0}. Sitä käyttää vielä: {1}. Muuta tai poista ensin nämä.',
  BSDoesNotListThisDev76714:
    'BS 7671 ei ilmoita tälle suojalaitteelle suurinta sallittua Zs-arvoa. Anna arvo valmistajan tietojen mukaan.',
  TheDeviceSelectedIsA415:
    'Valittu suojalaite on vikavirtasuoja. Anna sen suurin sallittu Zs standardin BS 7671 taulukosta 41.5.',
  JobHasNotFullyDownlo:
    'Työ ei ole latautunut kokonaan, joten sitä ei voi tallentaa tiedostona. Pysy verkossa, kunnes lataus on valmis, ja yritä uudelleen.',
  UnfortunatelyItIsNot:
    'Tämä selain ei pysty tallentamaan työtä tiedostona. Pysy verkossa työskennellessäsi tai käytä Orvanta-sovellusta.',
  FileNotFound: 'Tiedostoa ei löytynyt. Valitse se uudelleen.',
  FileIsNotReadable:
    'Tiedostoa ei voi lukea. Tarkista, ettei se ole auki toisessa ohjelmassa, ja valitse se uudelleen.',
  FileReadCancelled: 'Tiedoston lukeminen peruutettiin.',
  FieldNotGreaterThanLimit: '{0} ei voi olla suurempi kuin {1}.',
  YouCannotImportThisJ:
    'Tämä työ kuuluu toiselle yritykselle, joten sitä ei voi avata täällä. Kirjaudu sisään tilillä, jolta se tallennettiin.',
  WarningYouHaveChecke:
    'Olet valinnut IT-järjestelmän. IT-järjestelmät ovat harvinaisia, eikä niitä käytetä Yhdistyneen kuningaskunnan yleisessä jakeluverkossa. Tarkista jakelujärjestelmä.',
  WarningYouHaveChecke_2:
    'Olet valinnut sekä TN-S- että TN-C-S-järjestelmän. Syötöllä on yleensä vain yksi jakelujärjestelmä. Tarkista valintasi.',
  WarningYouHaveChecke_3:
    'Olet valinnut TN-C-järjestelmän. TN-C-järjestelmät ovat harvinaisia ja vaativat erityisluvan. Tarkista jakelujärjestelmä.',
  FailedTryAgainWhenYo0: 'Tämä ei onnistunut: {0}<br />Yritä uudelleen, kun internetyhteytesi on hyvä.',
  YourLoginAttemptWasN: 'Käyttäjänimi tai salasana ei ole oikein. Tarkista molemmat ja kirjaudu sisään uudelleen.',
  ThereAreNoToChooseFr001: 'Valittavana ei ole vielä mitään: {0}. Lisää ensin sellainen kohdassa ”{1}”.',
  ItHasNotBeenPossible0:
    'Työtä ei voi avata offline-tilassa. Voit jatkaa tätä työtä: {0}, tai avata työn, jonka olet tallentanut tekstitiedostona.',
  YouCannotBecauseYouA0:
    'Olet offline-tilassa, joten tämä ei onnistu: {0}. Muodosta internetyhteys ja yritä uudelleen.',
  ThereAreNoTestInstru: 'Valittavana ei ole vielä mittalaitteita. Lisää ensin sellainen kohdassa Mittalaitteet.',
  YourLoginHasExpiredS:
    'Kirjautumisesi on vanhentunut. Kirjaudu sisään uudelleen. Tietosi ovat turvassa tällä laitteella.',
  MustBeANumber0: 'Arvon on oltava luku: {0}.',
  MustBeADate: 'Arvon on oltava päivämäärä, esimerkiksi 25.03.2026: {0}.',
  NotSavedTypedText: 'Ei tallennettu. Kirjoittamasi teksti säilyy tässä: yritä uudelleen.',
  ThereIsAnObservation: 'Juuri muuttamallasi tarkastuskohdalla on automaattinen havainto. Haluatko poistaa sen?',
  YouHaveUncheckedTheA2:
    'Olet poistanut valinnan jatkuvuuden puuttumista koskevasta ruudusta, joka loi automaattisen havainnon. Haluatko poistaa havainnon?',
  YouHaveUncheckedTheP0:
    'Olet poistanut valinnan suojajohtimen ruudusta. Havainto on edelleen havaintojen luettelossa: {0}.',
  ThereIsAnObservation_2:
    'Tällä nimellisarvolla on automaattinen havainto. Haluatko poistaa sen nyt, kun nimellisarvo on muuttunut?',
  YouHaveChangedTheFai:
    'Olet muuttanut tulosta, joka hylättiin puolella nimellistoimintavirralla. Haluatko poistaa sitä koskevan havainnon?',
  YouHaveChangedTheTri: 'Olet muuttanut laukaisuaikaa. Haluatko poistaa sitä koskevan havainnon?',
  PThisFieldHasPreviou:
    '<p>Tämän keskuksen syötön napaisuudesta on aiemmin syntynyt havainto.</p><p>Haluatko poistaa sen?</p>',
  PThisFieldHasPreviou_2: '<p>Tämän piirin napaisuudesta on aiemmin syntynyt havainto.</p><p>Haluatko poistaa sen?</p>',
  PThisFieldHasPreviou_3:
    '<p>Asennuksen syötön napaisuudesta on aiemmin syntynyt havainto.</p><p>Haluatko poistaa sen?</p>',
  PThisFieldHasPreviou_4:
    '<p>Tämän keskuksen vaihejärjestyksestä on aiemmin syntynyt havainto.</p><p>Haluatko poistaa sen?</p>',
  PThisFieldHasPreviou_5:
    '<p>Asennuksen vaihejärjestyksestä on aiemmin syntynyt havainto.</p><p>Haluatko poistaa sen?</p>',
  PThisFieldHasPreviou_6:
    '<p>Tämän keskuksen ylijännitesuojan toimintatestistä on aiemmin syntynyt havainto.</p><p>Haluatko poistaa sen?</p>',
  PObservationsHaveBee:
    '<p>Työssä on C1-, C2- tai FI-havaintoja, joita ei ole merkitty työn laajuuden ulkopuolisiksi.</p><p>Uuden työn todistuksessa ei pitäisi olla niitä. Korjaa viat ja poista nämä havainnot, ennen kuin annat todistuksen.</p>',
  PYouAreWorkingOfflin:
    '<p>Työskentelet offline-tilassa, eikä tätä työtä ole tallennettu tälle laitteelle.</p><p>Avaa se muodostamalla internetyhteys tai avaa työ, joka on tallennettu tälle laitteelle.</p>',
  PleaseSelectA0: 'Valitse: {0}.',
  ItHasNotBeenPossible: 'RCBO:ta ei voitu luoda. Anna sen nimi uudelleen.',
  AnErrorOccurredReadi: 'Tiedostoa ei voitu lukea. Valitse se uudelleen.',
  WhereNoPreviousDocum:
    'Kun aiemmista tarkastuksista ei ole asiakirjoja, kohta 651.1 edellyttää, että tutkit asennuksen ennen tarkastuksen ja testauksen tekemistä.',
  PThereWasAnErrorPAll0111:
    '<p>Tapahtui virhe: {0}.</p><p>Kaikki muutokset ovat edelleen tallessa tällä laitteella: {1}. Ne lähetetään uudelleen seuraavassa synkronoinnissa.</p>',
  YouAlreadyHaveAJobWi: 'Sinulla on jo työ, jolla on sama nimi tai numero. Muuta sitä ja yritä uudelleen.',
  UploadFailed: 'Lähetys epäonnistui. Yritä uudelleen.',
  YouMustSelectAValidF0: 'Valitse kelvollinen tiedosto ({0}).',
  WithTheSameName: 'samalla nimellä',
  TheMeasuredZsIsGreat: 'Mitattu Zs ylittää suurimman sallitun Zs-arvon.',
  TheObservationForThe: 'Mitattu Zs on nyt rajan sisällä. Sitä koskeva havainto on poistettu.',
  YourLoginRequestHasF:
    'Sisäänkirjautuminen ei onnistunut. Tarkista internetyhteytesi ja yritä uudelleen muutaman minuutin kuluttua.',
  ItLooksAsIfYouAreOff:
    'Näytät olevan offline-tilassa. Kirjaudu sisään muodostamalla internetyhteys tai käytä offline-kirjautumista, jos sitä tarjotaan.',
  YouHaveNotSelectedRCD: 'Tälle piirille ei ole valittu RCD:tä. Valitse ensin RCD.',
  BondOrContinuityInTG:
    'Testiryhmässä voi olla joko ”Suojajohtimen resistanssi” tai ”Maadoituksen jatkuvuus”, mutta ei molempia. Poista ensin toinen testi käytöstä.',
  PThereWasAnErrorPItL0:
    '<p>Tapahtui virhe: {0}.</p><p>Nämä tiedot näyttävät kuuluvan toiselle käyttäjälle. Kirjaudu sisään omalla tililläsi ja yritä uudelleen.</p>',
  ThereWasAnError012: 'Tapahtui virhe ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'Et ole lisännyt tähän havaintoon kuvausta.',
  YouHaveNotSelectedAn: 'Et ole valinnut tälle havainnolle arviota.',
  AContactWillOnlyBeCr: 'Yhteystieto luodaan vasta, kun sillä on nimi.',
  YouCannotOverwriteAC: 'Yhteystietoa ei voi korvata tyhjällä nimellä.',
  SelectTheYouWantFrom0: 'Valitse luettelosta haluamasi: {0}.',
  DeviceIdsDoNotMatch: 'Tämä tiedosto on tallennettu toisella laitteella.',
  DownloadFailedSomePo:
    'Lataus epäonnistui. Jotkin ponnahdusvalikot eivät ole käytettävissä, ennen kuin internetyhteys palautuu.',
  PBackupOfLocalDataFa:
    '<p>Tämän laitteen tietoja ei voitu varmuuskopioida.</p><p>Työsi on edelleen tallessa täällä. Varmuuskopiointia yritetään myöhemmin uudelleen.</p>',
  MaxZsHasBeenSetTo0: 'Suurimmaksi sallituksi Zs-arvoksi on asetettu {0}.',
  ThisPageCannotBeShow: 'Tätä sivua ei voi näyttää. Valitse valikosta toinen sivu.',
  ItHasNotBeenPossible0_2: 'Tämä ei onnistunut: {0}. Yritä uudelleen, kun olet verkossa.',
  ThereIsNoDeviceInThe: 'Tällä piirillä ei ole suojalaitetta. Anna ensin sen standardi, tyyppi ja nimellisvirta.',
  CantContactServerYou0: 'Palvelimeen ei saada yhteyttä. Voit jatkaa tätä työtä: {0}.',
  CantContactServerYou: 'Palvelimeen ei saada yhteyttä. Voit avata työn, jonka olet tallentanut tekstitiedostona.',
  YouHaveNotSelectedAS: 'Et ole valinnut tälle havainnolle tarkastuskohtaa.',
  ObservationAddedForA: 'Jatkuvuuden puuttumisesta on lisätty havainto.',
  ObservationAddedForF: 'Sulakkeen nimellisvirrasta on lisätty havainto.',
  ObservationAddedForF_2: 'Hylätystä testistä puolella nimellistoimintavirralla on lisätty havainto.',
  YouHaveUncheckedTheA0:
    'Olet poistanut valinnan jatkuvuuden puuttumista koskevasta ruudusta: {0}. Sitä koskeva havainto poistetaan.',
  YouHaveUncheckedTheA:
    'Olet poistanut valinnan jatkuvuuden puuttumista koskevasta ruudusta. Sitä koskeva havainto poistetaan.',
  PCObservationsHaveBe3:
    '<p>Tässä työssä on C3-havaintoja.</p><p>Uuden työn todistuksessa ei pitäisi olla niitä. Korjaa ne, ennen kuin annat todistuksen.</p>',
  CantContactServerPle: 'Palvelimeen ei saada yhteyttä. Päivitä sivu.',
  YouHaveEnteredABSENF: 'Olet antanut yhdistelmäsuojan (RCBO) standardin. Haluatko luoda RCBO:n?',
  TheRCDForCircuitCann0: 'Piirin {0} RCD:tä ei voitu määrittää. Valitse se uudelleen.',
  PThisNewVersionHasNo:
    '<p>Tätä Orvantan uutta versiota ei ole vielä otettu käyttöön yrityksessäsi.</p><p>Sinut ohjataan verkkosivustollemme.</p>',
  YouWillNowBeReDirect: 'Sinut ohjataan nyt oikealle sivulle.',
  PleaseWaitWhileThePa: 'Odota, kun sivu päivittyy.',
  YouCannotUseThisFunc: 'Tätä toimintoa ei voi käyttää, kun tietoja synkronoidaan. Odota hetki.',
  ThereWasAConflict012: 'Syntyi ristiriita ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Suurimmat sallitut Zs-arvot on annettu vain 0,4 ja 5 sekunnin poiskytkentäajoille. Anna arvo itse.',
  TheMeasuredZsIsGreat_2: 'Mitattu Zs ylittää suurimman sallitun Zs-arvon. Havainto on lisätty.',
  csMaintenanceModeLoginTitle: 'Orvantaa päivitetään',
  csMaintenanceModeMessage:
    'Sisään ei voi kirjautua päivityksen aikana. Yritä uudelleen muutaman minuutin kuluttua. Tietosi ovat turvassa tällä laitteella.',
}
