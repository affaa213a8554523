import { byId, on, showById } from '#base'

/** The side menu of a public page is there or gives its room to the text. */
function showSideMenu(shown: boolean): void {
  showById('menuDiv', shown)
  showById('hideNav', shown)
  showById('showNav', !shown)
  const text = byId('formDiv')
  if (text) text.style.width = shown ? '' : '97.8%'
}

/** Menus of the pages of the public web site. */
export function joinSiteMenus(): void {
  on('click', '#hideNav', () => showSideMenu(false))
  on('click', '#showNav', () => showSideMenu(true))
  on('click', '#mobile-menu', () => void document.body.classList.toggle('menu-open'))
}
