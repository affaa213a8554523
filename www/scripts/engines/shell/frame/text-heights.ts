import { isVisible } from '#base'

const height = (area: HTMLTextAreaElement): number => area.scrollHeight + area.offsetHeight - area.clientHeight

/** For browsers that cannot do it themselves: gives the text fields that the style sheet names the height of their text. */
export function fitTexts(): void {
  if (CSS.supports('field-sizing', 'content')) return
  const areas = [...document.querySelectorAll('textarea')].filter(isVisible)
  const places = new Map<Element, number>()
  for (const area of areas)
    for (let at = area.parentElement; at && !places.has(at); at = at.parentElement) places.set(at, at.scrollTop)
  for (const area of areas) area.style.height = ''
  const sized = areas.filter((area) => getComputedStyle(area).getPropertyValue('--sizing').trim() === 'content')
  // All are measured before the first one changes: the page is laid out twice, not once for each.
  for (const area of sized) area.style.height = '0'
  const heights = sized.map(height)
  sized.forEach((area, i) => {
    area.style.height = `${heights[i]}px`
  })
  // What they stand in had less to scroll while they were small.
  for (const [place, top] of places) if (place.scrollTop !== top) place.scrollTop = top
}
