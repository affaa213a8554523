import { htmlPage, reportSectionType as kind } from '#config'
import type { Part } from '../parts.ts'
import { applianceFailures, applianceSummary, applianceTests, testGroups } from './appliances.ts'
import { area, board, minorWorks, strings } from './boards.ts'
import { certificate } from './forms.ts'
import { insulationTests } from './insulation.ts'
import { glossary, observations } from './observations.ts'
import { checklist, schedule } from './schedule.ts'
import type { Source } from './source.ts'

type Writer = (source: Source) => Part[]
const list = (writer: Writer, ...kinds: number[]): [number, Writer][] => kinds.map((one) => [one, writer])

/** Sections that the service writes in a way of their own. All others show the forms of the job. */
const writers = new Map<number, Writer>([
  ...list(() => [{ opening: 'cover' }], kind.ciRepCoverPage),
  ...list(() => [{ opening: 'contents' }], kind.ciRepContents),
  ...list(() => [], kind.ciRepNotes, kind.ciRepInformation, kind.ciTEICSupplyPDF),
  ...list(schedule(), kind.ciRepinspectionSchedule, kind.ciRepIEICIS, kind.ciRepIEICRIS),
  ...list(schedule(), kind.ciRepSPIRChecklist, kind.ciCoC_VisualInspectionChecklist),
  ...list(schedule(htmlPage.csEVChecklist), kind.ciEVChecklist),
  ...list(checklist, kind.ciRepFMIRChecklist, kind.ciRepFAARChecklist, kind.ciRepSIFQuestions),
  ...list(checklist, kind.ciRepELITCConformance, kind.ciRepFDAIRConformance),
  ...list(observations, kind.ciRepObservations, kind.ciRepCommentsOnExisting, kind.ciRepSchedulesObservations),
  ...list(glossary, kind.ciRepGlossary),
  ...list(minorWorks, kind.ciRepMEW, kind.ciRepMEWBasic),
  ...list(board, kind.ciRepSingleBoard, kind.ciRepSingleSolar, kind.ciOriginalSolarUnit),
  ...list(board, kind.ciRepDBChart, kind.ciTEICScheduleOfCircuits),
  ...list(area, kind.ciRepSingleArea),
  ...list(strings, kind.ciSolarVOC, kind.ciSolarRes),
  ...list(insulationTests, kind.ciRepDCIRATR),
  ...list(applianceTests, kind.ciPATAssetTest, kind.ciCOP_ISITEEAsset),
  ...list(applianceSummary, kind.ciPATTestSummary, kind.ciCOP_ISITEE_AssetSummary),
  ...list(applianceFailures, kind.ciPATFailure, kind.ciCOP_ISITEEFailure),
  ...list(testGroups, kind.ciPATTestGroupList),
])

/** Their tables need the width of a page on its side. */
const wide: readonly Writer[] = [applianceTests, applianceSummary, applianceFailures]

/** A section's parts under its heading; nothing when it has nothing to say. */
export function writeSection(iSectionType: number, heading: string, source: Source): Part[] {
  const writer = writers.get(iSectionType) ?? certificate
  const parts = writer(source)
  const [first] = parts
  return !first || 'section' in first || 'opening' in first
    ? parts
    : [{ section: heading, wide: wide.includes(writer) }, ...parts]
}
