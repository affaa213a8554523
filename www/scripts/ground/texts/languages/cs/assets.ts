/*
 * Czech wording for adding assets to a job, taking them out again and searching them, kept as bare
 * strings because the type import vanishes at compile time.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * `{0}` is the asset's name inside Czech quotes in RemoveAssetFromJob but a count in
 * FirstAssetsShown, where the colon keeps the noun right for 1, 3 or 50.
 */
export const assets: Texts['assets'] = {
  AssetIsArchived: 'archivováno',
  AssetIsDeleted: 'smazáno',
  AssetIsInTheJob: 'Toto zařízení už v zakázce je.',
  ChooseTheAssetFirst: 'Vyberte zařízení, které chcete do zakázky přidat.',
  RemoveAssetFromJob: 'Chcete „{0}“ z této zakázky odebrat? V seznamu vašich zařízení zůstane.',
  FirstAssetsShown: 'Zobrazená zařízení: {0}. Ostatní najdete pomocí hledání.',
  OtherKindOfAsset: 'Jiný typ',
  NewSiteOfAsset: 'Nové místo',
  NewAreaOfAsset: 'Nová oblast',
  NewPositionOfAsset: 'Nové umístění',
  SearchByNumber: 'Číslo',
  SearchByNumberOrName: 'Číslo nebo název',
  SearchByNameOrDescription: 'Název nebo popis',
}
