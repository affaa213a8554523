/*
 * German wording for assets within a job, checked against the assets section of Texts, so a
 * missing or misspelt key fails type checking.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Keep {0} in any rewording, since it marks where a value belongs: a name inside the quotation
 * marks of RemoveAssetFromJob, a count in FirstAssetsShown. The adjective follows the noun's
 * gender, hence Neuer Standort but Neue Position.
 */
export const assets: Texts['assets'] = {
  AssetIsArchived: 'archiviert',
  AssetIsDeleted: 'gelöscht',
  AssetIsInTheJob: 'Dieses Betriebsmittel ist schon im Auftrag.',
  ChooseTheAssetFirst: 'Wählen Sie das Betriebsmittel, das Sie zum Auftrag hinzufügen möchten.',
  RemoveAssetFromJob:
    'Möchten Sie „{0}“ aus diesem Auftrag entfernen? Das Betriebsmittel bleibt in Ihrer Liste der Betriebsmittel.',
  FirstAssetsShown: '{0} Ihrer Betriebsmittel werden angezeigt. Die übrigen finden Sie über die Suche.',
  OtherKindOfAsset: 'Andere Art',
  NewSiteOfAsset: 'Neuer Standort',
  NewAreaOfAsset: 'Neuer Bereich',
  NewPositionOfAsset: 'Neue Position',
  SearchByNumber: 'Nummer',
  SearchByNumberOrName: 'Nummer oder Name',
  SearchByNameOrDescription: 'Name oder Beschreibung',
}
