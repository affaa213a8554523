import type { Texts } from '../../dictionary.ts'

export const admin: Texts['admin'] = {
  PageNeedsAnotherRole:
    'Ο ρόλος σας δεν περιλαμβάνει αυτή τη σελίδα. Ο «Account Manager» της εταιρείας σας μπορεί να σας δώσει άλλον ρόλο.',
  ServiceRefused:
    'Το cloud δεν το αποδέχτηκε. Ανανεώστε τη σελίδα και δοκιμάστε ξανά. Αν ο ρόλος σας έχει αλλάξει, κάντε ξανά είσοδο.',
  NameNotAdded: 'Αυτό το όνομα δεν προστέθηκε. Ίσως χρησιμοποιείται ήδη.',
  EnterRoleName: 'Γράψτε όνομα για τον ρόλο.',
  EnterGroupName: 'Γράψτε όνομα για την ομάδα.',
  MaxZsScaleNotUpdated: 'Η κλίμακα μέγιστης Zs δεν ενημερώθηκε',
  StrictSignNotUpdated: 'Η αυστηρή υπογραφή δεν ενημερώθηκε',
}
