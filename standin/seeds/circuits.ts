/*
 * Holds the circuits of three boards as compact text and turns such text into records.
 * `addCircuits` splits each line at the bars and each part at its spaces, files an RCBO first
 * where the line has a trip time, and then files the circuit that refers to it. The ids it answers
 * let a caller find a circuit again by way and phase.
 */
import { htmlEscape } from '#base'
import { tableIdent } from '#config'
import { recordFields } from '#records'
import type { Books } from '../sync/books.ts'
import { add } from './add.ts'

/**
 * Way, phase, name, wiring, method, points, live and protective conductor in mm², standard, type and rating of the
 * device, breaking capacity in kA, highest Zs, R1+R2 in ohms, insulation to earth in megohms, measured Zs; for RCBOs
 * the trip time in ms.
 */
export const mainBoard = `
1 L1|Lighting, offices|A C 14 1.5 1.0|60898 B 6 6 7.28|1.12 >999 1.31
1 L2|Lighting, workshop|A B 22 1.5 1.0|60898 B 10 6 4.37|1.64 412 1.83
1 L3|Emergency lighting|G C 9 1.5 1.5|60898 B 6 6 7.28|0.98 >999 1.17
2 L1|Socket ring, offices|A B 11 2.5 1.5|61009 B 32 6 1.37|0.32 >999 0.51|18.4
2 L2|Socket ring, workshop|A B 16 2.5 1.5|61009 B 32 6 1.37|1.43 186 1.62|21.7
2 L3|Water heater|A C 1 2.5 1.5|60898 B 16 6 2.73|0.41 >999 0.60
3 TP|Supply to DB2|F E 1 16 16|60947-2 C 63 10 0.35|0.06 >999 0.24
4 L1|Roller door|G C 1 2.5 2.5|61009 C 16 6 1.37|0.52 >999 0.71|24.1
4 L2|Fire alarm panel|G C 1 1.5 1.5|60898 B 6 6 7.28|0.66 LIM 0.85
5 L3|Kitchenette sockets|A B 4 2.5 1.5|61009 B 20 6 2.19|0.37 >999 0.56|19.2
6 TP|Supply to DB3|F E 1 10 10|60898 C 40 10 0.55|0.11 >999 0.30`

/**
 * The columns are those of the main board. Names may contain spaces, because only the other parts
 * are split at them.
 */
export const workshopBoard = `
1 L1|Bench sockets, north|G B 6 2.5 2.5|61009 B 32 6 1.37|0.44 >999 0.68|20.3
1 L2|Bench sockets, south|G B 6 2.5 2.5|61009 B 32 6 1.37|0.47 >999 0.71|19.8
2 TP|Lathe|G C 1 4 4|60898 C 20 6 1.09|0.38 >999 0.62
3 L3|Extractor fan|G C 1 1.5 1.5|60898 B 6 6 7.28|0.81 >999 1.05`

export const officeBoard = `
1 L1|Lighting, first floor|A C 18 1.5 1.0|60898 B 6 6 7.28|1.34 >999 1.64
1 L2|Socket ring, first floor|A B 14 2.5 1.5|61009 B 32 6 1.37|0.41 >999 0.71|17.9
2 L3|Server cabinet|A C 1 2.5 1.5|61009 C 16 6 1.37|0.29 >999 0.59|22.6`

/** Adds a board's circuits, with an RCBO where a trip time is given. Answers the circuits' ids by way and phase. */
export function addCircuits(books: Books, job: number, boardID: string, rows: string): Record<string, string> {
  // Also serves as the count of circuits filed so far.
  const ids: Record<string, string> = {}
  // The texts begin with a line break, which `trim` removes; otherwise the first row would be
  // empty.
  for (const row of rows.trim().split('\n')) {
    // The sixth part is optional: without it `trip` is undefined and the circuit gets no RCBO.
    const [way = '', name = '', wiring = '', device = '', results = '', trip] = row.split('|')
    const [circuitNo = '', circuitPhase = ''] = way.split(' ')
    const [type, method, points, live, cpc] = wiring.split(' ')
    const [standard, curve, rating, capacity, maxZs] = device.split(' ')
    // '0.32 >999 0.51' gives continuity 0.32, insulation >999 and Zs 0.51.
    const [continuity, insulation = '', zs] = results.split(' ')
    // Filed before the circuit, which needs its id. On the main board 2 L1 follows three circuits,
    // so its device is named 'RCBO 2L1' and gets display order 4.
    const rcdid = trip
      ? add(
          books,
          tableIdent.ciRCDTable,
          recordFields.rcd,
          {
            boardID,
            rcdname: `RCBO ${circuitNo}${circuitPhase}`,
            rcdbsen: '61009',
            rcdtypeNo: 'A',
            rcdrating: rating,
            rcdopCurrent: '30',
            rcdnoOfPoles: '2',
            rcdopTimesAtl: trip,
            rcdtestButton: 'Y',
            rcddisplayOrder: Object.keys(ids).length + 1,
          },
          job,
        )
      : null
    // The key has no space, as in '2L1'. A way and phase given twice would file two circuits but
    // keep only the later id. Phase TP gets a disconnection time of 5, others 0.4. The insulation
    // is stored escaped, so >999 becomes &gt;999. A circuit counts as a ring by its name alone:
    // 'Socket ring, offices' does, 'Kitchenette sockets' does not.
    ids[circuitNo + circuitPhase] = add(
      books,
      tableIdent.ciCircuitTable,
      recordFields.circuit,
      {
        boardID,
        rcdid,
        circuitNo,
        circuitPhase,
        circuitDesignation: name,
        circuitTypeOfWiring: type,
        circuitReferenceMethod: method,
        circuitNumOfPoints: points,
        circuitCondCsaLive: live,
        circuitCondCsaCpc: cpc,
        circuitMaxDiscTimesPerm: circuitPhase === 'TP' ? '5' : '0.4',
        circuitOPDBSEN: standard,
        circuitOPDTypeNo: curve,
        circuitOPDRating: rating,
        circuitOPDShtCircuitCap: capacity,
        circuitMaxZsPerm: maxZs,
        circuitImpAllCircR1R2: continuity,
        circuitInsResTestVoltage: '500',
        circuitInsResPhaseEarth: htmlEscape(insulation),
        circuitPolarity: 'Y',
        circuitMaxMeasEarthFaultLoopImp: zs,
        circuitRingFinalCircuit: name.includes('ring'),
      },
      job,
    )
  }
  return ids
}
