import { beforeEach, expect, test } from 'vitest'
import { filterType, htmlPage } from '#config'
import { phrase } from '#records'
import { clearLocalStore, getLocalStore, setKeys, setStore } from '#store'
import { BSENRegs } from '#texts'
import { createphraseListForSearch, suggestions } from './phrases.ts'

const own = (phraseText: string, scheduleItemID: number | null = null, more = {}) =>
  phrase({ phraseID: phraseText, phraseText, scheduleItemID, typeID: 1, ...more })
const oldEdition = { sPage: htmlPage.csInspSched, regCompliedWith: BSENRegs.a1_2018 }

beforeEach(clearLocalStore)

test('the search lists hold each phrase once, under the number of its item and in the list of its amendment', async () => {
  await createphraseListForSearch()
  expect(getLocalStore('phraseListA1')).toBeNull()
  await setStore('phrase', [
    own('a &amp; b'),
    own('a &amp; b'),
    own('of item 1', 1),
    own('of no item', 99999),
    own('deleted', null, { statusCode: 'D' }),
    own('an old copy', null, { typeID: 0 }),
  ])
  await createphraseListForSearch()
  const [first, second] = [getLocalStore('phraseListA1') ?? [], getLocalStore('phraseListA2') ?? []]
  expect(first.filter((text) => /a & b|of |deleted|old copy/.test(text) && !/[A-Z]/.test(text))).toEqual([
    '1.1 - of item 1',
    'a & b',
  ])
  expect(second).toContain('a & b')
  expect(second).not.toContain('1.1 - of item 1')
  expect(first).toEqual([...first].sort())
})

test('a phrase leads to the item of its own schedule, never to one of the same number in another', async () => {
  await setStore('phrase', [own('of item 1', 1), own('Socket - loose')])
  await createphraseListForSearch()
  const found = (text: string) => suggestions().find((one) => one.text.endsWith(text))
  setKeys({ ...oldEdition, filterID: filterType.iEICRFilter })
  expect(found('of item 1')).toEqual({ shown: '1.1 - of item 1', text: 'of item 1', scheduleItemID: 1 })
  expect(found('Socket - loose')).toEqual({ shown: 'Socket - loose', text: 'Socket - loose', scheduleItemID: null })
  setKeys({ ...oldEdition, filterID: filterType.iEICFilter })
  expect(found('of item 1')).toBeUndefined()
})
