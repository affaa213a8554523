import type { InspectionJobData } from '../../records/index.ts'
import type { Part } from '../engine/part.ts'

/** Fire detection and alarm systems. */
export const fire = {
  system: {
    title: 'FireAlarmSystem',
    fields: {
      fireType: { list: 'KindOfWork', of: 'fireWork', other: true, w: 6 },
      fireSystemCategory: { list: 'SystemCategory', of: 'fireCategories', other: true, w: 6 },
      fireSystemGrade: { list: 'SystemGrade', of: 'fireGrades', w: 6 },
      fireSystemGrade2: { list: 'SecondGrade', of: 'fireGrades', w: 6 },
    },
  },
  devices: {
    title: 'NumberOfDevices',
    fields: {
      fireSmokeNoDevices: { text: 'SmokeDetectors', keys: 'numeric' },
      fireHeatNoDevices: { text: 'HeatDetectors', keys: 'numeric' },
      fireCONoDevices: { text: 'CODetectors', keys: 'numeric' },
      fireCallpointsNoDevices: { text: 'CallPoints', keys: 'numeric' },
      fireSoundersNoDevices: { text: 'Sounders', keys: 'numeric' },
    },
  },
  extent: {
    title: 'Extent',
    fields: {
      fireExtent: { area: 'ExtentOfSystem' },
      fireVariations: { area: 'Variations' },
    },
  },
  tested: {
    title: 'NumberTested',
    fields: {
      smoke_NoAlarmsTested: { text: 'SmokeDetectors', keys: 'numeric' },
      heat_NoAlarmsTested: { text: 'HeatDetectors', keys: 'numeric' },
      co_NoAlarmsTested: { text: 'CODetectors', keys: 'numeric' },
      fireCallpointsNoTested: { text: 'CallPoints', keys: 'numeric' },
      sounders_NoTested: { text: 'Sounders', keys: 'numeric' },
    },
  },
  findings: {
    title: 'Findings',
    fields: {
      fire_SysDetails: { area: 'SystemDetails' },
      fire_GeneralCondition: { area: 'GeneralCondition' },
      fire_DefectsReported: { area: 'DefectsReported' },
      fire_ActionTaken: { area: 'ActionTakenLabel' },
      fire_EnteredInLogBook: { list: 'EnteredInLogBook', of: 'yesNoNA' },
      fire_NoOfFalseAlarms: { text: 'FalseAlarms', keys: 'numeric' },
      fire_falseAlarmsPer100: { text: 'FalseAlarmsPer100' },
      fire_RefDocuments: { area: 'ReferenceDocumentsLabel' },
    },
  },
  documents: {
    title: 'ReferenceDocuments',
    fields: {
      referenceDocument_DesignSpecNo: { text: 'DesignSpecification', w: 8 },
      referenceDocument_DesignSpecDate: { date: 'Date', w: 4 },
      referenceDocument_DesignDrawingRef: { text: 'DesignDrawing', w: 8 },
      referenceDocument_DesignDrawingDate: { date: 'Date', w: 4 },
      referenceDocument_AsFittedRef: { text: 'AsFittedDrawing', w: 8 },
      referenceDocument_AsFittedDate: { date: 'Date', w: 4 },
      referenceDocument_ElectricalInstallationRef: { text: 'ElectricalCertificate', w: 8 },
      referenceDocument_ElectricalInstallationDate: { date: 'Date', w: 4 },
      referenceDocument_FireAlamRef: { text: 'AlarmCertificate', w: 8 },
      referenceDocument_FireAlamDate: { date: 'Date', w: 4 },
      referenceDocument_FireInstallRef: { text: 'FireInstallationCertificate', w: 8 },
      referenceDocument_FireInstallDate: { date: 'Date', w: 4 },
      referenceDocument_FireAlamCommisioningRef: { text: 'CommissioningCertificate', w: 8 },
      referenceDocument_FireAlamCommisioningDate: { date: 'Date', w: 4 },
      referenceDocument_FireAlamVerificationRef: { text: 'VerificationCertificate', w: 8 },
      referenceDocument_FireAlamVerificationDate: { date: 'Date', w: 4 },
      referenceDocument_OpMaintNo: { text: 'OperatingManual', w: 8 },
      referenceDocument_OpMaintDate: { date: 'Date', w: 4 },
      referenceDocument_PrevInspServiceNo: { text: 'PreviousService', w: 8 },
      referenceDocument_PrevInspServiceDate: { date: 'Date', w: 4 },
      referenceDocument_LogBookNo: { text: 'LogBook', w: 8 },
      referenceDocument_LogBookDate: { date: 'Date', w: 4 },
      referenceDocument_Other: { text: 'OtherDocument', w: 8 },
      referenceDocument_OtherDate: { date: 'Date', w: 4 },
    },
  },
} satisfies Record<string, Part<InspectionJobData>>

export const fan = {
  report: {
    title: 'FanMaintenance',
    fields: {
      fan_GeneralCondition: { area: 'GeneralCondition' },
      fan_DefectsReported: { area: 'DefectsReported' },
    },
  },
} satisfies Record<string, Part<InspectionJobData>>
