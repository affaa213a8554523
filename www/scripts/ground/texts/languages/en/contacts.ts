/** The address book. */
export const contacts = {
  AllContacts: 'All contacts',
  ShowingResults: 'Showing {0} results. Enter a search above to view more.',
  FetchingResults: 'Fetching results...',
  ContactLinks: 'Contact Links',
  ContactIsLinkedToJobs: 'This contact is linked to these job(s):',
  StillDeleteIt: 'Do you still want to delete it?',
  AddAsNewContact: 'Add as a new contact',
  SavedToAddressBook: 'Saved to the address book',
}
