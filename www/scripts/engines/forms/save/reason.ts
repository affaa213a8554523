import { decodeHTML } from '#base'

const boxOf = (control: HTMLElement): HTMLElement | null => control.closest('.control-group') ?? control.parentElement

/** Says below the control why its value is not stored; what was typed stays. */
export function showReason(control: HTMLElement, reason: string): void {
  clearReason(control)
  const box = boxOf(control)
  if (!box) return
  const note = Object.assign(document.createElement('p'), {
    className: 'help-inline',
    id: `${control.id}*why`,
    textContent: decodeHTML(reason),
  })
  note.role = 'alert'
  box.classList.add('error')
  box.append(note)
  control.setAttribute('aria-invalid', 'true')
  control.setAttribute('aria-describedby', note.id)
}

export function clearReason(control: HTMLElement): void {
  if (!control.hasAttribute('aria-invalid')) return
  control.removeAttribute('aria-invalid')
  control.removeAttribute('aria-describedby')
  const box = boxOf(control)
  box?.classList.remove('error')
  document.getElementById(`${control.id}*why`)?.remove()
}
