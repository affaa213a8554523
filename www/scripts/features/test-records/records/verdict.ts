/** The verdict of an insulation test is given by hand: no result says how it has to be. */
import { changedFields, documentKey, type Test } from '#records'
import type { Rule } from '#store'
import { applianceTest } from './add.ts'

type Noted = Test & { [changedFields]?: string[] | undefined }

/** Stands among the changed fields of a test whose fail the user has seen and lifted. */
const liftedFail = documentKey('testStatus', 'lifted')

export const liftedFailsAreNoted: Rule = {
  tables: ['test'],
  async settle(changes, { change }) {
    const lifted = changes.filter(
      ({ sStore, arrived, before, after }) =>
        sStore === 'test' &&
        !arrived &&
        after.testName !== applianceTest &&
        before?.testStatus === 'F' &&
        after.testStatus !== 'F',
    )
    await change(
      'test',
      lifted.map(({ after }) => after as unknown as Noted),
      (test: Noted) => {
        test[changedFields] = [...new Set([...(test[changedFields] ?? []), liftedFail])]
      },
    )
  },
}

/** Whether a pass was given by somebody who did not know of a colleague's fail. */
export const hasUnseenFail = (online: Test, merged: Test, local: Noted): boolean =>
  online.testStatus === 'F' &&
  merged.testStatus === 'P' &&
  online.deviceID !== local.deviceID &&
  !local[changedFields]?.includes(liftedFail)
