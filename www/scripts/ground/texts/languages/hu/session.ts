import type { Texts } from '../../dictionary.ts'

export const session: Texts['session'] = {
  AccountNotVerified:
    'Fiókja még nem aktív. Nyissa meg az Önnek küldött e-mailben lévő hivatkozást, majd jelentkezzen be újra.',
  JobsOfAnotherUser:
    'Ön offline van, és az eszközön lévő megbízások tulajdonosa: {0}. Más felhasználóként csak kapcsolattal tud bejelentkezni.',
  JobsNotChangedYet:
    'A kapcsolat megszakadt, mielőtt megbízásai megérkeztek volna, ezért ezen az eszközön még az előző felhasználó megbízásai vannak. Jelentkezzen be újra, amikor online van.',
  UnsentWorkOfLastUser:
    'Ezen az eszközön vannak a felhőbe még el nem küldött módosítások. Felhasználó: {0}. Az elküldésükhöz jelentkezzen be ezzel a felhasználóval. Ha továbblép, a módosítások elvesznek.',
  UnsentWorkKeep: 'Módosítások megtartása',
  UnsentWorkLose: 'Továbblépés nélkülük',
  LogoutKeepsJobs: 'Az ezen az eszközön megnyitott megbízások itt maradnak, és kapcsolat nélkül is megnyithatja őket.',
  LogoutKeepsLastJob: 'A legutóbb megnyitott megbízás ezen az eszközön marad, és kapcsolat nélkül is megnyithatja.',
  LogoutClearsDevice: 'Minden Orvanta-adat eltávolítása erről az eszközről',
  LogoutOffline: 'Ön offline van. Az újbóli bejelentkezéshez kapcsolatra van szükség.',
  LogoutUnsent:
    'Ezen az eszközön néhány módosítás nem jutott el a felhőbe. Az elküldésükhöz jelentkezzen be itt újra, mielőtt valaki más bejelentkezik.',
  LogoutOnly: 'Csak kijelentkezés',
  LogoutAndClear: 'Adatok eltávolítása és kijelentkezés',
  DatabaseNotOpen:
    'Az ezen az eszközön lévő adatok nem nyithatók meg. Először jelentkezzen ki, majd újra be. Ha ez nem segít, távolítsa el az adatokat az eszközről: megbízásai ezután visszatérnek a felhőből.',
  DatabaseLosesUnsent: 'A felhőbe még el nem küldött módosítások végleg elvesznek.',
  DatabaseDeleteAnyway: 'Eltávolítás mindenképp',
  PageNotFound: 'Ez az oldal nem létezik',
  PageNotFoundHint: 'A cím elavult vagy hibás lehet. Jelentkezzen be, hogy eljusson megbízásaihoz.',
}
