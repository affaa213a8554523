/*
 * Holds the Portuguese wording of confirmation dialogs: titles, questions with numbered slots, and
 * short lower-case phrases that can stand inside a sentence. Titles and questions are separate
 * entries, so one title can serve several questions. The slots are numbered and not always in
 * reading order, which means that the numbers, not the positions in the sentence, tie each value
 * to its place. A few questions carry paragraph tags and need to be shown as HTML, while the
 * others are plain text.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Keep every slot number when rewording, even where the order looks odd. In csDeleteConfirmboard,
 * the values "circuito", "5" and "Q1" for {0}, {1} and {2} give: Deseja eliminar do quadro “Q1”:
 * circuito “5”? csConfirmUpdateNoName has {1} but no {0}, so the name still belongs in the second
 * place, and csConfirmChangeOutcome repeats {0}. Nouns stand after a colon or in brackets, which
 * keeps the sentence correct whatever their gender. Questions that name a consequence, such as the
 * new sign-in address or changes lost without a copy, must go on matching what the confirmed
 * action does.
 */
export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Confirmar eliminação',
  csReplaceConfirmTitle: 'Confirmar substituição',
  csSaveConfirmTitle: 'Confirmar gravação',
  csUpdateConfirmTitle: 'Confirmar atualização',
  csNotSavedConfirmTitle: 'Não é possível guardar offline',
  csDuplicateConfirmTitle: 'Confirmar nome duplicado',
  csDuplicateArchiveTitle: 'Confirmar arquivamento',
  csSettingConfirmTitle: 'Confirmar definição',
  csChangeConfirmTitle: 'Confirmar alteração',
  csResetConfirmTitle: 'Confirmar reposição',
  csOpenJobConfirmTitle: 'Confirmar abertura do trabalho',
  csDeleteContactConfirmTitle: 'Confirmar',
  csConnectionExpiredConfirmTitle: 'A ligação expirou',
  csSignaturesConfirmTitle: 'Adicionar assinaturas',
  csAreYouSureConfirmTitle: 'Tem a certeza?',
  csCopyResultsConfirm: 'Confirmar cópia dos resultados',
  csCopyResultsMsg:
    'Ao selecionar “OK”, assume a responsabilidade de verificar que os resultados dos ensaios copiados estão corretos para cada circuito.',
  csDeleteConfirm: 'Deseja eliminar: {0} “{1}”?',
  csDeleteConfirmGeneral: 'Deseja eliminar este elemento ({0})?',
  csDeleteConfirmboard: 'Deseja eliminar do quadro “{2}”: {0} “{1}”?',
  csDeleteConfirmboardSolar: 'Deseja eliminar da unidade “{2}”: {0} “{1}”?',
  csDeleteConfirmFrom: 'Deseja eliminar deste elemento ({2}): {0} “{1}”?',
  csDeleteConfirmInUse: 'Este elemento ({0}) é utilizado por: {1}. Deseja eliminá-lo mesmo assim?',
  csConfirmDuplicate: 'Já existe: {0} “{1}”. Deseja criar outro elemento {2}?',
  csConfirmDuplicateMultiple: 'Já tem {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Deseja definir este valor como resistência de isolamento dos circuitos existentes neste quadro? Só mudam as leituras que estão vazias ou que ainda têm o valor anterior deste campo.',
  csConfirmChange: 'Deseja alterar: {0}?',
  csConfirmUpdate: 'Deseja atualizar {0} em “{1}”?',
  csConfirmUpdateNoName: 'Deseja atualizar “{1}”?',
  ChoiceHasOwnChecklist:
    'Outra opção tem a sua própria lista de verificação, para a qual não passam todas as respostas dadas até agora. Deseja mudar de opção?',
  csConfirmReset: 'Deseja repor os dados ({0}) com os valores ({1}) de {2}?',
  csConfirmUnset: 'Deseja remover tudo ({0}) em: {1}?',
  csConfirmChangeOutcome: 'Ao alterar “{0}”, remove o conteúdo atual de “{1}”. Deseja alterar “{0}”?',
  csConfirmRCDChange:
    'O diferencial deste circuito é um disjuntor diferencial (RCBO), mas a norma do dispositivo de proteção do circuito não é a de um disjuntor diferencial. Deseja remover o diferencial do circuito?',
  csConfirmVersionLoad: 'Está disponível uma nova versão do Orvanta. Deseja carregá-la agora?',
  csConfirmSignatures: 'Deseja adicionar assinaturas a este relatório?',
  csConfirmSetDefaults:
    'Está a definir os valores predefinidos para: {0}. Ao selecionar “OK”, confirma que verificou todos os pontos. Os resultados que diferem dos valores predefinidos serão alterados.',
  csConfirmOverWriteResults:
    'Deseja utilizar este elemento ({0})? Os resultados dos ensaios atuais ({1}) vão ser substituídos pelos do elemento escolhido.',
  csConfirmMoveToArchive:
    'Só um utilizador com a função “Account Manager” pode restaurar um trabalho arquivado. Deseja arquivar este trabalho?',
  csValues: 'valores',
  csUnsetsoIT: 'lista de inspeção',
  csUnsetlighting: 'sistema de iluminação de emergência',
  csUnsetFire: 'sistema de alarme de incêndio',
  csConfirmDeleteContacts:
    '<p>Pode remover os contactos deste dispositivo ao terminar a sessão. São transferidos novamente quando voltar a iniciar sessão, pelo que até lá não estão disponíveis offline.</p><p>Deseja removê-los agora?</p>',
  csConfirmDeleteUser: 'Deseja eliminar este utilizador?',
  csConfirmEditUsr: 'Alterar o nome de um utilizador altera-o em todos os seus relatórios. Deseja alterar o nome?',
  csConfirmEditUsrEmail:
    'Alterar o endereço de e-mail de um utilizador altera também o seu nome de utilizador: passa a iniciar sessão com o novo endereço. Deseja alterá-lo?',
  csConfirmEditAccountHolderDetails: 'Deseja atualizar os dados do titular da conta?',
  csConfirmEditAccountHolderTelDetails: 'Deseja atualizar o número de telefone do titular da conta?',
  csConfirmEditAccountHolderEmail: 'Deseja atualizar o endereço de e-mail do titular da conta?',
  csConfirmObservation: 'observação',
  csConfirmDupContactAdd1: 'Morada:',
  csConfirmDupContactTT: 'Nome comercial:',
  csConfirmDupContactName: 'Nome do contacto:',
  csConfirmArchiveTI: 'Em vez disso, deseja arquivar este instrumento de medição?',
  csConfirmDupContact: 'um ou mais contactos com os seguintes dados',
  csConfirmDupContact2: '<p>Ainda assim, deseja adicionar este contacto?</p>',
  csConfirmToggleGrouping:
    'Deseja desativar o agrupamento ({0})? Todos os utilizadores passam então a ver todos os elementos deste tipo da sua empresa.',
  csConfirmLoseiOSData: 'As alterações que não foram enviadas para a nuvem perdem-se. Deseja continuar sem uma cópia?',
}
