/*
 * Supplies the Portuguese wording for alerts across the app: short titles, input errors,
 * connection and login failures, file problems, and warnings about electrical test results. Many
 * entries concern observations that were raised automatically, and they either ask whether to
 * remove one, report that it has gone, or say that it remains. The constant holds text only, so
 * the conditions behind each alert are decided by whoever reads it. Some entries are plain text
 * while others contain paragraph or line-break tags, and those need to be displayed as markup or
 * the tags will show.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Digits at the end of a key are no guide to its placeholders: YouHaveUncheckedTheA2 has none,
 * while FieldNotGreaterThanLimit takes {0} and {1}. Suffixes such as _2 mark different messages,
 * not spare copies: TheMeasuredZsIsGreat only reports a high Zs, and its _2 form adds that an
 * observation was made. YouCannotChooseThisA01 puts {1} first on purpose: with {0} as DB1 and {1}
 * as DB2, it refuses DB2 as the supply of DB1 because DB2 is already fed from DB1. Forms like
 * "Preenchimento obrigatório: {0}." keep the inserted name free of gender agreement.
 */
export const alerts: Texts['alerts'] = {
  Information: 'Informação',
  ActionNeeded: 'Ação necessária',
  Warning: 'Aviso',
  YouAreWorkingOffline: 'Está a trabalhar offline',
  NoObservationDescrip: 'Observação sem descrição',
  NoScheduleItemSelect: 'Nenhum ponto de inspeção selecionado',
  NoOutcomeSelected: 'Nenhum resultado selecionado',
  OfflineSaveNotPossib: 'Não é possível guardar offline',
  Regulation6511: 'Artigo 651.1',
  Error: 'Erro',
  Conflict: 'Conflito',
  Sorry: 'Lamentamos',
  ServerError: 'Erro do servidor',
  Success: 'Sucesso',
  Redirect: 'Redirecionamento',
  PleaseLoginAgain: 'Inicie sessão novamente',
  ErrorAddingLogMessag0: 'Não foi possível escrever um registo de atividade: {0}',
  BrRoutineBrStatus012:
    '<p>O serviço não conseguiu fazer isto. O seu trabalho está seguro neste dispositivo. Tente novamente dentro de alguns minutos.</p><p>{0}<br />Rotina: {1}<br />Estado: {2}</p>',
  ThereWasAnError01: 'Ocorreu um erro ({0}). {1}',
  YouCanOnlyTickFourFa: 'Pode assinalar quatro funções, no máximo. Desmarque uma antes de assinalar outra.',
  ThisIsNotLinkedToAIn01: 'Sem ligação à agenda: {0} ({1}). Escolha primeiro um contacto da agenda.',
  ThisIsAUserFromYourCompany:
    'Este contacto é um utilizador da sua empresa. Os utilizadores alteram os seus próprios dados em “O meu perfil”.',
  YouHaveChangedTheNam0:
    'Alterou o nome ({0}). Deseja atualizar o contacto na agenda? Selecione “Não” para manter a alteração apenas neste trabalho.',
  YouCanOnlyWhenYouAre0: 'Isto só é possível online: {0}. Ligue-se à internet e tente novamente.',
  TheFileApisAreNotFul:
    'Este navegador não consegue ler ficheiros. Utilize uma versão atual do navegador e tente novamente.',
  CannotBeBlank0: 'Preenchimento obrigatório: {0}.',
  YouMustEnterTextInto: 'Introduza um nome, um nome comercial ou a primeira linha da morada.',
  TheWebsiteHasNotBeen:
    'O Orvanta ainda não foi totalmente guardado para utilização offline. Mantenha-se online e atualize a página antes de trabalhar offline.',
  YouCannotChooseThisA01:
    'Não pode escolher {1} para alimentar {0}, porque {1} já recebe a sua alimentação de {0}. Escolha outra alimentação.',
  SupplyChoiceError: 'Não foi possível alterar a alimentação. Escolha-a novamente.',
  PleaseSelectAnInspec: 'Este contacto não tem nome. Escolha um contacto com nome.',
  ThereWasAnErrorDelet01: 'Não foi possível eliminar: {0} {1}. Tente novamente.',
  ThereWasAnErrorDelet0: 'Ocorreu um erro ao eliminar: {0}. Tente novamente.',
  YouCannotDeleteBecau01:
    'Não é possível eliminar: {0}. Ainda em utilização por: {1}. Altere ou elimine primeiro estes elementos.',
  BSDoesNotListThisDev76714:
    'A BS 7671 não indica uma Zs máxima para este dispositivo. Introduza o valor dos dados do fabricante.',
  TheDeviceSelectedIsA415:
    'O dispositivo selecionado é um diferencial. Introduza a respetiva Zs máxima da Tabela 41.5 da BS 7671.',
  JobHasNotFullyDownlo:
    'O trabalho não está totalmente transferido, pelo que não pode ser guardado como ficheiro. Mantenha-se online até a transferência terminar e tente novamente.',
  UnfortunatelyItIsNot:
    'Este navegador não consegue guardar o trabalho como ficheiro. Mantenha-se online enquanto trabalha, ou utilize a aplicação Orvanta.',
  FileNotFound: 'O ficheiro não foi encontrado. Escolha-o novamente.',
  FileIsNotReadable:
    'Não é possível ler o ficheiro. Verifique se não está aberto noutro programa e escolha-o novamente.',
  FileReadCancelled: 'A leitura do ficheiro foi cancelada.',
  FieldNotGreaterThanLimit: '{0} não pode ser superior a {1}.',
  YouCannotImportThisJ:
    'Este trabalho pertence a outra empresa, pelo que não pode ser aberto aqui. Inicie sessão com a conta a partir da qual foi guardado.',
  WarningYouHaveChecke:
    'Assinalou IT. Os esquemas IT são raros e não são utilizados na rede pública do Reino Unido. Verifique o esquema de ligação à terra.',
  WarningYouHaveChecke_2:
    'Assinalou TN-S e TN-C-S. Normalmente, uma alimentação tem um só esquema de ligação à terra. Verifique a sua escolha.',
  WarningYouHaveChecke_3:
    'Assinalou TN-C. Os esquemas TN-C são raros e precisam de autorização especial. Verifique o esquema de ligação à terra.',
  FailedTryAgainWhenYo0: 'Isto não foi possível: {0}<br />Tente novamente quando tiver uma boa ligação à internet.',
  YourLoginAttemptWasN:
    'O nome de utilizador ou a palavra-passe não está correto. Verifique ambos e inicie sessão novamente.',
  ThereAreNoToChooseFr001: 'Não há nada para escolher: {0}. Adicione primeiro em: {1}.',
  ItHasNotBeenPossible0:
    'Não é possível abrir o trabalho enquanto estiver offline. Pode continuar com {0}, ou abrir um trabalho que tenha guardado como ficheiro de texto.',
  YouCannotBecauseYouA0: 'Está offline, pelo que isto não é possível: {0}. Ligue-se à internet e tente novamente.',
  ThereAreNoTestInstru:
    'Não há instrumentos de medição para escolher. Adicione primeiro um em “Instrumentos de medição”.',
  YourLoginHasExpiredS: 'A sua sessão expirou. Inicie sessão novamente. Os seus dados estão seguros neste dispositivo.',
  MustBeANumber0: '{0} tem de ser um número.',
  MustBeADate: '{0} tem de ser uma data, por exemplo 25/03/2026.',
  NotSavedTypedText: 'Não guardado. O que escreveu mantém-se aqui: tente novamente.',
  ThereIsAnObservation: 'Existe uma observação automática para o ponto que acabou de alterar. Deseja removê-la?',
  YouHaveUncheckedTheA2:
    'Desmarcou a caixa de condutor interrompido que tinha gerado uma observação automática. Deseja remover a observação?',
  YouHaveUncheckedTheP0:
    'Desmarcou a caixa do condutor de proteção. A observação correspondente ({0}) continua na lista de observações.',
  ThereIsAnObservation_2:
    'Existe uma observação automática para este calibre. Deseja removê-la, agora que o calibre foi alterado?',
  YouHaveChangedTheFai:
    'Alterou o resultado não conforme do ensaio a metade da corrente estipulada. Deseja remover a respetiva observação?',
  YouHaveChangedTheTri: 'Alterou o tempo de disparo. Deseja remover a respetiva observação?',
  PThisFieldHasPreviou:
    '<p>A polaridade da alimentação deste quadro tinha gerado uma observação.</p><p>Deseja removê-la?</p>',
  PThisFieldHasPreviou_2: '<p>A polaridade deste circuito tinha gerado uma observação.</p><p>Deseja removê-la?</p>',
  PThisFieldHasPreviou_3:
    '<p>A polaridade da alimentação da instalação tinha gerado uma observação.</p><p>Deseja removê-la?</p>',
  PThisFieldHasPreviou_4:
    '<p>A sequência de fases deste quadro tinha gerado uma observação.</p><p>Deseja removê-la?</p>',
  PThisFieldHasPreviou_5:
    '<p>A sequência de fases da instalação tinha gerado uma observação.</p><p>Deseja removê-la?</p>',
  PThisFieldHasPreviou_6:
    '<p>O ensaio funcional do descarregador de sobretensões deste quadro tinha gerado uma observação.</p><p>Deseja removê-la?</p>',
  PObservationsHaveBee:
    '<p>Existem observações C1, C2 ou FI que não estão marcadas como fora do âmbito dos trabalhos.</p><p>Um certificado de trabalhos novos não as deve conter. Resolva e elimine estas observações antes de emitir o certificado.</p>',
  PYouAreWorkingOfflin:
    '<p>Está a trabalhar offline e este trabalho não está guardado neste dispositivo.</p><p>Ligue-se à internet para o abrir, ou abra um trabalho guardado neste dispositivo.</p>',
  PleaseSelectA0: 'Selecione primeiro: {0}.',
  ItHasNotBeenPossible: 'Não foi possível criar o disjuntor diferencial (RCBO). Introduza o nome novamente.',
  AnErrorOccurredReadi: 'Não foi possível ler o ficheiro. Escolha-o novamente.',
  WhereNoPreviousDocum:
    'Se não existirem registos de inspeções anteriores, o Artigo 651.1 exige que se estude a instalação antes de realizar a inspeção e os ensaios.',
  PThereWasAnErrorPAll0111:
    '<p>Ocorreu um erro ({0}).</p><p>Todas as alterações continuam guardadas neste dispositivo: {1}. São enviadas de novo na próxima sincronização.</p>',
  YouAlreadyHaveAJobWi: 'Já tem um trabalho com o mesmo nome ou número. Altere-o e tente novamente.',
  UploadFailed: 'O envio falhou. Tente novamente.',
  YouMustSelectAValidF0: 'Selecione um ficheiro válido ({0}).',
  WithTheSameName: 'com o mesmo nome',
  TheMeasuredZsIsGreat: 'A Zs medida é superior à Zs máxima permitida.',
  TheObservationForThe: 'A Zs medida está agora dentro do limite. A respetiva observação foi removida.',
  YourLoginRequestHasF:
    'Não foi possível iniciar sessão. Verifique a ligação à internet e tente novamente dentro de alguns minutos.',
  ItLooksAsIfYouAreOff:
    'Parece estar offline. Ligue-se à internet para iniciar sessão, ou utilize o início de sessão offline, se estiver disponível.',
  YouHaveNotSelectedRCD: 'Não há nenhum diferencial selecionado para este circuito. Selecione primeiro um diferencial.',
  BondOrContinuityInTG:
    'Um grupo de ensaios pode conter um ensaio “Resistência do PE” ou um ensaio “Continuidade da terra”, mas não ambos. Desative primeiro o outro ensaio.',
  PThereWasAnErrorPItL0:
    '<p>Ocorreu um erro ({0}).</p><p>Parece que estes dados pertencem a outro utilizador. Inicie sessão com a sua própria conta e tente novamente.</p>',
  ThereWasAnError012: 'Ocorreu um erro ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'Não adicionou uma descrição a esta observação.',
  YouHaveNotSelectedAn: 'Não selecionou um resultado para esta observação.',
  AContactWillOnlyBeCr: 'Um contacto só é criado quando tem nome.',
  YouCannotOverwriteAC: 'Não pode substituir o nome de um contacto por um nome vazio.',
  SelectTheYouWantFrom0: 'Selecione na lista o que pretende: {0}.',
  DeviceIdsDoNotMatch: 'Este ficheiro foi guardado noutro dispositivo.',
  DownloadFailedSomePo:
    'A transferência falhou. Alguns menus não estarão disponíveis até voltar a ter ligação à internet.',
  PBackupOfLocalDataFa:
    '<p>Não foi possível fazer uma cópia de segurança dos dados deste dispositivo.</p><p>O seu trabalho continua guardado aqui. A cópia de segurança é tentada de novo mais tarde.</p>',
  MaxZsHasBeenSetTo0: 'A Zs máxima foi definida como {0}.',
  ThisPageCannotBeShow: 'Não é possível mostrar esta página. Escolha outra página no menu.',
  ItHasNotBeenPossible0_2: 'Isto não foi possível: {0}. Tente novamente quando estiver online.',
  ThereIsNoDeviceInThe:
    'Este circuito não tem dispositivo de proteção. Introduza primeiro a norma, o tipo e o calibre.',
  CantContactServerYou0: 'Não é possível contactar o servidor. Pode continuar com {0}.',
  CantContactServerYou:
    'Não é possível contactar o servidor. Pode abrir um trabalho que tenha guardado como ficheiro de texto.',
  YouHaveNotSelectedAS: 'Não selecionou um ponto de inspeção para esta observação.',
  ObservationAddedForA: 'Foi adicionada uma observação sobre o condutor interrompido.',
  ObservationAddedForF: 'Foi adicionada uma observação sobre o calibre do fusível.',
  ObservationAddedForF_2: 'Foi adicionada uma observação sobre o ensaio não conforme a metade da corrente estipulada.',
  YouHaveUncheckedTheA0: 'Desmarcou a caixa de condutor interrompido: {0}. A respetiva observação será removida.',
  YouHaveUncheckedTheA: 'Desmarcou a caixa de condutor interrompido. A respetiva observação será removida.',
  PCObservationsHaveBe3:
    '<p>Existem observações C3 neste trabalho.</p><p>Um certificado de trabalhos novos não as deve conter. Resolva-as antes de emitir o certificado.</p>',
  CantContactServerPle: 'Não é possível contactar o servidor. Atualize a página.',
  YouHaveEnteredABSENF: 'Introduziu a norma de um disjuntor diferencial (RCBO). Deseja criar o disjuntor diferencial?',
  TheRCDForCircuitCann0: 'Não foi possível configurar o diferencial do circuito {0}. Selecione-o novamente.',
  PThisNewVersionHasNo:
    '<p>Esta versão do Orvanta ainda não foi configurada para a sua empresa.</p><p>Vai ser encaminhado para o nosso site.</p>',
  YouWillNowBeReDirect: 'Vai agora ser encaminhado para a página correta.',
  PleaseWaitWhileThePa: 'Aguarde enquanto a página é atualizada.',
  YouCannotUseThisFunc:
    'Não pode utilizar esta função enquanto os dados estão a ser sincronizados. Aguarde um momento.',
  ThereWasAConflict012: 'Ocorreu um conflito ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Só são fornecidos valores da Zs máxima para tempos de corte de 0,4 e 5 segundos. Introduza o valor manualmente.',
  TheMeasuredZsIsGreat_2: 'A Zs medida é superior à Zs máxima permitida. Foi adicionada uma observação.',
  csMaintenanceModeLoginTitle: 'O Orvanta está a ser atualizado',
  csMaintenanceModeMessage:
    'Não pode iniciar sessão enquanto a atualização está em curso. Tente novamente dentro de alguns minutos. Os seus dados estão seguros neste dispositivo.',
}
