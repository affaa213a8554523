import type { Texts } from '../../dictionary.ts'

export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Επιβεβαίωση διαγραφής',
  csReplaceConfirmTitle: 'Επιβεβαίωση αντικατάστασης',
  csSaveConfirmTitle: 'Επιβεβαίωση αποθήκευσης',
  csUpdateConfirmTitle: 'Επιβεβαίωση ενημέρωσης',
  csNotSavedConfirmTitle: 'Δεν γίνεται αποθήκευση εκτός σύνδεσης',
  csDuplicateConfirmTitle: 'Επιβεβαίωση ίδιου ονόματος',
  csDuplicateArchiveTitle: 'Επιβεβαίωση αρχειοθέτησης',
  csSettingConfirmTitle: 'Επιβεβαίωση ρύθμισης',
  csChangeConfirmTitle: 'Επιβεβαίωση αλλαγής',
  csResetConfirmTitle: 'Επιβεβαίωση επαναφοράς',
  csOpenJobConfirmTitle: 'Επιβεβαίωση ανοίγματος εργασίας',
  csDeleteContactConfirmTitle: 'Επιβεβαίωση',
  csConnectionExpiredConfirmTitle: 'Η σύνδεση έληξε',
  csSignaturesConfirmTitle: 'Προσθήκη υπογραφών',
  csAreYouSureConfirmTitle: 'Είστε βέβαιοι;',
  csCopyResultsConfirm: 'Επιβεβαίωση αντιγραφής μετρήσεων',
  csCopyResultsMsg:
    'Με «Εντάξει» αναλαμβάνετε την ευθύνη να ελέγξετε ότι οι αντιγραμμένες μετρήσεις είναι σωστές για κάθε κύκλωμα.',
  csDeleteConfirm: 'Θέλετε να διαγραφεί: {0} «{1}»;',
  csDeleteConfirmGeneral: 'Θέλετε να διαγραφεί αυτή η εγγραφή ({0});',
  csDeleteConfirmboard: 'Θέλετε να διαγραφεί: {0} «{1}» στον πίνακα «{2}»;',
  csDeleteConfirmboardSolar: 'Θέλετε να διαγραφεί: {0} «{1}» στη μονάδα «{2}»;',
  csDeleteConfirmFrom: 'Θέλετε να διαγραφεί από εδώ ({2}): {0} «{1}»;',
  csDeleteConfirmInUse: "{0}: χρησιμοποιείται από {1}. Θέλετε να διαγραφεί παρ' όλα αυτά;",
  csConfirmDuplicate: 'Υπάρχει ήδη: {0} «{1}». Θέλετε να δημιουργήσετε άλλο ένα {2};',
  csConfirmDuplicateMultiple: 'Υπάρχουν ήδη {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Θέλετε να οριστεί σε αυτή την τιμή η αντίσταση μόνωσης των υπαρχόντων κυκλωμάτων αυτού του πίνακα; Αλλάζουν μόνο οι μετρήσεις που είναι κενές ή έχουν ακόμη την προηγούμενη τιμή αυτού του πεδίου.',
  csConfirmChange: 'Θέλετε να γίνει αλλαγή: {0};',
  csConfirmUpdate: 'Θέλετε να ενημερωθούν τα στοιχεία: {0} ({1});',
  csConfirmUpdateNoName: 'Θέλετε να γίνει ενημέρωση: {1};',
  ChoiceHasOwnChecklist:
    'Μια άλλη επιλογή έχει δική της λίστα ελέγχου, στην οποία δεν μεταφέρονται όλες οι απαντήσεις που έχουν δοθεί. Θέλετε να αλλάξετε την επιλογή;',
  csConfirmReset: 'Τα στοιχεία ({0}) θα επανέλθουν στις τιμές: {1}, {2}. Θέλετε να συνεχίσετε;',
  csConfirmUnset: 'Θα αφαιρεθούν όλα: {0} ({1}). Θέλετε να συνεχίσετε;',
  csConfirmChangeOutcome:
    'Η αλλαγή αυτού του πεδίου ({0}) αφαιρεί την τρέχουσα τιμή στο πεδίο: {1}. Θέλετε να κάνετε την αλλαγή;',
  csConfirmRCDChange:
    'Η ΔΔΡ αυτού του κυκλώματος είναι RCBO, αλλά το πρότυπο της διάταξης προστασίας του δεν είναι πρότυπο RCBO. Θέλετε να αφαιρεθεί η ΔΔΡ από το κύκλωμα;',
  csConfirmVersionLoad: 'Υπάρχει νέα έκδοση του Orvanta. Θέλετε να τη φορτώσετε τώρα;',
  csConfirmSignatures: 'Θέλετε να προσθέσετε υπογραφές σε αυτή την έκθεση;',
  csConfirmSetDefaults:
    'Ορίζετε προεπιλογές για: {0}. Με «Εντάξει» επιβεβαιώνετε ότι έχετε επαληθεύσει κάθε σημείο. Αποτελέσματα που διαφέρουν από τις προεπιλογές θα αλλάξουν.',
  csConfirmOverWriteResults:
    'Θέλετε να χρησιμοποιηθεί: {0}; Οι υπάρχουσες μετρήσεις ({1}) θα αντικατασταθούν με τις δικές του.',
  csConfirmMoveToArchive:
    'Μόνο χρήστης με τον ρόλο «Account Manager» μπορεί να επαναφέρει μια εργασία από το αρχείο. Θέλετε να αρχειοθετήσετε αυτή την εργασία;',
  csValues: 'τιμές',
  csUnsetsoIT: 'κατάλογος ελέγχων',
  csUnsetlighting: 'σύστημα φωτισμού ασφαλείας',
  csUnsetFire: 'σύστημα πυρανίχνευσης',
  csConfirmDeleteContacts:
    '<p>Μπορείτε να αφαιρέσετε τις επαφές από αυτή τη συσκευή όταν αποσυνδέεστε. Λαμβάνονται ξανά στην επόμενη είσοδό σας, οπότε μέχρι τότε δεν είναι διαθέσιμες εκτός σύνδεσης.</p><p>Θέλετε να τις αφαιρέσετε τώρα;</p>',
  csConfirmDeleteUser: 'Θέλετε να διαγράψετε αυτόν τον χρήστη;',
  csConfirmEditUsr: 'Αν αλλάξετε το όνομα ενός χρήστη, αλλάζει σε όλες τις εκθέσεις του. Θέλετε να αλλάξετε το όνομα;',
  csConfirmEditUsrEmail:
    'Αν αλλάξετε το e-mail ενός χρήστη, αλλάζει και το όνομα χρήστη του: θα κάνει είσοδο με τη νέα διεύθυνση. Θέλετε να το αλλάξετε;',
  csConfirmEditAccountHolderDetails: 'Θέλετε να ενημερώσετε τα στοιχεία του κατόχου λογαριασμού;',
  csConfirmEditAccountHolderTelDetails: 'Θέλετε να ενημερώσετε τον αριθμό τηλεφώνου του κατόχου λογαριασμού;',
  csConfirmEditAccountHolderEmail: 'Θέλετε να ενημερώσετε το e-mail του κατόχου λογαριασμού;',
  csConfirmObservation: 'παρατήρηση',
  csConfirmDupContactAdd1: 'Διεύθυνση:',
  csConfirmDupContactTT: 'Εμπορική επωνυμία:',
  csConfirmDupContactName: 'Όνομα επαφής:',
  csConfirmArchiveTI: "Θέλετε αντί γι' αυτό να αρχειοθετήσετε αυτό το όργανο δοκιμής;",
  csConfirmDupContact: 'μία ή περισσότερες επαφές με τα εξής στοιχεία',
  csConfirmDupContact2: "<p>Θέλετε παρ' όλα αυτά να προσθέσετε αυτή την επαφή;</p>",
  csConfirmToggleGrouping:
    'Θέλετε να απενεργοποιήσετε την ομαδοποίηση ({0}); Τότε κάθε χρήστης θα βλέπει όλες αυτές τις εγγραφές της εταιρείας σας.',
  csConfirmLoseiOSData: 'Οι αλλαγές που δεν έχουν σταλεί στο cloud θα χαθούν. Θέλετε να συνεχίσετε χωρίς αντίγραφο;',
}
