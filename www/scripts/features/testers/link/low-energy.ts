import type { Content } from '#base'
import type { DialogText } from '#shell'

export interface News {
  /** The circuit or board, and what was measured there. */
  about?: Content
  /** In ms: it need not be read. Without it, it waits until it is. */
  lasts?: number | undefined
}

/** A question about a result. A button without an action only closes it; the close mark runs neither. */
export interface TesterQuestion {
  confirmTitle: string
  confirmHTML: DialogText
  sButtonOK: string
  sButtonFail: string
  /** Runs when it appears. */
  sOpenFunction?: () => void
  sOKConfirmFunction: (() => void) | null
  sFailFunction: (() => void) | null
}

/**
 * All testers that speak Bluetooth Low Energy. The links and the results call each other through this object, so that
 * neither imports the other; it is filled when the room is loaded. What a tester or a record says goes into messages
 * through `html`, never as part of a plain text.
 */
interface LowEnergyTesters {
  /** One frame of a W3 multifunction tester; the bytes are the caller's own copy. */
  onDataW3(bytes: Uint8Array): void
  /** `isCut`: a W3 that was sending its memory has not come to the end. What follows is measured on the page again. */
  endStorageMode(isCut: boolean): Promise<void>
  /** Announces a message: its user is at work. */
  output(outputTitle: string, outputMessage: DialogText, news?: News): void
  /** Lets the ohmmeter go, as if its link had broken. */
  letGoZYQU7W(): Promise<void>
  /** Asks at once, so only when its user has opened it. Settles when it has gone, answered or not. */
  confirmAction(question: TesterQuestion): Promise<void>
}

export const bluetoothLowEnergy = {} as LowEnergyTesters
