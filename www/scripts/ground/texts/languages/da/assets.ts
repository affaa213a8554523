/*
 * Holds the Danish labels, search hints and prompts for choosing assets and adding them to a job
 * or taking them out.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * {0} is a name in RemoveAssetFromJob but a count in FirstAssetsShown: 50 gives "50 af dine
 * objekter er vist". The removal text promises that the asset stays in the user's own list.
 */
export const assets: Texts['assets'] = {
  AssetIsArchived: 'arkiveret',
  AssetIsDeleted: 'slettet',
  AssetIsInTheJob: 'Dette objekt er allerede i jobbet.',
  ChooseTheAssetFirst: 'Vælg det objekt, du vil tilføje til jobbet.',
  RemoveAssetFromJob: "Vil du tage '{0}' ud af dette job? Objektet bliver på din liste over objekter.",
  FirstAssetsShown: '{0} af dine objekter er vist. Søg for at finde de andre.',
  OtherKindOfAsset: 'Anden type',
  NewSiteOfAsset: 'Ny lokalitet',
  NewAreaOfAsset: 'Nyt område',
  NewPositionOfAsset: 'Ny position',
  SearchByNumber: 'Nummer',
  SearchByNumberOrName: 'Nummer eller navn',
  SearchByNameOrDescription: 'Navn eller beskrivelse',
}
