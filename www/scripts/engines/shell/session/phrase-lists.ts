import { gcs_versionDateAndTime } from '#config'
import { getLocalStore, setStore } from '#store'
import { asks } from '../asks.ts'

/** A new version of the app may bring other standard phrases, so the search lists are built once for each version. */
export function refreshPhraseLists(): void {
  const version = gcs_versionDateAndTime
  if (getLocalStore('versionIDLocal') === version || !asks.createphraseListForSearch.answered) return
  void asks.createphraseListForSearch()
  setStore('versionIDLocal', version)
}
