import type { Texts } from '../../dictionary.ts'

export const installation: Texts['installation'] = {
  Adding: 'Añadiendo...',
  AddingCircuit: 'Añadiendo el circuito {0}',
  AddingSupply: 'Añadiendo el suministro {0}',
  CircuitTemplateLinks: 'Vínculos de la plantilla de circuito',
  CircuitUsesRCDAhead:
    'No puede cambiar el cuadro que alimenta a {0}, porque el circuito {1} está protegido por un diferencial del circuito de alimentación actual. Elija primero la opción vacía como diferencial de ese circuito.',
  CircuitsUseRCDsAhead:
    'No puede cambiar el cuadro que alimenta a {0}, porque los circuitos {1} están protegidos por diferenciales del circuito de alimentación actual. Elija primero la opción vacía como diferencial de esos circuitos.',
  Checking: 'Comprobando...',
  Deleting: 'Eliminando...',
  ExportChart: 'Exportar {0}',
  NothingWasChanged: 'No se ha podido hacer, y no se ha cambiado nada. Vuelva a intentarlo.',
  SetDefaults: 'Fijar valores predeterminados',
  DeleteThisBoard: 'Eliminar este cuadro',
  DeleteThisCircuit: 'Eliminar este circuito',
  DeleteThisString: 'Eliminar esta cadena',
  DeleteThisRCD: 'Eliminar este diferencial',
  OpenTheRCD: 'Abrir el diferencial',
  AllKindsOfUnit: 'Todos los tipos de unidad',
  AllAreas: 'Todas las áreas',
}
