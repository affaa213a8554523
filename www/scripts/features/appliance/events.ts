type Act = (element: HTMLElement, event: Event) => unknown

export type EventRow = readonly [type: string, selector: string, act: Act]

export const onEnter =
  (act: (element: HTMLElement) => unknown): Act =>
  (element, event) => {
    if ((event as KeyboardEvent).key !== 'Enter') return
    event.preventDefault()
    return act(element)
  }
