import { extractText, getDocumentProxy } from 'unpdf'

/** What a reader sees in a PDF, page after page. */
export async function pdfText(bytes: Uint8Array): Promise<string> {
  const { text } = await extractText(await getDocumentProxy(new Uint8Array(bytes)), { mergePages: true })
  return text.replace(/\s+/g, ' ')
}

/** Words that a printer would cut off. */
export async function wordsOffPage(bytes: Uint8Array): Promise<string[]> {
  const pdf = await getDocumentProxy(new Uint8Array(bytes))
  const pages = await Promise.all(Array.from({ length: pdf.numPages }, (_, i) => pdf.getPage(i + 1)))
  const found = pages.map(async (page) => {
    const { items } = await page.getTextContent()
    return items.flatMap((item) =>
      'str' in item && item.transform[4] + item.width > (page.view[2] ?? 0) - 30 ? [item.str] : [],
    )
  })
  return (await Promise.all(found)).flat()
}
