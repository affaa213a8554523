import { delay } from '#base'
import { getLocalStore, type PlainKeys, setStore } from '#store'
import { csPin, csUnpin } from '#texts'

type PinState = PlainKeys['pinMenu']

const element = (id: string): HTMLElement | null => document.getElementById(id)
/** From this width on, in px, the menu can stand beside the block. */
const wide = (): boolean => matchMedia('(width > 1023px)').matches

const display = (shown: boolean, ...ids: string[]): void => {
  for (const id of ids) element(id)?.classList.toggle('hide', !shown)
}

/** Pins the menu of the open job beside the block or makes it a drawer. Without a request the user's choice holds. */
export function showHideInJobMenu(request?: PinState | null, pinAgainInLandscape = false): void {
  const menu = element('sideMenuDiv')
  if (!menu) return
  // The page builder marks the column of a page that has no side menu.
  const alone = element('formDiv')?.classList.contains('formDiv-100width')
  if (alone) {
    menu.classList.remove('pin-sidemenu', 'unpin-sidemenu')
    display(false, 'menuPinLinkHBMenu')
    return
  }
  if (wide()) pin(menu, request ?? getLocalStore('pinMenu') ?? 'pinned', pinAgainInLandscape)
  else {
    menu.classList.remove('pin-sidemenu', 'unpin-sidemenu')
    display(true, 'mobileHideNav', 'mobileShowNav')
    display(false, 'menuPinLinkHBMenu')
  }
  followWindow()
}

function pin(menu: HTMLElement, state: PinState, pinAgainInLandscape: boolean): void {
  const pinned = state === 'pinned'
  if (getLocalStore('pinMenu') !== state) void setStore('pinMenu', state)
  menu.classList.toggle('pin-sidemenu', pinned)
  menu.classList.toggle('unpin-sidemenu', !pinned)
  if (pinned || !pinAgainInLandscape) menu.classList.remove('pin-sidemenu-LS')
  else menu.classList.add('pin-sidemenu-LS')
  display(!pinned, 'mobileHideNav', 'mobileShowNav')
  display(pinned, 'menuPinLinkHBMenu')
  const link = element('menuPinLink')
  if (link) link.textContent = pinned ? csUnpin : csPin
  closeMenu()
}

let following = false

/** From the first time on, a change of the window's width asks again. */
function followWindow(): void {
  if (following) return
  following = true
  addEventListener('resize', () => delay(() => showHideInJobMenu(), 20))
}

const menuButton = (): HTMLElement | null => element('mobileShowNav')

export function openMenu(): void {
  element('menuDiv')?.classList.add('open')
  menuButton()?.setAttribute('aria-expanded', 'true')
  element('mobileHideNav')?.focus()
}

export function closeMenu(): void {
  const menu = element('menuDiv')
  if (!menu?.classList.contains('open')) return
  const inside = menu.contains(document.activeElement)
  menu.classList.remove('open')
  menuButton()?.setAttribute('aria-expanded', 'false')
  if (inside) menuButton()?.focus()
}

export const turnPin = (): void =>
  showHideInJobMenu(element('sideMenuDiv')?.classList.contains('pin-sidemenu') ? 'unpinned' : 'pinned')
