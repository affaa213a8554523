/** The records of an import, in the form that the service takes. */
import type { Asset, MasterLocation, MasterSite, Test } from '#records'

/** "A" adds a record, "U" updates a stored one. In an update an empty value leaves the stored one as it is. */
type Change<Fields> = Fields & { actionImport: 'A' | 'U' }

export type Place = Pick<Asset, 'siteID' | 'locationID'>
type Described = Place & Pick<Asset, 'assetID' | 'assetName' | 'assetType'>

export interface Changes {
  site: Change<Pick<MasterSite, 'siteID' | 'siteName'>>[]
  location: Change<Pick<MasterLocation, 'siteID' | 'locationID' | 'locationName'>>[]
  asset: Change<Described & Pick<Asset, 'assetNo' | 'serialNo' | 'companyTestGroupShortName'>>[]
  test: Change<Described & Pick<Test, 'testID' | 'testType' | 'testStatus' | 'resultsJSON' | 'testDate' | 'testTime'>>[]
}
