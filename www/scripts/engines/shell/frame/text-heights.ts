import { isVisible } from '#base'

const height = (area: HTMLTextAreaElement): number => area.scrollHeight + area.offsetHeight - area.clientHeight

/** For browsers that cannot do it themselves: gives the text fields that the style sheet names the height of their text. */
export function fitTexts(): void {
  if (CSS.supports('field-sizing', 'content')) return
  const areas = [...document.querySelectorAll('textarea')].filter(isVisible)
  for (const area of areas) area.style.height = ''
  const sized = areas.filter((area) => getComputedStyle(area).getPropertyValue('--sizing').trim() === 'content')
  // All are measured before the first one changes: the page is laid out twice, not once for each.
  for (const area of sized) area.style.height = '0'
  const heights = sized.map(height)
  sized.forEach((area, i) => {
    area.style.height = `${heights[i]}px`
  })
}
