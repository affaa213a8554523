/** What a label says, and how it is read back. */
import { decodeHTML } from '#base'
import type { Test } from '#records'
import { testDay } from '#tables'
import { phrases } from '#texts'

export interface Label {
  company: string
  assetNo: string
  description: string
  date: string
  result: string
  qr: string
}

const separator = ' | '

/** All values as their records hold them. */
export function labelOf(
  test: Pick<Test, 'assetID' | 'assetName' | 'testDate' | 'testStatus'>,
  storedNo: string | null,
  companyName: string | null,
): Label {
  const status = test.testStatus ?? ''
  const verdict = { P: phrases.Pass, F: phrases.Fail }[status]
  const [assetNo, description, date] = [decodeHTML(storedNo), decodeHTML(test.assetName), testDay(test.testDate ?? '')]
  return {
    company: decodeHTML(companyName),
    assetNo,
    description,
    date,
    // To whoever finds it on a kettle, a dated label with a bare "S" or nothing would say "safe".
    result: verdict ?? [status, phrases.LabelNotComplete].filter(Boolean).join(' - '),
    qr: [test.assetID, assetNo, description, date, verdict ?? status].join(separator),
  }
}

/** The QR code of our own labels holds more than the number; any other code is the number. */
export function labelIn(code: string): Pick<Label, 'assetNo'> & { assetID?: string } {
  const [assetID = '', assetNo] = code.split(separator)
  return /^[\da-f-]{36}$/i.test(assetID) && assetNo !== undefined ? { assetID, assetNo } : { assetNo: code }
}
