/*
 * Builds the Portuguese help wording: notices on certificates and observations, guided-tour steps,
 * image descriptions, and titles of help articles and videos. Many entries are plain strings,
 * while others pass through the notice helpers or are joined with company details and links from
 * the imported modules. All of this runs once, when the module is first loaded, so the text put
 * together here does not change afterwards. The two constants ahead of the exported object must
 * stay ahead of it, because its entries use them while the object is being built.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * Binds the notice builders to the Portuguese words for close and help, so the entries below pass
 * only their own content. The four functions are taken out of the returned object and called on
 * their own, without it as receiver. Their arguments differ: note and well take one piece of HTML,
 * infoPop takes a side first ('bottom' or 'left') and then the HTML, and supplyBoardWarning is
 * given a bare sentence without paragraph tags. Swapping the two infoPop arguments would put the
 * text where the side belongs.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Fechar', help: 'Ajuda' })

/**
 * Shared middle of the five notices about a user's own address, phone, email, accreditation and
 * logo. It starts in lower case because it continues a sentence ending in "da empresa", and ends
 * in a colon because the company's value follows in the next element. The phone notice, for
 * example, becomes "Este número de telefone substitui o da empresa nos relatórios dos trabalhos em
 * que é inspetor, ... os dados da empresa:", then the result of companyValue('telephone', ...). A
 * new opening must therefore also end so that "nos relatórios" can follow. The company address
 * notice does not use it, since it describes the opposite direction.
 */
const onReports =
  'nos relatórios dos trabalhos em que é inspetor, aprovador, executante ou projetista. Deixe em branco para utilizar os dados da empresa:'

