import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Затваряне', help: 'Помощ' })

const onReports =
  'в протоколите за поръчки, в които сте проверяващ, одобряващ, изпълнител или проектант. Оставете полето празно, за да се използват данните на фирмата:'

export const help: Texts['help'] = {
  videoNotAvailable: 'Видеоклиповете не могат да се гледат офлайн. Уверете се, че имате интернет връзка.',
  beaconNotAvailable: 'Статиите не са достъпни офлайн. Уверете се, че имате интернет връзка.',
  PThisTableAllowsYou2:
    '<p>Преминете през инсталацията точка по точка и задайте оценка на всяка.</p><p>Можете да добавяте констатации тук, при всяко табло или на страницата „Констатации по инсталацията“.</p>',
  PThisTableAllowsYouT:
    '<p>Преминете през инсталацията точка по точка, задайте оценка на всяка и добавете констатации.</p><p>Можете да добавяте констатации и при всяко табло или на страницата „Констатации по инсталацията“.</p>',
  PInDieserTabelleKon:
    '<p>Проверете инсталацията точка по точка, задайте всяка оценка и добавете констатации.</p><p>Можете да добавяте констатации и при всяко табло или на страницата „Констатации по инсталацията“.</p>',
  PObservationsHaveBee12:
    '<p>Записани са констатации по съществуващата инсталация.</p><p>Този сертификат е валиден, защото констатациите са извън обхвата на работата, записана в него.</p><p>Ако обаче това са констатации C1, C2 или FI, препоръчва се те да бъдат отстранени незабавно.</p>',
  PObservationsHaveBe2:
    '<p>Записани са констатации, защото сте установили дефекти в тази инсталация.</p><p>Този сертификат не е валиден, докато дефектите не бъдат отстранени.</p>',
  AssessmentContradictsFindings:
    'Тази инсталация има констатации с код C1, C2 или FI, затова състоянието ѝ е незадоволително. Променете общата оценка или отстранете причините за констатациите.',
  AssessmentMissing:
    'Този протокол още няма обща оценка, затова не посочва нито „Задоволително“, нито „Незадоволително“. Първо изберете едно от двете.',
  ThisTableAllowsYouTo:
    'Задайте оценка на всяка точка от списъка на проверките и добавете констатации, където е необходимо.',
  ThisTableAllowsYouTo_2: 'Посочете дали всяка точка съответства на стандарта и запишете данните за всяко отклонение.',
  ThisTableAllowsYouTo_3:
    'Отговорете на всяка точка от контролния списък за сертификата за пожароизвестителна система и добавете коментари, където е необходимо.',
  ThisTableAllowsYouTo_4:
    'Задайте оценка на всяка точка от проверката на аварийното осветление и добавете коментари, където е необходимо.',
  ThisTableAllowsYouTo_5:
    'Отговорете на всяка точка от проверката при поддържане на вентилатора и добавете коментари, където е необходимо.',
  ThisTableAllowsYouTo_6:
    'Задайте оценка на всяка точка от проверката на фотоволтаичната система и добавете коментари, където е необходимо.',
  ThisTableAllowsYouT2:
    'Задайте оценка на всяка точка от проверката на фотоволтаичната система и добавете коментари, където е необходимо.',
  ThisTableAllowsYouTo_7:
    'Отговорете на всяка точка от приемането на пожароизвестителната система и добавете коментари, където е необходимо.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Тази таблица показва всички констатации в поръчката.</p><p>Точките C1, C2, C3 и FI се отпечатват в раздела с констатации на протокола. Точките „Съответства“, N/V и N/A се отпечатват като бележки в края му.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Записвайте бележки и проблеми, които установите при изпитването. Точките „Бележка“, N/V и N/A се отпечатват в раздела с бележки.</p><p>Някои точки C1, C2 и C3 се създават автоматично от несъответстващи стойности. Заедно с Вашите точки C1, C2, C3, FI и LIM те са списъкът на оставащите за отстраняване дефекти: отстранете и изтрийте всички, преди да издадете сертификата.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Записвайте и преглеждайте констатации за това табло и неговите токови кръгове.</p><p>За цялата инсталация отидете на `Констатации по инсталацията`, за контролния списък отидете на `Списък на проверките`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Записвайте и преглеждайте констатации за цялата инсталация.</p><p>За едно табло и неговите токови кръгове отворете таблото и отидете на `Конст.`, за контролния списък отидете на `Списък на проверките`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Можете да запишете за собствена справка лицето, което е одобрило сертификата. Името не се отпечатва в сертификата.',
  DivClassAlertAlertBl: note(
    '<p>Контактните лица, които добавяте към този адрес, могат да се избират на страниците за възложител, изпълнител, проектант, проверяващ и инсталация. Поставете отметките във формуляра на контактното лице, за да изберете къде.</p><p>За да добавите контактно лице, изберете <strong>Показване на контактните лица</strong> и след това <strong>Ново</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Това табло няма да се показва в протоколите. Попълнете „Захранва се от“, ако искате то да се появи в протоколите.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Въведете тук стойностите, които измервате при таблото. Стойностите на токовите кръгове се въвеждат в техните собствени резултати от изпитванията.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Сертификат за токов кръг се създава само когато е поставена отметката му <strong>Създаване на серт.</strong> Тя се поставя, щом попълните някое от данните му.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Сертификат за този токов кръг се създава само когато е поставена отметката <strong>Създаване на серт.</strong> Тя се поставя, щом попълните някое от данните му.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Тук се показват само токовите кръгове, които в данните си са отбелязани като пръстеновидни крайни токови кръгове.</p><p>AoC означава липсваща непрекъснатост.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Попълнете името, подписа и адреса си. Само Вие можете да избирате това контактно лице в поръчките си.</p><p>Контактното лице носи името на потребителския Ви акаунт, което не може да се промени тук.</p>',
  UserDetailsHelp: well(
    '<p>Името и подписът Ви се отпечатват в протоколите, когато сте избрани като проверяващ, одобряващ, изпълнител или проектант.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Този адрес замества адреса на фирмата ${onReports}</p>${companyValue('address', 'Не е добавен адрес на фирмата.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Тези данни се използват в протоколите, освен ако потребителят е въвел свои собствени в „Моят профил“.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Този телефонен номер замества номера на фирмата ${onReports}</p>${companyValue('telephone', 'Не е добавен телефонен номер на фирмата')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Този имейл адрес замества имейл адреса на фирмата ${onReports}</p>${companyValue('email', 'Не е добавен имейл на фирмата')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Тази акредитация замества акредитацията на фирмата ${onReports}</p>${companyValue('accreditation', 'Не са добавени данни за акредитацията на фирмата.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Това лого замества логото на фирмата ${onReports}</p>${companyValue('logo', 'Не е добавено лого на фирмата.')}`,
  ),
  OptionalHelpInsertLink: ` – добавяне и редактиране на страницата ${pageLink('myprofile-helpwell-link', 'Профил на фирмата')}.`,
  OptionalHelpInsertLink2: `<p>Ако Ви е нужна помощ, пишете на ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Трябва да сте Account Manager, за да редактирате данните за фирмата',
  OptionalHelpInsertNoAccrDetails: 'Не е добавено лого на акредитацията на фирмата',
  OptionalHelpInsertNoCompLogo: 'Не е добавено лого на фирмата',
  OptionalHelpNoDetailsAdded: '<p>Не са добавени данни.</p>',
  NoTestGroupYet: 'Тук още няма нищо. За да създадете група изпитвания, изберете <strong>Ново</strong> в менюто.',
  OnTableHelpMessage: 'Тук още няма нищо. Изберете бутона по-горе, за да добавите първия си запис:',
  OnTableNoFilterHelpMessage:
    'Няма поръчка, която отговаря на филтрите Ви. Изчистете филтрите над колоните, за да видите всички поръчки.',
  OnTableNoFilterHelpMessage2:
    'Нищо не отговаря на филтрите Ви. Изчистете филтрите над колоните, за да видите целия списък.',
  OnTableNoFilterHelpMessagePAT:
    'Няма електроуред, който отговаря на филтрите Ви. Изчистете филтрите над колоните, за да видите всички електроуреди.',
  WelcomeToOrvanta: 'Добре дошли в Orvanta. За да създадете поръчка, изберете <strong>Нова поръчка</strong>.',
  ToOpenAJobClickIts: 'За да отворите поръчка, изберете нейното <strong>име</strong>.',
  OnceYouveOpenedA:
    'След като отворите поръчка, <strong>Текущи поръчки</strong> в главното меню Ви връща към списъка с поръчки.',
  CheckOutTheActions:
    'Разгледайте <strong>действията</strong> в края на всеки ред. Можете например да създадете поръчка, като копирате друга.',
  YouCanJumpToAny:
    'С <strong>менюто на поръчката</strong> можете да отидете направо във всеки неин раздел. На телефон то се отваря с <strong>Раздели</strong>.',
  GoAnywhereInTheJob:
    'Менюто Ви отвежда навсякъде в поръчката. Изберете например <strong>Табла</strong> за таблицата на таблата.',
  YouCanPreviewYourR:
    'Можете да направите <strong>преглед</strong> на протокола или сертификата си по всяко време. За това е нужна интернет връзка.',
  OrYouCanStepThrough: 'Или преминете през цялата поръчка страница по страница с <strong>Напред</strong>.',
  ToGetBackToTheJobsP:
    'За да се върнете към списъка с поръчки, изберете <strong>Текущи поръчки</strong> или <strong>Затваряне на поръчката</strong> в менюто на поръчката.',
  ToCreateANewBoard: 'За да създадете табло, изберете <strong>Ново табло</strong>.',
  ToEditABoardClick: 'За да редактирате табло, изберете неговото <strong>име</strong>.',
  YouCanScrollUpDown: 'Можете да превъртате таблиците нагоре, надолу и <strong>настрани</strong>.',
  ClickIntoAnyOfTheCel: '<strong>Токови кръгове</strong>, RCD и констатациите на таблото се отварят и от неговия ред.',
  ButtonsOnTheMenu:
    '<strong>Данни</strong>, <strong>Токови кръгове</strong>, <strong>RCD</strong> и <strong>Конст.</strong> Ви отвеждат към частите на таблото.',
  ToGoBackToTheBoar: 'За да се върнете към таблицата на таблата, изберете <strong>Обратно към Табла</strong>.',
  OrUseTheInJobMenu: 'Или използвайте <strong>менюто на поръчката</strong>, за да отидете направо в друг раздел.',
  MyProfileHelpPop1:
    'Тук можете да промените <strong>паролата</strong> си и да качите изображение на <strong>подписа</strong> си.',
  MyProfileHelpPop2: 'Добавяйте тук други данни и лога само ако те са <strong>различни</strong> от тези на фирмата Ви.',
  CompProfileHelpPop1:
    'Добавете тук данните за фирмата си и логата на <strong>фирмата</strong> и на <strong>органа по акредитация</strong>. Те се използват за всеки потребител, който не е въвел свои собствени в „Моят профил“.',
  ImageOfAddJob: 'Бутонът за добавяне на поръчка',
  ImageOfJobLink: 'Името на поръчка в списъка с поръчки',
  ImageOfJobsMenu: 'Бутонът „Текущи поръчки“',
  ImageOfJobsTable: 'Бутоните в края на ред в списъка с поръчки',
  ImageOfHamburgerM: 'Иконата на менюто',
  ImageOfBoardsSelect: '„Табла“, избрано в менюто',
  ImageOfPreviewRep: '„Преглед на протокола“, избрано в менюто',
  ImageOfNextButton: 'Бутонът „Напред“',
  ImageOfJobsMenuB: 'Бутонът „Текущи поръчки“',
  ImageOfAddBoard: 'Бутонът за добавяне на табло',
  ImageOfBoardLink: 'Името на табло в таблицата на таблата',
  ImageOfBoardsTable: 'Таблицата на таблата',
  ImageOfBoardNavM: 'Бутоните на табло',
  ImageOfBoardsButt: 'Бутонът „Табла“',
  FAQMainTitleAccMan: 'Управление на акаунта',
  FAQSubTitleUsrsAcc: 'Потребители и акаунт',
  FAQArticleCreateUsers: 'Как да създам потребители?',
  FAQArticleDelRestUsrs: 'Как да изтрия или възстановя потребител?',
  FAQArticleChangeEmail: 'Как да променя имейл адреса на потребител?',
  FAQArticleChangePswd: 'Как да променя парола?',
  FAQArticleSetUpAcc: 'Как да настроя акаунта си?',
  FAQAssigningRolestoUsers: 'Как да дам роли на потребителите?',
  FAQSubTitleSigsLogos: 'Подписи, лога и цвят на фирмата',
  FAQArticleAddCompLogo: 'Как да добавя логото на фирмата си?',
  FAQArticleAddAccrLogo: 'Как да добавя логото на органа си по акредитация?',
  FAQArticleAddSig: 'Как да добавя подписа си?',
  FAQArticleColourCerts: 'Как да променя цвета на сертификатите си?',
  FAQArticleFindRGB: 'Как да намеря RGB стойността на цвета на фирмата си?',
  FAQSubTitleSupport: 'Поддръжка и помощ',
  FAQArticleGetHelp: 'Как да получа помощ?',
  FAQArticleOVversion: 'Коя версия на Orvanta имам?',
  FAQArticleReportBugs: 'Как да съобщя за проблем?',
  FAQArticleSuggestion: 'Как да предложа нова функция?',
  FAQMainTitleJobsMan: 'Поръчки',
  FAQSubTitleCreateJobs: 'Създаване на поръчки',
  FAQArticleChangeReportType: 'Как да сменя вида на поръчка?',
  FAQArticleCopyJob: 'Как да копирам поръчка?',
  FAQArticleCopyJobAndTests: 'Как да копирам поръчка с резултатите от изпитванията ѝ?',
  FAQArticleReissueJob: 'Как да преиздам поръчка?',
  FAQArticleInterfacevsCert: 'Защо екраните изглеждат различно от сертификата?',
  FAQSubTitleManJobs: 'Управление на поръчките',
  FAQArticleArchiveJob: 'Как да архивирам поръчка?',
  FAQArticleWorkflow: 'Как поръчките преминават от текущи към одобрени?',
  FAQSubTitlePrevJobs: 'Преглед, печат и изпращане',
  FAQArticlePreviewRep: 'Как да прегледам протокол?',
  FAQArticlePrintRep: 'Как да отпечатам протокол?',
  FAQArticleEmailRep: 'Как да изпратя протокол по имейл?',
  FAQArticlePDFRep: 'Как да запазя протокол като PDF?',
  FAQSubTitleCerts: 'Сертификати и протоколи',
  FAQArticleCertsOffered: 'Какви сертификати мога да създавам?',
  FAQArticleBS7671: 'Съответства ли Orvanta на BS 7671?',
  FAQArticleOVSaveTime: 'Как Orvanta ми спестява време?',
  FAQElectricalVehicleChargingPoints: 'Сертифициране на зарядни точки за електромобили',
  FAQAmendment2andtheEICandEICR: 'Изменение 2 и документите EIC и EICR',
  FAQPartPNotification: 'Уведомяване за работа по Part P',
  FAQSubTitleDataStore: 'Съхранение на данните',
  FAQArticleDataConcerns: 'Къде се съхраняват данните ми?',
  FAQDataNotdeleting: 'Защо данните ми не се изтриват от устройството?',
  FAQSubTitleTeamWork: 'Работа в екип',
  FAQArticleJobMultipleUsrs: 'Могат ли няколко потребители да работят по една поръчка?',
  FAQMainTitleBrdsCcts: 'Табла и токови кръгове',
  FAQSubTitleCctTemp: 'Шаблони на токови кръгове',
  FAQArticleCreateCctTemps: 'Как да създам шаблони на токови кръгове?',
  FAQArticleUsingCctTemps: 'Как да използвам шаблони на токови кръгове?',
  FAQSubTitleCreateCcts: 'Създаване на токови кръгове',
  FAQArticleMaxZs: 'Как се изчислява максималният Zs?',
  FAQUsingMenusToNavigate: 'Ориентиране',
  FAQNavigateWiththeInJobMenu: 'Използване на менюто на поръчката',
  FAQCreateAndEditBoards: 'Създаване и редактиране на табла',
  FAQHowToEnterDistributionBoardDetails: 'Как да въведа данните за разпределително табло?',
  FAQKZRConnectAndDownloading: 'Свързване на Вашия KZR',
  FAQSendMeasurementsFromKZRW3: 'Изпращане на измервания от KZR-W3',
  FAQContactAndAddresses: 'Контактни лица и адреси',
  FAQCreateAndEditContacts: 'Създаване и редактиране на контактни лица',
  FAQImportingContactsAndAddressesByCSV: 'Импортиране на контактни лица и адреси от CSV файл',
  FAQMainTitleOffline: 'Работа офлайн',
  FAQSubTitleOfflineWrk: 'Работа офлайн',
  FAQArticleWorkOffline: 'Мога ли да работя офлайн?',
  FAQArticleLoginOffline: 'Мога ли да вляза офлайн?',
  FAQArticleOpenJobOffline: 'Как да отворя поръчка офлайн?',
  FAQArticleOfflineRules: 'Какво да помня, когато работя офлайн?',
  FAQTopTipWorkingOfflineInApp: 'Полезен съвет: работа офлайн в приложението',
  FAQWorkingOfflineinBrowser: 'Работа офлайн в браузър',
  FAQWorkingOfflineInAppNeedToKnow: 'Работа офлайн в приложението: какво трябва да знаете',
  GettingStarted: 'Първи стъпки',
  FindingYourWayAround: 'Ориентиране в приложението',
  UsingTheMenu: 'Използване на менюто',
  CreateABoard: 'Създаване на табло',
  ManageJobs: 'Управление на поръчките',
  SearchJobs: 'Търсене на поръчки',
  CircuitsFillTheBlank: 'Токови кръгове: попълване на празните полета',
  CopyAJob: 'Копиране на поръчка',
  DeletingArchivingAJo: 'Изтриване и архивиране на поръчка',
  VideoExampleEICR: 'Моят първи EICR',
  VideoPATGettingStarted: 'Изпитване на електроуреди: първи стъпки',
  VideoReissueJob: 'Преиздаване на поръчка',
  VideoRQM550: 'Импортиране на резултати от Вашия RQM550',
  HowToW3: 'Използване на Вашия KZR-W3',
  HowToRQM330Connect: 'Свързване на Вашия RQM330',
  HowToRQM330Test: 'Изпитване с Вашия RQM330',
}
