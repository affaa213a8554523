/*
 * Finnish wording for picking, searching and removing assets, checked against the shared
 * dictionary type.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * {0} is the asset's name in RemoveAssetFromJob but follows a colon in FirstAssetsShown, where any
 * number reads correctly.
 */
export const assets: Texts['assets'] = {
  AssetIsArchived: 'arkistoitu',
  AssetIsDeleted: 'poistettu',
  AssetIsInTheJob: 'Tämä testikohde on jo työssä.',
  ChooseTheAssetFirst: 'Valitse testikohde, jonka haluat lisätä työhön.',
  RemoveAssetFromJob: 'Haluatko poistaa kohteen ”{0}” tästä työstä? Se säilyy testikohteidesi luettelossa.',
  FirstAssetsShown: 'Näytetyt testikohteet: {0}. Muut löydät hakemalla.',
  OtherKindOfAsset: 'Muu tyyppi',
  NewSiteOfAsset: 'Uusi kohde',
  NewAreaOfAsset: 'Uusi alue',
  NewPositionOfAsset: 'Uusi paikka',
  SearchByNumber: 'Numero',
  SearchByNumberOrName: 'Numero tai nimi',
  SearchByNameOrDescription: 'Nimi tai kuvaus',
}
