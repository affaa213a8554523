/** The product administration page is English only. */
export const OVGNoCompanyName = 'Please enter a search term, 2 characters or more.'
export const OVGTableNoResults = 'No results'
export const OVGCompanyListTableHeaders = ['Company Name', 'Company Abbr.']
/**
 * Headings for the details of a company, five against the two of the list.
 */
export const OVGCompanyDetailsTableHeaders = [
  'Company',
  'ID',
  'Company Abbr.',
  'Company type',
  'Date company registered',
]
export const OVGUserListTableHeaders = ['Name', 'Email', 'Phone Number', 'User Status']
/**
 * Splits the name of the shorter list in two and adds the company's ID and name: seven headings
 * instead of four.
 */
export const OVGUserListExtendedTableHeaders = [
  'First Name',
  'Last Name',
  'Email',
  'Phone Number',
  'User Status',
  'CompanyID',
  'Company Name',
]
