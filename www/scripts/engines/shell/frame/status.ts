import { setMarkup } from '#base'
import { cleanMarkup, type DialogText } from '../dialogs/clean-markup.ts'

const shown = new Map<string, ReturnType<typeof setTimeout>>()

function tell(id: string, message: DialogText, ms: number): void {
  const line = document.getElementById(id)
  if (!line) return
  clearTimeout(shown.get(id))
  setMarkup(line, cleanMarkup(message))
  line.classList.remove('hide')
  shown.set(
    id,
    setTimeout(() => {
      line.classList.add('hide')
      line.replaceChildren()
    }, ms),
  )
}

/** In ms: time to read what others have changed. A dialog would take the focus from what the user types. */
export const newsTime = 10_000

/** Short news in the status line, for the given time. */
export const setStatus = (message: DialogText, ms: number): void => tell('status-msg', message, ms)

/** The same inside the dialog that adds circuits. */
export const setcircuitStatus = (message: DialogText, ms: number): void => tell('circuit-status-msg', message, ms)
