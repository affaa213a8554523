/** What both editions call a record: made, changed, and changed where it is stored. */
import { setValue } from '#records'
import { writeEntry } from '#store'
import { fieldsOf, type KindName } from './fields.ts'
import { createKind, type Kind, type Options } from './kind.ts'
import type { Rules } from './rules.ts'
import { getStore, type Row, same } from './store.ts'
import { type TableStrings, tableOf } from './tables.ts'

type Equal = (a: unknown, b: unknown) => boolean
const strictly: Equal = (a, b) => a === b

/**
 * Builds the full set of record functions for one edition. The flag older picks the fields of each
 * kind, the way ids are compared and a few options, while rules is handed to every kind alike. The
 * kinds are made once, so what is returned serves one edition only.
 */
export function createRecords(older: boolean, rules: Rules) {
  const table = (name: KindName): TableStrings => tableOf(name) as TableStrings
  const kind = (name: KindName, options?: Options): Kind =>
    createKind(rules, table(name).iTable, fieldsOf(name, older), options)

  /** The first match of a list. Without one nothing is written, and nothing given back. */
  function changeFirst(name: KindName, { change }: Kind, matches: (row: Row) => boolean, params: Row): Row | undefined {
    // The row found is an element of rows, so writing rows back stores the whole list with the
    // edit in it. What change returns is ignored here, which means the edit counts on change
    // altering the row itself.
    const rows = getStore<Row[]>(name)
    const row = rows?.find(matches)
    if (!row) return undefined
    change(row, params)
    writeEntry(name, rows)
    return row
  }

  // For stores that hold one record instead of a list. No id is needed: the store's name alone
  // says what is edited.
  const ofJob = (name: KindName, options?: Options) => {
    const made = kind(name, options)
    return {
      ...made,
      edit(params: Row): Row | undefined {
        const record = getStore<Row>(name)
        if (!record) return undefined
        // What change returns is stored, but the caller gets the record that was read. The two
        // agree only as long as change works on that object itself; the copy into a client's role
        // reads the trading title from it straight away.
        writeEntry(name, made.change(record, params))
        return record
      },
    }
  }

  // For stores that hold a list. The id column comes from the table's own strings, and equal
  // decides how strictly an id must match. Should two rows share an id, only the first is edited.
  const inList = (name: KindName, equal: Equal, options?: Options) => {
    const made = kind(name, options)
    const { sID } = table(name)
    return {
      ...made,
      edit: (id: unknown, params: Row): Row | undefined =>
        changeFirst(name, made, (row) => equal(row[sID], id), params),
    }
  }

  /** The older edition takes the ids of controls, which are texts, where the later one wants the id itself. */
  const byEdition = older ? same : strictly
  // Shared by boards, circuits and RCDs, so an option changed here changes all three. Observations
  // take keepKey alone and stay apart.
  const ofInstallation = { keepKey: true, takesRows: !older }

  const inspection = ofJob('inspection')
  const installation = ofJob('installation')
  // The paired spellings differ only in the case of their letters, yet to JavaScript they are
  // separate properties.
  const inspectionResult = ofJob('inspectionResult', {
    aliases: { fan_GeneralCondition: 'Fan_generalCondition', fan_DefectsReported: 'Fan_DefectsReported' },
  })
  const client = ofJob('client')
  const designer = ofJob('designer')
  // Handed out below under the key "constructor", where it hides the one that every plain object
  // inherits.
  const builder = ofJob('constructor')
  const inspector = ofJob('inspector')
  const authoriser = ofJob('authoriser')
  // With strict comparison, the later edition finds no board with id 12 when asked for the text
  // '12': the edit then writes nothing and gives back undefined.
  const board = inList('board', byEdition, ofInstallation)
  const circuit = inList('circuit', byEdition, { ...ofInstallation, defaults: { circuitDesignation: '' } })
  // Compared by same in both editions, unlike boards and circuits, and so are observations.
  const rcd = inList('rcd', same, ofInstallation)
  const observation = inList('observation', same, { keepKey: true })
  // Has no edit of its own kind, because one id does not single out a row; the edit below asks for
  // two.
  const scheduleInspection = kind('scheduleInspection')
  const circuitMaster = inList('circuitMaster', byEdition)
  const masterTestInstrument = inList('masterTestInstrument', strictly)
  const masterPerson = inList('masterPerson', byEdition, {
    leavesOut: true,
    defaults: { name: 'Name' },
    fallback: { name: 'Name' },
    onlyChanged: older,
  })
  const masterAddress = inList('masterAddress', strictly, {
    defaults: { tradingTitle: undefined },
    changeOnly: ['AdditionserverTicker', 'UpdateserverTicker'],
  })

  // biome-ignore format: one kind a line
  return {
    inspection: inspection.create, changeinspection: inspection.change, editinspectionLocal: inspection.edit,
    installation: installation.create, changeinstallation: installation.change, editinstallationLocal: installation.edit,
    inspectionResult: inspectionResult.create, changeinspectionResult: inspectionResult.change, editinspectionResultLocal: inspectionResult.edit,
    client: client.create, changeclient: client.change, editclientLocal: client.edit,
    designer: designer.create, changedesigner: designer.change, editdesignerLocal: designer.edit,
    constructor: builder.create, changeconstructor: builder.change, editconstructorLocal: builder.edit,
    inspector: inspector.create, changeinspector: inspector.change, editinspectorLocal: inspector.edit,
    authoriser: authoriser.create, changeauthoriser: authoriser.change, editauthoriserLocal: authoriser.edit,
    board: board.create, changeboard: board.change, editboardLocal: board.edit,
    circuit: circuit.create, changecircuit: circuit.change, editcircuitLocal: circuit.edit,
    rcd: rcd.create, changercd: rcd.change, editRCDLocal: rcd.edit,
    observation: observation.create, changeobservation: observation.change, editObservationLocal: observation.edit,
    circuitMaster: circuitMaster.create, changecircuitMaster: circuitMaster.change, editcircuitMasterLocal: circuitMaster.edit,
    masterTestInstrument: masterTestInstrument.create, changemasterTestInstrument: masterTestInstrument.change, editMasterTestInstrumentLocal: masterTestInstrument.edit,
    masterPerson: masterPerson.create, changemasterPerson: masterPerson.change, editMasterPersonLocal: masterPerson.edit,
    masterAddress: masterAddress.create, changemasterAddress: masterAddress.change,
    /** Stored when the promise is handed out: two quick edits both take effect. */
    editMasterAddressLocal: async (id: unknown, params: Row) => masterAddress.edit(id, params),
    scheduleInspection: scheduleInspection.create, changeScheduleInspection: scheduleInspection.change,
    // Both ids must match. With rows for inspection 1, item 5 and inspection 2, item 5, a request
    // for 2 and 5 passes over the first and edits the second.
    editScheduleInspectionLocal: (inspectionID: unknown, scheduleItemID: unknown, params: Row) =>
      changeFirst('scheduleInspection', scheduleInspection, (row) => same(row.inspectionID, inspectionID) && same(row.scheduleItemID, scheduleItemID), params),
    phrase: kind('phrase').create,
    /** The link between an address and a contact is stamped and sent with the contacts. */
    masterAddressPerson: ({ addressID, personID }: Row = {}): Row => ({
      addressID: setValue(addressID, null),
      personID: setValue(personID, null),
      additionTicker: rules.getsetCurrentTickCount(table('masterPerson').iTable),
    }),
  }
}
/**
 * Derived from the object above, so renaming or dropping a function there shows up as a type error
 * where it is used, as in the copying of master data.
 */
export type Records = ReturnType<typeof createRecords>
