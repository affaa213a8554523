import { KZRBLEconstantsLookup as texts } from './tester-texts.ts'

const paragraph = (text: string): string => `<p>${text}</p>`
const strong = (text: string): string => `<p><strong>${text}</strong></p>`

const steps = [2, 3, 4, 5, 6, 7, 8] as const

/** The same messages as whole dialogs: {0} ... are filled by the tester link and the result handling. */
export const KZRBLEconstants = {
  ...texts,
  troubleshooting: `${paragraph(texts.troubleshooting1)}<br />${steps.map((step) => paragraph(texts[`troubleshooting${step}`])).join('')}`,
  /** {0} test, {7} circuit, RCD or board, {2} to {6} the result lists */
  resultsOutput: `${strong(`${texts.testType} {0}`)}${strong('{7}')}{2}{3}{4}{5}{6}`,
  /** {0} test, {9} circuit or board, {10} heading, {2} the tester's error, {3} to {7} the result lists, {8} question */
  resultsOutputWithErrorOrWarning: `${paragraph(`${texts.testType} {0}`)}${strong('{9}')}${paragraph('{10}')}${paragraph('{2}')}{3}{4}{5}{6}{7}${paragraph('{8}')}`,
  resultsOutputReceivedGeneral: texts.resultsOutputResultsReceivedGeneral,
  logHistoryViewLogs: texts.KZR5300LogOutput,
  logHistoryProgress: '<span id="KZR5300logUploadProgress">{0}</span>',
  doesNotExistonCurrentPage: paragraph(texts.doesNotExistonCurrentPage),
  doesNotExistonCurrentPageExtended1: paragraph(texts.doesNotExistonCurrentPageExtended1),
  doesNotExistonCurrentPageExtended2: paragraph(texts.doesNotExistonCurrentPageExtended2),
  doesNotExistInOrvanta: paragraph(texts.doesNotExistInOrvanta),
  couldNotFindCircuit: `${paragraph(texts.couldNotFindCircuit1)}${paragraph(`${texts.couldNotFindCircuit2} {0}`)}${paragraph(`${texts.couldNotFindCircuit3} {1}`)}`,
}
