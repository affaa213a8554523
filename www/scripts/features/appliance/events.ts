type Act = (element: HTMLElement, event: Event) => unknown

export type EventRow = readonly [type: string, selector: string, act: Act]
