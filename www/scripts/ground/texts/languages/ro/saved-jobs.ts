/*
 * Romanian wording for jobs kept on the device or in files: warnings about unsent changes, choices
 * between a local file and the cloud copy, clearing the device, and the file list of the app. Much
 * of it protects unsaved work, so the sentences spell out what is kept and what is lost by each
 * answer. Slots such as `{0}` remain in the strings to be filled later, whereas `supportLink` is
 * inserted when the module loads. Two entries therefore contain both kinds of placeholder, and
 * only the `${...}` one is resolved here.
 */
import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

/**
 * Messages starting `sOKMsg`, `sPDMsg` and `siOSMsg` cover the same five situations: changing
 * user, changing job, closing, creating a job and opening one offline. The first offers to save a
 * text file, the second says the job is not fully downloaded and cannot be saved, the third that
 * the browser cannot save files. Agreeing thus saves in the first set but gives up changes in the
 * others. For a new job, `{0}` is the open job and `{1}` the new one, even where `{1}` comes
 * first. Trailing spaces, as in `csSavedJobListHeader`, separate a question added after it.
 */
export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Datele nu au fost eliminate',
  alertMsgCloseJobOfflineLogout:
    'Sunteți offline, iar pe acest dispozitiv există modificări care nu au fost trimise în cloud. Veți fi deconectat, dar datele dvs. rămân pe acest dispozitiv.',
  csFileLoadAnyMessage: 'Alegeți fișierul lucrării pe care doriți să o deschideți.',
  JobFileNotWritten:
    'Lucrarea nu a putut fi salvată ca fișier, așa că rămâne deschisă. Eliberați spațiu pe acest dispozitiv, apoi încercați din nou.',
  JobToSaveFirst: 'Puteți continua numai după ce lucrarea „{0}” este salvată ca fișier.',
  JobLeftUnsent:
    'Pe acest dispozitiv există modificări ale lucrării „{0}” care nu au ajuns încă în cloud. Deschideți lucrarea pentru a le trimite, apoi încercați din nou.',
  JobNotSent:
    'Unele modificări ale lucrării „{0}” nu au ajuns în cloud. Ele sunt în siguranță pe acest dispozitiv. Verificați conexiunea, apoi încercați din nou.',
  KeptWhileWorkedOn: 'Ștergerea pentru „{0}” a fost anulată, deoarece între timp cineva a făcut modificări.',
  ChangesUndone: 'Unele modificări la „{0}” au fost anulate, deoarece nu aveți dreptul să le faceți.',
  JobNotShared:
    'Lucrarea „{0}” nu mai este partajată cu grupurile dvs. de utilizatori. Dacă aveți încă nevoie de ea, adresați-vă administratorului contului.',
  JobNotRemoved:
    'Ultima lucrare nu a putut fi eliminată de pe acest dispozitiv. Închideți toate celelalte pagini Orvanta, apoi încercați din nou.',
  csOfflineJobButtonCurrent: 'Pe acest dispozitiv',
  csOfflineJobMsg:
    'Lucrați offline. Puteți continua lucrarea deschisă, crea o lucrare sau deschide o lucrare salvată ca fișier text.',
  csOfflineJobMsgCordova: 'Lucrați offline. Puteți deschide lucrările salvate pe acest dispozitiv.',
  csOfflineJobTitle: 'Deschide o lucrare salvată',
  csOpenSavedJobMenu: 'Deschide lucrarea din fișier',
  SaveJobToFile: 'Salvează lucrarea deschisă într-un fișier',
  ClearLocalData: 'Golește acest dispozitiv',
  ClearLocalDataQuestion:
    'Modificările dvs. se trimit în cloud. Apoi toate datele Orvanta sunt eliminate de pe acest dispozitiv și vă autentificați din nou. Doriți să continuați?',
  ClearLocalDataNotSent: 'Modificările dvs. nu au putut fi trimise în cloud, așa că nu s-a eliminat nimic. ',
  ClearLocalDataOfferFile: 'Doriți să salvați lucrarea deschisă ca fișier?',
  csOfflineSavedJobListHeader: 'Lucrarea „{0}” a fost creată offline și salvată în fișierul „{1}”. ',
  csOfflineSavedJobChoice: 'Doriți să o deschideți din acel fișier?',
  csOfflineSavedJobDoNotOpen:
    'Datele din fișierul „{0}” au fost deja trimise în cloud. Deschideți lucrarea „{1}” din lista lucrărilor.',
  csSavedJobListHeader: 'Lucrarea „{0}” are în fișierul „{1}” modificări care nu au fost trimise în cloud. ',
  csSavedJobChoice:
    'Doriți să deschideți fișierul local sau copia din cloud? Dacă deschideți copia din cloud, modificările din fișier nu sunt incluse.',
  OtherFileChoice: 'Fișierul ales nu le conține. Doriți să îl deschideți totuși?',
  FileMayBeSent:
    'Modificările din acest fișier al lucrării „{0}” au fost salvate la {1}, ora {2}, și este posibil să fi ajuns între timp în cloud. Dacă îl deschideți, ele înlocuiesc valorile mai noi de acolo. Doriți să îl deschideți totuși?',
  csSavedJobChoiceOffline:
    'Există un fișier mai nou pentru această lucrare: „{0}”. Fișierul ales a fost salvat la {1}, ora {2}. Doriți să îl deschideți totuși?',
  sOKMsgChangeUserNS:
    'Lucrarea „{0}” are modificări care nu au fost trimise în cloud. Doriți să o salvați ca fișier text înainte de schimbarea utilizatorului?',
  sPDMsgChangeUserNS:
    'Lucrarea „{0}” are modificări care nu au fost trimise în cloud și nu poate fi salvată ca fișier, deoarece nu este descărcată complet. Selectați OK pentru a schimba utilizatorul și a pierde aceste modificări sau Anulează pentru a le păstra.',
  siOSMsgChangeUserNS:
    'Lucrarea „{0}” are modificări care nu au fost trimise în cloud, iar acest browser nu poate salva fișiere. Doriți să schimbați utilizatorul fără o copie?',
  sOKMsgChangeJobNS:
    'Lucrarea „{0}” nu a putut fi salvată în cloud. Doriți să o salvați ca fișier text înainte de a deschide „{1}”?',
  sPDMsgChangeJobNS:
    'Lucrarea „{0}” nu a putut fi salvată nici în cloud, nici ca fișier, deoarece nu este descărcată complet. Selectați OK pentru a deschide „{1}” și a pierde modificările nesalvate sau Anulează pentru a rămâne în această lucrare.',
  siOSMsgChangeJobNS:
    'Lucrarea „{0}” nu a putut fi salvată în cloud, iar acest browser nu poate salva fișiere. Doriți să deschideți „{1}” fără o copie a modificărilor dvs.?',
  sOKMsgCloseJobNS:
    'Lucrarea „{0}” nu a putut fi salvată în cloud. Ultima modificare a fost făcută la {1}, ora {2}. Doriți să o salvați ca fișier text înainte de a o închide?',
  sPDMsgCloseJobNS:
    'Lucrarea „{0}” nu a putut fi salvată nici în cloud, nici ca fișier, deoarece nu este descărcată complet. Selectați OK pentru a o închide și a pierde modificările nesalvate sau Anulează pentru a o lăsa deschisă.',
  siOSMsgCloseJobNS:
    'Lucrarea „{0}” nu a putut fi salvată în cloud, iar acest browser nu poate salva fișiere. Doriți să o închideți fără o copie a modificărilor dvs.?',
  sOKMsgNewJob:
    'Lucrați offline. Doriți să salvați lucrarea „{0}” ca fișier text înainte de a crea „{1}”? Puteți deschide fișierul din nou mai târziu.',
  sPDMsgNewJob:
    'Lucrați offline, iar lucrarea „{0}” nu poate fi salvată ca fișier, deoarece nu este descărcată complet. Selectați OK pentru a crea „{1}” și a pierde modificările nesalvate sau Anulează pentru a rămâne în această lucrare.',
  siOSMsgNewJob:
    'Lucrați offline, iar acest browser nu poate salva fișiere. Doriți să creați „{1}” fără o copie a modificărilor dvs. din „{0}”?',
  sOKMsgOfflineJob: 'Lucrați offline. Doriți să salvați lucrarea „{0}” ca fișier text înainte de a deschide alta?',
  sPDMsgOfflineJob:
    'Lucrați offline, iar lucrarea „{0}” nu poate fi salvată ca fișier, deoarece nu este descărcată complet. Selectați OK pentru a deschide altă lucrare și a pierde modificările nesalvate sau Anulează pentru a rămâne în această lucrare.',
  siOSMsgOfflineJob:
    'Lucrați offline, iar acest browser nu poate salva fișiere. Doriți să deschideți altă lucrare fără o copie a modificărilor dvs. din „{0}”?',
  cordovaFileSection: 'Gestionarea stocării fișierelor aplicației',
  cordovaFileSectionLabel: 'Fișierele lucrărilor de pe acest dispozitiv',
  cordovaAppFileOpenJobAlertNotSynced:
    'Notă: trebuie să deschideți lucrarea cât timp sunteți online, pentru ca datele ei să fie sincronizate în cloud.',
  cordovaFileListTableHeaders_1: 'Denumirea lucrării',
  cordovaFileListTableHeaders_2: 'Numele fișierului',
  cordovaFileListTableHeaders_3: 'Dimensiune (KB)',
  cordovaFileListTableHeaders_4: 'Modificat',
  cordovaFileListTableHeaders_5: 'Toate datele sincronizate în cloud',
  cordovaFileListTableHeaders_6: 'Șterge',
  cordovaAppFileListCurrentOpenJob: 'Lucrare deschisă în prezent',
  cordovaFileListNone: 'Pe acest dispozitiv nu există fișiere ale lucrărilor.',
  cordovaTotalFileSize: 'Spațiu total:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Salvează toate copiile în cloud',
  cordovaFilesDelete: 'Șterge fișierele selectate',
  cordovaFilesDeleteConfirmTitle: 'Confirmați ștergerea fișierelor',
  cordovaFilesDeleteConfirm:
    'Sigur doriți să ștergeți fișierele selectate? Înainte de ștergere se face o copie de rezervă a lor în cloud.',
  cordovaFileDeleteNoneSelectedError: 'Niciun fișier selectat.',
  cordovaFileDeleteFileDoesNotExistErr: 'Nu se poate șterge. Fișierul nu există',
  cordovaFileDeleteError: 'Eroare la ștergerea fișierului.',
  cordovaFileDeleteSuccess: 'Fișier șters.',
  cordovaFilesDeleteError1: 'A apărut o eroare la ștergerea fișierelor de pe acest dispozitiv. Încercați din nou.',
  cordovaFilesDeleteError2:
    'Aveți nevoie de conexiune la internet pentru a șterge fișiere de pe dispozitiv - copia de rezervă în cloud nu se poate face. Verificați conexiunea la internet și încercați din nou.',
  cordovaFileUploadStarted: 'A început copierea de rezervă a fișierului.',
  cordovaAllFilesUploadedToCloud:
    'Copiile de rezervă ale fișierelor dvs. au fost salvate în cloud. Rețineți că trebuie totuși să deschideți orice lucrare ale cărei date nu au fost încă sincronizate.',
  cordovaAppAllFilesUploadFail: 'Trebuie să fiți online pentru a încărca fișiere în cloud.',
  cordovaViewFileModal1: 'Nume fișier {0}',
  cordovaViewFileModal2Emailfile: 'Trimite prin e-mail o copie a acestui fișier',
  cordovaAppFileCannotOpenEmailClient: 'Nu aveți instalat un program de e-mail adecvat.',
  cordovaAppFileOpenJobWarn:
    'Deschiderea acestei lucrări închide lucrarea curentă, {0}. Modificările vor fi salvate în cloud.',
  cordovaAppFileOpenJobError:
    'Lucrarea nouă nu poate fi deschisă, deoarece a apărut o problemă la salvarea în cloud a lucrării curente. Verificați conexiunea la internet și încercați din nou.',
  cordovaAppFileListCannotOpenInspection3: 'Nu puteți deschide lucrarea din acest fișier, deoarece este deja deschisă.',
  cordovaAppFileListCannotOpenInspection: `Datele din acest fișier au fost deja trimise în cloud și există o versiune mai nouă a lucrării „{0}”. Deschideți-o din lista lucrărilor. Dacă aveți nevoie de ajutor, scrieți la ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Datele din acest fișier au fost deja trimise în cloud și există în spațiul de stocare un fișier mai nou, „{0}”. Dacă aveți nevoie de ajutor, scrieți la ${supportLink}`,
}
