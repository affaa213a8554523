/** The files that records own, by the two letters that end the ids of their buttons. */

import { type BlobContainer, tableIdent } from '#config'
import type { KeyOf } from '#store'

/** The fields are `field` followed by "File", "FileOrig" and, for a picture, "_Size" and "_Type". */
interface Picture {
  container: BlobContainer
  field: string
}

export type StoredFile = {
  iTable: number
  /** The key that names the record on screen, and the one that names it in the profile dialog. */
  key: KeyOf<string>
  keyInProfile?: KeyOf<string>
} & (
  | (Picture & { isPicture: true; thumbnail?: Picture & { of: string } })
  | { isPicture?: undefined; thumbnail?: undefined; container: string; field: string }
)

const ofContact = { iTable: tableIdent.ciMasterPersonTable, key: 'personID', isPicture: true } as const
const ofJob = { iTable: tableIdent.ciInspectionJobDataTable, key: 'inspectionJobDataID' } as const

export const storedFiles = {
  di: {
    iTable: tableIdent.ciObservationTable,
    key: 'observationGUID',
    isPicture: true,
    container: 'images',
    field: 'obsImage',
    thumbnail: { container: 'obsthumbs', field: 'obsThumb', of: 'Observation' },
  },
  ai: {
    iTable: tableIdent.ciAssetTable,
    key: 'assetID',
    isPicture: true,
    container: 'assetimages',
    field: 'assetImage',
    thumbnail: { container: 'assetthumbs', field: 'assetThumb', of: 'Asset' },
  },
  dl: { ...ofContact, keyInProfile: 'privateCompanyID', container: 'logos', field: 'addImage' },
  da: { ...ofContact, keyInProfile: 'privateCompanyID', container: 'accreditation', field: 'regImage' },
  ds: { ...ofContact, keyInProfile: 'privatePersonID', container: 'signatures', field: 'sigImage' },
  de: { ...ofJob, container: 'extsections', field: 'inspectionExtent' },
  dg: { ...ofJob, container: 'gcoisections', field: 'inspectionGenCondOfInst' },
  // The service offers no way to remove a schematic: no button has this code.
  schematic: {
    iTable: tableIdent.ciSupplyTable,
    key: 'supplyID',
    container: 'supplysections',
    field: 'supplySchematic',
  },
} as const satisfies Record<string, StoredFile>

export type FileCode = keyof typeof storedFiles

/** The file that a button removes or turns. */
export const fileOfButton = ({ id }: Element): StoredFile | undefined =>
  (storedFiles as Record<string, StoredFile>)[id.slice(-2)]
