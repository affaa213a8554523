/** An export's test as the results document of an appliance test. */
import { EmptyPATObject, keysOf, type Results, testerResult, updateOverallStatus } from '#appliance'
import { applianceClass, type ClassCode } from '#content'
import type { ResultEntry } from '../read/entries.ts'

interface Place {
  /** Keys of the reading that every document gets, whatever the class. */
  always?: string[]
  ofClass?: Partial<Record<ClassCode, string>>
}

const places = {
  earth: {
    always: ['class1Bond', 'LeadCont'],
    ofClass: { CLASS2FE: 'class2feCont', RCD: 'rcdCont', 'RCD-LEAD': 'rcdCont' },
  },
  insulation: {
    always: ['class1Ins', 'class2Ins', 'LeadIns'],
    ofClass: { CLASS2FE: 'class2feIns', CLASS3: 'class3Ins', RCD: 'rcdIns', 'RCD-LEAD': 'rcdIns' },
  },
  leakage: { always: ['class1Leak', 'class2Leak'], ofClass: { CLASS2FE: 'class2feLeak' } },
  leakage2: { always: ['class1Leak2', 'class2Leak2'], ofClass: { CLASS2FE: 'class2feLeak2' } },
  va: { ofClass: { CLASS1: 'class1Load', CLASS2: 'class2Load' } },
  flash: { ofClass: { CLASS1: 'class1Flash', CLASS2: 'class2Flash' } },
  rcd: { always: ['rcdX1'] },
} satisfies Record<string, Place>

const readingsOf = (result: ResultEntry) =>
  Object.entries<Place>(places).flatMap(([name, { always = [], ofClass }]) => {
    const found = result[name as keyof typeof places]
    const own = ofClass?.[result.testtype as ClassCode]
    return [...always, ...(own ? [own] : [])].map(keysOf).flatMap(({ reading, limit, result: verdict }) =>
      found
        ? [
            [reading, found.measurement],
            [limit, found.limit],
            [verdict, found.result],
          ]
        : [],
    )
  })

const polarityResults: Record<string, string> = { Pass: 'P', Fail: 'F' }

function documentOf(result: ResultEntry): Results {
  const { visual, polarity, rcd, overall } = result
  const ownStatus = applianceClass(result.testtype)?.statusKey
  return {
    visualSocket: visual.socket,
    visualPlug: visual.plug,
    visualSwitch: visual.switch,
    visualFlex: visual.flex,
    visualBody: visual.body,
    visualEnvironment: visual.enviroment,
    visualContinuedUse: visual.continueduse,
    visualOverallStatus: visual.overall,
    ...Object.fromEntries(readingsOf(result)),
    ...(polarity && { LeadPolarity: polarity.result, LeadPolarityResult: polarityResults[polarity.result] ?? 'S' }),
    ...(rcd && { rcdRating: rcd.testtype, RCDOverallStatus: rcd.result }),
    Class1OverallStatus: overall,
    Class2OverallStatus: overall,
    LeadOverallStatus: overall,
    ...(ownStatus && { [ownStatus]: overall }),
    patSerialNumber: result.patSerialNumber,
    fuseRating: result.fuseRating,
    vaRating: result.vaRating,
    visualRetestFrequency: result.visualRetestFrequency,
    visualRetestFrequencyUnit: result.visualRetestFrequencyUnit,
    retestfrequency: result.retestfrequency,
  }
}

export function RQM550createMergeResultsJSON(result?: ResultEntry): Results {
  if (!result) return EmptyPATObject()
  const results = documentOf(result)
  // The test page judges anew at each change, from the lines that it has. A fail that none of them carries (the
  // engineer's own, or a test that the class does not know) would then be gone.
  const isFailKept = updateOverallStatus({ ...results }, { assetType: result.testtype, atomicTests: [] }) === 'F'
  return result.overall === 'F' && !isFailKept ? { ...results, [testerResult]: 'F' } : results
}
