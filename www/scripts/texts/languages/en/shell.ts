/** Page frame, dialogs and help. */
export const shell = {
  ChooseDate: 'Choose a date',
  CompanyAdministration: 'Company administration',
  GroupAdministration: 'Group administration',
  ProductAdministration: 'Product administration',
  Sections: 'Sections',
}
