/*
 * Builds a fresh set of simulated testers, one per family, and a world that holds them all.
 */
import { HWN } from './families/hwn.ts'
import { KZRClassic } from './families/kzr-classic.ts'
import { Q9 } from './families/q9.ts'
import { QVB } from './families/qvb.ts'
import { RQM } from './families/rqm.ts'
import { W3 } from './families/w3/w3.ts'
import { ZYQU } from './families/zyqu.ts'
import { World } from './world.ts'

/** One tester of each family, all switched off. */
export function demonstrationTesters() {
  const testers = {
    w3: new W3(),
    kzrClassic: new KZRClassic(),
    zyqu: new ZYQU(),
    qvb: new QVB(),
    q9: new Q9(),
    hwn: new HWN(),
    rqm: new RQM(),
  }
  // The world gets the same objects as the names, so a fault set through a name concerns the
  // tester in the world.
  return { ...testers, world: new World(...Object.values(testers)) }
}
