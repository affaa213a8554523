/*
 * Draws the testers' controls from the state that the server sends, and turns each change or click
 * into one action for it. Every answer is a whole new state, which `show` writes into the page,
 * and the same happens on a timer for changes from elsewhere. The page keeps no copy of the state:
 * what a control means is read from its data attributes when it is used.
 */
import { html, type Markup } from '#base'
import type { PanelAction, PanelState, PanelTester } from '../server/panel.ts'

/** In ms: a tester may be connected or lost in the app at any time. */
const refreshPace = 700

const ways = { lowEnergy: 'Bluetooth', classic: 'classic Bluetooth', usb: 'USB cable' }

async function ask(action: PanelAction): Promise<PanelState> {
  return (await fetch('/testers/do', { method: 'POST', body: JSON.stringify(action) })).json()
}

function field(id: string, name: string, { value, choices }: PanelTester['settings'][string]): Markup {
  // Joins the tester's id to the name, since several testers may have a setting of the same name
  // and a label needs an id of its own.
  const key = `${id} ${name}`
  const control = choices
    ? html`<select id="${key}" data-setting="${name}">${choices.map((one) => html`<option ${one === value && 'selected'}>${one}</option>`)}</select>`
    : html`<input id="${key}" data-setting="${name}" value="${value}">`
  return html`<div class="control-group"><label for="${key}">${name}</label>${control}</div>`
}

const draw = ({ id, name, about, settings, keys, faults }: PanelTester): Markup => html`
  <section data-tester="${id}">
    <div class="head">
      <h2>${name}<small>${about}</small></h2>
      <span class="state"></span>
      <button type="button" class="btn" data-power></button>
    </div>
    <div class="fields">${Object.entries(settings).map(([label, setting]) => field(id, label, setting))}</div>
    <div class="keys">
      ${keys.map((key, index) => html`<button type="button" class="btn ${index === 0 && 'btn-blue'}" data-key="${key}">${key}</button>`)}
      <span class="told" role="status"></span>
    </div>
    <details>
      <summary>Faults</summary>
      ${Object.entries(faults).map(
        ([fault, isSet]) =>
          html`<label><input type="checkbox" data-fault="${fault}" ${isSet && 'checked'}>${fault}</label>`,
      )}
    </details>
  </section>`

/**
 * A link outranks the switch: with `way` set the text names the connection, whatever `isOn` says.
 */
const stateOf = ({ isOn, way }: PanelTester): string => {
  if (way) return `Connected by ${ways[way]}`
  return isOn ? 'On, waiting for the app' : 'Off'
}

function show({ bluetooth, testers }: PanelState): void {
  const list = document.getElementById('testers') as HTMLElement
  // Draws the sections once and afterwards only updates them. Drawing anew would close opened
  // details and take the focus from a field in use.
  if (!list.childElementCount) list.innerHTML = testers.map(draw).join('')
  const device = document.getElementById('bluetooth') as HTMLSelectElement
  // Spares the control in use, so that a refresh does not undo a choice being made. The settings
  // below follow the same rule.
  if (device !== document.activeElement) device.value = bluetooth
  for (const tester of testers) {
    const section = list.querySelector(`[data-tester="${tester.id}"]`) as HTMLElement
    const find = <Kind extends HTMLElement>(selector: string) => section.querySelector(selector) as Kind
    section.classList.toggle('is-on', tester.isOn)
    section.classList.toggle('is-linked', tester.way !== undefined)
    find('.state').textContent = stateOf(tester)
    const power = find<HTMLButtonElement>('[data-power]')
    power.textContent = tester.isOn ? 'Switch off' : 'Switch on'
    // Holds what the next press asks for: "on" while the tester is off, and empty while it is on,
    // which `actionOf` reads as off.
    power.value = tester.isOn ? '' : 'on'
    for (const [name, { value }] of Object.entries(tester.settings)) {
      const control = find<HTMLInputElement>(`[data-setting="${name}"]`)
      if (control !== document.activeElement) control.value = value
    }
  }
}

/** What a control stands for. */
function actionOf(control: HTMLInputElement): PanelAction {
  // The order of the tests matters only in that `key` comes last, as what is left when nothing
  // else fits.
  const { setting, key, fault, power } = control.dataset
  if (control.id === 'bluetooth') return { bluetooth: control.value as PanelState['bluetooth'] }
  const tester = (control.closest('[data-tester]') as HTMLElement).dataset.tester as string
  if (setting) return { tester, set: { [setting]: control.value } }
  if (fault) return { tester, faults: { [fault]: control.checked } }
  // The attribute `data-power` has no value and reads as an empty string, so a plain truth test
  // would miss it.
  if (power !== undefined) return { tester, isOn: control.value === 'on' }
  return { tester, press: key as string }
}

/** What this browser has kept of the app's pages lacks the testers: the next load takes them from the service. */
async function forgetKeptPages(): Promise<void> {
  // Takes names that begin with "orvanta " unless "testers" follows: "orvanta 12" is removed,
  // "orvanta testers" stays.
  const kept = (await caches.keys()).filter((name) => /^orvanta (?!testers)/.test(name))
  // With nothing to remove, the workers stay registered too.
  if (kept.length === 0) return
  for (const worker of await navigator.serviceWorker.getRegistrations()) await worker.unregister()
  await Promise.all(kept.map((name) => caches.delete(name)))
}

async function follow(control: HTMLInputElement): Promise<void> {
  const action = actionOf(control)
  // First: the state that the panel shows says that the app's pages may be loaded.
  await forgetKeptPages()
  const state = await ask(action)
  show(state)
  // Only a pressed key gets a message beside it; for other actions the new state is enough.
  if (!action.press) return
  // A tester without a link has no `way`, so the user is told to connect first. A refusal from the
  // server goes before both texts.
  const isHeard = state.testers.find(({ id }) => id === action.tester)?.way
  const told = control.parentElement?.querySelector('.told') as HTMLElement
  const done = isHeard ? `Done at ${new Date().toLocaleTimeString()}` : 'Connect to it in the app first'
  told.textContent = state.refusal ?? done
}

// Listening on the document also covers sections that are drawn later. Fields, lists and
// checkboxes come through here, buttons through the click below.
document.addEventListener('change', ({ target }) => void follow(target as HTMLInputElement))
document.addEventListener('click', ({ target }) => {
  if (target instanceof HTMLButtonElement) void follow(target as unknown as HTMLInputElement)
})

async function refresh(): Promise<void> {
  // Without an action, which would take the real devices from the app's pages.
  await ask({}).then(show, () => {})
  // Set only after the answer, so slow requests do not pile up. A failed request is passed over
  // and tried again at the next turn.
  setTimeout(refresh, refreshPace)
}
void refresh()
