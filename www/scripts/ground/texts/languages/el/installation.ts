import type { Texts } from '../../dictionary.ts'

export const installation: Texts['installation'] = {
  Adding: 'Προσθήκη...',
  AddingCircuit: 'Προσθήκη κυκλώματος {0}',
  AddingSupply: 'Προσθήκη παροχής {0}',
  CircuitTemplateLinks: 'Συνδέσεις προτύπου κυκλώματος',
  CircuitUsesRCDAhead:
    'Δεν μπορείτε να αλλάξετε τον πίνακα τροφοδότησης για {0}, επειδή το κύκλωμα {1} έχει ΔΔΡ στο τωρινό κύκλωμα τροφοδότησης. Επιλέξτε πρώτα την κενή εγγραφή ως ΔΔΡ του.',
  CircuitsUseRCDsAhead:
    'Δεν μπορείτε να αλλάξετε τον πίνακα τροφοδότησης για {0}, επειδή τα κυκλώματα {1} έχουν ΔΔΡ στο τωρινό κύκλωμα τροφοδότησης. Επιλέξτε πρώτα την κενή εγγραφή ως ΔΔΡ τους.',
  Checking: 'Έλεγχος...',
  Deleting: 'Διαγραφή...',
  ExportChart: 'Εξαγωγή: {0}',
  NothingWasChanged: 'Αυτό δεν μπόρεσε να γίνει, και δεν άλλαξε τίποτα. Δοκιμάστε ξανά.',
  SetDefaults: 'Ορισμός προεπιλογών',
  DeleteThisBoard: 'Διαγραφή αυτού του πίνακα',
  DeleteThisCircuit: 'Διαγραφή αυτού του κυκλώματος',
  DeleteThisString: 'Διαγραφή αυτής της στοιχειοσειράς',
  DeleteThisRCD: 'Διαγραφή αυτής της ΔΔΡ',
  OpenTheRCD: 'Άνοιγμα της ΔΔΡ',
  AllKindsOfUnit: 'Όλα τα είδη μονάδων',
  AllAreas: 'Όλες οι περιοχές',
}
