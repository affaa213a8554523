/*
 * Polish wording for picking equipment for a job, searching for it and removing it from the job.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * FirstAssetsShown puts the count after a colon, because Polish nouns change with the number: 1
 * urządzenie, 2 urządzenia, 5 urządzeń.
 */
export const assets: Texts['assets'] = {
  AssetIsArchived: 'w archiwum',
  AssetIsDeleted: 'usunięte',
  AssetIsInTheJob: 'To urządzenie jest już w zleceniu.',
  ChooseTheAssetFirst: 'Wybierz urządzenie, które chcesz dodać do zlecenia.',
  RemoveAssetFromJob: 'Czy chcesz wyjąć „{0}” z tego zlecenia? Pozostanie na Twojej liście urządzeń.',
  FirstAssetsShown: 'Liczba pokazanych urządzeń: {0}. Pozostałe znajdziesz przez wyszukiwanie.',
  OtherKindOfAsset: 'Inny typ',
  NewSiteOfAsset: 'Nowa lokalizacja',
  NewAreaOfAsset: 'Nowy obszar',
  NewPositionOfAsset: 'Nowe położenie',
  SearchByNumber: 'Numer',
  SearchByNumberOrName: 'Numer lub nazwa',
  SearchByNameOrDescription: 'Nazwa lub opis',
}
