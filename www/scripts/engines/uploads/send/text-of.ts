import { decodeText } from '#base'

const declaration = /^(<\?xml[^>]*?\sencoding=["'])([^"']+)/

/** What the service gets is UTF-8, whatever the file was, and an XML file must say so. */
export const textOf = (bytes: Uint8Array): string =>
  decodeText(bytes, (western) => {
    const declared = declaration.exec(western)?.[2]
    return declared?.toLowerCase() === 'utf-8' ? undefined : declared
  }).replace(declaration, '$1UTF-8')
