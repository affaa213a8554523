import { expect, it } from 'vitest'
import { observation } from '#records'
import { setStore } from '#store'
import { checkAssessment } from './assessment.ts'

it.each([
  ['Satisfactory', 2, true],
  ['Satisfactory', 3, true],
  ['Satisfactory', 10, true],
  ['Satisfactory', 4, false],
  ['Unsatisfactory', 2, false],
  ['', 2, false],
])('an assessment "%s" with a finding of code %i: warns %s', async (assessment, outcomeID, warns) => {
  await setStore('observation', [observation({ observationGUID: 'o', outcomeID, statusCode: 'A' })])
  document.body.innerHTML = `<select class="jsAssessment"><option>${assessment}</option></select>
    <div id="assessment-well" class="hide"><div id="assessment"></div></div>`
  checkAssessment()
  expect(document.getElementById('assessment-well')?.className).toBe(warns ? '' : 'hide')
  expect(document.getElementById('assessment')?.textContent !== '').toBe(warns)
})
