import { screensAsks } from '../screens/index.ts'
import { CheckClientAndTestForPATJob } from './client.ts'
import { GetAtomicTestsForTestGroup } from './test-groups.ts'

/** The company's assets and appliances, its test groups, and the lists of them. */
export function joinAssets(): void {
  screensAsks.CheckClientAndTestForPATJob.answer(CheckClientAndTestForPATJob)
  screensAsks.GetAtomicTestsForTestGroup.answer(GetAtomicTestsForTestGroup)
}
