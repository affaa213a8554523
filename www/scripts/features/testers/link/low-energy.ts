import type { DialogText } from '#shell'

/** A question about a result. A button without an action only closes it; the close mark runs neither. */
export interface TesterQuestion {
  confirmTitle: string
  confirmHTML: DialogText
  sButtonOK: string
  sButtonFail: string
  sOKConfirmFunction: (() => void) | null
  sFailFunction: (() => void) | null
}

/**
 * All testers that speak Bluetooth Low Energy. The links and the results call each other through this object, so that
 * neither imports the other; it is filled when the room is loaded. What a tester or a record says goes into messages
 * through `html`, never as part of a plain text.
 */
export interface LowEnergyTesters {
  /** One frame of a W3 multifunction tester; the bytes are the caller's own copy. */
  onDataW3(bytes: Uint8Array): void
  /**
   * Tells the user something in place of an open dialog. With a time, in ms, the message closes by itself. `callback`
   * follows OK or that time; it never runs when another message has taken the place.
   */
  output(outputTitle: string, outputMessage: DialogText, hideTimeout?: number, callback?: () => void): Promise<void>
  /** Asks in place of an open dialog; dropped without an answer when another message takes the place. */
  confirmAction(question: TesterQuestion): Promise<void>
}

export const bluetoothLowEnergy = {} as LowEnergyTesters
