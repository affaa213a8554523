/*
 * Supplies the Dutch wording for working on boards, circuits, supplies and RCDs: progress
 * messages, button labels and the reasons a change is refused.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The two RCD messages are a singular and plural pair, so the caller chooses by the number of
 * circuits in the way. {0} is the board and {1} the circuit, or all of them already joined into
 * one string: '4' suits CircuitUsesRCDAhead, '4, 5' suits CircuitsUseRCDsAhead.
 */
export const installation: Texts['installation'] = {
  Adding: 'Toevoegen...',
  AddingCircuit: 'Groep {0} wordt toegevoegd',
  AddingSupply: 'Voeding {0} wordt toegevoegd',
  CircuitTemplateLinks: 'Koppelingen van het groepsjabloon',
  CircuitUsesRCDAhead:
    'De voedende verdeler van {0} kan niet worden gewijzigd, omdat groep {1} een aardlekschakelaar in de huidige voedende groep gebruikt. Kies bij die groep eerst de lege regel als aardlekschakelaar.',
  CircuitsUseRCDsAhead:
    'De voedende verdeler van {0} kan niet worden gewijzigd, omdat de groepen {1} aardlekschakelaars in de huidige voedende groep gebruiken. Kies bij die groepen eerst de lege regel als aardlekschakelaar.',
  Checking: 'Controleren...',
  Deleting: 'Verwijderen...',
  ExportChart: '{0} exporteren',
  NothingWasChanged: 'Dit is niet gelukt en er is niets gewijzigd. Probeer het opnieuw.',
  SetDefaults: 'Standaardwaarden instellen',
  DeleteThisBoard: 'Deze verdeler verwijderen',
  DeleteThisCircuit: 'Deze groep verwijderen',
  DeleteThisString: 'Deze string verwijderen',
  DeleteThisRCD: 'Deze aardlekschakelaar verwijderen',
  OpenTheRCD: 'De aardlekschakelaar openen',
  AllKindsOfUnit: 'Alle soorten eenheden',
  AllAreas: 'Alle gebieden',
}
