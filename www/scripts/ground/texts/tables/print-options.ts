/** Options of a printed report: the class of the tick box, also the name under which the choice is stored */
export const previewReportOptions = {
  Signatures: 'select-signatures',
  CoverPage: 'select-cover-page',
  ContentsPage: 'select-contents-page',
  GlossaryPage: 'select-glossary-page',
  LandscapeBoards: 'select-landscape-schedules-page',
  NumberObservations: 'select-number-observations',
  ObservationsSummary: 'select-observations-summary',
  Charts: 'select-charts',
  ResultsTable: 'select-resultstable',
  PATImages: 'select-pat-images',
}

export const dcirPrintOptions = [previewReportOptions.Charts, previewReportOptions.ResultsTable]

export const allReportPrintOptions = Object.values(previewReportOptions).filter(
  (option) => !dcirPrintOptions.includes(option),
)
