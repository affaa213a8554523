/** The address book. */
export const contacts = {
  AllContacts: 'All contacts',
  FirstContactsShown: '{0} of your contacts are shown. Search to find the others.',
  ContactLinks: 'Contact in use',
  ContactIsLinkedToJobs: 'This contact is linked to these jobs:',
  StillDeleteIt: 'Do you still want to delete it?',
  AddAsNewContact: 'Add as a new contact',
  SavedToAddressBook: 'Saved to the address book',
}
