import { extractText, getDocumentProxy } from 'unpdf'

/** What a reader sees in a PDF, page after page. */
export async function pdfText(bytes: Uint8Array): Promise<string> {
  const { text } = await extractText(await getDocumentProxy(new Uint8Array(bytes)), { mergePages: true })
  return text.replace(/\s+/g, ' ')
}
