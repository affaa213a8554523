import type { Texts } from '../../dictionary.ts'

export const assets: Texts['assets'] = {
  AssetIsArchived: 'arhivat',
  AssetIsDeleted: 'șters',
  AssetIsInTheJob: 'Acest echipament face deja parte din lucrare.',
  ChooseTheAssetFirst: 'Alegeți echipamentul pe care doriți să îl adăugați la lucrare.',
  RemoveAssetFromJob: 'Doriți să scoateți „{0}” din această lucrare? Rămâne în lista dvs. de echipamente.',
  FirstAssetsShown: 'Echipamente afișate: {0}. Folosiți căutarea pentru a le găsi pe celelalte.',
  OtherKindOfAsset: 'Alt tip',
  NewSiteOfAsset: 'Amplasament nou',
  NewAreaOfAsset: 'Zonă nouă',
  NewPositionOfAsset: 'Poziție nouă',
  SearchByNumber: 'Număr',
  SearchByNumberOrName: 'Număr sau denumire',
  SearchByNameOrDescription: 'Denumire sau descriere',
}
