/*
 * Texts for filtering and showing the log of instrument results, taken from phrases when the
 * module is first evaluated.
 */
import { phrases } from '../dictionary.ts'

/** The log of results received from test instruments */
export const {
  TILogHistoryFilterByUser,
  TILogHistoryFilterFromDate,
  TILogHistoryFilterToDate,
  TILogHistoryFilterDate,
  TestInstrumentlogGetResults,
  TestInstrumentLogsSave,
  TILogHistoryFilterByInspection,
  TILogHistoryFilterHour,
  TILogHistoryFilterMinute,
} = phrases

/**
 * Headings from left to right; a column added or moved in the table needs the same change here.
 */
export const TestInstrumentlogResultTableheaders = [
  phrases.TestInstrumentlogResultTableheaders_1,
  phrases.TestInstrumentlogResultTableheaders_2,
  phrases.TestInstrumentlogResultTableheaders_3,
  phrases.TestInstrumentlogResultTableheaders_4,
  phrases.TestInstrumentlogResultTableheaders_5,
  phrases.TestInstrumentlogResultTableheaders_6,
]
