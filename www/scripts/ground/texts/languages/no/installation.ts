/*
 * Holds the Norwegian labels, progress words and refusals for work on boards, circuits, supplies
 * and RCDs. Numbered slots such as {0} stay in the strings as plain characters, to be filled with
 * names when a message is shown.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The two refusals about RCDs differ in number: one is worded for a single circuit in {1}, the
 * other for several, and {0} is what the supplying board feeds in both. The delete labels are
 * written out whole because the Norwegian ending changes with the noun, as in 'tavlen' and
 * 'RCD-en'.
 */
export const installation: Texts['installation'] = {
  Adding: 'Legger til...',
  AddingCircuit: 'Legger til kurs {0}',
  AddingSupply: 'Legger til forsyning {0}',
  CircuitTemplateLinks: 'Kursmalkoblinger',
  CircuitUsesRCDAhead:
    'Du kan ikke endre den forsynende tavlen for {0}, fordi kursen {1} har en RCD på den nåværende forsyningskursen. Velg først den tomme oppføringen som RCD for kursen.',
  CircuitsUseRCDsAhead:
    'Du kan ikke endre den forsynende tavlen for {0}, fordi kursene {1} har RCD-er på den nåværende forsyningskursen. Velg først den tomme oppføringen som RCD for kursene.',
  Checking: 'Kontrollerer...',
  Deleting: 'Sletter...',
  ExportChart: 'Eksporter {0}',
  NothingWasChanged: 'Dette kunne ikke gjøres, og ingenting ble endret. Prøv igjen.',
  SetDefaults: 'Angi standardverdier',
  DeleteThisBoard: 'Slett denne tavlen',
  DeleteThisCircuit: 'Slett denne kursen',
  DeleteThisString: 'Slett denne strengen',
  DeleteThisRCD: 'Slett denne RCD-en',
  OpenTheRCD: 'Åpne RCD-en',
  AllKindsOfUnit: 'Alle enhetstyper',
  AllAreas: 'Alle områder',
}
