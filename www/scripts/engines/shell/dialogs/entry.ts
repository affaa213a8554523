/** An entry of the dialog catalogue: what it is given and what it gives. */
import type { Content } from '#base'
import type { ModalID } from '#config'
import type { DialogText } from './clean-markup.ts'

/** What the opener gives a dialog to show: names and lists made for it. Texts are escaped, markup passes. */
export interface Given {
  title: readonly Content[]
  body: readonly Content[]
}

export interface DialogParts {
  title: DialogText
  /** Class of the close mark, for handlers that follow a close. */
  close?: string
  body: Content
  buttons?: Content
  focus?: string
  /** Runs once the dialog is shown, in place of the opener's own function. */
  onShow?: () => void
}

export type Dialog = (given: Given) => DialogParts
export type Dialogs = { readonly [id in ModalID]?: Dialog }
