/*
 * Fills in the page's words, then ties clicks on the calendar buttons and the side menu's controls
 * to their actions.
 */
import { on } from '../../base/index.ts'
import { openCalendar } from './datePicker.ts'
import { fillPageWords } from './pageWords.ts'
import { closeMenu, openMenu, turnPin } from './sideMenu.ts'

/**
 * Drops the event, so that the action runs without arguments.
 */
const then =
  (action: () => void) =>
  (event: Event): void => {
    event.preventDefault()
    action()
  }

export function joinFrame(): void {
  fillPageWords()
  on('click', '.open-calendar', (_event, button) => openCalendar(button))
  on('click', '#mobileShowNav', then(openMenu))
  on('click', '#mobileHideNav', then(closeMenu))
  on('click', '.menu-pin-link', then(turnPin))
}
