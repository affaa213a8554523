/*
 * Describes the columns of each record table as plain data under its block number. An entry gives
 * its table numbers, may pin fields to fixed places and may be marked as edited, and its `groups`
 * function returns the columns. Parts shared through the fields modules are mixed there with
 * columns written here, and nothing is put together until `groups` is called. Several definitions
 * serve more than one block, so a change to one reaches every block that names it.
 */
import type { Column, Table } from './engine/column.ts'
import { inRecord, without } from './engine/reuse.ts'
import { circuit, circuitParts } from './fields/circuit.ts'
import { contact } from './fields/master.ts'
import { rcd } from './fields/rcd.ts'

/**
 * Wraps columns in the same `fields` shape that the imported parts have, so both can stand in one
 * list of groups. The field name is the key, so one group can hold a field only once.
 */
const columns = <Name extends string>(fields: Record<Name, Column>) => ({ fields })

/** Reads results of a classic tester into the row. */
const testerButton = {
  shown: 'ReadFromTester',
  head: 'TesterHead',
  cell: 'button',
  caption: 'icon-plug',
  marker: 'connectBt',
  routine: 'connectBt',
} as const

/**
 * `as const` keeps values such as `button` as literal types; without it they would widen to
 * string. The object is shared by many tables, so a variation is made by spreading it, as
 * `deleteContact` does.
 */
const deleteButton = { shown: 'Delete', cell: 'button', caption: 'icon-remove', routine: 'delete-button' } as const

/**
 * Blocks 131 and 172 both use these columns and differ only in their pinned places:
 * `circuitMasterID` and `rcdid` are at 2 and 3 in the first, at 1 and 2 in the second. The tester
 * and delete buttons come after all circuit parts.
 */
const circuitColumns = () => [
  ...circuitParts,
  circuit.work,
  columns({ deviceID: testerButton, statusCode: deleteButton }),
]
/**
 * Serves blocks 39 and 173. Here `rcdid` carries the list of protected circuits.
 */
const rcdParts = () => [
  rcd.device,
  rcd.tests,
  columns({
    rcdid: { shown: 'ProtectedCircuits', cell: 'circuitsOfRCD' },
    deviceID: testerButton,
    statusCode: deleteButton,
  }),
]

/**
 * Four blocks share this object: 56, 57, 81 and 82. It has no `edited` mark. The `jsJobGroup`
 * marker is one of those by which columns are shown or hidden, so it must keep its name.
 */
const jobs: Table = {
  tables: [3],
  groups: () => [
    columns({
      installationAddress1: { shown: 'AddressTitle', cell: 'jobAddress' },
      inspectionUCN: { shown: 'CertificateNo', cell: 'certificateNumber' },
      filterID: { shown: 'JobTypeHead', cell: 'jobType' },
      inspectionCreateDate: { shown: 'Date', cell: 'label' },
      inspectionGroupList: { shown: 'Groups', cell: 'label', marker: 'jsJobGroup' },
      inspectionStatus: { shown: 'Actions', cell: 'actions' },
    }),
  ],
}

/**
 * The spread makes a copy, so the marker reaches the contact tables only and the shared delete
 * button stays without it.
 */
const deleteContact = { ...deleteButton, marker: 'jsDeleteContact' } as const

// The table is sorted by its fifth column, so the UPRN must stay the fourth of these.
const contacts = (last: Table['groups']): Table => ({
  tables: [22],
  edited: true,
  // Whatever `last` returns is appended after the four fixed columns, so a block can add columns
  // without moving the UPRN: it stays at index 3, after position, trading title and address. The
  // fields are picked one by one, so a field added to the person or address part does not turn up
  // here by itself.
  groups: () => [
    columns({
      position: contact.person.fields.position,
      tradingTitle: contact.person.fields.tradingTitle,
      address1: contact.address.fields.address1,
      uprn: contact.address.fields.uprn,
    }),
    ...last(),
  ],
})

/**
 * `tiissuedToID` is the eleventh column listed, index 10 counted from 0, and `places` states that
 * number outright. Adding or removing a column before it makes the two differ, while the cell
 * editor and the table sorter go by the 10.
 */
const instruments: Table = {
  tables: [23],
  places: { tiissuedToID: 10 },
  edited: true,
  // The property that holds the title also tells the kind of column: `text`, `tick` and `date`
  // here, while a `shown` column names its way of drawing in `cell`.
  groups: () => [
    columns({
      timanufacturer: { text: 'Manufacturer' },
      timodel: { text: 'Model', must: true, marks: 'refreshTI' },
      tiassetNo: { text: 'CompanyNumber' },
      ticont: { tick: 'Continuity' },
      tiinsRes: { tick: 'Insulation' },
      tiloop: { tick: 'LoopImpedance' },
      tircd: { tick: 'RCD' },
      tielectrode: { tick: 'EarthElectrodeTitle' },
      tipat: { tick: 'ApplianceTests' },
      tiother: { tick: 'OtherTests' },
      tiissuedToID: { shown: 'IssuedTo', cell: 'contact' },
      tiCalibrationDate: { date: 'CalibrationDate' },
      statusCode: { shown: 'Actions', cell: 'actions' },
    }),
  ],
}

