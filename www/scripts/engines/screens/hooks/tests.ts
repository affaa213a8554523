import { byId } from '#base'
import { blockID } from '#config'
import type { BlockHooks } from '#content'
import { ifJoined } from '#shell'
import { getLocalStore } from '#store'
import { navName } from '#texts'
import { asks } from '../asks.ts'
import { restrictNewTestGroupInput } from '../profile/permissions.ts'

async function isLinkUp(): Promise<boolean> {
  const device = getLocalStore('macKZR')
  return Boolean(device && (await ifJoined(asks.isDeviceConnected, device)))
}

/** The ohmmeter sends its readings into the open test: the page says whether it can. */
const showOhmmeterStatus = (): void => void ifJoined(asks.showOhmmeterStatus)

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
