import { late } from '#base'

/** What appliance tests ask of the rooms above them. */
export const asks = {
  /** The user's tap on the tester's button: connects a tester, or lets it go. */
  ConnectToRQM330: late<() => Promise<void>>('ConnectToRQM330'),
  /** Gives the tester a command of a run; rejects when it has not left. */
  sendDataRQM330: late<(text: string) => Promise<void>>('sendDataRQM330'),
  sendRQM330ABORT: late<() => Promise<void>>('sendRQM330ABORT'),
}
