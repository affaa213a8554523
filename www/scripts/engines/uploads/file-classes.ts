type Described = Pick<File, 'name' | 'type'>

const imageTypes = `bmp gif jpeg pipeg png tiff x-icon x-portable-anymap x-portable-bitmap x-portable-graymap
  x-portable-pixmap x-rgb x-xbitmap x-xpixmap`
  .split(/\s+/)
  .map((type) => `image/${type}`)

const accepts = {
  image: ({ type }) => imageTypes.includes(type.toLowerCase()),
  pdf: ({ name, type }) => type === 'application/pdf' || name.endsWith('pdf'),
  txt: ({ type }) => type === 'text/plain',
  xml: ({ type }) => type === 'text/xml' || type === 'xml',
  // Systems call a CSV file anything from plain text to a spreadsheet.
  csv: () => true,
} satisfies Record<string, (file: Described) => boolean>

export type FileClass = keyof typeof accepts

export const testFileType = (selectedFile: Described, sFileType: FileClass): boolean => accepts[sFileType](selectedFile)
