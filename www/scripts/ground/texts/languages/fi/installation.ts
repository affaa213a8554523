/*
 * Finnish wording for work on boards, circuits, supplies and RCDs: progress, deletion, and
 * refusals to change a feeding board.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Both RCD refusals take the board as {0}. Use CircuitUsesRCDAhead when {1} is one circuit and
 * CircuitsUseRCDsAhead when it is a list, since the Finnish grammar around it changes to the
 * plural.
 */
export const installation: Texts['installation'] = {
  Adding: 'Lisätään...',
  AddingCircuit: 'Lisätään piiri {0}',
  AddingSupply: 'Lisätään syöttö {0}',
  CircuitTemplateLinks: 'Piirimallin linkit',
  CircuitUsesRCDAhead:
    'Keskuksen {0} syöttävää keskusta ei voi vaihtaa, koska piirin {1} RCD on nykyisessä syöttävässä piirissä. Valitse ensin sen RCD:ksi tyhjä vaihtoehto.',
  CircuitsUseRCDsAhead:
    'Keskuksen {0} syöttävää keskusta ei voi vaihtaa, koska näiden piirien RCD:t ovat nykyisessä syöttävässä piirissä: {1}. Valitse ensin niiden RCD:ksi tyhjä vaihtoehto.',
  Checking: 'Tarkistetaan...',
  Deleting: 'Poistetaan...',
  ExportChart: 'Vie {0}',
  NothingWasChanged: 'Tämä ei onnistunut, eikä mitään muutettu. Yritä uudelleen.',
  SetDefaults: 'Aseta oletusarvot',
  DeleteThisBoard: 'Poista tämä keskus',
  DeleteThisCircuit: 'Poista tämä piiri',
  DeleteThisString: 'Poista tämä ketju',
  DeleteThisRCD: 'Poista tämä RCD',
  OpenTheRCD: 'Avaa RCD',
  AllKindsOfUnit: 'Kaikki yksikkötyypit',
  AllAreas: 'Kaikki alueet',
}
