/*
 * Holds the Italian wording for choosing equipment, adding it to a job, taking it out again and
 * searching for it.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The two states are feminine to agree with "apparecchiatura". In FirstAssetsShown the count
 * follows a colon, so 1 gives "Apparecchiature mostrate: 1." and no separate singular form is
 * needed. RemoveAssetFromJob promises that the item stays in the user's own list.
 */
export const assets: Texts['assets'] = {
  AssetIsArchived: 'archiviata',
  AssetIsDeleted: 'eliminata',
  AssetIsInTheJob: 'Questa apparecchiatura è già nel lavoro.',
  ChooseTheAssetFirst: "Scegli l'apparecchiatura che vuoi aggiungere al lavoro.",
  RemoveAssetFromJob: 'Vuoi togliere “{0}” da questo lavoro? Resta nel tuo elenco di apparecchiature.',
  FirstAssetsShown: 'Apparecchiature mostrate: {0}. Usa la ricerca per trovare le altre.',
  OtherKindOfAsset: 'Altro tipo',
  NewSiteOfAsset: 'Nuovo sito',
  NewAreaOfAsset: 'Nuova area',
  NewPositionOfAsset: 'Nuova posizione',
  SearchByNumber: 'Numero',
  SearchByNumberOrName: 'Numero o nome',
  SearchByNameOrDescription: 'Nome o descrizione',
}
