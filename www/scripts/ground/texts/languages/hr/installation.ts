/*
 * Supplies the Croatian wording for adding, checking, deleting and exporting parts of an
 * installation, and for refusing a change of feeding board. It is a single constant without logic.
 * The type-only import disappears at run time, so it serves just to check the object.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * CircuitUsesRCDAhead and CircuitsUseRCDsAhead are the singular and plural of one refusal, so edit
 * them together. In both, {0} is what would get another feeding board and {1} the circuit or
 * circuits whose RCD sits in the present feed. The way out they give is to pick the blank RCD
 * entry first.
 */
export const installation: Texts['installation'] = {
  Adding: 'Dodavanje...',
  AddingCircuit: 'Dodaje se strujni krug {0}',
  AddingSupply: 'Dodaje se napajanje {0}',
  CircuitTemplateLinks: 'Veze predloška strujnog kruga',
  CircuitUsesRCDAhead:
    'Napojni razdjelnik za {0} ne može se promijeniti jer strujni krug {1} ima RCD u sadašnjem napojnom strujnom krugu. Najprije kao njegov RCD odaberite prazan unos.',
  CircuitsUseRCDsAhead:
    'Napojni razdjelnik za {0} ne može se promijeniti jer strujni krugovi {1} imaju RCD-ove u sadašnjem napojnom strujnom krugu. Najprije kao njihov RCD odaberite prazan unos.',
  Checking: 'Provjera...',
  Deleting: 'Brisanje...',
  ExportChart: 'Izvezi {0}',
  NothingWasChanged: 'To nije uspjelo i ništa nije promijenjeno. Pokušajte ponovno.',
  SetDefaults: 'Postavi zadane vrijednosti',
  DeleteThisBoard: 'Izbriši ovaj razdjelnik',
  DeleteThisCircuit: 'Izbriši ovaj strujni krug',
  DeleteThisString: 'Izbriši ovaj niz',
  DeleteThisRCD: 'Izbriši ovaj RCD',
  OpenTheRCD: 'Otvori RCD',
  AllKindsOfUnit: 'Sve vrste jedinica',
  AllAreas: 'Sva područja',
}
