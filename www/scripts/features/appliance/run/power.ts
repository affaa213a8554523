/** The user agrees that the appliance is powered: one slide all the way, which no slip of a thumb makes. */
import { byId, showById } from '#base'

/** Above the first value, up to the second: each has to be passed on the way to 100. */
const bands: readonly [number, number][] = [
  [1, 15],
  [15, 40],
  [40, 60],
  [60, 80],
]

export function powerOnSlider(stop: AbortSignal): Promise<boolean> {
  const slider = byId<HTMLInputElement>('powerOn')
  if (!slider) return Promise.resolve(false)
  return new Promise((resolve) => {
    const passed = new Set<number>()
    const over = new AbortController()
    function end(isAgreed: boolean): void {
      over.abort()
      showById('powerOnslidecontainer', false)
      resolve(isAgreed)
    }
    slider.value = '0'
    showById('powerOnslidecontainer', true)
    slider.focus()
    stop.addEventListener('abort', () => end(false), { signal: over.signal })
    slider.addEventListener(
      'input',
      () => {
        const value = Number(slider.value)
        passed.add(bands.findIndex(([above, to]) => value > above && value <= to))
        if (value < 100) return
        if (bands.every((_band, i) => passed.has(i))) end(true)
        else slider.value = '0'
      },
      { signal: over.signal },
    )
  })
}
