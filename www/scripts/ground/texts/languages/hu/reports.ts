import type { Texts } from '../../dictionary.ts'

export const reports: Texts['reports'] = {
  ShowOptions: 'Beállítások megjelenítése',
  JobHasNoReport: 'Az ilyen típusú megbízáshoz nincs jegyzőkönyv.',
  ReportNotSent:
    'A jegyzőkönyv nem készült el, mert néhány módosítása nem jutott el a felhőbe. Ezen az eszközön biztonságban vannak. Ellenőrizze a kapcsolatot, majd próbálja újra.',
  OpenJobBeforeReport:
    'Ezen az eszközön e megbízásnak olyan módosításai vannak, amelyek még nem jutottak el a felhőbe. Az elküldésükhöz nyissa meg a megbízást, majd onnan nézze meg a jegyzőkönyv előnézetét.',
  NoBoardToPrint:
    'Nincs nyomtatható elosztó. Egy elosztó akkor kerül nyomtatásra, ha a „Honnan kap betáplálást” adatai ki vannak töltve.',
  NoSupplyToPrint: 'Nincs nyomtatható betáplálás. Vegyen fel egyet a „Betáplálás és földelés” oldalon.',
  NoPDFInPage:
    'Ez a böngésző nem tud PDF-et az oldalon belül megjeleníteni. Töltse le a jegyzőkönyvet az oldal tetején lévő „Jegyzőkönyvek” gombbal.',
  RightClickOnPDF: 'Mentéshez vagy nyomtatáshoz kattintson jobb gombbal a PDF-re',
  ReportIncomplete: 'Ez a jegyzőkönyv hiányos. Ne adja ki: zárja be ezt az üzenetet, és készítse el újra.',
  ViewIncompleteReport: 'Hiányos jegyzőkönyv megtekintése',
  PrintTestGroups: 'Vizsgálatcsoportok listájának előnézete',
  PrintFromDevice: 'Nyomtatás erről az eszközről',
  PrintFromDeviceHint: 'Kapcsolat nélkül is működik: egyszerű tanúsítvány, kézi aláírásra.',
  MadeOnDevice: 'Készült: {0}, a felülvizsgáló eszközén lévő adatokból.',
  CertificateItem: 'Tétel',
  NoCertificate: 'Nincs megjeleníthető tanúsítvány',
  OpenJobForCertificate:
    'Nyissa meg a megbízást, lépjen a „Jegyzőkönyv előnézete” oldalra, és válassza a „Nyomtatás erről az eszközről” gombot.',
  JobNotWholeOnDevice:
    'Ezen az eszközön a megbízást nem lehetett teljesen beolvasni. Nyissa meg online, majd próbálja újra.',
}
