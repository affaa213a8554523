/*
 * Gathers the cell renderers of the neighbouring files and of the row menus into one table, keyed
 * by the kind of cell that a column names. Beside it stands the list of kinds that offer no
 * sorting, so a new kind may need a place in both.
 */
import type { CellKind } from '../../content/index.ts'
import { actions } from '../menus.ts'
import { applianceDate, applianceImage, applianceName, groupDate, groupDescription } from './appliances.ts'
import { button, count, photo } from './buttons.ts'
import type { Renderer } from './cell.ts'
import { fillObsNumber, location, observationText, outcome, scheduleItem } from './observations.ts'
import { number } from './schedule.ts'
import {
  circuitsOfRCD,
  createinstallationAddress,
  date,
  fillUCN,
  jobType,
  label,
  linked,
  order,
  tick,
  value,
} from './values.ts'

/**
 * The Record type makes a kind without a renderer a compile error. Several kinds may share one
 * renderer, as rcd, template and contact share linked.
 */
export const renderers: Readonly<Record<CellKind, Renderer>> = {
  value,
  date,
  tick,
  label,
  order,
  rcd: linked,
  template: linked,
  contact: linked,
  count,
  button,
  actions,
  outcome,
  location,
  photo,
  scheduleItem,
  observationText,
  observationNumber: fillObsNumber,
  scheduleNumber: number,
  certificateNumber: fillUCN,
  jobAddress: createinstallationAddress,
  jobType,
  circuitsOfRCD,
  applianceImage,
  applianceName,
  applianceDate,
  groupDescription,
  groupDate,
}

/** Columns by which a table cannot be sorted: what they show is no value. */
export const unsortable: readonly CellKind[] = ['button', 'actions', 'photo', 'applianceImage', 'observationText']
