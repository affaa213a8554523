import { decodeHTML } from '#base'
import type { Inspection } from '#records'
import { phrases } from '#texts'

interface ReportMail {
  title: string
  /** Whole: it is opened far from this page. */
  address: string
  companyName: string | null
  job: Partial<Inspection> | undefined
}

/** Opens the user's mail program with a message that leads to the report; he adds who gets it. */
export function mailLink({ title, address, companyName, job }: ReportMail): string {
  const place = [job?.installationAddress1, job?.installationPostcode]
    .map((line) => decodeHTML(line).trim())
    .filter(Boolean)
    .join(', ')
  const values = [title || phrases.report_EmailText, place && phrases.ForAJobDoneAt_EmailText + place, address]
  const body = phrases.SendAsEmail_EmailText.replace(/\{([012])\}/g, (_mark, at) => values[Number(at)] ?? '')
  const subject = job ? [companyName, job.inspectionUCN].map(decodeHTML).filter(Boolean).join(': ') : ''
  return `mailto:?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`
}
