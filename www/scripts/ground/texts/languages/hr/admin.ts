import type { Texts } from '../../dictionary.ts'

export const admin: Texts['admin'] = {
  PageNeedsAnotherRole:
    'Vaša uloga ne obuhvaća ovu stranicu. Drugu vam ulogu može dodijeliti korisnik s ulogom Account Manager.',
  ServiceRefused:
    'Oblak to nije prihvatio. Osvježite stranicu i pokušajte ponovno. Ako se vaša uloga promijenila, ponovno se prijavite.',
  NameNotAdded: 'Ovaj naziv nije dodan. Možda se već koristi.',
  AddUserToSelectedCompany:
    'Želite li dodati ovog korisnika odabranoj tvrtki ({0})? Da biste stvorili novu, najprije ponovno pretražite: tada nijedna nije odabrana.',
  EnterRoleName: 'Upišite naziv uloge.',
  EnterGroupName: 'Upišite naziv grupe.',
  MaxZsScaleNotUpdated: 'Skala najvećeg Zs nije ažurirana',
  StrictSignNotUpdated: 'Strogo potpisivanje nije ažurirano',
}
