import type { Texts } from '../../dictionary.ts'

export const assets: Texts['assets'] = {
  AssetIsArchived: 'archivované',
  AssetIsDeleted: 'odstránené',
  AssetIsInTheJob: 'Toto zariadenie už v zákazke je.',
  ChooseTheAssetFirst: 'Vyberte zariadenie, ktoré chcete pridať do zákazky.',
  RemoveAssetFromJob: 'Chcete „{0}“ odobrať z tejto zákazky? Vo vašom zozname zariadení zostane.',
  FirstAssetsShown: 'Zobrazené zariadenia: {0}. Ostatné nájdete pomocou vyhľadávania.',
  OtherKindOfAsset: 'Iný typ',
  NewSiteOfAsset: 'Nové miesto',
  NewAreaOfAsset: 'Nová oblasť',
  NewPositionOfAsset: 'Nová poloha',
  SearchByNumber: 'Číslo',
  SearchByNumberOrName: 'Číslo alebo názov',
  SearchByNameOrDescription: 'Názov alebo popis',
}
