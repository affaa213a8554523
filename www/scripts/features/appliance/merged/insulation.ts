/** The result and the verdict of an insulation test that two people have changed side by side. */
import { decodeHTML } from '#base'
import type { Test } from '#records'
import type { Copies } from '#sync'
import { hasFailed, measured } from '#test-records'

/** What is made of an insulation test's result, and the verdict, which is given by hand. */
const ofResult = ['resultsJSON', 'testType', 'oGraph', 'vGraph', 'aGraph', 'testStatus'] as const
const ofTester = ['instrumentID', 'blobStoreFileRef'] as const

const isAsCorrected = (a: Test, b: Test): boolean =>
  String(a.tempCorrectionFactor ?? '') === String(b.tempCorrectionFactor ?? '')

export const resultOf = (test: Test | undefined): string => measured(decodeHTML(test?.resultsJSON))

/**
 * The verdict of an insulation test stays with the result that it speaks of. A fail stands, unless who has passed the
 * test knew of it. Who has only corrected a result for its temperature has measured nothing.
 */
export function withOwnVerdict({ online, merged, local, seen }: Copies<Test>): Test {
  const [theirs, own, before] = [online, local, seen].map(resultOf)
  const isSeen = (test: Test): boolean =>
    (test.testStatus || '') === (seen?.testStatus || '') && resultOf(test) === before
  if (own === theirs) {
    const isLifted = online.testStatus === 'F' && merged.testStatus === 'P' && !isSeen(online)
    return isLifted ? { ...merged, testStatus: 'F' } : merged
  }
  const isNewFail = (test: Test): boolean =>
    !isSeen(test) && (test.testStatus === 'F' || (!test.testStatus && hasFailed(JSON.parse(resultOf(test)))))
  const isMeasured = own !== before
  const isOwn = isNewFail(local) || (isMeasured && !isNewFail(online))
  const standing = isOwn ? local : online
  // The tester may have been chosen by hand: it gives way only together with what was measured.
  const fields = [...ofResult, ...(isOwn === isMeasured ? [] : ofTester)]
  const result = Object.fromEntries(fields.map((field) => [field, standing[field]]))
  // The next page that shows the test draws it anew.
  return { ...merged, ...result, ...(!isAsCorrected(standing, merged) && { oGraph: '' }) }
}
