/*
 * Shows a modal dialog that lists the devices found by a given search, and repeats the search
 * while it is open. A click closes the dialog with the button's value, and the close event alone
 * settles the promise, so every way out cleans up in the same place. The result is the id picked,
 * or undefined.
 */
import type { User } from '../adapters/browser-bluetooth.ts'
import type { Seen } from '../radio.ts'

/** In ms: testers that are switched on meanwhile join the list. */
const lookPace = 500

const style = `
  dialog { width: min(24rem, 90vw); padding: 20px; border: 0; border-radius: 10px; font: 1rem/1.4 system-ui, sans-serif; color: #14212b; background: #fff; box-shadow: 0 12px 48px rgb(20 33 43 / .35); }
  h2 { margin: 0 0 12px; font-size: 1.125rem; }
  ul { margin: 0 0 16px; padding: 0; list-style: none; min-height: 88px; }
  button { min-height: 44px; padding: 0 16px; font: inherit; color: #0a5c91; background: #fff; border: 1px solid #6f7e88; border-radius: 4px; cursor: pointer; }
  li button { width: 100%; margin-bottom: 8px; text-align: left; }
`

/** Stands in for the browser's own chooser of devices. */
function choose(look: () => Promise<Seen[]>): Promise<string | undefined> {
  const host = document.createElement('div')
  // The shadow root keeps these styles off the page and the page's own rules off the dialog.
  const root = host.attachShadow({ mode: 'open' })
  root.innerHTML = `<style>${style}</style><dialog><h2>Simulated testers nearby</h2><ul></ul><button>Cancel</button></dialog>`
  const dialog = root.querySelector('dialog') as HTMLDialogElement
  const list = root.querySelector('ul') as HTMLUListElement

  const show = async (): Promise<void> => {
    const found = await look()
    // Leaves the list alone while the ids are the same, as new buttons would lose the focus. At
    // first `ids` is undefined, so even an empty result, joined to "", gets past this and shows
    // its text.
    if (found.map(({ id }) => id).join() === list.dataset.ids) return
    list.dataset.ids = found.map(({ id }) => id).join()
    list.replaceChildren(
      ...found.map(({ id, name }) => {
        const entry = document.createElement('li')
        const button = document.createElement('button')
        button.textContent = name
        button.value = id
        entry.append(button)
        return entry
      }),
    )
    if (!found.length) list.textContent = 'None yet. Switch one on in the panel.'
  }

  document.body.append(host)
  // A dialog must be in the document before it can be shown as modal.
  dialog.showModal()
  void show()
  const timer = setInterval(show, lookPace)
  return new Promise((done) => {
    dialog.addEventListener('click', ({ target }) => {
      // The Cancel button has no value, so it closes with an empty one.
      if (target instanceof HTMLButtonElement) dialog.close(target.value)
    })
    dialog.addEventListener('close', () => {
      clearInterval(timer)
      host.remove()
      // An empty value, from Cancel or the Escape key, becomes undefined.
      done(dialog.returnValue || undefined)
    })
  })
}

/**
 * Where the browser does not tell about user activation, the page counts as acting.
 */
export const pageUser: User = { isActing: () => navigator.userActivation?.isActive ?? true, choose }
