/** Settings that hold for all of a company's users. A control shows what the service has taken, and nothing else. */
import { html, type Markup } from '#base'
import { regulationsOfRegion } from '#screens'
import { ChangePATRegs, radios } from '#shell'
import { getLocalStore, setStore } from '#store'
import { htmlWords, phrases } from '#texts'
import { setTick } from '../controls.ts'
import { note, part } from '../markup.ts'
import { answerTo, isSaved, ownCompany } from '../service.ts'

/**
 * The keys serve as radio values, as endings of the ids and as the value kept in the store; the
 * values are keys into htmlWords. A standard that regulationsOfRegion can return needs an entry
 * here, or its radio has no label.
 */
const regulationWords = {
  HSE: 'HSE_HSG1073rdEdition',
  COP: 'CodeOfPractice5thEdition',
  DINVDE: 'DINVDE0701_0702',
  DGUVV3: 'DGUVVorschrift3',
  NIV: 'NIV',
  ESTI: 'ESTI',
  OVE: 'OVEONORM',
  EN: 'EuropeanNorm',
} as const

const toggle = (id: string, label: string, on: string, off: string): Markup =>
  html`<div class="fields"><div class="control-group w12"><label class="choice switch"><span>${label}</span><input type="checkbox" role="switch" id="${id}"><b class="on">${on}</b><b class="off">${off}</b></label></div></div>`

/** A region with one standard has nothing to choose. */
function ShowHidePATRegs(): Markup | false {
  // For HSE this gives the id defaultPAT_HSE, which showSettings builds again to tick the right
  // radio.
  const choices = regulationsOfRegion(getLocalStore('regionID')).map((value) => ({
    value,
    id: `defaultPAT_${value}`,
    label: htmlWords[regulationWords[value]],
  }))
  return (
    choices.length > 1 &&
    html`<section id="DefaultPATRegBlock">${part('PAT', radios('Default_PAT', htmlWords.DefaultPATRegulations, choices))}</section>`
  )
}

export const drawSettings = (): Markup =>
  html`${part(htmlWords.MaxZsScale, toggle('togBtnMaxZs', htmlWords.PercentMaxZsPermitted, '100%', '80%'))}${ShowHidePATRegs()}${part(
    htmlWords.StrictSigning,
    note(htmlWords.StrictSigningInfo),
    toggle('togBtnStrictSig', htmlWords.StrictSigningSub, htmlWords.StrictSigningOn, htmlWords.StrictSigningOff),
  )}`

/**
 * Brings all controls in line with the store. The setters below end with it whether or not the
 * service agreed, so a refused change puts the control back.
 */
export function showSettings(): void {
  // A stored 1 ticks the box, 0.8 does not, and neither does a missing value, since Number(null)
  // is 0.
  setTick('togBtnMaxZs', Number(getLocalStore('MaxZsScale')) === 1)
  setTick('togBtnStrictSig', getLocalStore('StrictSigning'))
  const regulation = getLocalStore('DefaultPATRegCompliedWith') ?? 'HSE'
  // Goes through every known standard, not just those of the region; setTick passes over radios
  // that were not drawn.
  for (const value of Object.keys(regulationWords)) setTick(`defaultPAT_${value}`, value === regulation)
}

export async function GetStrictSignature(): Promise<boolean> {
  const answer = await answerTo('GetCompanyStrictSigning', { companyID: ownCompany() })
  // Without an answer the store keeps its last known value, and that is what is shown.
  if (answer) setStore('StrictSigning', Boolean(answer.result))
  showSettings()
  return answer !== undefined
}

/** New jobs judge their readings by this scale: a device must not use one that the company's others do not have. */
export async function UpdateMaxZsScale(full: boolean): Promise<void> {
  // These are the 100% and 80% on the switch. The number is what is sent and stored, and
  // showSettings compares it with 1.
  const MaxZsScale = full ? 1 : 0.8
  if (await isSaved('UpdateCompanyMaxZsScale', { companyID: ownCompany(), MaxZsScale }, phrases.MaxZsScaleNotUpdated))
    setStore('MaxZsScale', MaxZsScale)
  showSettings()
}

/**
 * Same order as for the scale: the store changes after the service has accepted, then the switch
 * is drawn from the store.
 */
export async function SetStrictSignature(setStrictSigning: boolean): Promise<void> {
  const change = { companyID: ownCompany(), setStrictSigning }
  if (await isSaved('SetCompanyStrictSigning', change, phrases.StrictSignNotUpdated))
    setStore('StrictSigning', setStrictSigning)
  showSettings()
}

export async function chooseRegulation(regulation: string): Promise<void> {
  // Read before ChangePATRegs runs, so that the earlier standard can be written back if the change
  // does not go through. A null from the store is turned into undefined for setStore.
  const before = getLocalStore('DefaultPATRegCompliedWith')
  if (!(await ChangePATRegs(regulation))) setStore('DefaultPATRegCompliedWith', before ?? undefined)
  showSettings()
}
