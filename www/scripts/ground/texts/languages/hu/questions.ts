/*
 * Words the Hungarian confirmation dialogs: short titles, the questions themselves, and fragments
 * that complete them. A question takes its subject through numbered places, so one sentence can
 * serve several kinds of item. Lower-case entries such as csValues, csUnsetFire and
 * csConfirmObservation are nouns shaped to sit inside such a sentence, not to stand alone. Several
 * questions also spell out what agreeing will do, which ties their wording to the behaviour of the
 * action they confirm.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Places go by number, not by reading order. With "áramkör", "Konyha" and "DB1",
 * csDeleteConfirmFrom gives "Szeretné innen törölni (DB1): áramkör „Konyha”?", so {2} comes first.
 * csConfirmUpdateNoName uses {1} alone and must not be renumbered to {0}, and
 * csConfirmChangeOutcome repeats {0}. csConfirmSetcircuitIR promises a limited overwrite: if the
 * field goes from 200 to 500, blank readings and those still at 200 become 500, while 150 stays.
 * csConfirmDupContact fits {0} of csConfirmDuplicateMultiple, with the contact's details and the
 * tagged question of csConfirmDupContact2 after it. Texts naming the „OK” button depend on that
 * label staying the same.
 */
export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Törlés megerősítése',
  csReplaceConfirmTitle: 'Csere megerősítése',
  csSaveConfirmTitle: 'Mentés megerősítése',
  csUpdateConfirmTitle: 'Frissítés megerősítése',
  csNotSavedConfirmTitle: 'Offline nem menthető',
  csDuplicateConfirmTitle: 'Azonos név megerősítése',
  csDuplicateArchiveTitle: 'Archiválás megerősítése',
  csSettingConfirmTitle: 'Beállítás megerősítése',
  csChangeConfirmTitle: 'Módosítás megerősítése',
  csResetConfirmTitle: 'Visszaállítás megerősítése',
  csOpenJobConfirmTitle: 'Megbízás megnyitásának megerősítése',
  csDeleteContactConfirmTitle: 'Megerősítés',
  csConnectionExpiredConfirmTitle: 'A kapcsolat lejárt',
  csSignaturesConfirmTitle: 'Aláírások hozzáadása',
  csAreYouSureConfirmTitle: 'Biztos benne?',
  csCopyResultsConfirm: 'Eredmények másolásának megerősítése',
  csCopyResultsMsg:
    'Az „OK” gombbal Ön felelősséget vállal annak ellenőrzéséért, hogy a másolt mérési eredmények minden áramkörnél helyesek.',
  csDeleteConfirm: 'Szeretné törölni: {0} „{1}”?',
  csDeleteConfirmGeneral: 'Szeretné törölni ezt: {0}?',
  csDeleteConfirmboard: 'Szeretné törölni: {0} „{1}” (elosztó: „{2}”)?',
  csDeleteConfirmboardSolar: 'Szeretné törölni: {0} „{1}” (egység: „{2}”)?',
  csDeleteConfirmFrom: 'Szeretné innen törölni ({2}): {0} „{1}”?',
  csDeleteConfirmInUse: '{0}: még használatban van itt: {1}. Szeretné mindenképp törölni?',
  csConfirmDuplicate: 'Már létezik: {0} „{1}”. Szeretne még egyet létrehozni {2}?',
  csConfirmDuplicateMultiple: 'Már létezik {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Szeretné az elosztó meglévő áramköreinek szigetelési ellenállását erre az értékre állítani? Csak azok a mért értékek változnak, amelyek üresek, vagy még megegyeznek e mező előző értékével.',
  csConfirmChange: 'Szeretné módosítani ezt: {0}?',
  csConfirmUpdate: 'Szeretné frissíteni ezt: {0} ({1})?',
  csConfirmUpdateNoName: 'Szeretné frissíteni ezt: {1}?',
  ChoiceHasOwnChecklist:
    'Egy másik választásnak saját ellenőrzőlistája van, amelybe nem minden eddigi válasz kerül át. Módosítja a választást?',
  csConfirmReset: 'Szeretné visszaállítani az adatokat ({0}) ezekre az értékekre: {2} ({1})?',
  csConfirmUnset: 'Szeretné eltávolítani az összes adatot: {0} ({1})?',
  csConfirmChangeOutcome: 'Ha módosítja ezt: {0}, a jelenlegi adat törlődik: {1}. Szeretné módosítani ezt: {0}?',
  csConfirmRCDChange:
    'Ennek az áramkörnek az RCD-je RCBO, de a védelmi eszköz megadott szabványa nem RCBO-ra vonatkozik. Szeretné eltávolítani az RCD-t az áramkörből?',
  csConfirmVersionLoad: 'Az Orvantának új verziója érhető el. Szeretné most betölteni?',
  csConfirmSignatures: 'Szeretne aláírásokat hozzáadni ehhez a jegyzőkönyvhöz?',
  csConfirmSetDefaults:
    'Alapértelmezett értékeket állít be ehhez: {0}. Az „OK” gombbal megerősíti, hogy minden tételt ellenőrzött. Az alapértelmezettől eltérő eredmények megváltoznak.',
  csConfirmOverWriteResults:
    'Szeretné felhasználni ezt: {0}? Az itteni mérési eredményeket ({1}) ennek eredményei ({0}) írják felül.',
  csConfirmMoveToArchive:
    'Megbízást csak „Account Manager” szerepkörű felhasználó tud az archívumból visszaállítani. Szeretné archiválni ezt a megbízást?',
  csValues: 'értékek',
  csUnsetsoIT: 'felülvizsgálati tételek',
  csUnsetlighting: 'biztonsági világítási rendszer',
  csUnsetFire: 'tűzjelző berendezés',
  csConfirmDeleteContacts:
    '<p>Kijelentkezéskor eltávolíthatja a névjegyeket erről az eszközről. A következő bejelentkezéskor újra letöltődnek, addig offline nem érhetők el.</p><p>Szeretné most eltávolítani őket?</p>',
  csConfirmDeleteUser: 'Szeretné törölni ezt a felhasználót?',
  csConfirmEditUsr:
    'Ha módosítja egy felhasználó nevét, az minden jegyzőkönyvén megváltozik. Szeretné módosítani a nevet?',
  csConfirmEditUsrEmail:
    'Ha módosítja egy felhasználó e-mail-címét, a felhasználóneve is megváltozik: ezután az új címmel jelentkezik be. Szeretné módosítani?',
  csConfirmEditAccountHolderDetails: 'Szeretné frissíteni a fióktulajdonos adatait?',
  csConfirmEditAccountHolderTelDetails: 'Szeretné frissíteni a fióktulajdonos telefonszámát?',
  csConfirmEditAccountHolderEmail: 'Szeretné frissíteni a fióktulajdonos e-mail-címét?',
  csConfirmObservation: 'megállapítás',
  csConfirmDupContactAdd1: 'Cím:',
  csConfirmDupContactTT: 'Cégnév:',
  csConfirmDupContactName: 'Névjegy neve:',
  csConfirmArchiveTI: 'Inkább archiválja ezt a mérőműszert?',
  csConfirmDupContact: 'egy vagy több névjegy a következő adatokkal',
  csConfirmDupContact2: '<p>Így is szeretné hozzáadni ezt a névjegyet?</p>',
  csConfirmToggleGrouping:
    'Szeretné kikapcsolni a csoportosítást ({0})? Ezután minden felhasználó látja a cég összes ilyen elemét.',
  csConfirmLoseiOSData: 'A felhőbe még el nem küldött módosítások elvesznek. Szeretné másolat nélkül folytatni?',
}
