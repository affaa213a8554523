/*
 * Runs translateTags once over a body built here and checks what became of a heading, attributes,
 * mixed text, a word that brings markup and an unknown word.
 */
import { expect, it, vi } from 'vitest'
import { htmlWords } from './dictionary.ts'
import { translateTags } from './translate-tags.ts'

it('puts words into texts and attributes, keeps the elements and shows the body', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  document.body.id = 'hideBeforeTranslating'
  document.body.hidden = true
  document.body.innerHTML = `
    <h1>_$OnlineLogin$_</h1>
    <img alt="Tarvex _$Logo$_"><input id="go" type="button" value="_$Submit$_">
    <p>_$Facebook$_, _$Twitter$_; costs _$5</p>
    <div id="notice">_$PageLoadingText$_</div>
    <span>_$NoSuchWord$_</span>`
  const button = document.querySelector('#go') as HTMLInputElement

  translateTags()

  expect(document.querySelector('h1')?.textContent).toBe(htmlWords.OnlineLogin)
  expect(document.querySelector('img')?.alt).toBe('Tarvex logo')
  // The button was fetched before the call, so its still being connected proves that the element
  // was kept and not built anew from HTML text.
  expect([button.isConnected, button.value]).toEqual([true, htmlWords.Submit])
  // A mark without its closing sign is ordinary text: _$5 has to survive.
  expect(document.querySelector('p')?.textContent).toBe('Facebook, Twitter; costs _$5')
  expect(document.querySelector<HTMLAnchorElement>('#notice #waitMessageLink')?.href).toBe(location.href)
  expect(document.querySelector('span')?.textContent).toBe('No such word')
  expect(document.body.hidden).toBe(false)
})
