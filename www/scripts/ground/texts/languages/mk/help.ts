import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Затвори', help: 'Помош' })

const onReports =
  'на извештаите за налози во кои сте инспектор, одобрувач, изведувач или проектант. Оставете го празно за да се користат податоците на фирмата:'

export const help: Texts['help'] = {
  videoNotAvailable: 'Видеата не може да се гледаат офлајн. Проверете дали имате интернет-врска.',
  beaconNotAvailable: 'Написите не се достапни офлајн. Проверете дали имате интернет-врска.',
  PThisTableAllowsYou2:
    '<p>Поминете низ инсталацијата ставка по ставка и поставете оцена за секоја.</p><p>Наоди може да додавате тука, кај секоја табла или на страницата „Наоди за инсталацијата“.</p>',
  PThisTableAllowsYouT:
    '<p>Поминете низ инсталацијата ставка по ставка, поставете оцена за секоја и додајте наоди.</p><p>Наоди може да додавате и кај секоја табла или на страницата „Наоди за инсталацијата“.</p>',
  PInDieserTabelleKon:
    '<p>Проверете ја инсталацијата ставка по ставка, поставете ја секоја оцена и додајте наоди.</p><p>Наоди може да додавате и кај секоја табла или на страницата „Наоди за инсталацијата“.</p>',
  PObservationsHaveBee12:
    '<p>Запишани се наоди за постојната инсталација.</p><p>Овој сертификат е важечки, бидејќи тие наоди се надвор од опфатот на работите запишани во овој сертификат.</p><p>Меѓутоа, ако се тоа наоди C1, C2 или FI, се препорачува веднаш да се отстранат.</p>',
  PObservationsHaveBe2:
    '<p>Запишани се наоди, бидејќи утврдивте дефекти во оваа инсталација.</p><p>Овој сертификат не е важечки сѐ додека не се отстранат тие дефекти.</p>',
  AssessmentContradictsFindings:
    'Оваа инсталација има наоди со код C1, C2 или FI, па нејзината состојба е незадоволителна. Променете ја вкупната оцена или решете ги наодите.',
  AssessmentMissing:
    'Овој извештај сѐ уште нема вкупна оцена, па не кажува ниту „Задоволително“ ниту „Незадоволително“. Прво изберете едно од двете.',
  ThisTableAllowsYouTo: 'Поставете оцена за секоја ставка од списокот на прегледи и додајте наоди каде што е потребно.',
  ThisTableAllowsYouTo_2:
    'Поставете дали секоја ставка е сообразна со стандардот и запишете ги податоците за секое отстапување.',
  ThisTableAllowsYouTo_3:
    'Одговорете на секоја ставка од контролната листа за сертификатот за дојава на пожар и додајте коментари каде што е потребно.',
  ThisTableAllowsYouTo_4:
    'Поставете оцена за секоја ставка од прегледот на безбедносното осветление и додајте коментари каде што е потребно.',
  ThisTableAllowsYouTo_5:
    'Одговорете на секоја ставка од прегледот при одржување на вентилаторот и додајте коментари каде што е потребно.',
  ThisTableAllowsYouTo_6:
    'Поставете оцена за секоја ставка од прегледот на фотоволтаичниот систем и додајте коментари каде што е потребно.',
  ThisTableAllowsYouT2:
    'Поставете оцена за секоја ставка од прегледот на фотоволтаичниот систем и додајте коментари каде што е потребно.',
  ThisTableAllowsYouTo_7:
    'Одговорете на секоја ставка од постапките при прием на системот за дојава на пожар и додајте коментари каде што е потребно.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Оваа табела ги прикажува сите наоди во налогот.</p><p>Ставките C1, C2, C3 и FI се печатат во делот со наоди на извештајот. Ставките „Задоволува“, N/V и N/A се печатат како белешки на неговиот крај.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Запишувајте белешки и проблеми што ќе ги утврдите при испитувањето. Ставките „Белешка“, N/V и N/A се печатат во делот со белешки.</p><p>Некои ставки C1, C2 и C3 се создаваат автоматски од вредности што не задоволуваат. Заедно со вашите ставки C1, C2, C3, FI и LIM тие сочинуваат список на недостатоци: отстранете ги и избришете ги сите пред да го издадете сертификатот.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Запишувајте и прегледувајте наоди за оваа табла и нејзините струјни кругови.</p><p>За целата инсталација одете на `Наоди за инсталацијата`, а за контролната листа одете на `План за преглед`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Запишувајте и прегледувајте наоди за целата инсталација.</p><p>За една табла и нејзините струјни кругови отворете ја таблата и одете на `Наоди`, а за контролната листа одете на `План за преглед`.</p>',
  ),
  IfYouWantYouCanRecor:
    'За сопствена евиденција може да го запишете лицето што го одобрило сертификатот. Името не се печати на сертификатот.',
  DivClassAlertAlertBl: note(
    '<p>Контактите што ги додавате на оваа адреса може да се изберат на страниците за нарачател, изведувач, проектант, инспектор и инсталација. Во образецот на контактот означете каде.</p><p>За да додадете контакт, изберете <strong>Прикажи ги контактите</strong>, а потоа <strong>Ново</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Оваа табла нема да се прикаже во извештаите. Пополнете ги податоците во „Се напојува од“ ако сакате да се појави во извештаите.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Тука внесете ги вредностите што ги мерите на таблата. Вредностите на струјните кругови се внесуваат во нивните резултати од испитувањето.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Сертификат за струен круг се создава само кога е означено неговото поле <strong>Создај серт.</strong> Полето се означува штом ќе пополните кој било негов податок.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Сертификат за овој струен круг се создава само кога е означено полето <strong>Создај серт.</strong> Полето се означува штом ќе пополните кој било негов податок.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Тука се прикажуваат само струјните кругови што во своите податоци се означени како прстенести крајни струјни кругови.</p><p>AoC значи прекинат проводник.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Пополнете ги вашето име, потпис и адреса. Само вие може да го изберете овој контакт во вашите налози.</p><p>Контактот го носи името на вашата корисничка сметка, кое не може да се промени тука.</p>',
  UserDetailsHelp: well(
    '<p>Вашето име и потпис се печатат на извештаите кога сте избрани како инспектор, одобрувач, изведувач или проектант.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Оваа адреса ја заменува адресата на фирмата ${onReports}</p>${companyValue('address', 'Не е додадена адреса на фирмата.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Овие податоци се користат на извештаите, освен ако корисникот внел свои во „Мој профил“.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Овој телефонски број го заменува бројот на фирмата ${onReports}</p>${companyValue('telephone', 'Не е додаден телефонски број на фирмата')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Оваа адреса на е-пошта ја заменува адресата на е-пошта на фирмата ${onReports}</p>${companyValue('email', 'Не е додадена е-пошта на фирмата')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Оваа акредитација ја заменува акредитацијата на фирмата ${onReports}</p>${companyValue('accreditation', 'Не се додадени податоци за акредитацијата на фирмата.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Ова лого го заменува логото на фирмата ${onReports}</p>${companyValue('logo', 'Не е додадено лого на фирмата.')}`,
  ),
  OptionalHelpInsertLink: ` – додавање и менување на страницата ${pageLink('myprofile-helpwell-link', 'Профил на фирмата')}.`,
  OptionalHelpInsertLink2: `<p>Ако ви треба помош, пишете на ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Мора да ја имате улогата Account Manager за да ги менувате податоците за фирмата',
  OptionalHelpInsertNoAccrDetails: 'Не е додадено лого на акредитацијата на фирмата',
  OptionalHelpInsertNoCompLogo: 'Не е додадено лого на фирмата',
  OptionalHelpNoDetailsAdded: '<p>Не се додадени податоци.</p>',
  NoTestGroupYet:
    'Тука сѐ уште нема ништо. За да создадете група испитувања, изберете <strong>Ново</strong> во менито.',
  OnTableHelpMessage: 'Тука сѐ уште нема ништо. Изберете го копчето погоре за да го додадете првиот запис:',
  OnTableNoFilterHelpMessage:
    'Ниту еден налог не одговара на вашите филтри. Исчистете ги филтрите над колоните за да ги видите сите налози.',
  OnTableNoFilterHelpMessage2:
    'Ништо не одговара на вашите филтри. Исчистете ги филтрите над колоните за да го видите целиот список.',
  OnTableNoFilterHelpMessagePAT:
    'Ниту еден апарат не одговара на вашите филтри. Исчистете ги филтрите над колоните за да ги видите сите апарати.',
  WelcomeToOrvanta: 'Добре дојдовте во Orvanta. За да создадете налог, изберете <strong>Нов налог</strong>.',
  ToOpenAJobClickIts: 'За да отворите налог, изберете го неговото <strong>име</strong>.',
  OnceYouveOpenedA:
    'Кога ќе отворите налог, <strong>Тековни налози</strong> во главното мени ве враќа на списокот на налози.',
  CheckOutTheActions:
    'Погледнете ги <strong>дејствата</strong> на крајот од секој ред. На пример, може да создадете налог со копирање на друг.',
  YouCanJumpToAny:
    'Со <strong>менито на налогот</strong> може да одите директно на кој било негов дел. На телефон го отвора <strong>Делови</strong>.',
  GoAnywhereInTheJob:
    'Менито ве води насекаде во налогот. На пример, изберете <strong>Табли</strong> за табелата со табли.',
  YouCanPreviewYourR:
    'Во секое време може да го <strong>прикажете</strong> вашиот извештај или сертификат. За тоа е потребна интернет-врска.',
  OrYouCanStepThrough: 'Или поминете низ целиот налог страница по страница со <strong>Следно</strong>.',
  ToGetBackToTheJobsP:
    'За да се вратите на списокот на налози, изберете <strong>Тековни налози</strong> или <strong>Затвори го налогот</strong> во менито на налогот.',
  ToCreateANewBoard: 'За да создадете табла, изберете <strong>Нова табла</strong>.',
  ToEditABoardClick: 'За да измените табла, изберете го нејзиното <strong>име</strong>.',
  YouCanScrollUpDown: 'Табелите може да ги поместувате нагоре, надолу и <strong>настрана</strong>.',
  ClickIntoAnyOfTheCel: '<strong>Струјни кругови</strong>, RCD и наодите на таблата се отвораат и од нејзиниот ред.',
  ButtonsOnTheMenu:
    '<strong>Податоци</strong>, <strong>Струјни кругови</strong>, <strong>RCD уреди</strong> и <strong>Наоди</strong> ве водат до деловите на таблата.',
  ToGoBackToTheBoar: 'За да се вратите на табелата со табли, изберете <strong>Назад кон: Табли</strong>.',
  OrUseTheInJobMenu: 'Или користете го <strong>менито на налогот</strong> за да одите директно на друг дел.',
  MyProfileHelpPop1:
    'Тука може да ја промените вашата <strong>лозинка</strong> и да прикачите слика од вашиот <strong>потпис</strong>.',
  MyProfileHelpPop2:
    'Додајте други податоци и логоа тука само ако се <strong>различни</strong> од оние на вашата фирма.',
  CompProfileHelpPop1:
    'Тука додајте ги податоците за вашата фирма и логоата на <strong>фирмата</strong> и на <strong>акредитациското тело</strong>. Тие се користат за секој корисник што не внел свои во „Мој профил“.',
  ImageOfAddJob: 'Копчето за додавање налог',
  ImageOfJobLink: 'Името на налог во списокот на налози',
  ImageOfJobsMenu: 'Копчето „Тековни налози“',
  ImageOfJobsTable: 'Копчињата на крајот од ред во списокот на налози',
  ImageOfHamburgerM: 'Иконата за мени',
  ImageOfBoardsSelect: 'Во менито е избрано „Табли“',
  ImageOfPreviewRep: 'Во менито е избрано „Прикажи го извештајот“',
  ImageOfNextButton: 'Копчето „Следно“',
  ImageOfJobsMenuB: 'Копчето „Тековни налози“',
  ImageOfAddBoard: 'Копчето за додавање табла',
  ImageOfBoardLink: 'Името на табла во табелата со табли',
  ImageOfBoardsTable: 'Табелата со табли',
  ImageOfBoardNavM: 'Копчињата на табла',
  ImageOfBoardsButt: 'Копчето „Табли“',
  FAQMainTitleAccMan: 'Управување со сметката',
  FAQSubTitleUsrsAcc: 'Корисници и сметка',
  FAQArticleCreateUsers: 'Како да создадам корисници?',
  FAQArticleDelRestUsrs: 'Како да избришам или вратам корисник?',
  FAQArticleChangeEmail: 'Како да ја променам адресата на е-пошта на корисник?',
  FAQArticleChangePswd: 'Како да променам лозинка?',
  FAQArticleSetUpAcc: 'Како да ја поставам мојата сметка?',
  FAQAssigningRolestoUsers: 'Како да им доделам улоги на корисниците?',
  FAQSubTitleSigsLogos: 'Потписи, логоа и боја на фирмата',
  FAQArticleAddCompLogo: 'Како да го додадам логото на мојата фирма?',
  FAQArticleAddAccrLogo: 'Како да го додадам логото на моето акредитациско тело?',
  FAQArticleAddSig: 'Како да го додадам мојот потпис?',
  FAQArticleColourCerts: 'Како да ја сменам бојата на моите сертификати?',
  FAQArticleFindRGB: 'Како да ја најдам RGB-вредноста на бојата на мојата фирма?',
  FAQSubTitleSupport: 'Поддршка и помош',
  FAQArticleGetHelp: 'Како да добијам помош?',
  FAQArticleOVversion: 'Која верзија на Orvanta ја имам?',
  FAQArticleReportBugs: 'Како да пријавам проблем?',
  FAQArticleSuggestion: 'Како да предложам нова функција?',
  FAQMainTitleJobsMan: 'Налози',
  FAQSubTitleCreateJobs: 'Создавање налози',
  FAQArticleChangeReportType: 'Како да го сменам видот на налог?',
  FAQArticleCopyJob: 'Како да копирам налог?',
  FAQArticleCopyJobAndTests: 'Како да копирам налог со неговите резултати од испитувањата?',
  FAQArticleReissueJob: 'Како повторно да издадам налог?',
  FAQArticleInterfacevsCert: 'Зошто екраните изгледаат поинаку од сертификатот?',
  FAQSubTitleManJobs: 'Управување со налозите',
  FAQArticleArchiveJob: 'Како да архивирам налог?',
  FAQArticleWorkflow: 'Како налозите од тековни стануваат одобрени?',
  FAQSubTitlePrevJobs: 'Прикажување, печатење и испраќање',
  FAQArticlePreviewRep: 'Како да прикажам извештај?',
  FAQArticlePrintRep: 'Како да отпечатам извештај?',
  FAQArticleEmailRep: 'Како да испратам извештај по е-пошта?',
  FAQArticlePDFRep: 'Како да зачувам извештај како PDF?',
  FAQSubTitleCerts: 'Сертификати и извештаи',
  FAQArticleCertsOffered: 'Кои сертификати може да ги создадам?',
  FAQArticleBS7671: 'Дали Orvanta е сообразна со BS 7671?',
  FAQArticleOVSaveTime: 'Како Orvanta ми заштедува време?',
  FAQElectricalVehicleChargingPoints: 'Сертифицирање точки за полнење електрични возила',
  FAQAmendment2andtheEICandEICR: 'Амандман 2 и EIC и EICR',
  FAQPartPNotification: 'Известување за работи по Part P',
  FAQSubTitleDataStore: 'Чување на податоците',
  FAQArticleDataConcerns: 'Каде се чуваат моите податоци?',
  FAQDataNotdeleting: 'Зошто моите податоци не се бришат од уредот?',
  FAQSubTitleTeamWork: 'Тимска работа',
  FAQArticleJobMultipleUsrs: 'Дали повеќе корисници може да работат на еден налог?',
  FAQMainTitleBrdsCcts: 'Табли и струјни кругови',
  FAQSubTitleCctTemp: 'Шаблони за струјни кругови',
  FAQArticleCreateCctTemps: 'Како да создадам шаблони за струјни кругови?',
  FAQArticleUsingCctTemps: 'Како да користам шаблони за струјни кругови?',
  FAQSubTitleCreateCcts: 'Создавање струјни кругови',
  FAQArticleMaxZs: 'Како се пресметува максималното Zs?',
  FAQUsingMenusToNavigate: 'Како да се снајдете',
  FAQNavigateWiththeInJobMenu: 'Користење на менито на налогот',
  FAQCreateAndEditBoards: 'Создавање и менување табли',
  FAQHowToEnterDistributionBoardDetails: 'Како да ги внесам податоците за разводна табла?',
  FAQKZRConnectAndDownloading: 'Поврзување на вашиот KZR',
  FAQSendMeasurementsFromKZRW3: 'Испраќање мерења од KZR-W3',
  FAQContactAndAddresses: 'Контакти и адреси',
  FAQCreateAndEditContacts: 'Создавање и менување контакти',
  FAQImportingContactsAndAddressesByCSV: 'Увоз на контакти и адреси од CSV-датотека',
  FAQMainTitleOffline: 'Работа офлајн',
  FAQSubTitleOfflineWrk: 'Работа офлајн',
  FAQArticleWorkOffline: 'Дали може да работам офлајн?',
  FAQArticleLoginOffline: 'Дали може да се најавам офлајн?',
  FAQArticleOpenJobOffline: 'Како да отворам налог офлајн?',
  FAQArticleOfflineRules: 'На што да внимавам кога работам офлајн?',
  FAQTopTipWorkingOfflineInApp: 'Корисен совет: работа офлајн во апликацијата',
  FAQWorkingOfflineinBrowser: 'Работа офлајн во прелистувач',
  FAQWorkingOfflineInAppNeedToKnow: 'Работа офлајн во апликацијата: што треба да знаете',
  GettingStarted: 'Први чекори',
  FindingYourWayAround: 'Снаоѓање во апликацијата',
  UsingTheMenu: 'Користење на менито',
  CreateABoard: 'Создавање табла',
  ManageJobs: 'Управување со налози',
  SearchJobs: 'Пребарување налози',
  CircuitsFillTheBlank: 'Струјни кругови: пополнување на празните полиња',
  CopyAJob: 'Копирање налог',
  DeletingArchivingAJo: 'Бришење и архивирање налог',
  VideoExampleEICR: 'Мојот прв EICR',
  VideoPATGettingStarted: 'Испитување на апарати: први чекори',
  VideoReissueJob: 'Повторно издавање налог',
  VideoRQM550: 'Увоз на резултати од вашиот RQM550',
  HowToW3: 'Користење на вашиот KZR-W3',
  HowToRQM330Connect: 'Поврзување на вашиот RQM330',
  HowToRQM330Test: 'Испитување со вашиот RQM330',
}
