import { expect, test } from 'vitest'
import { showStep } from './new-job.ts'

test('who goes a step back with the keys stands at its first choice, not outside the dialog', () => {
  document.body.innerHTML = `<div id="newJobModalSelectJobGroupTypeSection" class="hide"><button>Lighting</button></div>
    <button id="newInspectionPrevious1">Previous</button><style>.hide { display: none }</style>`
  document.getElementById('newInspectionPrevious1')?.focus()
  showStep('group')
  expect(document.activeElement?.textContent).toBe('Lighting')
})
