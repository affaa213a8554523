import { expect, it, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { joinClosedLists } from './closed-lists.ts'

it('a closed list that is walked through with the keys counts once, with the entry it was left on', async () => {
  joinClosedLists()
  document.body.innerHTML = '<select><option><option>Pass<option>C1<option>C2<option>LIM</select><input hidden><input>'
  const reason = document.querySelector('input')
  const chosen = vi.fn()
  document.addEventListener('change', ({ target }) => {
    chosen((target as HTMLSelectElement).value)
    reason?.removeAttribute('hidden')
  })

  document.querySelector('select')?.focus()
  await userEvent.keyboard('{ArrowDown}{ArrowDown}{ArrowDown}{ArrowDown}')
  expect(chosen).not.toHaveBeenCalled()
  await userEvent.keyboard('{Tab}')
  expect(chosen.mock.calls).toEqual([['LIM']])
  expect(document.activeElement, 'what the choice brings is the next field').toBe(reason)
})

it('a closed list takes the entry that was typed, not a longer one that begins so', async () => {
  document.body.innerHTML = '<select><option>6<option>16<option selected>32<option>100<option>160</select>'
  const list = document.querySelector('select')
  const chosen = vi.fn()
  list?.addEventListener('change', () => chosen(list.value))
  list?.focus()
  await userEvent.keyboard('16')
  await vi.waitFor(() => expect(list?.value).toBe('16'))
  await userEvent.keyboard('{Tab}')
  expect(chosen.mock.calls).toEqual([['16']])
})