/**
 * Rows draw on two tables. The location, photo, text and GUID of the observation are fields that
 * block 99 also lists, and its only table is 4.
 */
const schedule: Table = {
  tables: [39, 4],
  edited: true,
  // The `jsSI` markers decide which of these columns a page shows or hides, so they must be kept
  // when a column is changed. `routine` is a separate name, and the two need not match: the open
  // button has `jsSIOpenBtn` and `obsSI-link`.
  groups: () => [
    columns({
      scheduleItemNo: { shown: 'NumberHead', cell: 'scheduleNumber', marker: 'jsSINo' },
      scheduleItemDescription: { shown: 'ItemHead', cell: 'label' },
      outcomeID: { outcome: 'Outcome' },
      obsBoardID: { shown: 'Location', cell: 'location', marker: 'jsSILocation', routine: 'jsSelectLocation' },
      obsImageFile: { shown: 'Photo', cell: 'photo', marker: 'jsSIImage', routine: 'jsSelectImage' },
      observationText: {
        area: 'Observation',
        marker: 'jsSIObservation',
        cell: 'observationText',
        routine: 'jsWorkReq',
      },
      observationGUID: { shown: 'Open', cell: 'button', caption: 'Open', marker: 'jsSIOpenBtn', routine: 'obsSI-link' },
      statusCode: {
        shown: 'Delete',
        cell: 'button',
        caption: 'icon-remove',
        marker: 'jsSIDeleteBtn',
        routine: 'obsSI-delete',
      },
    }),
  ],
}

/**
 * Used by blocks 160 and 161 alike, and not marked as edited.
 */
const assets: Table = {
  tables: [42],
  groups: () => [
    columns({
      assetImageFile: { shown: 'Photo', cell: 'applianceImage', routine: 'assetImage' },
      assetNo: { shown: 'AssetNumber', cell: 'label' },
      serialNo: { shown: 'SerialNumber', cell: 'label' },
      assetType: { shown: 'AssetKind', cell: 'label' },
      owner: { shown: 'Owner', cell: 'label' },
      assetLocation: { shown: 'Location', cell: 'label', table: 42 },
      statusCode: { shown: 'Actions', cell: 'actions' },
    }),
  ],
}

