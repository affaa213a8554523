/*
 * Supplies the Danish wording for changing an electrical installation: progress notes, delete and
 * export labels, list filters and two refusals about RCDs. Numbered marks such as {0} stay in the
 * strings as plain text, since nothing here fills them.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The two RCD refusals differ only in grammatical number: one circuit takes "dens RCD", several
 * take "deres RCD". In both, {0} is the item whose supplying board is being changed and {1} names
 * the circuit or circuits standing in the way, so the two must be edited together.
 */
export const installation: Texts['installation'] = {
  Adding: 'Tilføjer...',
  AddingCircuit: 'Tilføjer strømkreds {0}',
  AddingSupply: 'Tilføjer forsyning {0}',
  CircuitTemplateLinks: 'Skabelonens tilknytninger',
  CircuitUsesRCDAhead:
    'Du kan ikke ændre den forsynende tavle for {0}, fordi strømkredsen {1} har en RCD på den nuværende forsynende strømkreds. Vælg først den tomme post som dens RCD.',
  CircuitsUseRCDsAhead:
    "Du kan ikke ændre den forsynende tavle for {0}, fordi strømkredsene {1} har RCD'er på den nuværende forsynende strømkreds. Vælg først den tomme post som deres RCD.",
  Checking: 'Kontrollerer...',
  Deleting: 'Sletter...',
  ExportChart: 'Eksporter {0}',
  NothingWasChanged: 'Dette kunne ikke udføres, og intet blev ændret. Prøv igen.',
  SetDefaults: 'Angiv standardværdier',
  DeleteThisBoard: 'Slet denne tavle',
  DeleteThisCircuit: 'Slet denne strømkreds',
  DeleteThisString: 'Slet denne streng',
  DeleteThisRCD: 'Slet denne RCD',
  OpenTheRCD: "Åbn RCD'en",
  AllKindsOfUnit: 'Alle enhedstyper',
  AllAreas: 'Alle områder',
}
