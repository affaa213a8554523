import { getNextGuid } from '#base'
import { csDeleted } from '#config'
import { type Circuit, isLive, type Rcd, recordFields } from '#records'
import { jobTypeHas } from '#screens'
import { getLocalStore, getStoreP, setStore } from '#store'
import { nextRCDName } from '../rules/rcd-names.ts'
import { rcdList } from './add.ts'

const names: readonly string[] = ['rcdid', 'rcdname', 'rcddisplayOrder'] satisfies (keyof Rcd)[]

/** Nobody has filled it in. */
export const isBlank = (rcd: Rcd): boolean =>
  Object.entries(rcd).every(([field, value]) => !value || !field.startsWith('rcd') || names.includes(field))

/**
 * Deleted and unknown to the service, it is neither listed nor sent: who only looks at it has changed nothing. Its id is
 * that of the circuit, so that two devices which fill it in have one RCD.
 */
async function addBlank({ circuitID, boardID }: Circuit): Promise<string | null> {
  const rcds = rcdList()
  const rcdid = rcds.some((rcd) => rcd.rcdid === circuitID) ? getNextGuid() : circuitID
  const rcdname = nextRCDName(rcds, boardID)
  await setStore('rcd', [...rcds, { ...recordFields.rcd, rcdid, boardID, rcdname, statusCode: csDeleted }])
  return rcdid
}

/** The RCD of the job's only circuit, or a blank one that protects nothing. Nothing is awaited after the circuits. */
async function findOwn(mayAdd: boolean): Promise<string | null | undefined> {
  const circuits = (await getStoreP('circuit', 'data')).filter(isLive)
  const own = circuits.find(({ circuitID }) => circuitID === getLocalStore('circuitID'))
  if (!own) return undefined
  const isFree = (rcd: Rcd): boolean =>
    rcd.boardID === own.boardID && isBlank(rcd) && !circuits.some(({ rcdid }) => rcdid === rcd.rcdid)
  const known = rcdList().find((rcd) => isLive(rcd) && rcd.rcdid === own.rcdid) ?? rcdList().find(isFree)
  return known || !mayAdd ? known?.rcdid : addBlank(own)
}

/** A job for one circuit has one section for an RCD: that of the circuit. While it has none, it may get one there. */
export async function selectOwnRcd(): Promise<void> {
  if (!jobTypeHas('bJobTypeMEWS')) return
  await getStoreP('rcd', 'check')
  // Its first value may have been typed just now: by the second look the circuit is linked to it.
  const rcdid = (await findOwn(false)) ?? (await findOwn(true))
  if (rcdid) await setStore('rcdid', rcdid)
}
