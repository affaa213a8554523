import { afterEach, beforeEach, expect, it } from 'vitest'
import { setMarkup } from '#base'
import { replaceFieldOnModal, updateFieldOnModal } from './lines.ts'
import { syncMessages } from './messages.ts'

const note = (): string | null => document.getElementById('syncMessage')?.innerHTML ?? null

beforeEach(() => setMarkup(document.body, syncMessages()))
afterEach(() => document.body.replaceChildren())

it('shows a note once, as text, however often it is given', () => {
  const text = "Tom & Ann's <b>rows</b>"
  for (let table = 0; table < 3; table++) replaceFieldOnModal('syncMessage', '', text, text)
  expect(note()).toBe("Tom &amp; Ann's &lt;b&gt;rows&lt;/b&gt;<br>")
  expect(document.getElementById('syncMessage')?.checkVisibility()).toBe(true)
})

it('counts on behind a label, also behind one that ends in a figure', () => {
  for (const [label, count] of [
    ['RQM330: ', '9'],
    ['KZR53', '1'],
    ['RQM330: ', '10'],
    ['KZR53', '2'],
  ] as const)
    updateFieldOnModal('syncMessage', '', label, count)
  expect(note()).toBe('RQM330: 10<br>KZR532<br>')
})

it('leaves the section of another run alone', () => {
  document.getElementById('syncIdentifier')?.replaceChildren('7')
  updateFieldOnModal('syncMessage', '8', 'Rows: ', '1')
  expect(note()).toBe('')
})
