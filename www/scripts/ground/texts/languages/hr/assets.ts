import type { Texts } from '../../dictionary.ts'

export const assets: Texts['assets'] = {
  AssetIsArchived: 'arhivirano',
  AssetIsDeleted: 'izbrisano',
  AssetIsInTheJob: 'Ova je oprema već u nalogu.',
  ChooseTheAssetFirst: 'Odaberite opremu koju želite dodati u nalog.',
  RemoveAssetFromJob: 'Želite li ukloniti „{0}” iz ovog naloga? Oprema ostaje na vašem popisu opreme.',
  FirstAssetsShown: 'Prikazani unosi vaše opreme: {0}. Ostale možete pronaći pretraživanjem.',
  OtherKindOfAsset: 'Druga vrsta',
  NewSiteOfAsset: 'Nova lokacija',
  NewAreaOfAsset: 'Novo područje',
  NewPositionOfAsset: 'Novi položaj',
  SearchByNumber: 'Broj',
  SearchByNumberOrName: 'Broj ili naziv',
  SearchByNameOrDescription: 'Naziv ili opis',
}
