/*
 * Takes a job through the WebKit engine in one long session against a started service. It logs in,
 * goes back in the history, looks at findings, saves a reading, and ends with text typed into a
 * page that the browser kept after another job was opened. The steps share one window with its
 * localStorage and history, so their order matters. Functions given to evaluate and until run in
 * the page, so outside values reach them as arguments.
 */
import { expect, onTestFinished, test } from 'vitest'
import { openService } from './app.ts'
import { rowsOf } from './demo-job.ts'
import { hasWebKit, openWebKit } from './webkit.ts'

test.skipIf(!hasWebKit)(
  'a job on an iPhone, as far as its browser engine tells (needs webkit2gtk-driver and xvfb)',
  async ({ skip }) => {
    const { address, logins } = await openService()
    const phone = await openWebKit(450, 844).catch((error) => skip(`WebKit does not start: ${error}`))
    // Registered as soon as the browser runs, so that a failed expectation also ends it.
    onTestFinished(() => phone.close())
    const { click, evaluate, type, until } = phone

    // Waits for two things at once: the mask has stopped loading, and the element is visible.
    const stands = (selector: string) =>
      until(
        (selector) =>
          document.querySelector('#wait-mask:not(.loading)') && document.querySelector(selector)?.checkVisibility(),
        selector,
      )
    // Goes straight to a screen by storing its keys and reloading. The name is stored as JSON, so
    // boards keeps its quotes, while 90 becomes plain text.
    const show = async (sPage: string, currentBlock: number): Promise<void> => {
      await evaluate(
        (sPage, currentBlock) => void Object.assign(localStorage, { sPage: JSON.stringify(sPage), currentBlock }),
        sPage,
        currentBlock,
      )
      await phone.reload()
    }

    await phone.open(`${address}/login.html`)
    await type('#userName', logins[0]?.userName ?? '')
    await type('#password', logins[0]?.password ?? '')
    await click('.loginBtn')
    await stands('#dismissHelpPopupBtn')
    await evaluate(() =>
      localStorage.setItem('viewedPopups', JSON.stringify(['welcome', 'navmenu', 'boards', 'cct', 'myprofile'])),
    )
    await click('#dismissHelpPopupBtn')
    await click('.nameCell', 'Unit 4')
    await stands('#JsPlaceHolder14')

    // Back stays in the job, however often it is pressed: each step is followed by one forward.
    await evaluate(() => {
      // Counts in the document itself. One press of back gives two events, the step back and the
      // step forward after it, hence 2 and then 4.
      addEventListener('popstate', () => {
        document.body.dataset.steps = `${Number(document.body.dataset.steps ?? 0) + 1}`
      })
    })
    for (const steps of [2, 4]) {
      await phone.back()
      await until((steps) => Number(document.body.dataset.steps) === steps, steps)
    }

    // Findings show whole.
    await show('obssumm', 99)
    // Height of text that a field cuts off; the expected [0, 0] also demands exactly two fields.
    const hidden = () =>
      evaluate(() =>
        [...document.querySelectorAll('#JsPlaceHolder99 textarea')].map(
          (text) => text.scrollHeight - text.clientHeight,
        ),
      )
    await expect.poll(hidden).toEqual([0, 0])
    await phone.screenshot('webkit-findings')

    // A reading goes through its editor, which keeps clear of the keyboard, into the record.
    await show('boards', 90)
    await click('#JsPlaceHolder90 a', '11')
    const cell = '.newTable tbody tr:nth-child(2) [id*="*circuitImpAllCircR2*"]'
    await click(cell)
    await type('#genModalControl > input', '0.47')
    // Imitates a keyboard 300 pixels high by shrinking the visual viewport and announcing it. With
    // an inner height of 800 the editor's lower edge must then lie at 500 or above.
    const free = await evaluate(() => {
      const seen = visualViewport as VisualViewport
      Object.defineProperty(seen, 'height', { value: innerHeight - 300, configurable: true })
      seen.dispatchEvent(new Event('resize'))
      return innerHeight - (document.querySelector('#modalContainer')?.getBoundingClientRect().bottom ?? 0)
    })
    expect(free).toBeGreaterThanOrEqual(300)
    await phone.screenshot('webkit-editor')
    await click('#saveGenControl')
    const shown = () => evaluate((cell) => document.querySelector(cell)?.textContent, cell)
    await expect.poll(shown).toBe('0.47')
    // The keys go on from a cell that shows it.
    await until(() => {
      const cell = document.activeElement
      return cell?.matches('.newTable td') && getComputedStyle(cell).outlineStyle === 'solid'
    })
    // After a reload the value can no longer come from what the editor drew, so it must have been
    // stored.
    await phone.reload()
    await expect.poll(shown).toBe('0.47')

    // Whoever types into a job and leaves by another address finds it as he left it.
    const reference = '#JsPlaceHolder14 [id*="*inspectionContractRef*"]'
    const typed = () => evaluate((field) => document.querySelector<HTMLTextAreaElement>(field)?.value, reference)
    await show('jobs', 56)
    await click('.nameCell', 'Office appliances')
    await type(reference, 'A 47')
    // Marks the place of this page in the history. If the length is 12 here and 15 later, the step
    // is 12 - 15, three pages back.
    const entries = await evaluate(() => history.length)
    await phone.open(`${address}/errors/404.html`)
    await phone.open(`${address}/users/main.html`)
    await expect.poll(typed).toBe('A 47')
    await click('[id^="menuItemBack*"]')
    await click('.nameCell', 'Unit 4')
    await stands('#JsPlaceHolder14')

    // The browser has kept the page that he left: nothing typed there reaches the job that is open now.
    await evaluate((entries) => history.go(entries - history.length), entries)
    await until(() =>
      document.querySelector('#pAlertMessage')?.textContent?.includes('This job is no longer open on this device'),
    )
    // Enters the text by script while the alert is still open; the bubbling events let the page's
    // handlers take it for typing.
    await evaluate((reference) => {
      const field = document.querySelector(reference) as HTMLTextAreaElement
      field.value = 'Typed after the step back'
      for (const type of ['input', 'change']) field.dispatchEvent(new Event(type, { bubbles: true }))
    }, reference)
    await click('#btnAlertOK')
    await stands('#tleHeader')
    // Looks through the references of all jobs, since the late text could also have landed in the
    // wrong one.
    const references = await evaluate(rowsOf, 'inspection').then((jobs) => jobs.map((job) => job.inspectionContractRef))
    expect(references).toContain('A 47')
    expect(references).not.toContain('Typed after the step back')
  },
  300_000,
)
