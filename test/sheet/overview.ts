import { writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import type { Browser } from 'playwright'
import { html, type Markup } from '#base'

export interface Picture {
  title: string
  block: number
  name: string
  width: number
  /** Where the block begins and ends on the picture, in px. */
  top: number
  end: number
  file: string
  /** What the block shows, by which equal pictures are known. */
  text: string
}

const document = (style: string, body: Markup): string =>
  html`<!doctype html><meta charset="utf-8"><title>Contact sheet</title><style>body{margin:0;font:600 13px sans-serif;background:#ddd}${style}</style>${body}`.toString()

/** Everything by job type, for a browser. */
const everything = (pictures: readonly Picture[]): string =>
  document(
    'body{margin:16px}figure{display:inline-block;vertical-align:top;margin:0 12px 16px 0}',
    html`${[...new Set(pictures.map(({ title }) => title))].map(
      (title) =>
        html`<h2>${title}</h2>${pictures
          .filter((picture) => picture.title === title)
          .map(
            ({ name, block, file, width }) =>
              html`<figure><figcaption>${name} (${block})</figcaption><a href="${file}"><img src="${file}" width="${width < 900 ? 260 : 720}" loading="lazy"></a></figure>`,
          )}`,
    )}`,
  )

/** Size of an overview, in px. */
const sheet = { width: 1600, height: 1550 }
const captionHeight = 18
/** A picture that would begin lower than this from the end of a column begins in the next one. */
const least = 150

interface Piece {
  picture: Picture
  column: number
  /** Where the piece stands on the sheet, and where it begins on the shrunk picture. */
  at: number
  from: number
  height: number
}

/** Sets the pictures like newspaper text: a long one goes on in the next column. */
function pieces(pictures: readonly Picture[], scale: number): Piece[] {
  const set: Piece[] = []
  let [column, at] = [0, 0]
  for (const picture of pictures) {
    let [from, end] = [picture.top * scale, picture.end * scale]
    while (from < end) {
      if (sheet.height - at < least) [column, at] = [column + 1, 0]
      const height = Math.min(end - from, sheet.height - at - captionHeight)
      set.push({ picture, column, at, from, height })
      from += height
      at += height + captionHeight + 6
    }
  }
  return set
}

/** Draws the blocks side by side on a few large pictures; equal ones once. */
export async function writeOverview(browser: Browser, folder: string, pictures: readonly Picture[]): Promise<void> {
  writeFileSync(`${folder}/index.html`, everything(pictures))
  const page = await browser.newPage({ viewport: sheet })
  for (const [width, columns] of [
    [390, 4],
    [1440, 2],
  ] as const) {
    const different = new Map<string, Picture>()
    for (const picture of pictures) {
      const shown = `${picture.block} ${picture.text}`
      if (picture.width === width && !different.has(shown)) different.set(shown, picture)
    }
    const room = sheet.width / columns
    const scale = (room - 8) / width
    const all = pieces([...different.values()], scale)
    for (let first = 0; first <= (all.at(-1)?.column ?? -1); first += columns) {
      const body = all
        .filter(({ column }) => column >= first && column < first + columns)
        .map(
          ({ picture: { title, name, block, file }, column, at, from, height }) =>
            html`<div style="left:${(column - first) * room}px;top:${at}px">${title}: ${name} (${block})</div><div style="left:${(column - first) * room}px;top:${at + captionHeight}px;height:${height}px;background:url(${file}) 0 ${-from}px/${room - 8}px auto no-repeat"></div>`,
        )
      const style = `div{position:absolute;width:${room - 8}px;height:${captionHeight}px;overflow:hidden}`
      writeFileSync(`${folder}/sheet.html`, document(style, html`${body}`))
      await page.goto(pathToFileURL(resolve(folder, 'sheet.html')).href)
      await page.screenshot({ path: `${folder}/sheet-${width}-${String(first / columns + 1).padStart(2, '0')}.png` })
    }
  }
  await page.close()
}
