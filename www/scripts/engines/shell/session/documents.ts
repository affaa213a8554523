/** The screen documents of the app and the way from one to another. */
import { filesAreSettled, filesUnderWay } from './files-under-way.ts'

type ScreenDocument =
  | 'login'
  | 'users/main'
  | 'users/main_PAT'
  | 'userAdmin/companyAdmin'
  | 'userAdmin/groupAdmin'
  | 'userAdmin/korrantAdmin'

const folders = ['users', 'userAdmin', 'errors']

/** "login", "main", "main_PAT" ...: the last part of the address, which some servers give without its ending. */
export function documentName(): string {
  return (location.pathname.split('/').pop() || 'index').replace(/\.html$/, '')
}

export const onLoginPage = (): boolean => documentName() === 'login'

/** From where the page stands: the app's own files lie in a folder whose address nobody knows beforehand. */
function documentAddress(document: string): string {
  const folder = location.pathname.split('/').at(-2) ?? ''
  return `${folders.includes(folder) ? '../' : ''}${document}.html`
}

/** In place of the open one: a step back in the history leads neither to the login nor to a page that was left. */
export async function openDocument(document: ScreenDocument): Promise<void> {
  // The next page is stored by now: who keeps his files waits here until they have arrived, or are lost with the session.
  while (filesUnderWay.size > 0 && !(await filesAreSettled()));
  location.replace(documentAddress(document))
}
