import type { InspectionJobData } from '#records'
import type { Part } from '../engine/part.ts'

/** Emergency lighting. The marked controls make up the classification code. */
export const lighting = {
  system: {
    title: 'EmergencyLightingSystem',
    fields: {
      lightingType: { list: 'KindOfWork', of: 'lightingWork', other: true, w: 6 },
      lightingSystemType: { list: 'SystemType', of: 'lightingSystems', marks: 'jsLgt', w: 6 },
      lightingModeOfOperation: { list: 'ModeOfOperation', of: 'lightingModes', marks: 'jsLgt', w: 6 },
      lightingDuration: { list: 'RatedDuration', of: 'lightingDurations', unitWord: 'Minutes', marks: 'jsLgt', w: 6 },
    },
  },
  facilities: {
    title: 'Facilities',
    note: 'AtMostFour',
    fields: {
      lightingFacilityTestDevice: { tick: 'FacilityA', marks: ['jsLgt', 'jsLgtFacility'] },
      lightingFacilityRemoteRest: { tick: 'FacilityB', marks: ['jsLgt', 'jsLgtFacility'] },
      lightingFacilityInhibiting: { tick: 'FacilityC', marks: ['jsLgt', 'jsLgtFacility'] },
      lightingFacilityTALuminaire: { tick: 'FacilityD', marks: ['jsLgt', 'jsLgtFacility'] },
      lightingFacilityNRLamp: { tick: 'FacilityE', marks: ['jsLgt', 'jsLgtFacility'] },
      lightingFacilityAutoTest: { tick: 'FacilityF', marks: ['jsLgt', 'jsLgtFacility'] },
      lightingFacilityIllSign: { tick: 'FacilityG', marks: ['jsLgt', 'jsLgtFacility'] },
    },
  },
  extent: {
    title: 'Extent',
    fields: {
      lightingExtent: { area: 'ExtentOfSystem' },
      lightingVariations: { area: 'Variations' },
    },
  },
  history: {
    title: 'AboutTheSystem',
    fields: {
      lightingSysManufacturer: { text: 'Manufacturer', w: 6 },
      lightingSysManufacturerContact: { text: 'ManufacturerContact', w: 6 },
      lightingSysInstaller: { text: 'Installer', w: 6 },
      lightingSysInstallerContact: { text: 'InstallerContactNumb', w: 6 },
      lightingSysDateFittedNew: { date: 'DateFittedNew' },
      lightingSysDateFitted: { date: 'DateFitted' },
      lightingAutoTestSysfitted: { list: 'AutomaticTestSystem', of: 'yesNo' },
    },
  },
} satisfies Record<string, Part<InspectionJobData>>
