/*
 * Holds the Hungarian wording for picking, searching and removing assets in a job. The object is
 * checked against the assets section of the shared Texts type, and the type-only import leaves
 * nothing to load at run time.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Numbered marks such as {0} are places for values, so a rewording must keep them. In
 * RemoveAssetFromJob the mark sits inside quotes as the job's name, and in FirstAssetsShown it is
 * the number of assets on show. The removal text also promises that the asset stays in the asset
 * list, so it suits taking an asset out of a job, not deleting it.
 */
export const assets: Texts['assets'] = {
  AssetIsArchived: 'archiválva',
  AssetIsDeleted: 'törölve',
  AssetIsInTheJob: 'Ez a készülék már szerepel a megbízásban.',
  ChooseTheAssetFirst: 'Válassza ki a megbízáshoz hozzáadandó készüléket.',
  RemoveAssetFromJob: 'Szeretné kivenni ebből a megbízásból: „{0}”? A készülékek listájában megmarad.',
  FirstAssetsShown: 'Megjelenített készülékek: {0}. A többit kereséssel találja meg.',
  OtherKindOfAsset: 'Egyéb típus',
  NewSiteOfAsset: 'Új helyszín',
  NewAreaOfAsset: 'Új terület',
  NewPositionOfAsset: 'Új elhelyezés',
  SearchByNumber: 'Szám',
  SearchByNumberOrName: 'Szám vagy név',
  SearchByNameOrDescription: 'Név vagy leírás',
}
