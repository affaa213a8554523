import { isOnline } from '#cloud'
import { isApp } from '#platform'
import { openDocument } from '../session/documents.ts'
import { jobsList, storePlace } from '../session/landing.ts'
import { loginAuto } from '../session/log-in-again.ts'
import { ReturnToLogin } from '../session/logout.ts'

/** The "Log in" button of the public pages. Without a connection it leads to the jobs on the device. */
export async function moveToLogin(): Promise<void> {
  if (!(await isOnline('login'))) {
    storePlace(jobsList())
    openDocument('users/main')
  } else if (!isApp()) openDocument('login')
  else if ((await loginAuto()) === 'noCredentials') ReturnToLogin('')
}
