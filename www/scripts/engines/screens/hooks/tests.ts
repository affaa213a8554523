import { byId } from '#base'
import { blockID } from '#config'
import type { BlockHooks } from '#content'
import { ifJoined } from '#shell'
import { navName } from '#texts'
import { asks } from '../asks.ts'
import { restrictNewTestGroupInput } from '../profile/permissions.ts'

/** The ohmmeter sends its readings into the open test: the page says whether it can. */
const showOhmmeterStatus = (): void => void ifJoined(asks.showOhmmeterStatus)

const showTestResults = (): void => void ifJoined(asks.ReloadTestChartAndSummaryData)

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
