import { randomBytes } from 'node:crypto'
import { hashPassword, sameText } from '../accounts.ts'
import type { Service } from '../service.ts'

type Body = Record<string, unknown>
const text = (body: Body, field: string): string => String(body[field] ?? '')

/** Calls that need no session. */
export const publicMethods: Record<string, (service: Service, body: Body) => unknown> = {
  IsConnectionAlive: () => true,

  GetHomePageText: () => null,

  // The answer is the same for an unknown name: it tells nobody who has an account.
  RecoverPassword: async ({ accounts }, body) => {
    const user = accounts.userNamed(text(body, 'userName'))
    if (user) {
      const password = randomBytes(9).toString('base64url')
      user.password = await hashPassword(password)
      user.failures = 0
      accounts.save()
      console.log(`New password for ${user.userName}: ${password}`)
    }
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
