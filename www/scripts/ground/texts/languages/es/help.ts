/*
 * Builds the Spanish help: page hints, notices, pop-up explanations, profile guidance, and titles
 * for pictures, articles and videos. Most entries are plain strings, some with tags for emphasis
 * or paragraphs. The others are put together while the module loads, by passing Spanish text to
 * the shared markup helpers or by inserting their results into template strings. The order
 * therefore matters: the helpers are first bound to the Spanish button labels, then the shared
 * sentence ending is defined, and only then can the exported object be built from both.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * One call gives the notice builders their Spanish words for closing and for help, so the entries
 * below pass only their own text and, for infoPop, a side as well. The destructuring runs once at
 * load and has to stand above the help object, whose entries call these functions at once; moved
 * below it, the constants would be read before they are initialised and the module would fail to
 * load. The property names must match what noticesIn returns, while the two label values are the
 * part that belongs to the language.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Cerrar', help: 'Ayuda' })

/**
 * Shared ending for the five profile texts on address, telephone, e-mail, accreditation and logo,
 * so that the rule about whose details appear on a report is worded once. It starts in lower case
 * because each entry supplies the beginning: 'Este número de teléfono sustituye al de la empresa'
 * runs straight on into 'en los informes de los trabajos…'. It ends with a colon because the
 * company's own value comes directly after the paragraph. 'Déjelo vacío' has to fit all five
 * subjects, feminine ones included, so any rewording needs to be read in every one of them.
 */
const onReports =
  'en los informes de los trabajos en los que usted es inspector, autorizador, instalador o proyectista. Déjelo vacío para utilizar los datos de la empresa:'

