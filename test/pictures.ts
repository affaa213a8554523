import type { Locator, Page } from 'playwright'

interface ChosenFile {
  name: string
  mimeType: string
  buffer: Buffer
}

/** A photo as a camera hands it over: all of them have the same name. */
export async function photo(page: Page, width: number, height: number): Promise<ChosenFile> {
  const data = await page.evaluate(
    (size) => {
      const canvas = Object.assign(document.createElement('canvas'), size)
      const context = canvas.getContext('2d') as CanvasRenderingContext2D
      context.fillStyle = 'peru'
      context.fillRect(0, 0, size.width, size.height)
      context.fillStyle = 'navy'
      context.fillRect(0, 0, size.width / 3, size.height / 3)
      return canvas.toDataURL('image/jpeg').split(',')[1] ?? ''
    },
    { width, height },
  )
  return { name: 'Image (1).JPG', mimeType: 'image/jpeg', buffer: Buffer.from(data, 'base64') }
}

/** Presses the button and answers the device's question for a file. */
export async function choose(button: Locator, file: ChosenFile): Promise<void> {
  const [chooser] = await Promise.all([button.page().waitForEvent('filechooser'), button.click()])
  await chooser.setFiles(file)
}

/** Width and height of the picture that has really been loaded. */
export const sizeOf = (picture: Locator): Promise<string> =>
  picture.evaluate((image: HTMLImageElement) => `${image.naturalWidth} x ${image.naturalHeight}`)

export const idle = (page: Page) => page.locator('#wait-mask:not(.loading)').waitFor({ state: 'attached' })

export async function isTold(page: Page, words: string): Promise<void> {
  await page.locator('#pAlertMessage', { hasText: words }).waitFor()
  await page.locator('#btnAlertOK').click()
  await page.locator('#empty-modal').waitFor({ state: 'hidden' })
}
