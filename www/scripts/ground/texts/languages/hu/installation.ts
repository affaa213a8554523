/*
 * Carries the Hungarian wording for work on boards, circuits, supplies, strings and RCDs: progress
 * notes, delete and open labels, filter choices, and the reasons given when a change is refused.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The two refusals about RCDs ahead differ by number: CircuitUsesRCDAhead speaks of one circuit,
 * CircuitsUseRCDsAhead of several. In both, {0} is the board whose feeding board cannot change and
 * {1} the circuit or circuits standing in the way. With "DB2" and "5", the first says that DB2
 * must keep its feeding board because circuit 5 uses an RCD in the present feeding circuit, and
 * that choosing the blank RCD entry for it comes first. NothingWasChanged states that nothing was
 * altered, so it fits only a failure that left the data as it was.
 */
export const installation: Texts['installation'] = {
  Adding: 'Hozzáadás...',
  AddingCircuit: 'Áramkör hozzáadása: {0}',
  AddingSupply: 'Betáplálás hozzáadása: {0}',
  CircuitTemplateLinks: 'Áramkörsablon kapcsolatai',
  CircuitUsesRCDAhead:
    'Nem módosítható a tápláló elosztó ennél: {0}, mert a következő áramkör RCD-je a jelenlegi tápláló áramkörben van: {1}. Előbb válassza ennek az áramkörnek az RCD-jeként az üres bejegyzést.',
  CircuitsUseRCDsAhead:
    'Nem módosítható a tápláló elosztó ennél: {0}, mert a következő áramkörök RCD-i a jelenlegi tápláló áramkörben vannak: {1}. Előbb válassza ezeknek az áramköröknek az RCD-jeként az üres bejegyzést.',
  Checking: 'Ellenőrzés...',
  Deleting: 'Törlés...',
  ExportChart: 'Exportálás: {0}',
  NothingWasChanged: 'Ezt nem sikerült végrehajtani, és semmi sem változott. Próbálja újra.',
  SetDefaults: 'Alapértelmezések beállítása',
  DeleteThisBoard: 'Ennek az elosztónak a törlése',
  DeleteThisCircuit: 'Ennek az áramkörnek a törlése',
  DeleteThisString: 'Ennek a stringnek a törlése',
  DeleteThisRCD: 'Ennek az RCD-nek a törlése',
  OpenTheRCD: 'RCD megnyitása',
  AllKindsOfUnit: 'Minden egységfajta',
  AllAreas: 'Minden terület',
}
