/**
 * A job file is a row of sections: a key, its value, an empty line. Line ends are CR LF on every device; a file that
 * an editor has rewritten with others is no job file.
 */
export interface Section {
  key: string
  text: string
}

const lead = ' :\r\n'
const end = '\r\n\r\n'
/** Records of a list stand one to a paragraph, so that people can read the file. */
const apart = '}\r\n\r\n{'

export const writeSection = ({ key, text }: Section): string => `${key}${lead}${text}${end}`
export const writeBody = ({ key, text }: Section): string => writeSection({ key, text: text.replaceAll('},{', apart) })

/** In file order. A complete file ends in an empty section. */
export const cutSections = (file: string): Section[] =>
  file
    .replaceAll(apart, '},{')
    .split(end)
    .map((section) => {
      const at = section.indexOf(lead)
      return at < 0 ? { key: section, text: '' } : { key: section.slice(0, at), text: section.slice(at + lead.length) }
    })
