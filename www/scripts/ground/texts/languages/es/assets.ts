/*
 * Provides the Spanish labels and messages for choosing, searching and removing the equipment of a
 * job, as a constant object checked against the assets part of Texts.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The two states are lower-case masculine words that agree with 'equipo', the word used for an
 * asset throughout, so a different noun may need other endings. RemoveAssetFromJob puts {0} in
 * single quotes, hence the double-quoted string, and says that removal from the job leaves the
 * asset in the user's list.
 */
export const assets: Texts['assets'] = {
  AssetIsArchived: 'archivado',
  AssetIsDeleted: 'eliminado',
  AssetIsInTheJob: 'Este equipo ya está en el trabajo.',
  ChooseTheAssetFirst: 'Elija el equipo que quiere añadir al trabajo.',
  RemoveAssetFromJob: "¿Quiere quitar '{0}' de este trabajo? Seguirá en su lista de equipos.",
  FirstAssetsShown: 'Se muestran {0} de sus equipos. Utilice la búsqueda para encontrar los demás.',
  OtherKindOfAsset: 'Otro tipo',
  NewSiteOfAsset: 'Nuevo emplazamiento',
  NewAreaOfAsset: 'Nueva área',
  NewPositionOfAsset: 'Nueva ubicación',
  SearchByNumber: 'Número',
  SearchByNumberOrName: 'Número o nombre',
  SearchByNameOrDescription: 'Nombre o descripción',
}
