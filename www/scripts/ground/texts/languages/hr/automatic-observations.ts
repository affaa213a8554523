import type { Texts } from '../../dictionary.ts'

export const automaticObservations: Texts['automaticObservations'] = {
  csR1: 'r1 (fazni)',
  csRn: 'rn (neutralni)',
  csR2: 'r2 (zaštitni vodič)',
  csWRZs: 'Izmjereni Zs veći je od najveće dopuštene vrijednosti: razdjelnik {0}, strujni krug {1}',
  csWRFuseRating: 'Nazivna struja osigurača glavne sklopke veća je od nazivne struje napajanja',
  csWRAOCcircuit: 'Prekinut je vodič prstenastog krajnjeg strujnog kruga, {0}: razdjelnik {1}, strujni krug {2}',
  csWRHalfTrip: 'RCD {0} nije zadovoljio na ispitivanju pri polovici nazivne diferencijalne struje prorade',
  csWRTrip: 'RCD {0} prekoračio je najveće dopušteno vrijeme prorade pri nazivnoj diferencijalnoj struji prorade',
  csWR5Trip:
    'RCD {0} prekoračio je najveće dopušteno vrijeme prorade pri peterostrukoj nazivnoj diferencijalnoj struji prorade',
  csWRCondCkEarth: 'Neprekinutost zemljovoda nije potvrđena',
  csWRCondCkMEB: 'Neprekinutost vodiča glavnog izjednačenja potencijala nije potvrđena',
  csWRBondingCkWater: 'Nema glavnog izjednačenja potencijala na vodovodnoj instalaciji',
  csWRBondingCkOil: 'Nema glavnog izjednačenja potencijala na instalaciji loživog ulja',
  csWRBondingCkLightning: 'Nema glavnog izjednačenja potencijala na sustavu zaštite od munje',
  csWRBondingCkGas: 'Nema glavnog izjednačenja potencijala na plinskoj instalaciji',
  csWRBondingCkSteel: 'Nema glavnog izjednačenja potencijala na čeličnoj konstrukciji',
  csWRBondingCkOther: 'Nema glavnog izjednačenja potencijala na drugim instalacijama',
  csWRInstallationPhaseSequenceFail: 'Redoslijed faza na početku instalacije nije potvrđen',
  csWRBoardPhaseSequenceFail: 'Redoslijed faza na razdjelniku nije potvrđen',
  csWRInstallationPolarityFail: 'Polaritet napajanja na početku instalacije nije potvrđen',
  csWRBoardPolarityFail: 'Polaritet napajanja na razdjelniku nije potvrđen',
  csWRCircuitPolarityFail: 'Polaritet strujnog kruga nije potvrđen',
}
