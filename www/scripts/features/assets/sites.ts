/** The sites of the job's client and the locations within them. "ClientLocations" holds them as a tree. */
import { getNextGuid } from '#base'
import { masterLocation, masterSite } from '#records'
import { type ClientSite, getLocalStore, setStore } from '#store'
import { GetPATClientSitesLocations } from '#tables'
import { newRecord } from './statuses.ts'

/** The tree as `GetPATClientSitesLocations` has last built it. */
export const clientSites = (): ClientSite[] => getLocalStore('ClientLocations') ?? []

const ofClient = () => ({
  ...newRecord(),
  companyID: getLocalStore('companyID'),
  clientID: getLocalStore('inspectionClientID'),
})

/** The name is given as it is stored, escaped. Answers the new id once the record and the tree hold it. */
export async function addClientSite(siteName: string): Promise<string> {
  const siteID = getNextGuid()
  await setStore('site', [masterSite({ ...ofClient(), siteID, siteName })])
  await GetPATClientSitesLocations()
  return siteID
}

/** As `addClientSite`. */
export async function addClientLocation(siteID: string, locationName: string): Promise<string> {
  const locationID = getNextGuid()
  await setStore('location', [masterLocation({ ...ofClient(), siteID, locationID, locationName })])
  await GetPATClientSitesLocations()
  return locationID
}
