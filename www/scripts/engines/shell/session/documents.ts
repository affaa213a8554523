/** The screen documents of the app and the way from one to another. */
export type ScreenDocument =
  | 'login'
  | 'users/main'
  | 'users/main_PAT'
  | 'userAdmin/companyAdmin'
  | 'userAdmin/groupAdmin'
  | 'userAdmin/korrantAdmin'

const folders = ['users', 'userAdmin', 'errors']

/** "login", "main", "main_PAT" ...: the last part of the address, which some servers give without its ending. */
export function documentName(path = location.pathname): string {
  return (path.split('/').pop() || 'index').replace(/\.html$/, '')
}

export const onLoginPage = (): boolean => documentName() === 'login'

/** From where the page stands: the app's own files lie in a folder whose address nobody knows beforehand. */
export function documentAddress(document: string, path = location.pathname): string {
  const folder = path.split('/').at(-2) ?? ''
  return `${folders.includes(folder) ? '../' : ''}${document}.html`
}

export function openDocument(document: ScreenDocument): void {
  location.assign(documentAddress(document))
}
