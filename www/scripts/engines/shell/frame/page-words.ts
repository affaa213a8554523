import { gcs_versionDateAndTime } from '#config'
import { translateTags } from '#texts'

/** Writes into a document what it cannot hold itself: the words of the chosen language, the year and the version. */
export function fillPageWords(): void {
  translateTags()
  for (const year of document.querySelectorAll('.year')) year.textContent = String(new Date().getFullYear())
  for (const version of document.querySelectorAll('#versionNo, #versionNoDate'))
    version.textContent = gcs_versionDateAndTime
}
