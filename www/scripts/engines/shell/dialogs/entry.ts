/** One dialog: the function that builds it, its argument and what it returns. */
import type { Content } from '#base'
import type { ModalID } from '#config'
import type { DialogText } from './clean-markup.ts'

/** Names and lists that the caller passes for this opening. Texts are escaped, markup is inserted as it is. */
interface Given {
  title: readonly Content[]
  body: readonly Content[]
}

interface DialogParts {
  title: DialogText
  /** Class of the close button, for handlers that react to a close. */
  close?: string
  body: Content
  buttons?: Content
  focus?: string
}

export type Dialog = (given: Given) => DialogParts
/** What a `dialog-bodies.ts` exports. */
export type Dialogs = { readonly [id in ModalID]?: Dialog }
