/*
 * Supplies the Dutch wording for picking, searching and removing assets in a job, as a plain table
 * of strings held to the shared dictionary type.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * {0} is the asset in RemoveAssetFromJob, where the quotation marks are already in the text, but a
 * count in FirstAssetsShown: with 50 it reads "Er worden 50 van uw bedrijfsmiddelen getoond".
 */
export const assets: Texts['assets'] = {
  AssetIsArchived: 'gearchiveerd',
  AssetIsDeleted: 'verwijderd',
  AssetIsInTheJob: 'Dit bedrijfsmiddel staat al in de opdracht.',
  ChooseTheAssetFirst: 'Kies het bedrijfsmiddel dat u aan de opdracht wilt toevoegen.',
  RemoveAssetFromJob: 'Wilt u ‘{0}’ uit deze opdracht halen? Het blijft in uw lijst van bedrijfsmiddelen staan.',
  FirstAssetsShown: 'Er worden {0} van uw bedrijfsmiddelen getoond. De andere vindt u via zoeken.',
  OtherKindOfAsset: 'Andere soort',
  NewSiteOfAsset: 'Nieuwe locatie',
  NewAreaOfAsset: 'Nieuw gebied',
  NewPositionOfAsset: 'Nieuwe positie',
  SearchByNumber: 'Nummer',
  SearchByNumberOrName: 'Nummer of naam',
  SearchByNameOrDescription: 'Naam of omschrijving',
}
