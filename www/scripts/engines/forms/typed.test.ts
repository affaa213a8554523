import { expect, it } from 'vitest'
import { tableIdent } from '#config'
import { keyValue } from '#platform'
import { forgetTypedInDialogs, isBeingTyped, typedText } from './typed.ts'

it('keeps a value that the app went with until its own dialog has shown it', () => {
  const target = { table: tableIdent.ciCircuitTable, field: 'circuitInsResPhaseEarth', recordID: 'c6' }
  const id = `1*${target.table}*${target.field}*0*131*25*c6*cct*5*25*other`
  keyValue.set('typedNotSaved', JSON.stringify([{ id, target, text: '0.88', isPlain: false }]))

  forgetTypedInDialogs()
  expect([isBeingTyped(target), typedText(id)]).toEqual([false, '0.88'])
  forgetTypedInDialogs()
  expect(typedText(id)).toBeUndefined()
})
