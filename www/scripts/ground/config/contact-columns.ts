/** What the first row of a file with contacts may hold, in any order. The service finds the contact's fields by these names. */
export const contactColumns = [
  'Name',
  'Position',
  'Trading title',
  'Address 1',
  'Address 2',
  'Address 3',
  'Town',
  'County',
  'Postcode',
  'Country',
  'Telephone',
  'Mobile',
  'Fax number',
  'Email',
  'UPRN',
] as const
