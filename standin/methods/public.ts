import { sameText } from '../accounts.ts'
import { textOf } from '../sent.ts'
import type { Service } from '../service.ts'

type Body = Record<string, unknown>
const text = (body: Body, field: string): string => textOf(body[field])

/** Calls that need no session. */
export const publicMethods: Record<string, (service: Service, body: Body) => unknown> = {
  IsConnectionAlive: () => true,

  GetHomePageText: () => null,

  // The answer is the same for an unknown name: it tells nobody who has an account.
  RecoverPassword: async ({ accounts }, body) => {
    const user = accounts.userNamed(text(body, 'userName'))
    const password = user && (await accounts.recover(user))
    // The console is this service's mail.
    if (password) console.log(`For ${user.userName}, who has forgotten his password: ${password}`)
    return true
  },

  EmailValidate: ({ accounts }, body) => !accounts.userNamed(text(body, 'email')),
  NameValidate: ({ accounts }, body) =>
    !accounts.companies.some((company) => sameText(company.companyName, text(body, 'companyName'))),
  AbbrValidate: ({ accounts }, body) =>
    !accounts.companies.some((company) => sameText(company.companyShortName, text(body, 'companyNameAbbr'))),
}

/** The login route. It answers 401 for any refusal. */
export async function login({ accounts }: Service, body: Body): Promise<unknown> {
  const session = await accounts.login(text(body, 'userName'), text(body, 'password'))
  return session && { authenticationToken: session.token, user: { userID: session.user.userID } }
}
