/*
 * German wording for work on boards, circuits, supplies and RCDs: progress notes, delete and
 * export labels, filter choices, and the reasons why a change was refused. Every key of the
 * section is required by its type.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The two RCD refusals are a singular and plural pair with the same placeholders: {0} is the item
 * whose feeding board was to change, {1} the circuit or circuits in the way. With DB2 and 4 the
 * singular names „der Stromkreis 4“; with 4, 5 the plural fits. Keep both placeholders and change
 * both texts together.
 */
export const installation: Texts['installation'] = {
  Adding: 'Wird hinzugefügt ...',
  AddingCircuit: 'Stromkreis {0} wird hinzugefügt',
  AddingSupply: 'Einspeisung {0} wird hinzugefügt',
  CircuitTemplateLinks: 'Verknüpfungen der Stromkreisvorlage',
  CircuitUsesRCDAhead:
    'Der einspeisende Verteiler für {0} kann nicht geändert werden, weil der Stromkreis {1} einen RCD im bisherigen Einspeisestromkreis verwendet. Wählen Sie bei diesem Stromkreis zuerst den leeren Eintrag als RCD.',
  CircuitsUseRCDsAhead:
    'Der einspeisende Verteiler für {0} kann nicht geändert werden, weil die Stromkreise {1} RCDs im bisherigen Einspeisestromkreis verwenden. Wählen Sie bei diesen Stromkreisen zuerst den leeren Eintrag als RCD.',
  Checking: 'Wird geprüft ...',
  Deleting: 'Wird gelöscht ...',
  ExportChart: '{0} exportieren',
  NothingWasChanged: 'Das war nicht möglich, und es wurde nichts geändert. Bitte versuchen Sie es erneut.',
  SetDefaults: 'Vorgabewerte festlegen',
  DeleteThisBoard: 'Diesen Verteiler löschen',
  DeleteThisCircuit: 'Diesen Stromkreis löschen',
  DeleteThisString: 'Diesen String löschen',
  DeleteThisRCD: 'Diesen RCD löschen',
  OpenTheRCD: 'RCD öffnen',
  AllKindsOfUnit: 'Alle Arten von Einheiten',
  AllAreas: 'Alle Bereiche',
}
