import { expect, test } from 'vitest'
import { controlId } from '#base'
import { joinForms } from '#forms'
import { joinShell } from '#shell'
import { getLocalStore, setKeys } from '#store'
import { joinObservations } from '../join.ts'

test('a note is about the circuit of its row, on a form about the open one', async () => {
  document.body.innerHTML = '<div id="mainForm"></div><div id="wait-mask"></div>'
  joinShell()
  joinForms()
  joinObservations()
  setKeys({ inspectionID: 7, filterID: 0, boardID: 'A', circuitID: 'open' })
  const common = { updateRow: 1, table: 8, field: 'circuitDesc', entry: 0, block: 131, sequence: 5 }
  const ids = [controlId({ ...common, record: 'ofRow' }), '']

  for (const [i, id] of ids.entries()) {
    const button = Object.assign(document.createElement('button'), { className: 'ainfo', id })
    document.getElementById('mainForm')?.append(button)
    button.click()
    const text = () => document.querySelector<HTMLTextAreaElement>('#empty-modal textarea')
    await expect.poll(text).not.toBeNull()
    Object.assign(text() as HTMLTextAreaElement, { value: `Note ${i}` })
    document.querySelector<HTMLElement>('.new-ainfo-submit')?.click()
    await expect.poll(() => getLocalStore('observation')?.length).toBe(i + 1)
    await expect.poll(() => document.getElementById('empty-modal')?.hidden).toBe(true)
  }
  expect(getLocalStore('observation')).toMatchObject([
    { observationText: 'Note 0', obsBoardID: 'A', obsCircuitID: 'ofRow' },
    { observationText: 'Note 1', obsBoardID: 'A', obsCircuitID: 'open' },
  ])
})
