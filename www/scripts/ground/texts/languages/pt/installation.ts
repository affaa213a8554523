/*
 * Provides the Portuguese wording for editing boards, circuits, supplies and RCDs: progress
 * messages, delete labels, filter choices and the refusals shown when a change is blocked.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The two refusals about RCDs differ in number: one circuit in {1}, or several. In both, {0} is
 * what is being fed, so with "Q2" and "5" the first says that the board feeding Q2 cannot change
 * because circuit 5 has an RCD on the present supply path. NothingWasChanged promises that the
 * data is untouched, so it suits only failures that leave nothing half done.
 */
export const installation: Texts['installation'] = {
  Adding: 'A adicionar...',
  AddingCircuit: 'A adicionar o circuito {0}',
  AddingSupply: 'A adicionar a alimentação {0}',
  CircuitTemplateLinks: 'Utilização do modelo de circuito',
  CircuitUsesRCDAhead:
    'Não pode alterar o quadro que alimenta {0}, porque o circuito {1} tem um diferencial no circuito de alimentação atual. Escolha primeiro a opção vazia como diferencial desse circuito.',
  CircuitsUseRCDsAhead:
    'Não pode alterar o quadro que alimenta {0}, porque os circuitos {1} têm diferenciais no circuito de alimentação atual. Escolha primeiro a opção vazia como diferencial desses circuitos.',
  Checking: 'A verificar...',
  Deleting: 'A eliminar...',
  ExportChart: 'Exportar {0}',
  NothingWasChanged: 'Isto não foi possível e nada foi alterado. Tente novamente.',
  SetDefaults: 'Definir valores predefinidos',
  DeleteThisBoard: 'Eliminar este quadro',
  DeleteThisCircuit: 'Eliminar este circuito',
  DeleteThisString: 'Eliminar esta string',
  DeleteThisRCD: 'Eliminar este diferencial',
  OpenTheRCD: 'Abrir o diferencial',
  AllKindsOfUnit: 'Todos os tipos de unidade',
  AllAreas: 'Todas as áreas',
}
