import { beforeAll, expect, it } from 'vitest'
import { board, circuit, circuitMaster, inspection, masterPerson, rcd } from '#records'
import { createIDBStores, getLocalStore, setStore } from '#store'
import { checkDupNameLocal, type NameRequest } from './duplicates.ts'

beforeAll(async () => {
  await createIDBStores()
  await setStore('inspection', [
    inspection({ inspectionID: 1, inspectionName: 'Mill', inspectionStatus: 'A' }),
    inspection({ inspectionID: 2, inspectionName: 'Barn', inspectionStatus: 'D' }),
  ])
  await setStore('board', [
    board({ boardID: 'a', boardName: 'Main' }),
    board({ boardID: 'b', boardName: 'Plant &amp; lift' }),
    board({ boardID: 'c', boardName: 'Old', statusCode: 'D' }),
  ])
  await setStore('circuit', [
    circuit({ circuitID: 'x', boardID: 'a', circuitNo: '1', circuitPhase: 'L1' }),
    circuit({ circuitID: 'y', boardID: 'b', circuitNo: '1', circuitPhase: 'L1' }),
  ])
  await setStore('rcd', [
    rcd({ rcdid: 'r', boardID: 'a', rcdname: 'RCD 1' }),
    rcd({ rcdid: 's', boardID: 'a', rcdname: 'rcd 1' }),
  ])
  await setStore('circuitMaster', [circuitMaster({ circuitMasterID: 't', circuitDefaultRef: 'Cooker' })])
  await setStore('masterPerson', [
    masterPerson({ personID: 'p', name: 'Ann', address1: '1 High St' }),
    masterPerson({ personID: 'q', name: 'Bob', address1: '1 High St' }),
  ])
})

it.each<[string, NameRequest, string]>([
  ['an archived job counts', { sTable: 'job', dupName: 'mill', iID: 9 }, 'Dup1'],
  ['a deleted job does not', { sTable: 'job', dupName: 'Barn', iID: 9 }, ''],
  ['a board keeps its own name', { sTable: 'board', dupName: 'MAIN', iID: 'a' }, ''],
  ['a board takes the name of another', { sTable: 'board', dupName: 'MAIN', iID: 'b' }, 'Dup1'],
  ['a blank at the end makes another name', { sTable: 'board', dupName: 'Main ', iID: 'b' }, ''],
  ['names compare as they are stored', { sTable: 'newboard', dupName: 'plant &amp; lift' }, 'Dup1'],
  ['a deleted board does not count', { sTable: 'newboard', dupName: 'Old' }, ''],
  ['a circuit of another board does not count', { sTable: 'circuit', dupName: '1l1', iID: 'x', iParent: 'a' }, ''],
  ['a new circuit on the same board', { sTable: 'newcircuit', dupName: '1L1', iParent: 'a' }, 'Dup1'],
  ['two RCDs have the name already', { sTable: 'RCD', dupName: 'RCD 1', iID: 'z', iParent: 'a' }, 'Dup2'],
  ['a template keeps its reference', { sTable: 'circuit template', dupName: 'Cooker', iID: 't' }, ''],
  ['an empty table has no duplicates', { sTable: 'newasset', dupName: 'Drill' }, ''],
  ['an address of two contacts', { sTable: 'new contact', dupName: 'Cid', dupAdd1: '1 high st' }, 'Dup2'],
])('%s', async (_name, request, expected) => {
  expect((await checkDupNameLocal(request)).keyOther).toBe(expected)
})

it('keeps the contacts that a section of the job may mean', async () => {
  await checkDupNameLocal({ sTable: 'contactOncert', dupName: 'ANN' })
  expect(getLocalStore('duplicateContacts')).toMatchObject([{ personID: 'p' }])
})
