import type { FileClass } from './file-classes.ts'
import type { FileCode } from './stored/files.ts'

interface Kind {
  fileClass: FileClass
  /** Names the synchronisation before the upload in the log. */
  label: string
  /** The file of a record that it becomes, or the container of a file that belongs to no record. */
  to: { file: FileCode } | { container: string }
}

/** What a file picker can send. */
export const uploadKinds = {
  obs: { fileClass: 'image', label: 'Image - upload file', to: { file: 'di' } },
  ast: { fileClass: 'image', label: 'Asset - upload file', to: { file: 'ai' } },
  add: { fileClass: 'image', label: 'Logo - upload file', to: { file: 'dl' } },
  reg: { fileClass: 'image', label: 'Accr logo - upload file', to: { file: 'da' } },
  sig: { fileClass: 'image', label: 'Signature - upload file', to: { file: 'ds' } },
  ext: { fileClass: 'pdf', label: 'E&L - upload file', to: { file: 'de' } },
  gcoi: { fileClass: 'pdf', label: 'GCOI - upload file', to: { file: 'dg' } },
  imp: { fileClass: 'txt', label: 'Import - import file', to: { container: 'uploads' } },
  csv: { fileClass: 'csv', label: 'CSV - upload file', to: { container: 'csv' } },
  kzr: { fileClass: 'csv', label: 'KZR - upload file', to: { container: 'kzr' } },
  xml: { fileClass: 'xml', label: 'XML - upload file', to: { container: 'velmora' } },
} as const satisfies Record<string, Kind>

export type UploadKind = keyof typeof uploadKinds
