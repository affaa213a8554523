/*
 * Describes as plain data the fields of fire alarm and fan maintenance jobs, all kept on the job
 * data record. systemOfDwelling and system are alternatives: both write fireType and
 * fireSystemCategory, but offer different categories, and only the first asks for grades. Devices
 * fitted and devices tested share their labels yet have separate properties, so neither count
 * overwrites the other. A result flag on a group speaks for its fields unless a field says
 * otherwise: findings is a result except for fire_SysDetails and fire_RefDocuments, while in
 * documents only the previous service and its date are. There each date is labelled just Date, so
 * it has to stay directly after its reference.
 */
import type { InspectionJobData } from '#records'
import type { Part } from '../engine/part.ts'

/** Fire detection and alarm systems. */
export const fire = {
  /** Alarms of dwellings have a grade besides their category (BS 5839-6). */
  systemOfDwelling: {
    title: 'FireAlarmSystem',
    fields: {
      fireType: { list: 'KindOfWork', of: 'fireWork', other: true, w: 6 },
      fireSystemCategory: { list: 'SystemCategory', of: 'dwellingFireCategories', other: true, w: 6 },
      fireSystemGrade: { list: 'SystemGrade', of: 'fireGrades', w: 6 },
      fireSystemGrade2: { list: 'SecondGrade', of: 'fireGrades', w: 6 },
    },
  },
  system: {
    title: 'FireAlarmSystem',
    fields: {
      fireType: { list: 'KindOfWork', of: 'fireWork', other: true, w: 6 },
      fireSystemCategory: { list: 'SystemCategory', of: 'fireCategories', other: true, w: 6 },
    },
  },
  devices: {
    title: 'NumberOfDevices',
    fields: {
      fireSmokeNoDevices: { text: 'SmokeDetectors', keys: 'numeric', w: 3 },
      fireHeatNoDevices: { text: 'HeatDetectors', keys: 'numeric', w: 3 },
      fireCONoDevices: { text: 'CODetectors', keys: 'numeric', w: 3 },
      fireCallpointsNoDevices: { text: 'CallPoints', keys: 'numeric', w: 3 },
      fireSoundersNoDevices: { text: 'Sounders', keys: 'numeric', w: 3 },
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
    result: true,
    fields: {
      smoke_NoAlarmsTested: { text: 'SmokeDetectors', keys: 'numeric', w: 3 },
      heat_NoAlarmsTested: { text: 'HeatDetectors', keys: 'numeric', w: 3 },
      co_NoAlarmsTested: { text: 'CODetectors', keys: 'numeric', w: 3 },
      fireCallpointsNoTested: { text: 'CallPoints', keys: 'numeric', w: 3 },
      sounders_NoTested: { text: 'Sounders', keys: 'numeric', w: 3 },
    },
  },
  findings: {
    title: 'Findings',
    result: true,
    fields: {
      fire_SysDetails: { area: 'SystemDetails', result: false },
      fire_GeneralCondition: { area: 'GeneralCondition' },
      fire_DefectsReported: { area: 'DefectsReported' },
      fire_ActionTaken: { area: 'ActionTakenLabel' },
      fire_EnteredInLogBook: { list: 'EnteredInLogBook', of: 'yesNoNA', bad: 'none', w: 4 },
      fire_NoOfFalseAlarms: { text: 'FalseAlarms', keys: 'numeric', w: 3 },
      fire_falseAlarmsPer100: { text: 'FalseAlarmsPer100', w: 4 },
      fire_RefDocuments: { area: 'ReferenceDocumentsLabel', result: false },
    },
  },
  documents: {
    title: 'ReferenceDocuments',
    fields: {
      referenceDocument_DesignSpecNo: { text: 'DesignSpecification', w: 3 },
      referenceDocument_DesignSpecDate: { date: 'Date', w: 3 },
      referenceDocument_DesignDrawingRef: { text: 'DesignDrawing', w: 3 },
      referenceDocument_DesignDrawingDate: { date: 'Date', w: 3 },
      referenceDocument_AsFittedRef: { text: 'AsFittedDrawing', w: 3 },
      referenceDocument_AsFittedDate: { date: 'Date', w: 3 },
      referenceDocument_ElectricalInstallationRef: { text: 'ElectricalCertificate', w: 3 },
      referenceDocument_ElectricalInstallationDate: { date: 'Date', w: 3 },
      referenceDocument_FireAlamRef: { text: 'AlarmCertificate', w: 3 },
      referenceDocument_FireAlamDate: { date: 'Date', w: 3 },
      referenceDocument_FireInstallRef: { text: 'FireInstallationCertificate', w: 3 },
      referenceDocument_FireInstallDate: { date: 'Date', w: 3 },
      referenceDocument_FireAlamCommisioningRef: { text: 'CommissioningCertificate', w: 3 },
      referenceDocument_FireAlamCommisioningDate: { date: 'Date', w: 3 },
      referenceDocument_FireAlamVerificationRef: { text: 'VerificationCertificate', w: 3 },
      referenceDocument_FireAlamVerificationDate: { date: 'Date', w: 3 },
      referenceDocument_OpMaintNo: { text: 'OperatingManual', w: 3 },
      referenceDocument_OpMaintDate: { date: 'Date', w: 3 },
      referenceDocument_PrevInspServiceNo: { text: 'PreviousService', w: 3, result: true },
      referenceDocument_PrevInspServiceDate: { date: 'Date', w: 3, result: true },
      referenceDocument_LogBookNo: { text: 'LogBook', w: 3 },
      referenceDocument_LogBookDate: { date: 'Date', w: 3 },
      referenceDocument_Other: { text: 'OtherDocument', w: 3 },
      referenceDocument_OtherDate: { date: 'Date', w: 3 },
    },
  },
} satisfies Record<string, Part<InspectionJobData>>

/**
 * Uses the same two labels as fire.findings, but its properties start with fan_, so a fan report
 * and a fire report on the same record never share their text. The result flag stands on the group
 * and covers both areas, as neither field sets its own. The group sits one level down, under
 * report, which gives this object the same shape as fire: first the group, then its fields.
 */
export const fan = {
  report: {
    title: 'FanMaintenance',
    result: true,
    fields: {
      fan_GeneralCondition: { area: 'GeneralCondition' },
      fan_DefectsReported: { area: 'DefectsReported' },
    },
  },
} satisfies Record<string, Part<InspectionJobData>>
