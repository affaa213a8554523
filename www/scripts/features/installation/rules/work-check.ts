/** A certificate of minor works on several circuits shows those that are marked for it. */
import { blockID, filterType, tableIdent } from '#config'
import { printedColumns, readingFields } from '#content'
import { type Circuit, changecircuit, isLive } from '#records'
import { jobTypeHas } from '#screens'
import type { Change, Rule } from '#store'

/** They say which circuit it is, not what was done to it. */
const names = ['circuitNo', 'circuitPhase', 'circuitMasterID', 'circuitDesignation']

const details = (): string[] =>
  printedColumns(blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails, filterType.iMEWMultiFilter)
    .map(({ name }) => name)
    .filter((name) => !names.includes(name))

/**
 * It has readings from before they gave a mark, or from the time when the job was a condition report. The usual one, which
 * its board gives to every new circuit, was not measured.
 */
function isOnlyRead(circuit: Circuit, usual: unknown): boolean {
  const readings = readingFields(tableIdent.ciCircuitTable).map((field) => circuit[field as keyof Circuit])
  const isMeasured = readings.some((reading) => reading && reading !== 'N/A' && reading !== usual)
  return isMeasured && typeof circuit.circuitWorkCheck !== 'boolean'
}

/** Whoever describes the work says which circuits it is about. */
const isDescribed = (circuit: Circuit): boolean =>
  Object.entries(circuit).some(([field, value]) => field.startsWith('circuitWork') && value)

/**
 * Whoever fills in a detail of a circuit, by hand, for a whole board or from a tester, has worked on it. So has who reads
 * the RCD that protects this circuit alone.
 */
export const workIsMarked: Rule = {
  tables: ['board', 'circuit', 'rcd'],
  async settle(changes, { read, change }) {
    if (!jobTypeHas('bJobTypeMEWM')) return
    const filledIn = (sStore: Change['sStore'], fields: readonly string[]) =>
      changes
        .filter((one) => one.sStore === sStore && !one.arrived && !one.followed)
        .filter(({ before, after }) => fields.some((field) => before && after[field] && after[field] !== before[field]))
        .map(({ after }) => after)
    const filled = new Set(filledIn('circuit', details()).map(({ circuitID }) => circuitID))
    const tested = new Set(filledIn('rcd', readingFields(tableIdent.ciRCDTable)).map(({ rcdid }) => rcdid))
    if (filled.size + tested.size === 0) return
    // Other rules may have changed them since.
    const circuits = (await read('circuit')).filter(isLive)
    const isAlone = ({ rcdid }: Circuit): boolean => circuits.filter((other) => other.rcdid === rcdid).length === 1
    const isWorkedOn = (circuit: Circuit): boolean =>
      filled.has(circuit.circuitID) || (tested.has(circuit.rcdid) && isAlone(circuit))
    const worked = circuits.filter((circuit) => !circuit.circuitWorkCheck && isWorkedOn(circuit))
    // Without any mark all are on the certificate: the first one takes no reading off it.
    const isFirst = worked.length > 0 && !circuits.some(isDescribed)
    const boards = isFirst ? await read('board') : []
    const others = boards.flatMap(({ boardID, boardDefaultInsResistance: usual }) =>
      circuits.filter((circuit) => circuit.boardID === boardID && isOnlyRead(circuit, usual)),
    )
    await change('circuit', [...new Set([...worked, ...others])], (circuit) =>
      changecircuit(circuit, { circuitWorkCheck: true }),
    )
  },
}
