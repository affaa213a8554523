import { gcs_versionDateAndTime } from '#config'
import { getLocalStore, setStore } from '#store'
import { DisplayLangCode } from '#texts'
import { asks } from '../asks.ts'

/** A new version of the app may bring other standard phrases, and so does another language: each builds the search lists once. */
export function refreshPhraseLists(): void {
  const version = `${gcs_versionDateAndTime} ${DisplayLangCode()}`
  if (getLocalStore('versionIDLocal') === version || !asks.createphraseListForSearch.answered) return
  void asks.createphraseListForSearch()
  setStore('versionIDLocal', version)
}
