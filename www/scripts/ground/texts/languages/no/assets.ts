import type { Texts } from '../../dictionary.ts'

export const assets: Texts['assets'] = {
  AssetIsArchived: 'arkivert',
  AssetIsDeleted: 'slettet',
  AssetIsInTheJob: 'Dette objektet er allerede i jobben.',
  ChooseTheAssetFirst: 'Velg objektet du vil legge til i jobben.',
  RemoveAssetFromJob: 'Vil du ta «{0}» ut av denne jobben? Det blir værende i objektlisten din.',
  FirstAssetsShown: 'Objekter som vises: {0}. Søk for å finne de andre.',
  OtherKindOfAsset: 'Annen type',
  NewSiteOfAsset: 'Nytt sted',
  NewAreaOfAsset: 'Nytt område',
  NewPositionOfAsset: 'Ny posisjon',
  SearchByNumber: 'Nummer',
  SearchByNumberOrName: 'Nummer eller navn',
  SearchByNameOrDescription: 'Navn eller beskrivelse',
}
