import type { Texts } from '../../dictionary.ts'

export const device: Texts['device'] = {
  DeviceStorageFull:
    'Ekkert geymslurými er eftir í þessu tæki, svo síðasta breytingin þín var ekki vistuð. Losaðu um rými og sláðu breytinguna svo inn aftur.',
  DeviceStorageClosed:
    'Ekki tókst að vista síðustu breytinguna þína í þessu tæki. Endurhlaðu síðuna og sláðu breytinguna svo inn aftur.',
}
