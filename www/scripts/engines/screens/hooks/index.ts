import { blockID } from '#config'
import { type BlockHooks, setBlockHooks } from '#content'
import { informationHooks } from './information.ts'
import { installationHooks } from './installation.ts'
import { fillJobDetails, showFirstTestHint } from './job-details.ts'
import { jobListHooks } from './job-lists.ts'
import { observationHooks } from './observations.ts'
import { profileHooks } from './profile.ts'
import { refreshHooks } from './refresh.ts'
import { testHooks } from './tests.ts'
import { titleHooks } from './titles.ts'

const jobHooks: Readonly<Record<number, BlockHooks>> = {
  [blockID.iTOC]: { fBlockFillFunction: fillJobDetails, fBlockDataFillFunction: () => void showFirstTestHint() },
}

/** Every block gets what it needs while it is drawn. Rooms that join later may replace hooks of their blocks. */
export function hangHooks(): void {
  for (const hooks of [
    refreshHooks(),
    titleHooks,
    jobHooks,
    jobListHooks(),
    installationHooks,
    observationHooks,
    testHooks,
    profileHooks,
    informationHooks,
  ])
    setBlockHooks(hooks)
}
