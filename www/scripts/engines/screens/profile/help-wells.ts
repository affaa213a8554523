import { byId, decodeHTML, html, type Markup, raw, setMarkup } from '#base'
import { type BlobContainer, blobAddress, blockID, csUserRoleAccountManager } from '#config'
import type { MasterPerson } from '#records'
import { getLocalStore } from '#store'
import { helpText, htmlWords, insideSentence, type WordKey } from '#texts'
import { isPageOffered } from '../offered-pages.ts'
import { hasRole } from '../place.ts'

/** What the company has entered for a part of the user's profile; the user may replace it by his own. */
interface Well {
  id: string
  content: (company: MasterPerson) => Markup | undefined
  /** What can be edited on the company's page, before the rest of the sentence. */
  subject?: () => string
}

const filled = (value: unknown): string => decodeHTML(String(value ?? '')).trim()
const noDetails = (): Markup => raw(helpText.csOptionalHelpNoDetailsAdded)

function address(company: MasterPerson): Markup {
  const { tradingTitle, address1, address2, address3, town, county, postcode, country } = company
  const lines = [tradingTitle, address1, address2, address3, town, county, postcode, country].map(filled)
  const given = lines.filter(Boolean)
  return given.length > 0 ? html`${given.map((line) => html`<p>${line}</p>`)}` : noDetails()
}

const inline =
  (word: WordKey, field: 'telephone' | 'email') =>
  (company: MasterPerson): Markup | undefined =>
    filled(company[field])
      ? html`${htmlWords.Company} ${insideSentence(htmlWords[word])} : ${filled(company[field])} `
      : undefined

/** 100 px: a logo is recognised and leaves the form in view. */
const picture = (word: WordKey, container: BlobContainer, file: string): Markup =>
  html`<p>${htmlWords[word]}<br><img src="${blobAddress(container, file)}" alt="${htmlWords[word]}" style="max-height:100px"></p>`

function accreditation({ regImageFile, ukasreg, enrolNo, branchNo }: MasterPerson): Markup {
  const numbers = [
    [htmlWords.CompanyUCASReg, filled(ukasreg)],
    [htmlWords.CompanyEnrolNo, filled(enrolNo)],
    [htmlWords.CompanyBranchNum, filled(branchNo)],
  ].filter(([, value]) => value)
  if (numbers.length === 0) return noDetails()
  const logo = filled(regImageFile)
  return html`${
    logo
      ? picture('CompanyAccreditationLogo', 'accreditation', logo)
      : html`<p>${helpText.csOptionalHelpInsertNoAccrDetails}</p>`
  }${numbers.map(([name, value]) => html`<p>${name} : ${value}</p>`)}`
}

const wells: Readonly<Record<number, Well>> = {
  [blockID.iUserContactAddressDetailsOptional]: {
    id: 'hwUserAccountAddressDetails',
    content: address,
    subject: () => `${htmlWords.Company} ${htmlWords.AddressDetails} `,
  },
  [blockID.iUserContactCompLogoDetailsOptional]: {
    id: 'hwUserAccountLogos',
    content: ({ addImageFile }) =>
      filled(addImageFile)
        ? picture('CompanyLogo', 'logos', filled(addImageFile))
        : html`<p>${helpText.csOptionalHelpInsertNoCompLogo}</p>`,
    subject: () => `${htmlWords.CompanyLogo} `,
  },
  [blockID.iUserContactCompAccDetailsOptional]: {
    id: 'hwUserAccountAccrLogos',
    content: accreditation,
    subject: () => `${htmlWords.CompanyAccreditationDetails} `,
  },
  [blockID.iUserContactPhoneDetailsOptional]: {
    id: 'hwUserAccountContactNumbers',
    content: inline('TelephoneNumber', 'telephone'),
  },
  [blockID.iUserContactEmailDetailsOptional]: { id: 'hwUserAccountEmail', content: inline('Email', 'email') },
}

function linkSentence({ subject }: Well): Markup {
  const manager = hasRole(csUserRoleAccountManager)
  if (manager && !isPageOffered('CA')) return html``
  const sentence = manager
    ? html`${subject?.()}${raw(helpText.csOptionalHelpInsertLink)}`
    : html`${helpText.csOptionalHelpInsertMustBeAccMan}`
  return subject ? html`<p>${sentence}</p>` : html` (${sentence})`
}

/** Shows beside an optional part of the profile what holds for the company, and where that is edited. */
export function SetHelpWellsMyProfile(iBlock: number): void {
  const well = wells[iBlock]
  if (!well) return
  const company = getLocalStore('privateCompanyRecord')
  const content = company ? well.content(company) : undefined
  const [place, link] = [byId(well.id), byId(`${well.id}Link`)]
  if (content && place) setMarkup(place, content)
  if (link) setMarkup(link, linkSentence(well))
}
