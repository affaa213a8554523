import { byId, html, setMarkup } from '#base'
import { blockID, bluetoothModes } from '#config'
import type { BlockHooks } from '#content'
import { ifJoined } from '#shell'
import { getLocalStore } from '#store'
import { navName, phrases } from '#texts'
import { asks } from '../asks.ts'
import { restrictNewTestGroupInput } from '../profile/permissions.ts'

async function isLinkUp(): Promise<boolean> {
  const device = getLocalStore('macKZR')
  return Boolean(device && (await ifJoined(asks.isDeviceConnected, device)))
}

function statusPlace(): HTMLElement | undefined {
  const standing = byId('ZYQU7wStatusOutput')
  if (standing) return standing
  const form = byId(`JsPlaceHolder${blockID.iTestResult}`)
  if (!form) return undefined
  const place = Object.assign(document.createElement('div'), { id: 'ZYQU7wStatusOutput', className: 'reveal-element' })
  form.before(place)
  return place
}

/** The ohmmeter that sends its readings into the open test: whether it can. */
async function showOhmmeterStatus(): Promise<void> {
  if (getLocalStore('versionKZR') !== bluetoothModes.BTmodeLowEnergy || !getLocalStore('ZYQU7WdeviceName')) return
  const up = await isLinkUp()
  const place = statusPlace()
  if (!place) return
  const text = up ? phrases.TIDeviceConnecionSuccess : phrases.TIDeviceStatusDisconnected
  setMarkup(
    place,
    html`<p id="ZYQU7wStatusSuccess" class="well ${up ? 'good' : 'bad'}"><b>ZYQU7w status: ${text}</b></p>${
      up && html`<div id="ZYQU7wStatusSuccessIncoming"></div>`
    }`,
  )
}

async function showTestResults(): Promise<void> {
  ifJoined(asks.ReloadTestChartAndSummaryData)
  if (!(await isLinkUp())) return
  for (const button of document.querySelectorAll('.instumentButtons')) {
    button.classList.add('active-KZR-btn')
    button.classList.remove('btn-blue')
  }
}

const nameOnSmallScreens = (name: string): void => {
  const title = byId('repTypeMobile')
  if (title) title.textContent = name
}

/** The appliance-test page has a bar of its own in place of titles. */
const hideTitle = (): void => byId('subHeaderSection')?.classList.add('hide')

export const testHooks: Readonly<Record<number, BlockHooks>> = {
  [blockID.iTestResult]: { fBlockFillFunction: showOhmmeterStatus, fBlockDataFillFunction: showTestResults },
  [blockID.iPATAssetTable]: { fBlockFillFunction: hideTitle },
  [blockID.iPATTestGroupTable]: {
    fBlockFillFunction: () => {
      hideTitle()
      nameOnSmallScreens(navName.csTestGroups)
    },
  },
  [blockID.iPATTestGroupDetail]: {
    fBlockFillFunction: () => {
      nameOnSmallScreens(navName.csTestGroup)
      restrictNewTestGroupInput()
      // The editor has no title between the masthead's and those of its parts.
      for (const title of document.querySelectorAll('.part-title')) title.ariaLevel = '2'
    },
  },
}
