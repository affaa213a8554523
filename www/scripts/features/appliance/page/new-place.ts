/** A site or a location that the client's lists do not hold yet. */
import { addClientLocation, addClientSite } from '#assets'
import { htmlEscape } from '#base'
import { modalIDs } from '#config'
import { perform } from '#forms'
import { closeEmptyModal, displayAlertMessage, once, openDialog } from '#shell'
import { phrases } from '#texts'
import { controlOf, fieldOf } from './controls.ts'
import { locationOptions, siteOptions } from './lists.ts'
import { saveChoice } from './save.ts'

const chosenSite = (): string => controlOf('siteID')?.value ?? ''

export async function PATaddNewOption(button: Element): Promise<void> {
  const isSite = fieldOf(button) === 'siteID'
  if (!isSite && !chosenSite()) return void displayAlertMessage({ sMessage: phrases.PATEnterSiteIDForLoc })
  await openDialog(modalIDs.PATAddOption, {
    bodyTextSubs: [`${button.id}*newitem`, isSite ? phrases.PATSecAssetSite : phrases.Location],
  })
}

export const addTypedPlace = once(async () => {
  const input = document.querySelector<HTMLInputElement>('.pat-addnewoptioninput')
  const name = input?.value.trim()
  if (!input || !name) return
  const [field, site] = [fieldOf(input), chosenSite()]
  const isSite = field === 'siteID'
  if ((isSite ? siteOptions() : locationOptions(site)).some(({ text }) => text.toLowerCase() === name.toLowerCase()))
    return void displayAlertMessage({ sMessage: isSite ? phrases.PATSiteAlreadyExists : phrases.PATLocAlreadyExists })
  await perform('PATaddNewOption', async () => {
    await saveChoice(
      field,
      await (isSite ? addClientSite(htmlEscape(name)) : addClientLocation(site, htmlEscape(name))),
    )
    await closeEmptyModal()
  })
})
