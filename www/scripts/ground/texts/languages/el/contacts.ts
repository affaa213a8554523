import type { Texts } from '../../dictionary.ts'

export const contacts: Texts['contacts'] = {
  AllContacts: 'Όλες οι επαφές',
  ShowingResults: 'Εμφανιζόμενα αποτελέσματα: {0}. Γράψτε παραπάνω έναν όρο αναζήτησης για να δείτε περισσότερα.',
  FetchingResults: 'Λήψη αποτελεσμάτων...',
  ContactLinks: 'Συνδέσεις επαφής',
  ContactIsLinkedToJobs: 'Αυτή η επαφή είναι συνδεδεμένη με αυτές τις εργασίες:',
  StillDeleteIt: "Θέλετε παρ' όλα αυτά να διαγραφεί;",
  AddAsNewContact: 'Προσθήκη ως νέα επαφή',
  SavedToAddressBook: 'Αποθηκεύτηκε στο βιβλίο διευθύνσεων',
}
