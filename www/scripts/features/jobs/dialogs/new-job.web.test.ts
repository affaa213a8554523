/*
 * Checks the new job dialog in a real browser: where the focus goes after a step back, and that
 * one order makes one job.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { html } from '#base'
import { displayEmptyModal, footer, joinShell } from '#shell'
import { createJob } from '../open/create-job.ts'
import { createinspectionButtonClick, showStep } from './new-job.ts'

// Replaced so that the test counts the orders without making a job.
vi.mock('../open/create-job.ts', () => ({ createJob: vi.fn(async () => {}) }))

test('who goes a step back with the keys stands at its first choice, not outside the dialog', () => {
  // The style matters: with `.hide` really hidden, the focus succeeds only if the section is shown
  // first.
  document.body.innerHTML = `<div id="newJobModalSelectJobGroupTypeSection" class="hide"><button>Lighting</button></div>
    <button id="newInspectionPrevious1">Previous</button><style>.hide { display: none }</style>`
  document.getElementById('newInspectionPrevious1')?.focus()
  showStep('group')
  expect(document.activeElement?.textContent).toBe('Lighting')
})

test('an impatient second order makes no second job, and a name that is taken can be changed', async () => {
  document.body.innerHTML = '<div id="wait-mask"></div>'
  joinShell()
  const sBody = html`<input id="inspection-name-focus" value="Mill"><span id="newJobModalSelectedJobID">2</span>`
  displayEmptyModal({ sBody, sFooter: footer('') })
  const names = vi.fn(async () => Response.json({ keyName: 'Mill', keyOther: 'Dup' }))
  vi.stubGlobal('fetch', names)
  // "Dup" raises the question, and No must end the order without a job.
  await Promise.race([createinspectionButtonClick(), page.getByRole('button', { name: 'No' }).click()])
  expect(createJob).not.toHaveBeenCalled()

  names.mockImplementation(async () => Response.json({ keyName: 'Old mill', keyOther: '' }))
  await Promise.all([createinspectionButtonClick(), createinspectionButtonClick()])
  // One call for two presses, with the name from the service's `keyName`, the type from the hidden
  // element, and true because the service answered.
  expect(vi.mocked(createJob).mock.calls).toEqual([['Old mill', 2, true]])
})
