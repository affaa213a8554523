import { isOffered } from '../content/index.ts'
import { type PageCode, type PagePlace, pageCodes, type ScreenDocument } from './page-codes.ts'

/** A room that works in a document of its own offers it here; before that no link leads there. */
const offered = new Set<ScreenDocument>(['users/main'])

export const offerDocument = (document: ScreenDocument): void => void offered.add(document)

export function isPageOffered(code: PageCode): boolean {
  const { document, block }: PagePlace = pageCodes[code === 'J' ? 'O' : code]
  return offered.has(document) && (document !== 'users/main' || isOffered(block))
}
