/** Switches that a list holds or does not hold: each is known by its own name. */
const named = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key }

/** Behaviour that a job type or a region turns on. */
export const filterFlag = named(
  // An outcome on a schedule row without an observation adds one ...
  'bAddObsOnC123FI',
  'bAddObsOnN',
  'bAddObsOnPassNANVYLIM',
  'bAddObsOnX',
  // ... or is stored in the job's schedule.
  'bAddUpdateScheduleInspOnN',
  'bAddUpdateScheduleInspOnNANVYLIM',
  // On a row with an observation it asks whether to delete the observation ...
  'bConfirmDeleteObsOnN',
  'bConfirmDeleteObsOnPassNANVYLIM',
  // ... or becomes the observation's outcome.
  'bUpdateObsOnC123FI',
  'bUpdateObsOnN',
  'bUpdateObsOnPassNANVYLIM',
  'bUpdateObsOnX',
  // Edition of a new job. "A2" gives the newest edition, amendment 3 of 2018. The company's own choice comes before it.
  'bJobTypeDefaultA1',
  'bJobTypeDefaultA2',
  'bJobTypeDefaultSPIRPlusA1',
  'bJobTypeDefaultAUS_NZ_3000_2018',
  'bJobTypeDefaultPAT',
  'bRegCompliedWithCompanySwitch',
  // Kind of job: wording, units, columns and checks follow from it.
  'bJobTypeEV',
  'bJobTypeHasAmendment',
  'bJobTypeHasAssets',
  'bJobTypeHasBoards',
  'bJobTypeFan',
  'bJobTypeFAAR',
  'bJobTypeFDAIR',
  'bJobTypeFire',
  'bJobTypeLighting',
  'bJobTypeInspection',
  'bJobTypeInstallation',
  'bJobTypeIsEuropean',
  'bJobTypeMEWS',
  'bJobTypeMEWM',
  'bJobTypeOnlyUsesSupplyTable',
  'bJobTypeSIF',
  'bJobTypeSolar',
  'bJobTypeTEIC',
  // Section groups that the schedule's set-default dialog shows.
  'bPickDefaultsDE',
  'bPickDefaultsEIC',
  'bPickDefaultsEICR',
  'bPickDefaultsIEIC',
  'bPickDefaultsIEICR',
  // Contacts that must be named before a report: authoriser, constructor, inspector, designer.
  'bSignOffACID',
  'bSignOffCID',
  'bSignOffAI',
  'bSignOffI',
  // Schedule and observation tables.
  'bSITableAddObsForComments',
  'bSITableHasSpecialList',
  'bSITableWithObs',
  'bSITableWithObsAsComments',
  'bISObsColumnComments',
  'bUseSetDefaultModal',
  'bShowObsText',
  'bHideBoardLocation',
  // The rest.
  'bShowAddSupply',
  'bShowZsFailMessage',
  'bHasSingleBoard',
  // Regions: regulations offered to appliance-test jobs. Without one the list is the UK's.
  'bGermanPATRegCompliedWith',
  'bIberiaPATRegCompliedWith',
  'bFrancePATRegCompliedWith',
  'bEuropeanPATRegCompliedWith',
)
export type FilterFlag = keyof typeof filterFlag

/** Columns and buttons that a job type or a region shows or hides. "A2" acts on editions from amendment 2 of 2018 on. */
export const columnFilter = named(
  'sShowBoardArea',
  'sShowBoardCircuitsSelectedOnCert',
  'sShowCircuitAOC',
  'sShowCircuitEEResistance',
  'sShowCircuitLeakageCurrentOnCert',
  'sShowCircuitMEW',
  'sShowCircuitRFC',
  'sShowCircuitZsDetail',
  'sShowObsOutcomeInsp',
  'sShowObsOutcomeInst',
  'sShowObsSI',
  'sShowRCD2I',
  'sShowRCD5I',
  'sShowRCDHalfI',
  'sShowRCDRampI',
  'sShowRCDTV',
  'sShowSINo',
  'sShowSIObs',
  'sShowSIObsDetail',
  'sShowEFLI',
  'sHideBoardGoToBoardObservations',
  'sHideBoardGoToRCDs',
  'sHideBoardPrintBoard',
  'sHideBoardUnitType',
  'sHideCircuitPhaseN',
  'sHideCircuitPhaseP',
  'sHideCircuitPolarity',
  'sHideCircuitR1R2',
  'sHideCircuitR2',
  'sHideCircuitRFC',
  'sHideCopyButton',
  'sHideObsAddObsBtn',
  'sHideRCD5IA2',
  'sHideRCDHalfIA2',
  'sHideRCDNoOfPoles',
  'sHideSetDefaultButtonA2',
  'sHideSINoA2',
)
export type ColumnSwitch = keyof typeof columnFilter
