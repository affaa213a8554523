/*
 * Gathers the table kinds under their table types, so that a caller picks one by type and calls
 * its `load`. A type without an entry fails type checking.
 */
import type { TableKind, TableType } from '../kind.ts'
import { applianceTests } from './appliance-tests.ts'
import { boards } from './boards.ts'
import { circuits } from './circuits.ts'
import { contacts, instruments } from './contacts.ts'
import { jobs } from './jobs.ts'
import { observations } from './observations.ts'
import { rcds } from './rcds.ts'
import { schedule } from './schedule.ts'
import { templates } from './templates.ts'
import { allAssets, jobAssets, testGroups, tests } from './tests.ts'

/**
 * A key may differ from the kind's own `table`: `observation` leads to `obsBoard` or
 * `obsInspection`.
 */
export const tableKinds: Readonly<Record<TableType, TableKind>> = {
  inspection: jobs,
  board: boards,
  circuit: circuits,
  rcd: rcds,
  observation: observations,
  scheduleItem: schedule,
  person: contacts,
  ti: instruments,
  circuitDefault: templates,
  test: tests,
  asset: jobAssets,
  allassets: allAssets,
  pattesttable: applianceTests,
  pattestgrouptable: testGroups,
}
