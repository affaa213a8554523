import type { Texts } from '../../dictionary.ts'

export const alerts: Texts['alerts'] = {
  Information: 'Upplýsingar',
  ActionNeeded: 'Aðgerðar þörf',
  Warning: 'Viðvörun',
  YouAreWorkingOffline: 'Þú vinnur án nettengingar',
  NoObservationDescrip: 'Lýsingu athugasemdar vantar',
  NoScheduleItemSelect: 'Ekkert skoðunaratriði valið',
  NoOutcomeSelected: 'Ekkert mat valið',
  OfflineSaveNotPossib: 'Ekki hægt að vista án nettengingar',
  Regulation6511: 'Ákvæði 651.1',
  Error: 'Villa',
  Conflict: 'Árekstur',
  Sorry: 'Því miður',
  ServerError: 'Villa í þjóni',
  Success: 'Tókst',
  Redirect: 'Áframsending',
  PleaseLoginAgain: 'Skráðu þig inn aftur',
  ErrorAddingLogMessag0: 'Ekki tókst að skrifa færslu í aðgerðaskrána: {0}',
  BrRoutineBrStatus012:
    '<p>Þjónustan gat ekki gert þetta. Vinnan þín er örugg í þessu tæki. Reyndu aftur eftir nokkrar mínútur.</p><p>{0}<br />Aðgerð: {1}<br />Staða: {2}</p>',
  ThereWasAnError01: 'Villa kom upp: {0}. {1}',
  YouCanOnlyTickFourFa: 'Þú getur hakað við allt að fjóra eiginleika. Taktu hakið úr einum áður en þú hakar við annan.',
  ThisIsNotLinkedToAIn01: 'Ekki tengt tengiliðaskránni: {0} ({1}). Veldu fyrst færslu úr tengiliðaskránni.',
  ThisIsAUserFromYourCompany:
    'Þessi tengiliður er notandi í fyrirtækinu þínu. Notendur breyta sjálfir upplýsingum sínum í „Prófíllinn minn“.',
  YouHaveChangedTheNam0:
    'Þú hefur breytt nafninu: {0}. Viltu uppfæra tengiliðinn í tengiliðaskránni? Veldu Nei til að breytingin gildi aðeins í þessu verki.',
  YouCanOnlyWhenYouAre0: 'Þetta er aðeins hægt með nettengingu: {0}. Tengstu netinu og reyndu svo aftur.',
  TheFileApisAreNotFul: 'Þessi vafri getur ekki lesið skrár. Notaðu nýlega útgáfu vafrans og reyndu svo aftur.',
  CannotBeBlank0: 'Þessi reitur má ekki vera auður: {0}.',
  YouMustEnterTextInto: 'Sláðu inn nafn, firmaheiti eða fyrstu línu heimilisfangs.',
  TheWebsiteHasNotBeen:
    'Orvanta hefur ekki verið vistað að fullu til notkunar án nettengingar. Haltu nettengingunni og endurhlaðu síðuna áður en þú vinnur án nettengingar.',
  YouCannotChooseThisA01:
    'Ekki er hægt að velja {1} sem aðveitu fyrir {0}, því {1} fær sjálf aðveitu frá {0}. Veldu aðra aðveitu.',
  SupplyChoiceError: 'Ekki tókst að breyta aðveitunni. Veldu hana aftur.',
  PleaseSelectAnInspec: 'Þessi tengiliður er nafnlaus. Veldu tengilið sem hefur nafn.',
  ThereWasAnErrorDelet01: 'Ekki tókst að eyða: {0} {1}. Reyndu aftur.',
  ThereWasAnErrorDelet0: 'Villa kom upp þegar reynt var að eyða: {0}. Reyndu aftur.',
  YouCannotDeleteBecau01: 'Ekki er hægt að eyða þessu: {0}. Það er notað af: {1}. Breyttu þeim eða eyddu fyrst.',
  BSDoesNotListThisDev76714:
    'BS 7671 tilgreinir ekki hámark Zs fyrir þennan varnarbúnað. Sláðu inn gildið úr gögnum framleiðandans.',
  TheDeviceSelectedIsA415:
    'Valinn varnarbúnaður er lekastraumsrofi (RCD). Sláðu inn hámark Zs fyrir hann úr töflu 41.5 í BS 7671.',
  JobHasNotFullyDownlo:
    'Verkið hefur ekki verið sótt að fullu, svo ekki er hægt að vista það sem skrá. Haltu nettengingunni þar til allt er sótt og reyndu svo aftur.',
  UnfortunatelyItIsNot:
    'Þessi vafri getur ekki vistað verkið sem skrá. Haltu nettengingunni á meðan þú vinnur eða notaðu Orvanta-appið.',
  FileNotFound: 'Skráin fannst ekki. Veldu hana aftur.',
  FileIsNotReadable:
    'Ekki er hægt að lesa skrána. Gættu að því hvort hún er opin í öðru forriti og veldu hana svo aftur.',
  FileReadCancelled: 'Hætt var við lestur skrárinnar.',
  FieldNotGreaterThanLimit: '{0} má ekki vera hærra en {1}.',
  YouCannotImportThisJ:
    'Þetta verk tilheyrir öðru fyrirtæki, svo ekki er hægt að opna það hér. Skráðu þig inn með þeim aðgangi sem það var vistað úr.',
  WarningYouHaveChecke:
    'Þú hefur hakað við IT. IT-kerfi eru sjaldgæf og ekki notuð í almenna dreifikerfinu í Bretlandi. Athugaðu jarðtengikerfið.',
  WarningYouHaveChecke_2:
    'Þú hefur hakað bæði við TN-S og TN-C-S. Aðveita hefur að jafnaði eitt jarðtengikerfi. Athugaðu valið.',
  WarningYouHaveChecke_3:
    'Þú hefur hakað við TN-C. TN-C-kerfi eru sjaldgæf og þurfa sérstakt leyfi. Athugaðu jarðtengikerfið.',
  FailedTryAgainWhenYo0: 'Þetta tókst ekki: {0}<br />Reyndu aftur þegar þú hefur góða nettengingu.',
  YourLoginAttemptWasN:
    'Notandanafnið eða lykilorðið er ekki rétt. Athugaðu hvort tveggja og skráðu þig svo inn aftur.',
  ThereAreNoToChooseFr001: 'Hér er ekkert til að velja úr: {0}. Bættu fyrst við færslu undir „{1}“.',
  ItHasNotBeenPossible0:
    'Ekki er hægt að opna verkið á meðan þú ert án nettengingar. Þú getur haldið áfram með {0} eða opnað verk sem þú hefur vistað sem textaskrá.',
  YouCannotBecauseYouA0: 'Þetta er ekki hægt því þú ert án nettengingar: {0}. Tengstu netinu og reyndu svo aftur.',
  ThereAreNoTestInstru: 'Engin mælitæki eru til að velja úr. Bættu fyrst við mælitæki undir „Mælitæki“.',
  YourLoginHasExpiredS: 'Innskráningin þín er útrunnin. Skráðu þig inn aftur. Gögnin þín eru örugg í þessu tæki.',
  MustBeANumber0: '{0} verður að vera tala.',
  MustBeADate: '{0} verður að vera dagsetning, t.d. 25.03.2026.',
  NotSavedTypedText: 'Ekki vistað. Það sem þú slóst inn er geymt hér: reyndu aftur.',
  ThereIsAnObservation: 'Sjálfvirk athugasemd er skráð við atriðið sem þú varst að breyta. Viltu fjarlægja hana?',
  YouHaveUncheckedTheA2:
    'Þú hefur tekið hakið úr reitnum um rofna samfelldni sem kallaði fram sjálfvirka athugasemd. Viltu fjarlægja athugasemdina?',
  YouHaveUncheckedTheP0:
    'Þú hefur tekið hakið úr reitnum um varnarleiðara. Athugasemdin er enn í athugasemdalistanum ({0}).',
  ThereIsAnObservation_2:
    'Sjálfvirk athugasemd er skráð við þennan málstraum. Viltu fjarlægja hana, nú þegar málstraumnum hefur verið breytt?',
  YouHaveChangedTheFai:
    'Þú hefur breytt niðurstöðunni sem stóðst ekki við hálfan mállekastraum. Viltu fjarlægja athugasemdina um hana?',
  YouHaveChangedTheTri: 'Þú hefur breytt útleysitímanum. Viltu fjarlægja athugasemdina um hann?',
  PThisFieldHasPreviou:
    '<p>Pólun aðveitu þessarar töflu hefur áður kallað fram athugasemd.</p><p>Viltu fjarlægja hana?</p>',
  PThisFieldHasPreviou_2:
    '<p>Pólun þessarar straumrásar hefur áður kallað fram athugasemd.</p><p>Viltu fjarlægja hana?</p>',
  PThisFieldHasPreviou_3:
    '<p>Pólun aðveitu raflagnarinnar hefur áður kallað fram athugasemd.</p><p>Viltu fjarlægja hana?</p>',
  PThisFieldHasPreviou_4:
    '<p>Fasaröð þessarar töflu hefur áður kallað fram athugasemd.</p><p>Viltu fjarlægja hana?</p>',
  PThisFieldHasPreviou_5:
    '<p>Fasaröð raflagnarinnar hefur áður kallað fram athugasemd.</p><p>Viltu fjarlægja hana?</p>',
  PThisFieldHasPreviou_6:
    '<p>Virkniprófun yfirspennuvarnar þessarar töflu hefur áður kallað fram athugasemd.</p><p>Viltu fjarlægja hana?</p>',
  PObservationsHaveBee:
    '<p>Skráðar eru C1-, C2- eða FI-athugasemdir sem eru ekki merktar utan umfangs framkvæmdarinnar.</p><p>Vottorð um nýja framkvæmd ætti ekki að innihalda þær. Lagfærðu atriðin og eyddu þessum athugasemdum áður en þú gefur vottorðið út.</p>',
  PYouAreWorkingOfflin:
    '<p>Þú vinnur án nettengingar og þetta verk er ekki vistað í þessu tæki.</p><p>Tengstu netinu til að opna það eða opnaðu verk sem er vistað í þessu tæki.</p>',
  PleaseSelectA0: 'Veldu: {0}.',
  ItHasNotBeenPossible: 'Ekki tókst að búa til RCBO-rofann. Sláðu heiti hans aftur inn.',
  AnErrorOccurredReadi: 'Ekki tókst að lesa skrána. Veldu hana aftur.',
  WhereNoPreviousDocum:
    'Ef engin gögn eru til um fyrri skoðanir krefst ákvæði 651.1 þess að þú rannsakir raflögnina áður en þú framkvæmir skoðun og prófun.',
  PThereWasAnErrorPAll0111:
    '<p>Villa kom upp: {0}.</p><p>Allar breytingar eru enn vistaðar í þessu tæki ({1}). Þær verða sendar aftur við næstu samstillingu.</p>',
  YouAlreadyHaveAJobWi: 'Þú átt þegar verk með sama heiti eða númeri. Breyttu því og reyndu svo aftur.',
  UploadFailed: 'Upphleðslan mistókst. Reyndu aftur.',
  YouMustSelectAValidF0: 'Veldu gilda skrá af þessari gerð: {0}.',
  WithTheSameName: 'með sama heiti',
  TheMeasuredZsIsGreat: 'Mælt Zs er hærra en leyfilegt hámark Zs.',
  TheObservationForThe: 'Mælt Zs er nú innan marka. Athugasemdin um það hefur verið fjarlægð.',
  YourLoginRequestHasF: 'Ekki tókst að skrá þig inn. Athugaðu nettenginguna og reyndu aftur eftir nokkrar mínútur.',
  ItLooksAsIfYouAreOff:
    'Þú virðist vera án nettengingar. Tengstu netinu til að skrá þig inn eða notaðu innskráningu án nettengingar ef hún er í boði.',
  YouHaveNotSelectedRCD: 'Enginn RCD-rofi er valinn fyrir þessa straumrás. Veldu fyrst RCD-rofa.',
  BondOrContinuityInTG:
    'Prófahópur getur innihaldið mælingu á viðnámi varnarleiðara eða samfelldni varnarleiðara, en ekki hvort tveggja. Slökktu fyrst á hinu prófinu.',
  PThereWasAnErrorPItL0:
    '<p>Villa kom upp: {0}.</p><p>Þessi gögn virðast tilheyra öðrum notanda. Skráðu þig inn með þínum eigin aðgangi og reyndu aftur.</p>',
  ThereWasAnError012: 'Villa kom upp ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'Þú hefur ekki skráð lýsingu við þessa athugasemd.',
  YouHaveNotSelectedAn: 'Þú hefur ekki valið mat fyrir þessa athugasemd.',
  AContactWillOnlyBeCr: 'Tengiliður er aðeins búinn til þegar hann hefur nafn.',
  YouCannotOverwriteAC: 'Ekki er hægt að skrifa yfir tengilið með auðu nafni.',
  SelectTheYouWantFrom0: 'Veldu það sem þú vilt af listanum: {0}.',
  DeviceIdsDoNotMatch: 'Þessi skrá var vistuð í öðru tæki.',
  DownloadFailedSomePo: 'Niðurhal mistókst. Sumir vallistar verða ekki tiltækir fyrr en þú hefur aftur nettengingu.',
  PBackupOfLocalDataFa:
    '<p>Ekki tókst að taka öryggisafrit af gögnunum í þessu tæki.</p><p>Vinnan þín er enn vistuð hér. Reynt verður aftur síðar að taka öryggisafrit.</p>',
  MaxZsHasBeenSetTo0: 'Hámark Zs hefur verið stillt á {0}.',
  ThisPageCannotBeShow: 'Ekki er hægt að sýna þessa síðu. Veldu aðra síðu úr valmyndinni.',
  ItHasNotBeenPossible0_2: 'Þetta tókst ekki: {0}. Reyndu aftur þegar þú hefur nettengingu.',
  ThereIsNoDeviceInThe:
    'Enginn varnarbúnaður er skráður fyrir þessa straumrás. Sláðu fyrst inn staðal hans, tegund og málstraum.',
  CantContactServerYou0: 'Ekki næst samband við þjóninn. Þú getur haldið áfram með {0}.',
  CantContactServerYou: 'Ekki næst samband við þjóninn. Þú getur opnað verk sem þú hefur vistað sem textaskrá.',
  YouHaveNotSelectedAS: 'Þú hefur ekki valið skoðunaratriði fyrir þessa athugasemd.',
  ObservationAddedForA: 'Athugasemd hefur verið skráð um rofna samfelldni.',
  ObservationAddedForF: 'Athugasemd hefur verið skráð um málstraum varsins.',
  ObservationAddedForF_2: 'Athugasemd hefur verið skráð um próf sem stóðst ekki við hálfan mállekastraum.',
  YouHaveUncheckedTheA0:
    'Þú hefur tekið hakið úr reitnum um rofna samfelldni fyrir {0}. Athugasemdin um hana verður fjarlægð.',
  YouHaveUncheckedTheA: 'Þú hefur tekið hakið úr reitnum um rofna samfelldni. Athugasemdin um hana verður fjarlægð.',
  PCObservationsHaveBe3:
    '<p>C3-athugasemdir eru í þessu verki.</p><p>Vottorð um nýja framkvæmd ætti ekki að innihalda þær. Lagfærðu atriðin áður en þú gefur vottorðið út.</p>',
  CantContactServerPle: 'Ekki næst samband við þjóninn. Endurhlaðu síðuna.',
  YouHaveEnteredABSENF: 'Þú hefur slegið inn staðal RCBO-rofa. Viltu búa til RCBO-rofann?',
  TheRCDForCircuitCann0: 'Ekki tókst að setja upp RCD-rofann fyrir straumrás {0}. Veldu hann aftur.',
  PThisNewVersionHasNo:
    '<p>Þessi útgáfa Orvanta hefur ekki enn verið sett upp fyrir fyrirtækið þitt.</p><p>Vefurinn okkar opnast nú.</p>',
  YouWillNowBeReDirect: 'Rétta síðan opnast nú.',
  PleaseWaitWhileThePa: 'Bíddu á meðan síðan er endurhlaðin.',
  YouCannotUseThisFunc: 'Ekki er hægt að nota þessa aðgerð á meðan gögn eru samstillt. Bíddu andartak.',
  ThereWasAConflict012: 'Árekstur varð ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Hámarksgildi Zs eru aðeins til fyrir roftímana 0,4 og 5 sekúndur. Sláðu gildið inn handvirkt.',
  TheMeasuredZsIsGreat_2: 'Mælt Zs er hærra en leyfilegt hámark Zs. Athugasemd hefur verið skráð.',
  csMaintenanceModeLoginTitle: 'Verið er að uppfæra Orvanta',
  csMaintenanceModeMessage:
    'Ekki er hægt að skrá sig inn á meðan uppfærslan stendur yfir. Reyndu aftur eftir nokkrar mínútur. Gögnin þín eru örugg í þessu tæki.',
}
