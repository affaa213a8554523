/** The company's own contact, with the address and logos of its reports. It is a record like any other. */
import { byId, raw, setMarkup } from '#base'
import { blockID, synchTypeName } from '#config'
import { companyContact } from '#contacts'
import { fillBlockData, fillSinglePlaceHolder } from '#screens'
import { setStore } from '#store'
import { synchinspection } from '#sync'
import { answerTo, ownCompany } from '../service.ts'

const block = blockID.iCompanyProfileDetails

const onDevice = async (): Promise<string | undefined> =>
  (await companyContact().catch(() => undefined))?.personID || undefined

const sync = (why: string): Promise<boolean> => synchinspection(synchTypeName.csSimpleSynchCall, why)

/** Another device may have had the record made: only a company that still lacks it after a sync gets one. */
async function checkPrivateCompanyBeforePageLoadCompAdmin(): Promise<string | undefined> {
  if (!(await onDevice()) && (await sync('Sync before creating private company record')) && !(await onDevice())) {
    const made = await answerTo('CreateCompanyPrivatePersonRecord', { companyID: ownCompany() })
    if (made) await sync('Sync before checking for private company record')
  }
  return onDevice()
}

/** False: the record is not on the device, and its place says so. */
export async function fillCompanyProfile(): Promise<boolean> {
  const [personID, place] = [await checkPrivateCompanyBeforePageLoadCompAdmin(), byId(`JsPlaceHolder${block}`)]
  if (!personID || !place) return false
  setStore('privateCompanyID', personID)
  if (!place.querySelector('.saveControl')) setMarkup(place, raw(fillSinglePlaceHolder(block) ?? ''))
  await fillBlockData(block, true)
  return true
}
