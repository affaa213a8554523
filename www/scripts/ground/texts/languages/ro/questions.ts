/*
 * Holds the Romanian wording of confirmation dialogs: short titles, the questions themselves, and
 * small fragments meant to be read inside a longer sentence. Questions carry numbered slots such
 * as `{0}` that are still plain text here, so whatever shows a question has to fill them. Slot
 * numbers identify a value, not its place in the sentence, which lets Romanian word order differ
 * from the numbering. Some questions also state the consequence of agreeing, for example that
 * changing a user's e-mail address changes the name used to sign in.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Keep the slot numbers when rewording. In `csDeleteConfirmboard`, the values "circuit", "5" and
 * "DB1" give: Doriți să ștergeți „5” (circuit) din tabloul „DB1”? `csConfirmUpdateNoName` uses
 * `{1}` and leaves out `{0}`, matching `csConfirmUpdate`, where `{1}` is the kind and `{0}` the
 * name. Inserted nouns mostly stand in brackets or after a colon, because Romanian articles and
 * endings change with gender and the fixed words could not agree with every noun. Entries such as
 * `csValues`, `csUnsetFire` and `csConfirmObservation` start in lower case without a full stop so
 * that they fit mid-sentence.
 */
export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Confirmați ștergerea',
  csReplaceConfirmTitle: 'Confirmați înlocuirea',
  csSaveConfirmTitle: 'Confirmați salvarea',
  csUpdateConfirmTitle: 'Confirmați actualizarea',
  csNotSavedConfirmTitle: 'Nu se poate salva offline',
  csDuplicateConfirmTitle: 'Confirmați denumirea dublă',
  csDuplicateArchiveTitle: 'Confirmați arhivarea',
  csSettingConfirmTitle: 'Confirmați setarea',
  csChangeConfirmTitle: 'Confirmați modificarea',
  csResetConfirmTitle: 'Confirmați resetarea',
  csOpenJobConfirmTitle: 'Confirmați deschiderea lucrării',
  csDeleteContactConfirmTitle: 'Confirmați',
  csConnectionExpiredConfirmTitle: 'Conexiunea a expirat',
  csSignaturesConfirmTitle: 'Adaugă semnături',
  csAreYouSureConfirmTitle: 'Sunteți sigur?',
  csCopyResultsConfirm: 'Confirmați copierea rezultatelor',
  csCopyResultsMsg:
    'Prin selectarea butonului OK vă asumați răspunderea de a verifica dacă rezultatele copiate ale testelor sunt corecte pentru fiecare circuit.',
  csDeleteConfirm: 'Doriți să ștergeți: {0} „{1}”?',
  csDeleteConfirmGeneral: 'Doriți să ștergeți acest element ({0})?',
  csDeleteConfirmboard: 'Doriți să ștergeți „{1}” ({0}) din tabloul „{2}”?',
  csDeleteConfirmboardSolar: 'Doriți să ștergeți „{1}” ({0}) din unitatea „{2}”?',
  csDeleteConfirmFrom: 'Doriți să ștergeți „{1}” ({0}) de aici ({2})?',
  csDeleteConfirmInUse: 'Acest element ({0}) este folosit de: {1}. Doriți să îl ștergeți totuși?',
  csConfirmDuplicate: 'Există deja: {0} „{1}”. Doriți să creați încă un element {2}?',
  csConfirmDuplicateMultiple: 'Există deja {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Doriți să setați la această valoare rezistența de izolație a circuitelor existente ale acestui tablou? Se modifică numai valorile necompletate și cele care au încă valoarea anterioară a acestui câmp.',
  csConfirmChange: 'Doriți să modificați: {0}?',
  csConfirmUpdate: 'Doriți să actualizați „{0}” ({1})?',
  csConfirmUpdateNoName: 'Doriți să actualizați: {1}?',
  ChoiceHasOwnChecklist:
    'O altă opțiune are propria listă de verificare, în care nu trec toate răspunsurile date până acum. Doriți să schimbați opțiunea?',
  csConfirmReset: 'Doriți să resetați detaliile ({0}) la valorile ({1}) pentru {2}?',
  csConfirmUnset: 'Doriți să eliminați toate aceste date: {0} ({1})?',
  csConfirmChangeOutcome: 'Această modificare ({0}) elimină datele actuale: {1}. Doriți să faceți modificarea?',
  csConfirmRCDChange:
    'DDR-ul acestui circuit este un RCBO, dar standardul dispozitivului de protecție al circuitului nu este cel al unui RCBO. Doriți să eliminați DDR-ul din circuit?',
  csConfirmVersionLoad: 'Este disponibilă o versiune nouă Orvanta. Doriți să o încărcați acum?',
  csConfirmSignatures: 'Doriți să adăugați semnături la acest raport?',
  csConfirmSetDefaults:
    'Setați valorile implicite: {0}. Prin selectarea butonului OK confirmați că ați verificat fiecare element. Rezultatele care diferă de valorile implicite vor fi modificate.',
  csConfirmOverWriteResults:
    'Doriți să folosiți acest element ({0})? Rezultatele testelor de aici ({1}) vor fi suprascrise cu ale lui.',
  csConfirmMoveToArchive:
    'Numai un utilizator cu rolul „Account Manager” poate restaura o lucrare din arhivă. Doriți să arhivați această lucrare?',
  csValues: 'valorile',
  csUnsetsoIT: 'lista de inspecție',
  csUnsetlighting: 'sistemul de iluminat de siguranță',
  csUnsetFire: 'sistemul de alarmare la incendiu',
  csConfirmDeleteContacts:
    '<p>Puteți elimina contactele de pe acest dispozitiv la deconectare. Ele se descarcă din nou la următoarea autentificare, așa că până atunci nu sunt disponibile offline.</p><p>Doriți să le eliminați acum?</p>',
  csConfirmDeleteUser: 'Doriți să ștergeți acest utilizator?',
  csConfirmEditUsr:
    'Dacă schimbați numele unui utilizator, el se schimbă în toate rapoartele acestuia. Doriți să schimbați numele?',
  csConfirmEditUsrEmail:
    'Dacă schimbați adresa de e-mail a unui utilizator, se schimbă și numele său de utilizator: se va autentifica cu adresa nouă. Doriți să o schimbați?',
  csConfirmEditAccountHolderDetails: 'Doriți să actualizați datele titularului contului?',
  csConfirmEditAccountHolderTelDetails: 'Doriți să actualizați numărul de telefon al titularului contului?',
  csConfirmEditAccountHolderEmail: 'Doriți să actualizați adresa de e-mail a titularului contului?',
  csConfirmObservation: 'observație',
  csConfirmDupContactAdd1: 'Adresă:',
  csConfirmDupContactTT: 'Denumirea firmei:',
  csConfirmDupContactName: 'Numele contactului:',
  csConfirmArchiveTI: 'Doriți în schimb să arhivați acest instrument de măsură?',
  csConfirmDupContact: 'unul sau mai multe contacte cu următoarele date',
  csConfirmDupContact2: '<p>Doriți totuși să adăugați acest contact?</p>',
  csConfirmToggleGrouping:
    'Doriți să dezactivați gruparea ({0})? Fiecare utilizator va vedea apoi toate elementele de acest fel ale firmei dvs.',
  csConfirmLoseiOSData: 'Modificările care nu au fost trimise în cloud se vor pierde. Doriți să continuați fără copie?',
}
