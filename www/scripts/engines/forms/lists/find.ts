import { numberOf } from '#base'

/** The first control of a class that belongs to a block; blocks of one page hold controls of the same class. */
export const findElementFromClass = (name: string, iBlock: number): HTMLElement | null =>
  [...document.getElementsByClassName(name.replace('.', ''))].find(
    (control): control is HTMLElement => control instanceof HTMLElement && numberOf(control.id, 'block') === iBlock,
  ) ?? null

export const findElementIDFromClass = (name: string, iBlock: number): string =>
  findElementFromClass(name, iBlock)?.id ?? ''
