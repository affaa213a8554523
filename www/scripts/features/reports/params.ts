/** The run request: it goes whole to the report service, under the service's own names. */
export type RunRequest = {
  /** 0 for the report of an asset. */
  iInspection: number | null
  iPreviewType: number
  iReportType: number
  bAddSignatures?: boolean | undefined
  bLandscapeSchedules?: boolean | undefined
  bNumberObservations?: boolean | undefined
  /** Charts of an insulation test: "O" ohms, "A" amps, "V" volts. */
  chartsArr?: string[]
  idataTable?: number
  previewOptions?: Record<string, boolean | undefined>
  gBoardID: string | null
  sArea?: string | null
  gAssetID?: string
  /** Both name the same supply. */
  gSupplyID?: string | null
  SupplyID?: string | null
  /** Names the file of a report that belongs to no job. */
  iFilterID?: string
  sReportFile?: string
  /** The pages so far, as the service listed them; it gets them back unread. */
  iPages?: unknown
  PreviewName?: string
  noStages?: number
}

export const newRequest = (iInspection: number | null, type: number): RunRequest => ({
  iInspection,
  iPreviewType: type,
  iReportType: type,
  bAddSignatures: false,
  bLandscapeSchedules: false,
  bNumberObservations: false,
  chartsArr: [],
  idataTable: 0,
  gBoardID: null,
  previewOptions: { observationsSection: true, addPATImages: true },
})

export const ofSupply = (supplyID: string | null): Partial<RunRequest> => ({ gSupplyID: supplyID, SupplyID: supplyID })
