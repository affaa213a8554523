import type { Texts } from '../../dictionary.ts'

export const contacts: Texts['contacts'] = {
  AllContacts: 'Allir tengiliðir',
  ShowingResults: 'Fjöldi niðurstaðna sem sjást: {0}. Sláðu inn leitarorð fyrir ofan til að sjá fleiri.',
  FetchingResults: 'Sæki niðurstöður...',
  ContactLinks: 'Tengingar tengiliðar',
  ContactIsLinkedToJobs: 'Þessi tengiliður er tengdur við eftirfarandi verk:',
  StillDeleteIt: 'Viltu samt eyða honum?',
  AddAsNewContact: 'Bæta við sem nýjum tengilið',
  SavedToAddressBook: 'Vistað í tengiliðaskrána',
}
