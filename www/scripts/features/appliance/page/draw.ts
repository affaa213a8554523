import { completeTest, GetAssetTypeAndAtomicTests } from '#assets'
import { decodeHTML, setMarkup, showById } from '#base'
import { findByNumber } from '#content'
import { perform } from '#forms'
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { GetPATClientSitesLocations } from '#tables'
import { judgeFormerPasses } from '../results/document.ts'
import { clientAppliances } from './appliances.ts'
import { controlOf } from './controls.ts'
import { SetAssetDescSuggestions } from './descriptions.ts'
import { fillDataPATTestSectionsPage, outdateFill } from './fill.ts'
import { nextNumber } from './next-number.ts'
import { isTestPage, openNow, readShown, type Shown, sharesNumber } from './open.ts'
import { testPage } from './sections.ts'
import { markUnsaved, resumeTyping } from './typed.ts'

/** A copied or imported test may lack class and group: it takes those of its appliance. */
async function readCompleted(): Promise<Shown> {
  const open = openNow()
  const shown = await readShown(open)
  const { asset, test } = shown
  const isAlike = asset?.assetType && (!test?.assetType || test.assetType === asset.assetType)
  if (!isAlike || (test?.assetType && test.companyTestGroupID)) return shown
  const { testGroup } = await GetAssetTypeAndAtomicTests()
  if (!testGroup && test?.assetType) return shown
  const { assetType } = asset
  await completeTest(open.testID, {
    assetType,
    ...(testGroup && { companyTestGroupID: testGroup.companyTestGroupID }),
  })
  await judgeFormerPasses()
  return readShown(open)
}

/** The first number after the last one that no appliance of the client has, whoever has numbered it. */
async function freeNumber(): Promise<string | undefined> {
  const last = decodeHTML(getLocalStore('assetNo'))
  if (!last) return undefined
  const withNumber = findByNumber(await clientAppliances())
  let next = nextNumber(last)
  while (withNumber(next).length > 0) next = nextNumber(next)
  return next
}

function askForNumber(proposal: string | undefined): void {
  for (const key of ['assetID', 'testID', 'suggestedAssetID'] as const) removeLocalStore(key)
  const input = controlOf('assetNo') as HTMLInputElement
  input.focus()
  if (!proposal) return
  void setStore('suggestedAssetID', proposal)
  markUnsaved(input)
  input.value = proposal
  input.select()
}

/** The next appliance stands where this one does. With what it is tested, its user says: this test may be a colleague's. */
function carryOn({ test }: Shown): void {
  void setStore('PAT_local_site', test?.siteID ?? '')
  void setStore('PAT_local_area', test?.locationID ?? '')
  if (!test?.assetName) controlOf('assetName')?.focus()
}

let latest = 0

async function build(): Promise<void> {
  const own = ++latest
  const [shown, isShared] = await Promise.all([readCompleted(), sharesNumber(), GetPATClientSitesLocations()])
  const proposal = shown.asset ? undefined : await freeNumber()
  const holder = document.getElementById('JsPlaceHolder')
  if (own !== latest || !holder || !isTestPage()) return
  outdateFill()
  // A number that is taken from under the cursor was not accepted.
  removeLocalStore('suggestedAssetID')
  setMarkup(holder, testPage())
  holder.closest('.main')?.scrollTo(0, 0)
  document.getElementById('AssetDetails')?.setAttribute('data-test', shown.test?.testID ?? '')
  document.getElementById('search-asset-desc')?.append(...SetAssetDescSuggestions().map((text) => new Option(text)))
  fillDataPATTestSectionsPage(shown)
  showById('numberShared', isShared)
  if (!shown.asset) return askForNumber(proposal)
  carryOn(shown)
  resumeTyping()
}

/** Draws the open appliance with its test, or a blank page for a new one. */
export const createPATTestSectionsPage = (): Promise<boolean> => perform('createPATTestSectionsPage', build)
