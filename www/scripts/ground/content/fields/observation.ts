import type { Observation, ScheduleItem } from '#records'
import { minorWorks } from '../engine/job-types.ts'
import type { Part } from '../engine/part.ts'

const assetJobs = [25, 30]
/** Job types without a schedule of inspections. */
const unscheduled = [...minorWorks, ...assetJobs, 8, 12, 15, 18, 26, 27]

export const observation = {
  finding: {
    fields: {
      outcomeID: { outcome: 'Outcome', marks: 'jsOutcome' },
      observationText: { area: 'ObservationLabel', max: 4000, buttons: ['searchPhrases'] },
    },
  },
  work: {
    fields: {
      workRequired: { area: 'WorkRequired' },
      obsOutOfScope: { tick: 'OutOfScope', marks: 'jsOutOfScope', w: 12, only: [2, 21, 23, 26, 32] },
    },
  },
  place: {
    title: 'Where',
    fields: {
      obsBoardID: { filled: 'Board', marks: 'ddlObsBoard', w: 6, except: assetJobs },
      obsCircuitID: { filled: 'Circuit', marks: 'ddlObsCircuit', w: 6, except: assetJobs },
      obsAssetID: { filled: 'HVAsset', marks: 'ddlObsAsset', w: 6, only: assetJobs },
      obsTestID: { filled: 'Test', marks: 'ddlObsTest', w: 6, only: assetJobs },
    },
  },
  schedule: {
    title: 'ScheduleItemTitle',
    except: unscheduled,
    fields: {
      // The section only narrows the list of items; the observation keeps the item.
      scheduleItemGroupID: { filled: 'Section', marks: 'siGroup', table: 39, unbound: true, w: 6 },
      scheduleItemID: { filled: 'ScheduleItemLabel', marks: 'siID', int: true, w: 6 },
    },
  },
  photo: {
    id: 'observationPhoto',
    title: 'Photo',
    fields: {
      obsImageFile: { image: 'Photo', w: 6 },
      obsImageTitle: { text: 'PhotoCaption', max: 300, w: 6 },
    },
  },
} satisfies Record<string, Part<Observation & ScheduleItem>>
