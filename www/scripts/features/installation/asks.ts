import { late } from '#base'

/** What installation records ask of the rooms above them. */
export const asks = {
  /** Whether the multifunction tester is connected now. */
  checkConnection: late<() => Promise<boolean>>('checkConnection'),
  /** Under strict signing: whether the user may approve the signature of a contact. */
  maySignFor: late<(personID: string) => Promise<boolean>>('maySignFor'),
}
