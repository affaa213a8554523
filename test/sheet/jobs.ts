import { blockID, boardFormTypeAssocType, findReportTypeFromFilter, tableIdent } from '#config'
import { blocksOfJobType, type JobTypeEntry, reportFilters, scheduleItems } from '#content'
import { layout } from '#ground/content/engine/control.ts'
import type { Field } from '#ground/content/engine/field.ts'
import { applies } from '#ground/content/engine/job-types.ts'
import { forms } from '#ground/content/forms.ts'
import { optionsOf } from '#ground/content/options.ts'
import { recordFields } from '#records'
import { add, moment } from '../../standin/seeds/add.ts'
import type { Standin } from '../../standin/server.ts'
import { certificateNumber } from '../../standin/sync/certificate-number.ts'
import { valueFor } from './values.ts'

type Values = Record<string, unknown>
/** The value of a field as a record keeps it; nothing leaves the field as it is. */
type Filler = (name: string, field: Field) => unknown

/** A value for every field of a table that some form of the job type has. */
function filled(table: number, jobType: number, fill: Filler = valueFor): Values {
  const values: Values = {}
  for (const [block, form] of Object.entries(forms))
    for (const { part, controls } of layout(Number(block), form))
      for (const { field, name, table: own } of controls)
        if (own === table && applies(part, jobType) && applies(field, jobType)) values[name] ??= fill(name, field)
  return values
}

const { iDistributionBoard, iConnectionUnit, iLighting, iAncillarySupply, iEVChargingPoint, iInverter } =
  boardFormTypeAssocType

/** The kinds of unit that a job type's boards are. */
const unitsOf: Readonly<Record<number, readonly number[]>> = {
  0: [iDistributionBoard, iConnectionUnit, iLighting, iAncillarySupply, iEVChargingPoint],
  13: [iInverter],
  20: [iEVChargingPoint],
  21: [iEVChargingPoint],
}

export interface FilledJob {
  type: JobTypeEntry
  inspectionID: number
  /** Keys by which a form finds its record, per unit. */
  units: { kind: number; keys: Values }[]
  keys: Values
}

const { ciInspectionTable, ciInspectionJobDataTable, ciBoardTable, ciCircuitTable, ciRCDTable, ciSupplyTable } =
  tableIdent
const { ciAssetTable, ciTestTable } = tableIdent

/** Puts a job of every type on the service, each with one record of every kind and a value in every field. */
export function fillJobs({ service }: Standin, fill?: Filler): FilledJob[] {
  const books = service.books(1)
  return reportFilters.map((type) => {
    const { filterID } = type
    const inspectionID = books.nextJob()
    const put = (table: number, blank: object, more: Values = {}): string =>
      add(books, table, { ...blank, ...filled(table, filterID, fill), ...more }, {}, inspectionID)
    const editions = forms[14]
      ?.parts()
      .filter((part) => applies(part, filterID))
      .flatMap(({ fields }) => ('regCompliedWith' in fields ? [fields.regCompliedWith] : []))
    const [edition] = editions ?? []
    const inspectionJobDataID = put(ciInspectionJobDataTable, recordFields.inspectionJobData, {
      installationMaxZsScale: 0.8,
      installationEarthSystemTNCS: true,
    })
    const supplyID = put(ciSupplyTable, recordFields.supply, { inspectionID, supplyName: 'Standby generator' })
    const units = (unitsOf[filterID] ?? [iDistributionBoard]).map((kind, i) => {
      const boardName = `DB${i + 1} Plant room`
      const boardID = put(ciBoardTable, recordFields.board, {
        inspectionID,
        boardName,
        boardFormTypeAssoc: kind,
        boardDisplayOrder: i + 1,
        boardSupplyType: 2,
        boardMainSupplySource: supplyID,
      })
      const rcdid = put(ciRCDTable, recordFields.rcd, { boardID, rcdname: 'RCD 1', rcddisplayOrder: 1 })
      const [circuitID] = ['1', '2', '3'].map((circuitNo) =>
        put(ciCircuitTable, recordFields.circuit, {
          boardID,
          rcdid,
          circuitNo,
          circuitPhase: 'L1',
          circuitDesignation: 'Socket ring, offices and kitchenette, first floor',
        }),
      )
      const circuit = { circuitID, circuitName: '1L1', rcdid, rcdname: 'RCD 1' }
      return { kind, keys: { boardID, boardName, boardType: kind || '', ...circuit } }
    })
    const { boardID = null, circuitID = null } = units[0]?.keys ?? {}
    add(
      books,
      ciInspectionTable,
      { ...recordFields.inspection, ...filled(ciInspectionTable, filterID, fill) },
      {
        inspectionID,
        inspectionJobDataID,
        inspectionName: `Sheet ${type.jobAbbrShort}, Tannery Yard Business Park`,
        inspectionUCN: certificateNumber(inspectionID, filterID),
        inspectionStatus: 'O',
        filterID,
        ...(edition && 'list' in edition && { regCompliedWith: optionsOf(edition.of).at(-1)?.value ?? null }),
        inspectionCreateDate: moment(1),
        boardID,
        circuitID,
      },
    )
    if (blocksOfJobType(filterID).some((block) => block.blockID === blockID.iAssetTable)) {
      const asset = { ...recordFields.asset, ...filled(ciAssetTable, filterID, fill), statusCode: 'O' }
      const ofAsset = { assetID: add(books, ciAssetTable, asset, {}), inspectionID }
      put(ciTestTable, recordFields.test, { ...ofAsset, statusCode: 'O' })
      add(books, ciTestTable, recordFields.test, { ...ofAsset, testName: 'LINK', statusCode: 'L' }, inspectionID)
    }
    const checklist = findReportTypeFromFilter(filterID)
    const observationGUID = put(tableIdent.ciObservationTable, recordFields.observation, {
      scheduleItemID: scheduleItems().find(({ reportTypeID }) => reportTypeID === checklist)?.scheduleItemID ?? null,
      obsInspectionID: inspectionID,
      obsBoardID: boardID,
      obsCircuitID: circuitID,
    })
    return { type, inspectionID, units, keys: { supplyID, observationGUID } }
  })
}

const { ciMasterPersonTable, ciMasterTestInstrumentTable, ciCircuitMasterTable } = tableIdent

/** A contact, an instrument and a circuit template with a value in every field; answers the keys that select them. */
export function fillCompany({ service }: Standin): Values {
  const put = (table: number, blank: object): string =>
    add(service.books(1), table, { ...blank, ...filled(table, -1) }, {})
  return {
    personID: put(ciMasterPersonTable, recordFields.masterPerson),
    testInstrumentID: put(ciMasterTestInstrumentTable, recordFields.masterTestInstrument),
    circuitMasterID: put(ciCircuitMasterTable, recordFields.circuitMaster),
  }
}
