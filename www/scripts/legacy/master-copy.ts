/** Copies a circuit template into a circuit, and contacts and addresses into the roles of a job or back. */
import { setInsulationResistance } from '#installation'
import { clearMarker } from '#records'
import type { Additions } from './additions.ts'
import { fieldsOf, type KindName } from './fields.ts'
import type { Records } from './records.ts'
import { getStore, type Row } from './store.ts'

interface CopyRequest {
  /** "circuit" for a template, "Person", "Address" or a role of the job. */
  sMasterTable: string
  /** Without one the copy clears what it would fill. */
  iMasterID?: unknown
  sSlaveTable: string
  iSlaveID?: unknown
}

const rcboStandard = '61009'

const person = ['name', 'position', 'email', 'telephone', 'mobile', 'faxNumber']
const address = [
  ...['uprn', 'tradingTitle', 'address1', 'address2', 'address3', 'town', 'county', 'postcode', 'country'],
  ...['enrolNo', 'branchNo', 'ukasreg'],
]

/** The field of a role that takes a field of the address book. */
const inRole = (role: string, field: string): string =>
  role + ({ uprn: 'UPRN', ukasreg: 'UKASReg' }[field] ?? field.charAt(0).toUpperCase() + field.slice(1))

/** What the source lacks is cleared. */
const copy = (fields: readonly string[], read: (field: string) => unknown): Row =>
  Object.fromEntries(fields.map((field) => [field, read(field) || clearMarker]))

export function createMasterCopy(older: boolean, records: Records, { addNewRCDLocalSub }: Additions) {
  // One role is called "constructor", which every plain object has.
  const roles = new Map<string, (params: Row) => Row | undefined>([
    ['client', records.editclientLocal],
    ['installation', records.editinstallationLocal],
    ['inspector', records.editinspectorLocal],
    ['designer', records.editdesignerLocal],
    ['constructor', records.editconstructorLocal],
    ['authoriser', records.editauthoriserLocal],
  ])

  const sources = new Map<string, readonly [list: KindName, id: string, fields: readonly string[]]>([
    [
      'circuit',
      [
        'circuitMaster',
        'circuitMasterID',
        // No template says whether a circuit is a ring, so that every copy clears it.
        [...fieldsOf('circuitMaster', older), 'circuitRingFinalCircuit'].filter(
          (field) => !['circuitMasterID', 'clusterID', 'statusCode'].includes(field),
        ),
      ],
    ],
    ['Person', ['masterPerson', 'personID', person]],
    ['Address', ['masterAddress', 'addressID', address]],
  ])

  /** The values of the source by their names in the address book or template. Nothing: the source is not on the device. */
  function read({ sMasterTable, iMasterID, sSlaveTable }: CopyRequest): Row | undefined {
    const source = sources.get(sMasterTable)
    if (source) {
      const [list, id, fields] = source
      const found = iMasterID ? getStore<Row[]>(list)?.find((row) => row[id] === iMasterID) : undefined
      // An address that is gone leaves none behind; a template or contact that did not arrive yet costs no reading.
      if (iMasterID && !found && list !== 'masterAddress') return undefined
      return copy([id, ...fields], (field) => found?.[field])
    }
    const role = getStore<Row>(sMasterTable)
    if (!role) return undefined
    const known = fieldsOf(sMasterTable as KindName, older)
    // The role's link is no part of the copy: it would become the key of the contact or address.
    const fields =
      sSlaveTable === 'Person' ? person : address.filter((field) => known.includes(inRole(sMasterTable, field)))
    return copy(fields, (field) => role[inRole(sMasterTable, field)])
  }

  function intoCircuit(circuitID: unknown, template: Row): Row | undefined {
    const circuit = records.editcircuitLocal(circuitID, template)
    if (!circuit) return undefined
    const { boardID, circuitNo, circuitPhase, circuitOPDBSEN, circuitOPDTypeNo, circuitOPDRating } = circuit
    const device = { rcdbsen: circuitOPDBSEN, rcdtypeNo: circuitOPDTypeNo, rcdrating: circuitOPDRating }
    return records.editcircuitLocal(circuitID, {
      ...setInsulationResistance(circuitPhase, template.circuitInsRes as string, clearMarker),
      rcdid:
        circuitOPDBSEN === rcboStandard ? addNewRCDLocalSub({ boardID, circuitNo, circuitPhase, ...device }) : null,
    })
  }

  function intoRole(role: string, values: Row): Row | undefined {
    const edit = roles.get(role)
    const changed = edit?.(
      Object.fromEntries(Object.entries(values).map(([name, value]) => [inRole(role, name), value])),
    )
    if (role !== 'client' || !changed) return changed
    return edit?.({ clientUndertakenFor: changed.clientTradingTitle || changed.clientName || clearMarker })
  }

  /** Resolves with the changed record once it is stored, or with nothing when there was nothing to copy or to change. */
  return async function setMasterDetailsLocal(request: CopyRequest): Promise<Row | undefined> {
    const { sSlaveTable, iSlaveID } = request
    const values = read(request)
    if (!values) return undefined
    if (sSlaveTable === 'circuit') return intoCircuit(iSlaveID, values)
    if (sSlaveTable === 'Person') return records.editMasterPersonLocal(iSlaveID, values)
    if (sSlaveTable === 'Address') return records.editMasterAddressLocal(iSlaveID, values)
    return intoRole(sSlaveTable, values)
  }
}