/**
 * Template entries are evaluated once, as this object is created, so companyValue, companyDetails,
 * pageLink and supportLink contribute whatever they yield at load. The first arguments, such as
 * 'telephone' or 'myprofile-helpwell-link', are identifiers and stay untranslated; only the
 * sentences beside them are Spanish. OptionalHelpInsertLink opens with a space and a dash because
 * it continues another sentence. Backticks around page names inside single-quoted strings are
 * ordinary characters, and would end the string if it became a template. Menu and button names
 * quoted in the instructions need to match the labels users see, or the directions lead nowhere.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'Los vídeos no se pueden reproducir sin conexión. Compruebe que tenga conexión a Internet.',
  beaconNotAvailable: 'Los artículos no están disponibles sin conexión. Compruebe que tenga conexión a Internet.',
  PThisTableAllowsYou2:
    "<p>Recorra la instalación punto por punto y fije el resultado de cada uno.</p><p>Puede añadir observaciones aquí, en cada cuadro o en la página 'Observaciones de instalación'.</p>",
  PThisTableAllowsYouT:
    "<p>Recorra la instalación punto por punto, fije el resultado de cada uno y añada observaciones.</p><p>También puede añadir observaciones en cada cuadro o en la página 'Observaciones de instalación'.</p>",
  PInDieserTabelleKon:
    "<p>Compruebe la instalación punto por punto, fije cada resultado y añada observaciones.</p><p>También puede añadir observaciones en cada cuadro o en la página 'Observaciones de instalación'.</p>",
  PObservationsHaveBee12:
    '<p>Se han registrado observaciones sobre la instalación existente.</p><p>Este certificado es válido, porque estas observaciones quedan fuera del alcance de los trabajos registrados en él.</p><p>No obstante, si son observaciones C1, C2 o FI, se recomienda corregirlas de inmediato.</p>',
  PObservationsHaveBe2:
    '<p>Se han registrado observaciones, porque ha encontrado defectos en esta instalación.</p><p>Este certificado no es válido hasta que se resuelvan estos defectos.</p>',
  AssessmentContradictsFindings:
    'Esta instalación tiene observaciones C1, C2 o FI, por lo que su estado es no satisfactorio. Cambie la valoración o resuelva las observaciones.',
  AssessmentMissing:
    "Este informe todavía no tiene valoración global, por lo que no dice ni 'Satisfactorio' ni 'No satisfactorio'. Elija primero una.",
  ThisTableAllowsYouTo:
    'Fije el resultado de cada punto de la lista de inspección y añada observaciones donde haga falta.',
  ThisTableAllowsYouTo_2: 'Indique si cada punto cumple la norma y registre los detalles de cualquier desviación.',
  ThisTableAllowsYouTo_3:
    'Responda a cada punto de la lista de comprobación del certificado de alarma de incendios y añada comentarios donde haga falta.',
  ThisTableAllowsYouTo_4:
    'Fije el resultado de cada punto de la inspección del alumbrado de emergencia y añada comentarios donde haga falta.',
  ThisTableAllowsYouTo_5:
    'Responda a cada punto de la inspección de mantenimiento de ventiladores y añada comentarios donde haga falta.',
  ThisTableAllowsYouTo_6:
    'Fije el resultado de cada punto de la inspección solar fotovoltaica y añada comentarios donde haga falta.',
  ThisTableAllowsYouT2:
    'Fije el resultado de cada punto de la inspección solar fotovoltaica y añada comentarios donde haga falta.',
  ThisTableAllowsYouTo_7:
    'Responda a cada punto de la recepción de la alarma de incendios y añada comentarios donde haga falta.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Esta tabla muestra todas las observaciones del trabajo.</p><p>Los puntos C1, C2, C3 y FI se imprimen en el apartado de observaciones del informe. Los puntos Apto, N/V y N/A se imprimen como notas al final.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Registre las notas y los problemas que encuentre durante los ensayos. Los puntos Nota, N/V y N/A se imprimen en el apartado de notas.</p><p>Algunos puntos C1, C2 y C3 se crean automáticamente a partir de valores no aptos. Junto con sus propios puntos C1, C2, C3, FI y LIM forman una lista de defectos pendientes: resuélvalos y elimínelos todos antes de emitir el certificado.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Registre y consulte las observaciones de este cuadro y de sus circuitos.</p><p>Para toda la instalación, vaya a `Observaciones de instalación`; para la lista de comprobación, a `Lista de inspección`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Registre y consulte las observaciones de toda la instalación.</p><p>Para un solo cuadro y sus circuitos, abra el cuadro y vaya a `Obs`; para la lista de comprobación, a `Lista de inspección`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Para sus propios registros, puede anotar la persona que autorizó el certificado. El nombre no se imprime en el certificado.',
  DivClassAlertAlertBl: note(
    '<p>Los contactos que añada a esta dirección se pueden elegir en las páginas de cliente, instalador, proyectista, inspector e instalación. Marque las casillas del formulario de contacto para elegir en cuáles.</p><p>Para añadir un contacto, seleccione <strong>Ver contactos</strong> y después <strong>Nuevo</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    "Este cuadro no aparecerá en los informes. Rellene los datos de 'Alimentado desde' si quiere que aparezca en ellos.",
  ),
  DivClassAlertAlertB2: note(
    '<p>Introduzca aquí las lecturas que tome en el cuadro. Las lecturas de los circuitos van en sus propios resultados de ensayo.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Solo se crea un certificado para un circuito si su casilla <strong>Crear certificado</strong> está marcada. La casilla se marca en cuanto rellena alguno de sus datos.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Solo se crea un certificado para este circuito si la casilla <strong>Crear certificado</strong> está marcada. La casilla se marca en cuanto rellena alguno de sus datos.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Aquí solo aparecen los circuitos marcados en sus datos como circuitos finales en anillo.</p><p>AoC significa falta de continuidad.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Rellene su nombre, su firma y su dirección. Solo usted puede elegir este contacto en sus trabajos.</p><p>El contacto lleva el nombre de su cuenta de usuario, que no se puede cambiar aquí.</p>',
  UserDetailsHelp: well(
    '<p>Su nombre y su firma se imprimen en los informes cuando usted está elegido como inspector, autorizador, instalador o proyectista.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Esta dirección sustituye a la dirección de la empresa ${onReports}</p>${companyValue('address', 'No se ha añadido la dirección de la empresa.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Estos datos se utilizan en los informes, salvo que un usuario haya introducido los suyos en 'Mi perfil'.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Este número de teléfono sustituye al de la empresa ${onReports}</p>${companyValue('telephone', 'No se ha añadido el número de teléfono de la empresa')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Esta dirección de correo electrónico sustituye a la de la empresa ${onReports}</p>${companyValue('email', 'No se ha añadido el correo electrónico de la empresa')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Esta acreditación sustituye a la de la empresa ${onReports}</p>${companyValue('accreditation', 'No se han añadido los datos de acreditación de la empresa.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Este logotipo sustituye al de la empresa ${onReports}</p>${companyValue('logo', 'No se ha añadido el logotipo de la empresa.')}`,
  ),
  OptionalHelpInsertLink: ` – añadir o editar en la página ${pageLink('myprofile-helpwell-link', 'Perfil de la empresa')}.`,
  OptionalHelpInsertLink2: `<p>Si necesita ayuda, escriba a ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan:
    "Necesita el rol 'Account Manager' (administrador de cuentas) para editar los datos de la empresa",
  OptionalHelpInsertNoAccrDetails: 'No se ha añadido ningún logotipo de acreditación de la empresa',
  OptionalHelpInsertNoCompLogo: 'No se ha añadido ningún logotipo de la empresa',
  OptionalHelpNoDetailsAdded: '<p>No se han añadido datos.</p>',
  NoTestGroupYet:
    'Aquí todavía no hay nada. Para crear un grupo de ensayos, seleccione <strong>Nuevo</strong> en el menú.',
  OnTableHelpMessage: 'Aquí todavía no hay nada. Utilice el botón de arriba para añadir el primer elemento:',
  OnTableNoFilterHelpMessage:
    'Ningún trabajo coincide con sus filtros. Borre los filtros de encima de las columnas para ver todos los trabajos.',
  OnTableNoFilterHelpMessage2:
    'Nada coincide con sus filtros. Borre los filtros de encima de las columnas para ver la lista completa.',
  OnTableNoFilterHelpMessagePAT:
    'Ningún aparato coincide con sus filtros. Borre los filtros de encima de las columnas para ver todos los aparatos.',
  WelcomeToOrvanta: 'Bienvenido a Orvanta. Para crear un trabajo, seleccione <strong>Nuevo trabajo</strong>.',
  ToOpenAJobClickIts: 'Para abrir un trabajo, seleccione su <strong>nombre</strong>.',
  OnceYouveOpenedA:
    'Cuando haya abierto un trabajo, <strong>Trabajos abiertos</strong> en el menú principal le lleva de vuelta a la lista de trabajos.',
  CheckOutTheActions:
    'Fíjese en las <strong>acciones</strong> al final de cada fila. Por ejemplo, puede crear un trabajo copiando otro.',
  YouCanJumpToAny:
    'Puede ir a cualquier apartado de un trabajo con el <strong>menú del trabajo</strong>. En un teléfono se abre con <strong>Apartados</strong>.',
  GoAnywhereInTheJob:
    'El menú le lleva a cualquier parte del trabajo. Por ejemplo, seleccione <strong>Cuadros</strong> para ver la tabla de cuadros.',
  YouCanPreviewYourR:
    'Puede abrir la <strong>vista previa</strong> de su informe o certificado en cualquier momento. Para ello necesita conexión a Internet.',
  OrYouCanStepThrough: 'O puede recorrer todo el trabajo página a página con <strong>Siguiente</strong>.',
  ToGetBackToTheJobsP:
    'Para volver a la lista de trabajos, seleccione <strong>Trabajos abiertos</strong> o <strong>Cerrar trabajo</strong> en el menú del trabajo.',
  ToCreateANewBoard: 'Para crear un cuadro, seleccione <strong>Nuevo cuadro</strong>.',
  ToEditABoardClick: 'Para editar un cuadro, seleccione su <strong>nombre</strong>.',
  YouCanScrollUpDown: 'Puede desplazar las tablas hacia arriba, hacia abajo y <strong>hacia los lados</strong>.',
  ClickIntoAnyOfTheCel:
    'Los <strong>circuitos</strong>, diferenciales y observaciones de un cuadro también se abren desde su fila.',
  ButtonsOnTheMenu:
    '<strong>Datos</strong>, <strong>Circuitos</strong>, <strong>Diferenciales</strong> y <strong>Obs</strong> le llevan a las partes del cuadro.',
  ToGoBackToTheBoar: 'Para volver a la tabla de cuadros, seleccione <strong>Volver a: Cuadros</strong>.',
  OrUseTheInJobMenu: 'O utilice el <strong>menú del trabajo</strong> para ir directamente a otro apartado.',
  MyProfileHelpPop1:
    'Aquí puede cambiar su <strong>contraseña</strong> y subir una imagen de su <strong>firma</strong>.',
  MyProfileHelpPop2: 'Añada aquí otros datos y logotipos solo si son <strong>distintos</strong> de los de su empresa.',
  CompProfileHelpPop1:
    "Añada aquí los datos de su empresa y los logotipos de su <strong>empresa</strong> y de su <strong>entidad de acreditación</strong>. Se utilizan para todos los usuarios que no hayan introducido los suyos en 'Mi perfil'.",
  ImageOfAddJob: 'El botón para añadir un trabajo',
  ImageOfJobLink: 'El nombre de un trabajo en la lista de trabajos',
  ImageOfJobsMenu: "El botón 'Trabajos abiertos'",
  ImageOfJobsTable: 'Los botones al final de una fila de la lista de trabajos',
  ImageOfHamburgerM: 'El icono del menú',
  ImageOfBoardsSelect: "'Cuadros' seleccionado en el menú",
  ImageOfPreviewRep: "'Vista previa del informe' seleccionada en el menú",
  ImageOfNextButton: "El botón 'Siguiente'",
  ImageOfJobsMenuB: "El botón 'Trabajos abiertos'",
  ImageOfAddBoard: 'El botón para añadir un cuadro',
  ImageOfBoardLink: 'El nombre de un cuadro en la tabla de cuadros',
  ImageOfBoardsTable: 'La tabla de cuadros',
  ImageOfBoardNavM: 'Los botones de un cuadro',
  ImageOfBoardsButt: "El botón 'Cuadros'",
  FAQMainTitleAccMan: 'Gestión de la cuenta',
  FAQSubTitleUsrsAcc: 'Usuarios y cuenta',
  FAQArticleCreateUsers: '¿Cómo creo usuarios?',
  FAQArticleDelRestUsrs: '¿Cómo elimino o restauro a un usuario?',
  FAQArticleChangeEmail: '¿Cómo cambio la dirección de correo electrónico de un usuario?',
  FAQArticleChangePswd: '¿Cómo cambio una contraseña?',
  FAQArticleSetUpAcc: '¿Cómo configuro mi cuenta?',
  FAQAssigningRolestoUsers: '¿Cómo asigno roles a los usuarios?',
  FAQSubTitleSigsLogos: 'Firmas, logotipos y color de la empresa',
  FAQArticleAddCompLogo: '¿Cómo añado el logotipo de mi empresa?',
  FAQArticleAddAccrLogo: '¿Cómo añado el logotipo de mi entidad de acreditación?',
  FAQArticleAddSig: '¿Cómo añado mi firma?',
  FAQArticleColourCerts: '¿Cómo cambio el color de mis certificados?',
  FAQArticleFindRGB: '¿Cómo encuentro el valor RGB del color de mi empresa?',
  FAQSubTitleSupport: 'Soporte y centro de ayuda',
  FAQArticleGetHelp: '¿Cómo obtengo ayuda?',
  FAQArticleOVversion: '¿Qué versión de Orvanta tengo?',
  FAQArticleReportBugs: '¿Cómo comunico un problema?',
  FAQArticleSuggestion: '¿Cómo propongo una nueva función?',
  FAQMainTitleJobsMan: 'Trabajos',
  FAQSubTitleCreateJobs: 'Crear trabajos',
  FAQArticleChangeReportType: '¿Cómo cambio el tipo de un trabajo?',
  FAQArticleCopyJob: '¿Cómo copio un trabajo?',
  FAQArticleCopyJobAndTests: '¿Cómo copio un trabajo con sus resultados de ensayo?',
  FAQArticleReissueJob: '¿Cómo reemito un trabajo?',
  FAQArticleInterfacevsCert: '¿Por qué las pantallas son distintas del certificado?',
  FAQSubTitleManJobs: 'Gestionar trabajos',
  FAQArticleArchiveJob: '¿Cómo archivo un trabajo?',
  FAQArticleWorkflow: '¿Cómo pasan los trabajos de abiertos a aprobados?',
  FAQSubTitlePrevJobs: 'Vista previa, impresión y envío',
  FAQArticlePreviewRep: '¿Cómo abro la vista previa de un informe?',
  FAQArticlePrintRep: '¿Cómo imprimo un informe?',
  FAQArticleEmailRep: '¿Cómo envío un informe por correo electrónico?',
  FAQArticlePDFRep: '¿Cómo guardo un informe como PDF?',
  FAQSubTitleCerts: 'Certificados e informes',
  FAQArticleCertsOffered: '¿Qué certificados puedo crear?',
  FAQArticleBS7671: '¿Cumple Orvanta BS 7671?',
  FAQArticleOVSaveTime: '¿Cómo me ahorra tiempo Orvanta?',
  FAQElectricalVehicleChargingPoints: 'Certificar puntos de recarga de vehículos eléctricos',
  FAQAmendment2andtheEICandEICR: 'La enmienda 2 y los informes EIC y EICR',
  FAQPartPNotification: 'Notificar trabajos según Part P',
  FAQSubTitleDataStore: 'Almacenamiento de datos',
  FAQArticleDataConcerns: '¿Dónde se guardan mis datos?',
  FAQDataNotdeleting: '¿Por qué no se eliminan mis datos del dispositivo?',
  FAQSubTitleTeamWork: 'Trabajar en equipo',
  FAQArticleJobMultipleUsrs: '¿Pueden varios usuarios compartir un mismo trabajo?',
  FAQMainTitleBrdsCcts: 'Cuadros y circuitos',
  FAQSubTitleCctTemp: 'Plantillas de circuito',
  FAQArticleCreateCctTemps: '¿Cómo creo plantillas de circuito?',
  FAQArticleUsingCctTemps: '¿Cómo utilizo las plantillas de circuito?',
  FAQSubTitleCreateCcts: 'Crear circuitos',
  FAQArticleMaxZs: '¿Cómo se calcula la Zs máxima?',
  FAQUsingMenusToNavigate: 'Cómo orientarse',
  FAQNavigateWiththeInJobMenu: 'Utilizar el menú del trabajo',
  FAQCreateAndEditBoards: 'Crear y editar cuadros',
  FAQHowToEnterDistributionBoardDetails: '¿Cómo introduzco los datos de un cuadro de distribución?',
  FAQKZRConnectAndDownloading: 'Conectar su KZR',
  FAQSendMeasurementsFromKZRW3: 'Enviar medidas desde el KZR-W3',
  FAQContactAndAddresses: 'Contactos y direcciones',
  FAQCreateAndEditContacts: 'Crear y editar contactos',
  FAQImportingContactsAndAddressesByCSV: 'Importar contactos y direcciones desde un archivo CSV',
  FAQMainTitleOffline: 'Trabajar sin conexión',
  FAQSubTitleOfflineWrk: 'Trabajar sin conexión',
  FAQArticleWorkOffline: '¿Puedo trabajar sin conexión?',
  FAQArticleLoginOffline: '¿Puedo iniciar sesión sin conexión?',
  FAQArticleOpenJobOffline: '¿Cómo abro un trabajo sin conexión?',
  FAQArticleOfflineRules: '¿Qué debo tener en cuenta al trabajar sin conexión?',
  FAQTopTipWorkingOfflineInApp: 'Consejo: trabajar sin conexión en la aplicación',
  FAQWorkingOfflineinBrowser: 'Trabajar sin conexión en un navegador',
  FAQWorkingOfflineInAppNeedToKnow: 'Trabajar sin conexión en la aplicación: lo que debe saber',
  GettingStarted: 'Primeros pasos',
  FindingYourWayAround: 'Cómo orientarse',
  UsingTheMenu: 'Utilizar el menú',
  CreateABoard: 'Crear un cuadro',
  ManageJobs: 'Gestionar trabajos',
  SearchJobs: 'Buscar trabajos',
  CircuitsFillTheBlank: 'Circuitos: rellenar los huecos',
  CopyAJob: 'Copiar un trabajo',
  DeletingArchivingAJo: 'Eliminar y archivar un trabajo',
  VideoExampleEICR: 'Mi primer EICR',
  VideoPATGettingStarted: 'Ensayo de aparatos: primeros pasos',
  VideoReissueJob: 'Reemitir un trabajo',
  VideoRQM550: 'Importar resultados de su RQM550',
  HowToW3: 'Cómo utilizar su KZR-W3',
  HowToRQM330Connect: 'Conecte su RQM330',
  HowToRQM330Test: 'Ensayos con su RQM330',
}
