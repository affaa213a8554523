/*
 * Supplies the French wording for choosing assets, adding them to a job, removing them from it and
 * searching for them, as plain strings in one constant.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * {0} is the asset in RemoveAssetFromJob but a count in FirstAssetsShown, where the text sends the
 * user to the search for the rest. The removal question promises that the asset stays in the asset
 * list, so it suits only unlinking from the job, not deletion.
 */
export const assets: Texts['assets'] = {
  AssetIsArchived: 'archivé',
  AssetIsDeleted: 'supprimé',
  AssetIsInTheJob: 'Cet équipement est déjà dans le dossier.',
  ChooseTheAssetFirst: "Choisissez l'équipement que vous voulez ajouter au dossier.",
  RemoveAssetFromJob:
    "Voulez-vous retirer «\u00a0{0}\u00a0» de ce dossier\u00a0? L'équipement reste dans votre liste d'équipements.",
  FirstAssetsShown: 'Équipements affichés\u00a0: {0}. Utilisez la recherche pour trouver les autres.',
  OtherKindOfAsset: 'Autre type',
  NewSiteOfAsset: 'Nouveau site',
  NewAreaOfAsset: 'Nouvelle zone',
  NewPositionOfAsset: 'Nouvel emplacement',
  SearchByNumber: 'Numéro',
  SearchByNumberOrName: 'Numéro ou nom',
  SearchByNameOrDescription: 'Nom ou description',
}
