import { expect, it } from 'vitest'
import { tableIdent } from '#config'
import { keyValue } from '#platform'
import { setStore } from '#store'
import { forgetTyped, forgetTypedInDialogs, isBeingTyped, keepTyped, typedText } from './typed.ts'

it('keeps a value that the app went with until its own dialog has shown it', () => {
  const target = { table: tableIdent.ciCircuitTable, field: 'circuitInsResPhaseEarth', recordID: 'c6' }
  const id = `1*${target.table}*${target.field}*0*131*25*c6*cct*5*25*other`
  keyValue.set('typedNotSaved', JSON.stringify([{ id, target, text: '0.88', isPlain: false }]))

  forgetTypedInDialogs()
  expect([isBeingTyped(target), typedText(id)]).toEqual([false, '0.88'])
  forgetTypedInDialogs()
  expect(typedText(id)).toBeUndefined()
})

it('does not bring back what another page of the browser has saved since', () => {
  const target = { table: tableIdent.ciCircuitTable, field: 'circuitMaxMeasEarthFaultLoopImp', recordID: 'c7' }
  const id = `1*${target.table}*${target.field}*0*131*26*c7*cct*6*26`
  keyValue.set('typedNotSaved', JSON.stringify([{ id, target, text: '0.35', isPlain: false }]))
  expect(typedText(id)).toBe('0.35')
  keyValue.remove('typedNotSaved')

  keepTyped({ id: `${id}*other`, target, text: '0.5', isPlain: false })
  forgetTyped(`${id}*other`, target)
  expect([typedText(id), keyValue.get('typedNotSaved')]).toEqual([undefined, null])
})

it('forgets what was typed into a new job once that is stored under the number that the job has got since', () => {
  const id = '1*3*inspectionContractRef*0*14*5'
  const target = { table: tableIdent.ciInspectionTable, field: 'inspectionContractRef', recordID: -2 }
  keepTyped({ id, target, text: 'Cont', isPlain: true })
  void setStore('deviceOfflineIDs', [{ offlineID: -2, onlineID: 1001 }])
  forgetTyped(id, { ...target, recordID: 1001 })
  expect(keyValue.get('typedNotSaved')).toBeNull()
})
