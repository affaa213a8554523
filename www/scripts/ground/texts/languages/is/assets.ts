import type { Texts } from '../../dictionary.ts'

export const assets: Texts['assets'] = {
  AssetIsArchived: 'í geymslu',
  AssetIsDeleted: 'eytt',
  AssetIsInTheJob: 'Þessi búnaður er þegar í verkinu.',
  ChooseTheAssetFirst: 'Veldu búnaðinn sem þú vilt bæta við verkið.',
  RemoveAssetFromJob: 'Viltu taka „{0}“ út úr þessu verki? Búnaðurinn verður áfram á búnaðarlistanum þínum.',
  FirstAssetsShown: 'Fjöldi búnaðar þíns sem sést: {0}. Leitaðu til að finna hinn.',
  OtherKindOfAsset: 'Önnur tegund',
  NewSiteOfAsset: 'Nýr staður',
  NewAreaOfAsset: 'Nýtt svæði',
  NewPositionOfAsset: 'Ný staðsetning',
  SearchByNumber: 'Númer',
  SearchByNumberOrName: 'Númer eða heiti',
  SearchByNameOrDescription: 'Heiti eða lýsing',
}
