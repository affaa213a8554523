/** What the open job holds in its contact sections. */
import { decodeHTML, htmlEscape, partOf } from '#base'
import type { Inspection } from '#records'
import { openJob } from './choose.ts'
import { signing } from './copy.ts'
import { currentBlock, roleOf } from './sections.ts'

const lines = ['TradingTitle', 'Address1', 'Address2', 'Address3', 'Town', 'Postcode'] as const

/** Where the installation is, in one line. */
export const getAddress = (job: Partial<Inspection>): string =>
  lines
    .map((line) => decodeHTML(job[`installation${line}`]))
    .filter(Boolean)
    .join(', ')

/** Whether a text differs from a field of the section on screen. Without such a field every text does. */
async function differs(text: string, attribute: string): Promise<boolean> {
  const role = roleOf(currentBlock())
  const job = (await openJob()) as Record<string, unknown> | undefined
  return htmlEscape(text) !== String((role && job?.[role + attribute]) ?? '')
}

export const checkWhetherContactNameSameAsStore = (sNewText: string): Promise<boolean> => differs(sNewText, 'Name')

export const checkWhetherContactNameCntTextChanged = ({ value }: HTMLInputElement): Promise<boolean> =>
  checkWhetherContactNameSameAsStore(value)

const compared = ['Name', 'Telephone', 'FaxNumber', 'Email', 'Mobile']

/** Of an address nothing is compared. */
export async function checkWhetherContactDataChanged({ id, value }: HTMLInputElement): Promise<boolean> {
  const role = roleOf(currentBlock())
  const fields = role && signing.includes(role) ? [...compared, 'Position'] : compared
  const attribute = fields.find((each) => role + each === partOf(id, 'field'))
  return attribute ? differs(value, attribute) : value !== ''
}
