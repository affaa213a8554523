import { expect, test, vi } from 'vitest'
import { on } from '#base'
import { checkForMultipleTabs } from './multiple-tabs.ts'

test('what is left in a page goes to no record that another page has opened', () => {
  navigation.addEventListener('navigate', (event) => event.preventDefault())
  const saved = vi.fn()
  on('change', 'input', saved)
  checkForMultipleTabs()
  const control = document.body.appendChild(document.createElement('input'))
  const leave = () => control.dispatchEvent(new Event('change', { bubbles: true }))

  leave()
  expect(saved).toHaveBeenCalledOnce()
  window.dispatchEvent(new StorageEvent('storage', { key: 'testID' }))
  // A click into the page gives it the focus, then takes that from the control.
  window.dispatchEvent(new Event('focus'))
  leave()
  expect(saved).toHaveBeenCalledOnce()
})
