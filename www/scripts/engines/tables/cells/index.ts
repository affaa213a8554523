import type { CellKind } from '#content'
import { actions } from '../menus.ts'
import * as appliances from './appliances.ts'
import { count, createButton, createThumbImageHTML } from './buttons.ts'
import type { Renderer } from './cell.ts'
import * as observations from './observations.ts'
import { createSINoList } from './schedule.ts'
import * as tests from './tests.ts'
import * as values from './values.ts'

export const renderers: Readonly<Record<CellKind, Renderer>> = {
  value: values.createValueHTML,
  date: values.createDateHTML,
  tick: values.createCheckBoxHTML,
  label: values.createLabelHTML,
  order: values.createTextInputCell,
  rcd: values.linked,
  template: values.linked,
  contact: values.linked,
  count,
  button: createButton,
  actions,
  outcome: observations.createOutcomeLozengeHTML,
  location: observations.createBoardLocationHtml,
  photo: createThumbImageHTML,
  scheduleItem: observations.createSIHtml,
  observationText: observations.createObservationText,
  observationNumber: observations.fillObsNumber,
  scheduleNumber: createSINoList,
  certificateNumber: values.fillUCN,
  jobAddress: values.createinstallationAddress,
  jobType: values.jobType,
  circuitsOfRCD: values.getcircuitsForRCDHTML,
  testDate: tests.createTestDate,
  testVerdict: tests.createTestVerdict,
  applianceImage: appliances.createPATMobileImage,
  applianceVerdict: appliances.createPATVerdict,
  applianceName: appliances.createPATMobileNameIDLoc,
  applianceDate: appliances.createPATMobileDate,
  groupDescription: appliances.createPATTestGroupMobileDescr,
  groupDate: appliances.createPATTestGroupMobileDate,
}

/** Columns by which a table cannot be sorted: what they show is no value. */
export const unsortable: readonly CellKind[] = ['button', 'actions', 'photo', 'applianceImage', 'observationText']