/**
 * Entries with tags such as <p> or <strong> need to be shown as HTML; the backticks inside
 * single-quoted strings are ordinary characters of the text. OptionalHelpInsertLink begins with a
 * space and a dash because it continues a preceding text. Near-identical entries are not
 * interchangeable: one observations notice keeps the certificate valid because the findings lie
 * outside the work, the other makes it invalid until they are resolved. C1, C2 or FI make an
 * installation unsatisfactory, while C3 is not named there. Screen names quoted in the text, such
 * as “Lista de inspeção”, must match the labels users see.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'Não é possível reproduzir vídeos offline. Verifique se tem ligação à internet.',
  beaconNotAvailable: 'Os artigos não estão disponíveis offline. Verifique se tem ligação à internet.',
  PThisTableAllowsYou2:
    '<p>Percorra a instalação ponto por ponto e defina o resultado de cada um.</p><p>Pode adicionar observações aqui, em cada quadro ou na página “Observações da instalação”.</p>',
  PThisTableAllowsYouT:
    '<p>Percorra a instalação ponto por ponto, defina o resultado de cada um e adicione observações.</p><p>Também pode adicionar observações em cada quadro ou na página “Observações da instalação”.</p>',
  PInDieserTabelleKon:
    '<p>Verifique a instalação ponto por ponto, defina cada resultado e adicione observações.</p><p>Também pode adicionar observações em cada quadro ou na página “Observações da instalação”.</p>',
  PObservationsHaveBee12:
    '<p>Foram registadas observações sobre a instalação existente.</p><p>Este certificado é válido, porque estas observações estão fora do âmbito dos trabalhos nele registados.</p><p>No entanto, se forem observações C1, C2 ou FI, recomenda-se a sua correção imediata.</p>',
  PObservationsHaveBe2:
    '<p>Foram registadas observações porque encontrou anomalias nesta instalação.</p><p>Este certificado não é válido enquanto estas anomalias não estiverem resolvidas.</p>',
  AssessmentContradictsFindings:
    'Esta instalação tem observações com o código C1, C2 ou FI, pelo que o seu estado é não satisfatório. Altere a avaliação, ou resolva as observações.',
  AssessmentMissing:
    'Este relatório ainda não tem avaliação global, pelo que não indica nem satisfatório nem não satisfatório. Escolha primeiro uma avaliação.',
  ThisTableAllowsYouTo:
    'Defina o resultado de cada ponto da lista de inspeção e adicione observações onde for necessário.',
  ThisTableAllowsYouTo_2: 'Defina se cada ponto está conforme com a norma e registe os detalhes de qualquer desvio.',
  ThisTableAllowsYouTo_3:
    'Responda a cada ponto da lista de verificação do certificado de alarme de incêndio e adicione comentários onde for necessário.',
  ThisTableAllowsYouTo_4:
    'Defina o resultado de cada ponto da inspeção da iluminação de emergência e adicione comentários onde for necessário.',
  ThisTableAllowsYouTo_5:
    'Responda a cada ponto da inspeção da manutenção do ventilador e adicione comentários onde for necessário.',
  ThisTableAllowsYouTo_6:
    'Defina o resultado de cada ponto da inspeção fotovoltaica e adicione comentários onde for necessário.',
  ThisTableAllowsYouT2:
    'Defina o resultado de cada ponto da inspeção fotovoltaica e adicione comentários onde for necessário.',
  ThisTableAllowsYouTo_7:
    'Responda a cada ponto da receção do alarme de incêndio e adicione comentários onde for necessário.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Esta tabela mostra todas as observações do trabalho.</p><p>Os pontos C1, C2, C3 e FI são impressos na secção das observações do relatório. Os pontos “Conforme”, N/V e N/A são impressos como notas no final.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Registe notas e problemas que encontre durante os ensaios. Os pontos “Nota”, N/V e N/A são impressos na secção das notas.</p><p>Alguns pontos C1, C2 e C3 são criados automaticamente a partir de valores não conformes. Juntamente com os seus próprios pontos C1, C2, C3, FI e LIM, formam uma lista de pendências: resolva-os e elimine-os todos antes de emitir o certificado.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Registe e consulte observações sobre este quadro e os seus circuitos.</p><p>Para toda a instalação, vá a `Observações da instalação`; para a lista de pontos, vá a `Lista de inspeção`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Registe e consulte observações sobre toda a instalação.</p><p>Para um quadro e os seus circuitos, abra o quadro e vá a `Obs`; para a lista de pontos, vá a `Lista de inspeção`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Pode registar, para os seus próprios registos, a pessoa que autorizou o certificado. O nome não é impresso no certificado.',
  DivClassAlertAlertBl: note(
    '<p>Os contactos que adicionar a esta morada podem ser escolhidos nas páginas do cliente, do executante, do projetista, do inspetor e da instalação. Assinale as caixas no formulário do contacto para escolher onde.</p><p>Para adicionar um contacto, selecione <strong>Ver contactos</strong> e depois <strong>Novo</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Este quadro não vai aparecer nos relatórios. Preencha os dados em “Alimentado a partir de” se quiser que apareça nos relatórios.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Introduza aqui as leituras que fizer no quadro. As leituras dos circuitos pertencem aos respetivos resultados dos ensaios.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Só é criado um certificado para um circuito quando a caixa <strong>Criar cert.</strong> está assinalada. A caixa fica assinalada assim que preencher algum dos seus dados.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Só é criado um certificado para este circuito quando a caixa <strong>Criar cert.</strong> está assinalada. A caixa fica assinalada assim que preencher algum dos seus dados.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Aqui aparecem apenas os circuitos marcados nos seus dados como circuitos finais em anel.</p><p>AoC significa falta de continuidade.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Preencha o seu nome, a sua assinatura e a sua morada. Só o utilizador pode escolher este contacto nos seus trabalhos.</p><p>O contacto tem o nome da sua conta de utilizador, que não pode ser alterado aqui.</p>',
  UserDetailsHelp: well(
    '<p>O seu nome e a sua assinatura são impressos nos relatórios em que for escolhido como inspetor, aprovador, executante ou projetista.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Esta morada substitui a morada da empresa ${onReports}</p>${companyValue('address', 'A morada da empresa não foi adicionada.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Estes dados são utilizados nos relatórios, exceto se um utilizador tiver introduzido os seus próprios em “O meu perfil”.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Este número de telefone substitui o da empresa ${onReports}</p>${companyValue('telephone', 'O número de telefone da empresa não foi adicionado')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Este endereço de e-mail substitui o da empresa ${onReports}</p>${companyValue('email', 'O e-mail da empresa não foi adicionado')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Esta acreditação substitui a da empresa ${onReports}</p>${companyValue('accreditation', 'Os dados da acreditação da empresa não foram adicionados.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Este logótipo substitui o logótipo da empresa ${onReports}</p>${companyValue('logo', 'O logótipo da empresa não foi adicionado.')}`,
  ),
  OptionalHelpInsertLink: ` - adicionar ou editar na página ${pageLink('myprofile-helpwell-link', 'Perfil da empresa')}.`,
  OptionalHelpInsertLink2: `<p>Se precisar de ajuda, escreva para ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Tem de ter a função “Account Manager” para editar os dados da empresa',
  OptionalHelpInsertNoAccrDetails: 'Não foi adicionado nenhum logótipo da acreditação da empresa',
  OptionalHelpInsertNoCompLogo: 'Não foi adicionado nenhum logótipo da empresa',
  OptionalHelpNoDetailsAdded: '<p>Não foram adicionados dados.</p>',
  NoTestGroupYet: 'Ainda não há nada aqui. Para criar um grupo de ensaios, selecione <strong>Novo</strong> no menu.',
  OnTableHelpMessage: 'Ainda não há nada aqui. Selecione o botão acima para adicionar o primeiro elemento:',
  OnTableNoFilterHelpMessage:
    'Nenhum trabalho corresponde aos seus filtros. Limpe os filtros acima das colunas para ver todos os trabalhos.',
  OnTableNoFilterHelpMessage2:
    'Nada corresponde aos seus filtros. Limpe os filtros acima das colunas para ver toda a lista.',
  OnTableNoFilterHelpMessagePAT:
    'Nenhum aparelho corresponde aos seus filtros. Limpe os filtros acima das colunas para ver todos os aparelhos.',
  WelcomeToOrvanta: 'Bem-vindo ao Orvanta. Para criar um trabalho, selecione <strong>Novo trabalho</strong>.',
  ToOpenAJobClickIts: 'Para abrir um trabalho, selecione o respetivo <strong>nome</strong>.',
  OnceYouveOpenedA:
    'Depois de abrir um trabalho, <strong>Trabalhos atuais</strong>, no menu principal, leva-o de volta à lista de trabalhos.',
  CheckOutTheActions:
    'Veja as <strong>ações</strong> no fim de cada linha. Por exemplo, pode criar um trabalho copiando outro.',
  YouCanJumpToAny:
    'Pode ir para qualquer secção de um trabalho com o <strong>menu do trabalho</strong>. No telemóvel, abre-se com <strong>Secções</strong>.',
  GoAnywhereInTheJob:
    'O menu leva-o a qualquer parte do trabalho. Por exemplo, selecione <strong>Quadros</strong> para ver a tabela dos quadros.',
  YouCanPreviewYourR:
    'Pode <strong>pré-visualizar</strong> o seu relatório ou certificado a qualquer momento. Para isso, precisa de uma ligação à internet.',
  OrYouCanStepThrough: 'Ou pode percorrer todo o trabalho página a página com <strong>Seguinte</strong>.',
  ToGetBackToTheJobsP:
    'Para voltar à lista de trabalhos, selecione <strong>Trabalhos atuais</strong>, ou <strong>Fechar trabalho</strong> no menu do trabalho.',
  ToCreateANewBoard: 'Para criar um quadro, selecione <strong>Novo quadro</strong>.',
  ToEditABoardClick: 'Para editar um quadro, selecione o respetivo <strong>nome</strong>.',
  YouCanScrollUpDown: 'Pode deslocar as tabelas para cima, para baixo e <strong>para os lados</strong>.',
  ClickIntoAnyOfTheCel:
    'Os <strong>circuitos</strong>, os diferenciais e as observações de um quadro também se abrem a partir da respetiva linha.',
  ButtonsOnTheMenu:
    '<strong>Detalhes</strong>, <strong>Circuitos</strong>, <strong>Diferenciais</strong> e <strong>Obs</strong> levam-no às partes do quadro.',
  ToGoBackToTheBoar: 'Para voltar à tabela dos quadros, selecione <strong>Voltar a: Quadros</strong>.',
  OrUseTheInJobMenu: 'Ou utilize o <strong>menu do trabalho</strong> para ir diretamente para outra secção.',
  MyProfileHelpPop1:
    'Aqui pode alterar a sua <strong>palavra-passe</strong> e enviar uma imagem da sua <strong>assinatura</strong>.',
  MyProfileHelpPop2:
    'Adicione aqui outros dados e logótipos apenas se forem <strong>diferentes</strong> dos da sua empresa.',
  CompProfileHelpPop1:
    'Adicione aqui os dados da sua empresa e os logótipos da sua <strong>empresa</strong> e do seu <strong>organismo de acreditação</strong>. São utilizados para todos os utilizadores que não tenham introduzido os seus próprios em “O meu perfil”.',
  ImageOfAddJob: 'O botão para adicionar um trabalho',
  ImageOfJobLink: 'O nome de um trabalho na lista de trabalhos',
  ImageOfJobsMenu: 'O botão “Trabalhos atuais”',
  ImageOfJobsTable: 'Os botões no fim de uma linha da lista de trabalhos',
  ImageOfHamburgerM: 'O ícone do menu',
  ImageOfBoardsSelect: '“Quadros” selecionado no menu',
  ImageOfPreviewRep: '“Pré-visualizar relatório” selecionado no menu',
  ImageOfNextButton: 'O botão “Seguinte”',
  ImageOfJobsMenuB: 'O botão “Trabalhos atuais”',
  ImageOfAddBoard: 'O botão para adicionar um quadro',
  ImageOfBoardLink: 'O nome de um quadro na tabela dos quadros',
  ImageOfBoardsTable: 'A tabela dos quadros',
  ImageOfBoardNavM: 'Os botões de um quadro',
  ImageOfBoardsButt: 'O botão “Quadros”',
  FAQMainTitleAccMan: 'Gestão da conta',
  FAQSubTitleUsrsAcc: 'Utilizadores e conta',
  FAQArticleCreateUsers: 'Como criar utilizadores?',
  FAQArticleDelRestUsrs: 'Como eliminar ou restaurar um utilizador?',
  FAQArticleChangeEmail: 'Como alterar o endereço de e-mail de um utilizador?',
  FAQArticleChangePswd: 'Como alterar uma palavra-passe?',
  FAQArticleSetUpAcc: 'Como configurar a minha conta?',
  FAQAssigningRolestoUsers: 'Como atribuir funções a utilizadores?',
  FAQSubTitleSigsLogos: 'Assinaturas, logótipos e cor da empresa',
  FAQArticleAddCompLogo: 'Como adicionar o logótipo da minha empresa?',
  FAQArticleAddAccrLogo: 'Como adicionar o logótipo do meu organismo de acreditação?',
  FAQArticleAddSig: 'Como adicionar a minha assinatura?',
  FAQArticleColourCerts: 'Como alterar a cor dos meus certificados?',
  FAQArticleFindRGB: 'Como encontrar o valor RGB da cor da minha empresa?',
  FAQSubTitleSupport: 'Apoio e assistência',
  FAQArticleGetHelp: 'Como obter ajuda?',
  FAQArticleOVversion: 'Que versão do Orvanta tenho?',
  FAQArticleReportBugs: 'Como comunicar um problema?',
  FAQArticleSuggestion: 'Como sugerir uma nova funcionalidade?',
  FAQMainTitleJobsMan: 'Trabalhos',
  FAQSubTitleCreateJobs: 'Criar trabalhos',
  FAQArticleChangeReportType: 'Como alterar o tipo de um trabalho?',
  FAQArticleCopyJob: 'Como copiar um trabalho?',
  FAQArticleCopyJobAndTests: 'Como copiar um trabalho com os resultados dos ensaios?',
  FAQArticleReissueJob: 'Como reemitir um trabalho?',
  FAQArticleInterfacevsCert: 'Porque é que os ecrãs são diferentes do certificado?',
  FAQSubTitleManJobs: 'Gerir trabalhos',
  FAQArticleArchiveJob: 'Como arquivar um trabalho?',
  FAQArticleWorkflow: 'Como passam os trabalhos de atuais a aprovados?',
  FAQSubTitlePrevJobs: 'Pré-visualizar, imprimir e enviar',
  FAQArticlePreviewRep: 'Como pré-visualizar um relatório?',
  FAQArticlePrintRep: 'Como imprimir um relatório?',
  FAQArticleEmailRep: 'Como enviar um relatório por e-mail?',
  FAQArticlePDFRep: 'Como guardar um relatório em PDF?',
  FAQSubTitleCerts: 'Certificados e relatórios',
  FAQArticleCertsOffered: 'Que certificados posso criar?',
  FAQArticleBS7671: 'O Orvanta cumpre a BS 7671?',
  FAQArticleOVSaveTime: 'Como é que o Orvanta me poupa tempo?',
  FAQElectricalVehicleChargingPoints: 'Certificar pontos de carregamento de veículos elétricos',
  FAQAmendment2andtheEICandEICR: 'A Alteração 2 e os certificados EIC e EICR',
  FAQPartPNotification: 'Notificar trabalhos ao abrigo da Part P',
  FAQSubTitleDataStore: 'Armazenamento de dados',
  FAQArticleDataConcerns: 'Onde estão guardados os meus dados?',
  FAQDataNotdeleting: 'Porque é que os meus dados não são eliminados do dispositivo?',
  FAQSubTitleTeamWork: 'Trabalhar em equipa',
  FAQArticleJobMultipleUsrs: 'Podem vários utilizadores trabalhar no mesmo trabalho?',
  FAQMainTitleBrdsCcts: 'Quadros e circuitos',
  FAQSubTitleCctTemp: 'Modelos de circuito',
  FAQArticleCreateCctTemps: 'Como criar modelos de circuito?',
  FAQArticleUsingCctTemps: 'Como utilizar modelos de circuito?',
  FAQSubTitleCreateCcts: 'Criar circuitos',
  FAQArticleMaxZs: 'Como é calculada a Zs máxima?',
  FAQUsingMenusToNavigate: 'Orientar-se na aplicação',
  FAQNavigateWiththeInJobMenu: 'Utilizar o menu do trabalho',
  FAQCreateAndEditBoards: 'Criar e editar quadros',
  FAQHowToEnterDistributionBoardDetails: 'Como introduzir os dados de um quadro de distribuição?',
  FAQKZRConnectAndDownloading: 'Ligar o seu KZR',
  FAQSendMeasurementsFromKZRW3: 'Enviar medições do KZR-W3',
  FAQContactAndAddresses: 'Contactos e moradas',
  FAQCreateAndEditContacts: 'Criar e editar contactos',
  FAQImportingContactsAndAddressesByCSV: 'Importar contactos e moradas de um ficheiro CSV',
  FAQMainTitleOffline: 'Trabalhar offline',
  FAQSubTitleOfflineWrk: 'Trabalhar offline',
  FAQArticleWorkOffline: 'Posso trabalhar offline?',
  FAQArticleLoginOffline: 'Posso iniciar sessão offline?',
  FAQArticleOpenJobOffline: 'Como abrir um trabalho offline?',
  FAQArticleOfflineRules: 'O que devo ter em conta ao trabalhar offline?',
  FAQTopTipWorkingOfflineInApp: 'Dica: trabalhar offline na aplicação',
  FAQWorkingOfflineinBrowser: 'Trabalhar offline num navegador',
  FAQWorkingOfflineInAppNeedToKnow: 'Trabalhar offline na aplicação: o que precisa de saber',
  GettingStarted: 'Primeiros passos',
  FindingYourWayAround: 'Orientar-se na aplicação',
  UsingTheMenu: 'Utilizar o menu',
  CreateABoard: 'Criar um quadro',
  ManageJobs: 'Gerir trabalhos',
  SearchJobs: 'Procurar trabalhos',
  CircuitsFillTheBlank: 'Circuitos: preencher os campos vazios',
  CopyAJob: 'Copiar um trabalho',
  DeletingArchivingAJo: 'Eliminar e arquivar um trabalho',
  VideoExampleEICR: 'O meu primeiro EICR',
  VideoPATGettingStarted: 'Ensaio de aparelhos: primeiros passos',
  VideoReissueJob: 'Reemitir um trabalho',
  VideoRQM550: 'Importar resultados do seu RQM550',
  HowToW3: 'Utilizar o seu KZR-W3',
  HowToRQM330Connect: 'Ligar o seu RQM330',
  HowToRQM330Test: 'Ensaiar com o seu RQM330',
}
