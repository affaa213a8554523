import { joinDialogs } from './dialogs/join.ts'
import { joinFrame } from './frame/join.ts'
import { joinHelp } from './help/join.ts'
import { joinSession } from './session/join.ts'

/** Wires the shell into the page: what the rooms below ask of it, and its events. */
export function joinShell(): void {
  joinDialogs()
  joinFrame()
  joinHelp()
  joinSession()
}
