/*
 * Supplies the Portuguese wording for administering users, roles, groups and account settings,
 * mostly refusals and prompts for a missing name.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * In AddUserToSelectedCompany, {0} is the selected company; the text explains that searching again
 * clears the selection, which is how a new company can be created instead.
 */
export const admin: Texts['admin'] = {
  PageNeedsAnotherRole: 'A sua função não inclui esta página. O gestor da sua conta pode atribuir-lhe outra função.',
  ServiceRefused:
    'A nuvem não aceitou isto. Atualize a página e tente novamente. Se a sua função tiver mudado, inicie sessão novamente.',
  NameNotAdded: 'Este nome não foi adicionado. É possível que já esteja a ser utilizado.',
  AddUserToSelectedCompany:
    'Deseja adicionar este utilizador à empresa selecionada ({0})? Para criar uma nova, pesquise primeiro outra vez: assim nenhuma fica selecionada.',
  EnterRoleName: 'Introduza um nome para a função.',
  EnterGroupName: 'Introduza um nome para o grupo.',
  MaxZsScaleNotUpdated: 'Escala da Zs máxima não atualizada',
  StrictSignNotUpdated: 'Assinatura estrita não atualizada',
}
