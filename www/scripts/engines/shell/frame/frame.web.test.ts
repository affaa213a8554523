import { beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { raw } from '#base'
import { getLocalStore, setStore } from '#store'
import { layoutHTML } from '#texts'
import { cleanMarkup } from '../dialogs/clean-markup.ts'
import { joinDialogs } from '../dialogs/join.ts'
import { setPageLoaded, setPageLoading } from './busy.ts'
import { getCookieVal } from './cookies.ts'
import { joinFrame } from './join.ts'
import { keepScrollPosition, setScrollPosition } from './scroll.ts'
import { showHideInJobMenu } from './side-menu.ts'

const element = (id: string): HTMLElement => document.getElementById(id) as HTMLElement
const state = (): string => element('sideMenuDiv').className

beforeAll(() => {
  joinDialogs()
  joinFrame()
})

beforeEach(async () => {
  localStorage.clear()
  await setStore('userID', '5')
  await setStore('sPage', 'general')
  await setStore('currentBlock', 14)
  document.body.innerHTML = `<div id="mainForm"><div id="sideMenuDiv"><div id="menuDiv"><a href="#" id="menuPinLink" class="menu-pin-link"></a>
      <a href="#" id="mobileHideNav">x</a></div><button id="mobileShowNav">menu</button></div>
    <div id="formDiv"><div id="simpleBlock" style="height:100px;overflow:auto"><div style="height:900px"></div></div></div></div>
    <div id="wait-mask"></div>`
})

test('the menu stands beside the block on a wide window until the user unpins it', async () => {
  await page.viewport(1280, 800)
  showHideInJobMenu()
  expect([state(), getLocalStore('pinMenu')]).toEqual(['pin-sidemenu', 'pinned'])
  element('menuPinLink').click()
  expect([state(), getLocalStore('pinMenu')]).toEqual(['unpin-sidemenu', 'unpinned'])
  showHideInJobMenu(getLocalStore('pinMenu'))
  expect(state()).toBe('unpin-sidemenu')
})

test('on a phone the menu is a drawer that gives the focus back', async () => {
  await page.viewport(390, 800)
  // The window was wide until now, and its last change may have pinned the menu.
  localStorage.removeItem('pinMenu')
  showHideInJobMenu()
  expect([state(), getLocalStore('pinMenu')]).toEqual(['', null])
  element('mobileShowNav').click()
  expect(element('menuDiv').className).toBe('open')
  expect(document.activeElement?.id).toBe('mobileHideNav')
  document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }))
  expect(element('menuDiv').className).toBe('')
  expect(document.activeElement?.id).toBe('mobileShowNav')
})

test('a table fills the window while values are entered, until the page is drawn anew', () => {
  const isFull = () => element('simpleBlock').classList.contains('expanded')
  const draw = () => element('simpleBlock').insertAdjacentHTML('afterbegin', layoutHTML.csTitlePostfixSubBreadCLink)
  draw()
  element('tableExpladInner').click()
  setPageLoaded()
  expect(isFull()).toBe(true)
  element('tableExpladInner').click()
  expect(isFull()).toBe(false)
  element('tableExpladInner').click()
  element('tableExpladInner').remove()
  draw()
  setPageLoaded()
  expect(isFull()).toBe(false)
})

test('a block comes back where it was; the preview report always opens at the top', async () => {
  const area = element('simpleBlock')
  area.scrollTop = 240
  keepScrollPosition()
  area.scrollTop = 0
  setScrollPosition(false)
  expect(area.scrollTop).toBe(240)
  await setStore('currentBlock', 113)
  keepScrollPosition()
  setScrollPosition(false)
  expect(area.scrollTop).toBe(0)
})

test.each([
  ['a dialog', '<div class="dialog"><input><div class="modal-buttons"><button>No</button><button class="btn-blue">'],
  ['a form', '<div class="fields"><input></div><p class="form-buttons"><button>'],
])('Enter in a line of text presses the button of %s, but not where the text stores itself', (_, markup) => {
  element('simpleBlock').innerHTML = markup
  const pressed = vi.fn()
  element('simpleBlock').querySelector('.btn-blue, .form-buttons > button')?.addEventListener('click', pressed)
  const line = element('simpleBlock').querySelector('input')
  const enter = () =>
    line?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true }))
  enter()
  line?.classList.add('saveControl')
  enter()
  expect(pressed).toHaveBeenCalledOnce()
})

test('a list stays in its place when a text is tapped, also where the browser cannot size texts by itself', () => {
  const supports = vi.spyOn(CSS, 'supports').mockReturnValue(false)
  onTestFinished(() => supports.mockRestore())
  const area = element('simpleBlock')
  area.innerHTML = `<textarea style="--sizing: content">${'Cracked socket\n'.repeat(30)}</textarea>`.repeat(3)
  dispatchEvent(new Event('resize'))
  area.scrollTop = 700
  area.querySelector('textarea')?.dispatchEvent(new FocusEvent('focusin', { bubbles: true }))
  expect(area.scrollTop).toBe(700)
})

test('a double click chooses nothing from what its first click has brought under the finger', async () => {
  const chosen = vi.fn()
  element('simpleBlock').innerHTML = '<p>Polarity</p>'
  element('simpleBlock').addEventListener(
    'click',
    () => {
      element('simpleBlock').innerHTML = '<p>Yes</p>'
      for (const type of ['click', 'dblclick']) element('simpleBlock').firstChild?.addEventListener(type, chosen)
    },
    { once: true },
  )
  await page.getByText('Polarity').dblClick()
  expect(page.getByText('Yes').element()).toBeTruthy()
  expect(chosen).not.toHaveBeenCalled()
})

test('a busy state that nobody ends is released', () => {
  vi.useFakeTimers()
  setPageLoading()
  expect(element('wait-mask').className).toBe('loading')
  vi.advanceTimersByTime(50_000)
  expect(element('wait-mask').className).toBe('')
  vi.useRealTimers()
})

test('a cookie with a stray percent sign does not hide the others', () => {
  // biome-ignore lint/suspicious/noDocumentCookie: the reader works on it
  for (const cookie of ['odd=%zz', 'mycookieconsent=no', 'cookieconsent=true=1']) document.cookie = cookie
  expect(getCookieVal('cookieconsent')).toBe('true=1')
  expect(getCookieVal('consent')).toBe('')
})

test.each([
  ['<p onclick="x()">Hi <b>there</b></p>', '<p>Hi <b>there</b></p>'],
  ['<script>x()</script><a href="javascript:x()">go</a>', '<a>go</a>'],
  ['<a href=" java\nscript:x()">go</a>', '<a>go</a>'],
  ['<img src=x onerror=x()>A &lt;b&gt;', 'A &lt;b&gt;'],
  ['<a id="btn1" class="delete" title="t" href="#">go</a>', '<a title="t" href="#">go</a>'],
  ['<svg><a href="https://x.example">y</a></svg>', 'y'],
])('a text from outside keeps its formatting only: %s', (given, shown) => {
  expect(`${cleanMarkup(given)}`).toBe(shown)
  expect(`${cleanMarkup(raw(given))}`).toBe(given)
})
