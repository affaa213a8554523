import { beforeEach, expect, it } from 'vitest'
import { registerDialogs } from '#shell'
import { FillDDL, type ListRequest } from './fill.ts'
import { InsertItemsToDll } from './pairs.ts'
import { setDDLValue, setDDLValueModal } from './select.ts'

const list = (): HTMLSelectElement => document.querySelector('select') as HTMLSelectElement
const entries = () => [...list().options].map(({ value, text }) => `${value}|${text}`)
const chosen = () => entries()[list().selectedIndex]

beforeEach(() => {
  localStorage.clear()
  document.body.innerHTML = '<select id="list" class="whitetext"><option value=""></option></select>'
})

const draw = (...options: [string, string?][]) =>
  list().replaceChildren(...options.map(([value, text = value]) => new Option(text, value)))

it.each<[string, [string, string?][], string | number, string]>([
  ['a plain list gets the value as it is', [[''], ['L1'], ['L2']], 'L1.2', 'L1.2|L1.2'],
  ['a list of ids cannot know the name', [[''], ['12', 'Hall']], '99', '99|'],
  ['standards are numbers that show', [[''], ['60898', 'MCB'], ['88-2', 'Fuse']], '61009', '61009|61009'],
  ['a number finds its text', [[''], ['5'], ['6']], 6, '6|6'],
  ['an empty list takes the value', [], 'x', 'x|x'],
  ['what a colleague chose in German', [[''], ['Pass'], ['Fail']], 'Bestanden', 'Pass|Pass'],
  ['a language that says only the first as it is stored', [[''], ['Pass'], ['Fail', 'Nee']], 'Fail', 'Fail|Nee'],
  ['0 changes nothing', [['a'], ['b']], 0, 'a|a'],
])('a stored value: %s', (_name, options, value, expected) => {
  draw(...options)
  setDDLValue(value, list())
  expect(chosen()).toBe(expected)
  if (entries().length > options.length && options.length) expect(list().selectedIndex).toBe(1)
})

it('a cell editor marks the value, or adds one that the list does not hold', () => {
  document.body.innerHTML =
    '<ul><li id="li0" data-value=" "></li><li id="li1" data-value="1.0">1.0</li><li id="li2" data-value="Fail">Fail</li></ul>'
  const items = document.querySelector('ul') as HTMLElement
  const marked = () => items.querySelector('.selectedLi')?.textContent
  setDDLValueModal('1', items)
  expect(marked()).toBe('1.0')
  setDDLValueModal('Fail', items)
  expect(marked()).toBe('Fail')
  setDDLValueModal('<i>', items)
  expect(marked()).toBe('<i>')
  expect(items.querySelectorAll('li')[1]?.id).toBe('li-1')
})

const fill = (request: Partial<ListRequest>) => FillDDL({ ddlid: 'list', ddlList: [], ...request })

it('names are shown as they were typed, in one line; an entry without a value is left out', async () => {
  const ddlList = [
    { keyValue: 0, keyName: 'A &amp; B<br />C<sup>2</sup>' },
    { keyValue: '', keyName: 'none' },
    { keyValue: 'x', keyName: '&lt;b&gt;' },
  ]
  await fill({ ddlList })
  expect(entries()).toEqual(['|', '0|A & B, C2', 'x|<b>'])
  expect(list().className).toBe('')
})

it('a list keeps its value when it is filled, and falls back to the blank entry', async () => {
  setDDLValue('b', list())
  await fill({ ddlList: [{ keyValue: 'b', keyName: 'Board' }] })
  expect(chosen()).toBe('b|Board')
  await fill({ ddlList: [{ keyValue: 'c', keyName: 'Other' }] })
  expect(list().selectedIndex).toBe(0)
})

it("an instrument that others hold now stays the job's", async () => {
  const testInstrumentID = '11111111-2222-4333-8444-555555555555'
  const instrument = { testInstrumentID, timanufacturer: 'Maker', timodel: 'M9', tiserialNo: 'SN7', statusCode: 'P' }
  localStorage.setItem('masterTestInstrument', JSON.stringify([instrument]))
  await fill({ value: testInstrumentID, ddlType: 'ti' })
  expect(chosen()).toBe(`${testInstrumentID}|Maker M9 - SN7`)
  expect(entries()).toHaveLength(3)
})

it('pairs replace those of the last call; a saved asset gets its name', () => {
  list().classList.add('ddlObsAsset')
  setDDLValue('a2', list())
  InsertItemsToDll([['a1', 'Drill']], '.ddlObsAsset')
  InsertItemsToDll(
    [
      ['a1', 'Drill'],
      ['a2', 'Saw'],
    ],
    '.ddlObsAsset',
  )
  expect(entries()).toEqual(['|', 'a1|Drill', 'a2|Saw'])
  expect(chosen()).toBe('a2|Saw')
})

it('a circuit number beyond the list is typed, and only a whole number is taken', async () => {
  const { joinForms } = await import('../join.ts')
  const { fillcircuitDDL } = await import('./records.ts')
  registerDialogs(['new-other-circuit-modal'], () => import('../dialog-bodies.ts'))
  const { createOtherCctBtnClick, ddlSelectOtherCct } = await import('../other/circuit-number.ts')
  joinForms()
  fillcircuitDDL('list', 7)
  const choose = (entry: string) => {
    ;(list().querySelector(entry) as HTMLOptionElement).selected = true
    list().dispatchEvent(new Event('change', { bubbles: true }))
  }
  choose('.other')
  expect(chosen()).toBe('7|7')
  choose('option:nth-child(12)')
  choose('.other')
  expect(chosen()).toBe('12|12')
  await ddlSelectOtherCct(list())
  const input = document.querySelector('#other-circuit-name-focus') as HTMLInputElement
  for (const [typed, reason] of [
    ['', 'blank'],
    ['12a', 'number'],
  ] as const) {
    input.value = typed
    await createOtherCctBtnClick()
    expect(document.querySelector('.help-inline')?.textContent).toContain(reason)
  }
  input.value = '121'
  await createOtherCctBtnClick()
  expect(chosen()).toBe('121|121')
})
