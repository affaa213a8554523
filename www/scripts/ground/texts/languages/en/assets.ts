/** The register of assets and the lists of appliances. */
export const assets = {
  AssetIsArchived: 'archived',
  AssetIsDeleted: 'deleted',
  AssetIsInTheJob: 'This asset is in the job already.',
  ChooseTheAssetFirst: 'Choose the asset that you want to add to the job.',
  RemoveAssetFromJob: 'Do you want to take "{0}" out of this job? It stays in your list of assets.',
  FirstAssetsShown: '{0} of your assets are shown. Search to find the others.',
  OtherKindOfAsset: 'Other type',
  NewSiteOfAsset: 'New site',
  NewAreaOfAsset: 'New area',
  NewPositionOfAsset: 'New position',
  SearchByNumber: 'Number',
  SearchByNumberOrName: 'Number or name',
  SearchByNameOrDescription: 'Name or description',
}
