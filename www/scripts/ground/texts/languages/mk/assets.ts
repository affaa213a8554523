import type { Texts } from '../../dictionary.ts'

export const assets: Texts['assets'] = {
  AssetIsArchived: 'архивирана',
  AssetIsDeleted: 'избришана',
  AssetIsInTheJob: 'Оваа опрема веќе е во налогот.',
  ChooseTheAssetFirst: 'Изберете ја опремата што сакате да ја додадете во налогот.',
  RemoveAssetFromJob: 'Дали сакате да ја извадите „{0}“ од овој налог? Таа останува во вашиот список на опрема.',
  FirstAssetsShown: 'Прикажана опрема: {0}. Пребарајте за да ја најдете останатата.',
  OtherKindOfAsset: 'Друг вид',
  NewSiteOfAsset: 'Нов објект',
  NewAreaOfAsset: 'Ново подрачје',
  NewPositionOfAsset: 'Ново место',
  SearchByNumber: 'Број',
  SearchByNumberOrName: 'Број или име',
  SearchByNameOrDescription: 'Име или опис',
}
