/*
 * Romanian wording for working on boards, circuits, supplies and RCDs: progress messages, delete
 * labels, filter choices and refusals. The import is type-only and vanishes at run time, leaving a
 * module that just exports one object of strings.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The two refusals about the upstream board are a singular and a plural form: `{0}` is the board
 * in both, while `{1}` is one circuit in `CircuitUsesRCDAhead` and several in
 * `CircuitsUseRCDsAhead`. Both give the way out too, which is to choose the empty record as the
 * RCD first.
 */
export const installation: Texts['installation'] = {
  Adding: 'Se adaugă...',
  AddingCircuit: 'Se adaugă circuitul {0}',
  AddingSupply: 'Se adaugă alimentarea {0}',
  CircuitTemplateLinks: 'Legăturile șablonului de circuit',
  CircuitUsesRCDAhead:
    'Nu puteți schimba tabloul din amonte pentru {0}, deoarece circuitul {1} are un DDR pe circuitul de alimentare actual. Alegeți mai întâi înregistrarea goală ca DDR al lui.',
  CircuitsUseRCDsAhead:
    'Nu puteți schimba tabloul din amonte pentru {0}, deoarece circuitele {1} au DDR-uri pe circuitul de alimentare actual. Alegeți mai întâi înregistrarea goală ca DDR al lor.',
  Checking: 'Se verifică...',
  Deleting: 'Se șterge...',
  ExportChart: 'Exportă {0}',
  NothingWasChanged: 'Acest lucru nu a putut fi făcut și nu s-a modificat nimic. Încercați din nou.',
  SetDefaults: 'Setează valorile implicite',
  DeleteThisBoard: 'Șterge acest tablou',
  DeleteThisCircuit: 'Șterge acest circuit',
  DeleteThisString: 'Șterge acest șir',
  DeleteThisRCD: 'Șterge acest DDR',
  OpenTheRCD: 'Deschide DDR-ul',
  AllKindsOfUnit: 'Toate tipurile de unități',
  AllAreas: 'Toate zonele',
}
