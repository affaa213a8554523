import { writeById } from '#base'
import { reportType } from '#config'
import { readAll } from '#tables'
import { moveBar, type ReportDialog } from '../dialog.ts'

const long: readonly number[] = [reportType.iPATAssetTestReport, reportType.iPATAssetTestSummary]
/** Fewer tests are printed before a bar would tell anything. */
const manyTests = 100
/** The service prints about ten tests in 400 ms. */
const [step, beat] = [10, 400]

/** A long list of appliances is one section, of which the service tells nothing on the way. Answers how to stop. */
export async function estimateProgress(dialog: ReportDialog, iReportType: number, line: string): Promise<() => void> {
  const tests = long.includes(iReportType) ? await dialog.until(readAll('test')) : []
  const total = tests.filter(({ statusCode }) => statusCode === 'O').length
  if (total <= manyTests) return () => {}
  let count = 0
  const timer = setInterval(() => {
    count = Math.min(total, count + step)
    writeById('progressReport', `${line} (${count}/${total})`)
    moveBar('progressBar', count / total)
  }, beat)
  return () => clearInterval(timer)
}
