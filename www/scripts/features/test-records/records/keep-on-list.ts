import { csDeleted } from '#config'
import { changedFields, type Test } from '#records'
import { openTest } from './add.ts'

/** A result is not lost with a test that a colleague, who did not know of it, has taken off the list. */
export function keepOnList(test: Test & { [changedFields]?: string[] }): Test {
  if (test.statusCode === csDeleted) test.statusCode = openTest
  test[changedFields] = [...new Set([...(test[changedFields] ?? []), 'statusCode'])]
  return test
}
