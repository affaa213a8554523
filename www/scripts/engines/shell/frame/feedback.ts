import { wait } from '#base'

let audio: AudioContext | undefined

/** 500 Hz for 150 ms: heard above a drill, and no one's ringtone. */
function playBeepSound(): void {
  audio ??= new AudioContext()
  const tone = audio.createOscillator()
  tone.type = 'square'
  tone.frequency.value = 500
  tone.connect(audio.destination)
  tone.start()
  tone.stop(audio.currentTime + 0.15)
}

async function beepAfter(...times: number[]): Promise<void> {
  await Promise.all(times.map((ms) => wait(ms).then(playBeepSound)))
}

export const playSuccessSound = (): void => playBeepSound()
export const playWarningSound = (): Promise<void> => beepAfter(200, 400)
export const playErrorSound = (): Promise<void> => beepAfter(200, 400, 600)

/** Keeps a button from starting long work twice. Without a time it stays disabled. */
export function disableBtnClick(button: HTMLButtonElement | HTMLInputElement, ms = 0): void {
  button.disabled = true
  if (ms > 0)
    setTimeout(() => {
      button.disabled = false
    }, ms)
}

/** Runs the action unless the clicked element is resting; then all targets rest for the time, in ms. */
export function disableElementClick(targets: string, clicked: Element, ms: number, action: () => void): void {
  if (clicked.classList.contains('disabled')) return
  const resting = [...document.querySelectorAll(targets)]
  for (const target of resting) target.classList.add('disabled')
  setTimeout(() => {
    for (const target of resting) target.classList.remove('disabled')
  }, ms)
  action()
}
