import { beforeEach, expect, test, vi } from 'vitest'

const said: string[] = []
const tell = (text: unknown): void => void said.push(`${text}`.replace(/<[^>]*>/g, ' '))
vi.mock('#shell', async (original) => ({
  ...(await original<object>()),
  ask: async (_title: string, text: unknown) => Boolean(tell(text)),
  displayAlertMessage: ({ sMessage }: { sMessage: unknown }) => tell(sMessage),
  setPageLoaded: () => {},
}))

// The tables of texts are bound when they load. In Greek an English word is the only one in Latin letters.
const { loadTexts } = await import('#ground/texts/language.ts')
await loadTexts('EL')
const { board, circuit, inspection, masterPerson } = await import('#records')
const { createIDBStores, deleteDatabase, setStore } = await import('#store')
const { errAlert } = await import('#texts')
const { templateQuestion } = await import('#engines/forms/rules/template.ts')
const { mayDeleteRow } = await import('#features/assets/row.ts')
const { copyPersonDetails } = await import('#features/contacts/choose.ts')
const { deletePsnCheck } = await import('#features/contacts/delete.ts')
const { confirmSaveContact } = await import('#features/contacts/keep.ts')
const boards = await import('#features/installation/boards/delete.ts')
const circuits = await import('#features/installation/circuits/delete.ts')
const { checkDeleteRCD } = await import('#features/installation/rcds/delete.ts')
const { deleteSupply } = await import('#features/installation/supplies/delete.ts')
const templates = await import('#features/installation/templates/delete.ts')
const instruments = await import('#features/instruments/delete.ts')
const observations = await import('#features/observations/automatic/tell.ts')

beforeEach(async () => {
  said.length = 0
  await deleteDatabase()
  await createIDBStores()
  await setStore('inspectionID', 4)
  await setStore('currentBlock', 0)
  await setStore('boardName', '1')
  await setStore('userRoles', ['AddressManager'])
  await setStore('inspection', [
    inspection({ inspectionID: 4, clientPersonID: 'p', clientName: '5', designerName: '6' }),
  ])
  await setStore('masterPerson', [masterPerson({ personID: 'p', name: '4' })])
  await setStore('board', [board({ boardID: 'b', boardName: '1', inspectionID: 4, boardCircuitSupplySource: 'c' })])
  await setStore('circuit', [circuit({ circuitID: 'c', boardID: 'a', circuitNo: '2' })])
})

const template = (...chosen: Parameters<typeof templateQuestion>) => tell(templateQuestion(...chosen)?.[1])

test.each<[string, () => unknown]>([
  ['delete a supply', deleteSupply],
  ['delete a board of the list', () => boards.askDeleteBoard(board({ boardID: 'b', boardName: '1' }))],
  ['delete the open board', boards.deleteBrd],
  ['delete a circuit of the table', () => circuits.askDeleteCircuit('c', '2')],
  ['delete the open circuit', circuits.deleteCct],
  ['a circuit that feeds a board stays', () => circuits.deletecircuit('c')],
  ['delete an RCD', () => checkDeleteRCD({ rcdid: 'r', rcdname: '3', boardID: 'b' })],
  ['delete a template of the list', () => templates.askDeleteTemplate('t', '4')],
  ['delete the open template', templates.deleteCurrentcircuitDefault],
  ['change the template of a circuit', () => template('t', 'u', '4')],
  ['take the template away', () => template('t', 't', '')],
  ['use the template anew', () => template('t', 't', '4')],
  ['delete an instrument of the list', () => instruments.askDeleteTI('i', '5')],
  ['delete the open instrument', instruments.deleteCurrentTI],
  ['delete a contact', () => deletePsnCheck('p', '4')],
  ['rename a contact', () => confirmSaveContact(true)],
  ['replace a section of the job', () => copyPersonDetails('client', 'designer')],
  ['delete an asset', () => mayDeleteRow({ id: 'a', name: '6', testID: '', target: null as never })],
  ['the note of a cleared box stays', observations.onCPCObsDeleted],
  ['the note of a cleared box goes', observations.onAInfoObsDeleted],
  ['the job was not copied', () => tell(errAlert.csAlertCopyJob)],
])('a question in another language holds no English word: %s', async (_, ask) => {
  await ask()
  expect(said).toHaveLength(1)
  expect(said[0]?.match(/[a-z]{2,}/gi)?.filter((word) => word !== 'RCD') ?? []).toEqual([])
})
