import { ask, setPageLoaded } from '#shell'
import { csDeleteConfirmTitle } from '#texts'

/** Deletions are asked for first; a No ends the busy state that the click began. */
export async function mayDelete(question: string): Promise<boolean> {
  const yes = await ask(csDeleteConfirmTitle, question)
  if (!yes) setPageLoaded()
  return yes
}
