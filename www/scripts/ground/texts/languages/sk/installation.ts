import type { Texts } from '../../dictionary.ts'

export const installation: Texts['installation'] = {
  Adding: 'Pridáva sa...',
  AddingCircuit: 'Pridáva sa obvod {0}',
  AddingSupply: 'Pridáva sa prívod {0}',
  CircuitTemplateLinks: 'Prepojenia šablóny obvodu',
  CircuitUsesRCDAhead:
    'Napájací rozvádzač pre {0} nie je možné zmeniť, pretože obvod {1} má RCD v súčasnom napájacom obvode. Najprv mu ako RCD vyberte prázdnu položku.',
  CircuitsUseRCDsAhead:
    'Napájací rozvádzač pre {0} nie je možné zmeniť, pretože obvody {1} majú RCD v súčasnom napájacom obvode. Najprv im ako RCD vyberte prázdnu položku.',
  Checking: 'Kontroluje sa...',
  Deleting: 'Odstraňuje sa...',
  ExportChart: 'Exportovať: {0}',
  NothingWasChanged: 'Toto sa nepodarilo a nič sa nezmenilo. Skúste to znova.',
  SetDefaults: 'Nastaviť predvolené hodnoty',
  DeleteThisBoard: 'Odstrániť tento rozvádzač',
  DeleteThisCircuit: 'Odstrániť tento obvod',
  DeleteThisString: 'Odstrániť tento reťazec',
  DeleteThisRCD: 'Odstrániť tento RCD',
  OpenTheRCD: 'Otvoriť RCD',
  AllKindsOfUnit: 'Všetky druhy jednotiek',
  AllAreas: 'Všetky oblasti',
}
