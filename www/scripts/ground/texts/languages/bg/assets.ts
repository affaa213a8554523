import type { Texts } from '../../dictionary.ts'

export const assets: Texts['assets'] = {
  AssetIsArchived: 'архивирано',
  AssetIsDeleted: 'изтрито',
  AssetIsInTheJob: 'Това съоръжение вече е в поръчката.',
  ChooseTheAssetFirst: 'Изберете съоръжението, което искате да добавите към поръчката.',
  RemoveAssetFromJob: 'Искате ли да извадите „{0}“ от тази поръчка? То остава в списъка Ви на съоръженията.',
  FirstAssetsShown: 'Показани Ваши съоръжения: {0}. Търсете, за да намерите останалите.',
  OtherKindOfAsset: 'Друг вид',
  NewSiteOfAsset: 'Нов обект',
  NewAreaOfAsset: 'Нова област',
  NewPositionOfAsset: 'Ново местоположение',
  SearchByNumber: 'Номер',
  SearchByNumberOrName: 'Номер или име',
  SearchByNameOrDescription: 'Име или описание',
}
