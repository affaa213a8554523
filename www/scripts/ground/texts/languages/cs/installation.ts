/*
 * Czech wording for work on boards, circuits, supplies and RCDs: progress notes, delete labels,
 * filters and refusals.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The refusal to change a supply board comes in two forms because Czech inflects noun, verb and
 * pronoun: one circuit in `{1}` takes "obvod … má", several take "obvody … mají". In both, `{0}`
 * is what the board feeds, and the RCD must be set to the blank entry before the change.
 */
export const installation: Texts['installation'] = {
  Adding: 'Přidávání...',
  AddingCircuit: 'Přidávání obvodu {0}',
  AddingSupply: 'Přidávání přívodu {0}',
  CircuitTemplateLinks: 'Vazby šablony obvodu',
  CircuitUsesRCDAhead:
    'Napájecí rozváděč pro {0} nelze změnit, protože obvod {1} má RCD na současném napájecím obvodu. Nejprve u něj jako RCD vyberte prázdnou položku.',
  CircuitsUseRCDsAhead:
    'Napájecí rozváděč pro {0} nelze změnit, protože obvody {1} mají RCD na současném napájecím obvodu. Nejprve u nich jako RCD vyberte prázdnou položku.',
  Checking: 'Kontrola...',
  Deleting: 'Mazání...',
  ExportChart: 'Exportovat {0}',
  NothingWasChanged: 'To se nepodařilo provést a nic se nezměnilo. Zkuste to prosím znovu.',
  SetDefaults: 'Nastavit výchozí hodnoty',
  DeleteThisBoard: 'Smazat tento rozváděč',
  DeleteThisCircuit: 'Smazat tento obvod',
  DeleteThisString: 'Smazat tento řetězec',
  DeleteThisRCD: 'Smazat tento RCD',
  OpenTheRCD: 'Otevřít RCD',
  AllKindsOfUnit: 'Všechny druhy jednotek',
  AllAreas: 'Všechny oblasti',
}