/** Every table of records by its block. */
export const tables: Readonly<Record<number, Table>> = {
  // Jobs
  56: jobs,
  57: jobs,
  81: jobs,
  82: jobs,

  // Boards, circuits, RCDs, circuit templates. The cell editor finds templates and RCDs by their places.
  90: {
    tables: [6],
    // Four columns share the `count` cell and are told apart by `routine`: supply board, circuits,
    // RCDs and observations. `boardID` and `boardType` serve as keys for the observations column
    // and the print button.
    groups: () => [
      columns({
        boardLocation: { shown: 'Location', cell: 'label' },
        boardArea: { shown: 'Area', cell: 'label' },
        boardFormTypeAssoc: { shown: 'UnitTypeHead', cell: 'label', marker: 'jsUnitType' },
        boardDisplayOrder: { number: 'DisplayOrder', cell: 'order' },
        supplyName: { shown: 'SuppliedFrom', cell: 'count', routine: 'SupplyBoard', table: 6 },
        cctCount: { shown: 'Circuits', cell: 'count', routine: 'Circuit', table: 6 },
        cctOnCertCount: {
          shown: 'OnTheCertificate',
          cell: 'label',
          marker: 'jsCircuitsSelectedOnCert',
          table: 6,
        },
        rcdCount: { shown: 'Rcds', cell: 'count', routine: 'RCD', marker: 'jsGoToRCDs', table: 6 },
        boardID: { shown: 'Observations', cell: 'count', routine: 'Observation', marker: 'jsGoToBoardObservations' },
        boardType: {
          shown: 'PrintHead',
          cell: 'button',
          caption: 'icon-print',
          marker: 'jsPrintBoard',
          routine: 'preview-board',
        },
        statusCode: deleteButton,
      }),
    ],
  },
  131: { tables: [8], places: { circuitMasterID: 2, rcdid: 3 }, edited: true, groups: circuitColumns },
  172: { tables: [8], places: { circuitMasterID: 1, rcdid: 2 }, edited: true, groups: circuitColumns },
  142: {
    tables: [8],
    edited: true,
    // Lies on table 8 like blocks 131 and 172, but is made of the string parts of a circuit, pins
    // no places and has no tester button.
    groups: () => [
      circuit.stringName,
      circuit.panels,
      circuit.stringCables,
      circuit.stringDevice,
      circuit.string,
      circuit.stringInsulation,
      columns({ statusCode: deleteButton }),
    ],
  },
  39: { tables: [12], edited: true, groups: rcdParts },
  173: { tables: [12], edited: true, groups: rcdParts },
  52: {
    tables: [24],
    edited: true,
    // The four circuit parts are reused for templates by passing each through `inRecord` with
    // `circuitMaster`, after `circuitMasterID` is taken out of the first. The delete button is
    // added after the map, so its `statusCode` is not passed through.
    groups: () => [
      ...[without(circuit.circuit, 'circuitMasterID'), circuit.wiring, circuit.conductors, circuit.device].map((part) =>
        inRecord('circuitMaster', part),
      ),
      columns({ statusCode: deleteButton }),
    ],
  },

  // Observations and schedules
  99: {
    tables: [4],
    edited: true,
    // Two outcome columns are needed, but a key can occur only once in the group. The second
    // therefore has the key `outcomeOfWork` and points to the same field through `shows`.
    groups: () => [
      columns({
        observationText: { area: 'Observation', cell: 'observationText', routine: 'jsObsObsText' },
        obsNumber: { shown: 'NumberHead', cell: 'observationNumber' },
        // Inspections and installation certificates switch their outcome column by markers of their own.
        outcomeID: { outcome: 'Outcome', marker: 'jsObsOutcomeInsp' },
        outcomeOfWork: { outcome: 'Outcome', shows: 'outcomeID', marker: 'jsObsOutcomeInst' },
        obsBoardID: { shown: 'Location', cell: 'location', marker: 'jsObsLocation', routine: 'jsSelectLocation' },
        scheduleItemID: { shown: 'ItemHead', cell: 'scheduleItem', marker: 'jsObsSIID', routine: 'jsSelectSI' },
        obsImageFile: { shown: 'Photo', cell: 'photo', routine: 'jsSelectImage' },
        observationGUID: {
          shown: 'AddInfo',
          cell: 'button',
          caption: 'icon-search',
          marker: 'jsAddObsBtn',
          routine: 'jsObsTextSearch',
        },
        statusCode: {
          shown: 'Delete',
          cell: 'button',
          caption: 'icon-remove',
          marker: 'jsDeleteBtn',
          routine: 'jsDeleteObs',
        },
      }),
    ],
  },
  97: schedule,
  98: schedule,

  // Contacts and test instruments
  42: contacts(() => [
    columns({
      telephone: contact.phone.fields.telephone,
      email: contact.email.fields.email,
      statusCode: deleteContact,
    }),
  ]),
  44: contacts(() => [contact.roles, columns({ statusCode: deleteContact })]),
  46: instruments,
  154: instruments,

  // Assets, tests, appliance tests
  156: {
    tables: [44],
    // The date and result use cells of their own, `testDate` and `testVerdict`. Block 180 draws
    // the same two fields with `applianceDate` and `applianceVerdict`, so changing one pair leaves
    // the other alone.
    groups: () => [
      columns({
        testDate: { shown: 'Date', cell: 'testDate' },
        testStatus: { shown: 'Result', cell: 'testVerdict' },
        component: { shown: 'Component', cell: 'label' },
        category: { shown: 'Category', cell: 'label' },
        testNotes: { shown: 'Notes', cell: 'label' },
        assetID: { shown: 'Observations', cell: 'count', routine: 'Observation' },
        statusCode: deleteButton,
      }),
    ],
  },
  159: {
    tables: [44],
    // The table is 44, but the asset number, serial number and location name table 42, the one
    // that the asset blocks use.
    groups: () => [
      columns({
        assetNo: { shown: 'AssetNumber', cell: 'label', table: 42 },
        serialNo: { shown: 'SerialNumber', cell: 'label', table: 42 },
        assetType: { shown: 'AssetKind', cell: 'label' },
        assetLocation: { shown: 'Location', cell: 'label', table: 42 },
        testID: { shown: 'TestResults', cell: 'count', routine: 'Test' },
        assetID: { shown: 'Observations', cell: 'count', routine: 'Observation' },
        statusCode: deleteButton,
      }),
    ],
  },
  160: assets,
  161: assets,
  180: {
    tables: [44],
    // Takes the thumbnail field where the asset blocks take `assetImageFile`, with the same cell
    // and routine.
    groups: () => [
      columns({
        assetThumbFile: { shown: 'Photo', cell: 'applianceImage', routine: 'assetImage', table: 42 },
        assetName: { shown: 'Name', cell: 'applianceName' },
        assetLocation: { shown: 'Location', cell: 'label', table: 42 },
        testType: { shown: 'ApplianceClass', cell: 'label' },
        testStatus: { shown: 'Result', cell: 'applianceVerdict' },
        testDate: { shown: 'Date', cell: 'applianceDate' },
        statusCode: { shown: 'Actions', cell: 'actions' },
      }),
    ],
  },
  183: {
    tables: [49],
    // The voltage is the only column in these tables written here with a `unit`.
    groups: () => [
      columns({
        testGroupDescription: { shown: 'Description', cell: 'groupDescription' },
        className: { shown: 'ApplianceClass', cell: 'label', table: 49 },
        voltageOutput: { shown: 'OutputVoltage', cell: 'label', unit: 'V' },
        lastUpdatedDate: { shown: 'ChangedOn', cell: 'groupDate' },
        statusCode: { shown: 'Actions', cell: 'actions' },
      }),
    ],
  },
}
