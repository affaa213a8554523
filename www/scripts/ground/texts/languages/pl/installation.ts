/*
 * Supplies the Polish wording for building up an electrical installation: progress labels while
 * something is added, checked or removed, delete and export actions, and refusals for a supply
 * change. It is plain data typed against the shared dictionary.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The two refusals differ in number, since Polish changes verb and pronoun: one circuit "jest
 * chroniony" and "dla niego", several "są chronione" and "dla nich". Keep both {0} and {1} in
 * each.
 */
export const installation: Texts['installation'] = {
  Adding: 'Dodawanie...',
  AddingCircuit: 'Dodawanie obwodu {0}',
  AddingSupply: 'Dodawanie zasilania {0}',
  CircuitTemplateLinks: 'Powiązania szablonu obwodu',
  CircuitUsesRCDAhead:
    'Nie można zmienić rozdzielnicy zasilającej dla {0}, ponieważ obwód {1} jest chroniony przez RCD w obecnym obwodzie zasilającym. Najpierw wybierz dla niego pustą pozycję zamiast tego RCD.',
  CircuitsUseRCDsAhead:
    'Nie można zmienić rozdzielnicy zasilającej dla {0}, ponieważ obwody {1} są chronione przez RCD w obecnym obwodzie zasilającym. Najpierw wybierz dla nich pustą pozycję zamiast tych RCD.',
  Checking: 'Sprawdzanie...',
  Deleting: 'Usuwanie...',
  ExportChart: 'Eksportuj {0}',
  NothingWasChanged: 'Nie udało się tego wykonać i niczego nie zmieniono. Spróbuj ponownie.',
  SetDefaults: 'Ustaw wartości domyślne',
  DeleteThisBoard: 'Usuń tę rozdzielnicę',
  DeleteThisCircuit: 'Usuń ten obwód',
  DeleteThisString: 'Usuń ten łańcuch',
  DeleteThisRCD: 'Usuń ten RCD',
  OpenTheRCD: 'Otwórz RCD',
  AllKindsOfUnit: 'Wszystkie rodzaje urządzeń',
  AllAreas: 'Wszystkie obszary',
}
