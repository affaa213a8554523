import { ciPasswordLength, synchTypeName } from '#config'
import { setPageLoading } from '#shell'
import { synchinspection } from '#sync'
import * as texts from '#texts'
import { empty, typed } from '../controls.ts'
import { isFormValid, ownCompany, type Params, type Question, runAjaxCall, tellSuccess } from '../service.ts'
import { refused } from './accounts.ts'

const userFields = ['email', 'password', 'firstName', 'lastName', 'phoneNo']
const companyFields = ['companyName', 'companyNameAbbr']
const valuesOf = (ids: readonly string[]): Params => Object.fromEntries(ids.map((id) => [id, typed(id)]))

function checkCreateUser(withCompany: boolean): Promise<boolean> {
  const validate = texts.validate
  const required = {
    email: texts.csemailRequired,
    password: validate.cspasswordRequired,
    confirmPassword: validate.csconfirmPasswordRequired,
    firstName: texts.csfirstNameRequired,
    lastName: texts.cslastNameRequired,
    ...(withCompany && { companyName: texts.csCompanyNameRequired, companyNameAbbr: texts.csCompanyNameAbbrRequired }),
  }
  const free: Question[] = [['EmailValidate', valuesOf(['email']), texts.csemailInUse]]
  if (withCompany)
    free.push(
      ['NameValidate', valuesOf(['companyName']), texts.csCompanyNameInUse],
      ['AbbrValidate', valuesOf(['companyNameAbbr']), texts.csCompanyNameAbbrInUse],
    )
  const password = typed('password')
  return isFormValid(
    {
      checkRequired: Object.entries(required).map(([id, message]) => ({ value: typed(id), message })),
      checkMatch: [{ value1: password, value2: typed('confirmPassword'), message: validate.cspasswordMatchRequired }],
      checkLength: [
        {
          value: password,
          length: ciPasswordLength,
          message: texts.fill(validate.cspasswordLengthRequired, ciPasswordLength),
        },
      ],
    },
    free,
  )
}

async function isCreated(method: string, more: Params, failure: string): Promise<boolean> {
  const answer = await runAjaxCall<{ userCreated?: boolean }>(method, { ...valuesOf(userFields), ...more }, failure)
  return answer !== undefined && (answer.userCreated || refused(failure))
}

async function addUser(company: Params): Promise<boolean> {
  if (!(await checkCreateUser(false)) || !(await isCreated('AddUserToCompany', company, texts.csUserNotCreated)))
    return false
  empty(...userFields, 'confirmPassword', ...companyFields)
  return true
}

/** In the manager's own company. The new user's contact comes to this device before he is listed. */
export async function createUserInternal(): Promise<boolean> {
  if (!(await addUser({ companyID: ownCompany(), source: '' }))) return false
  setPageLoading()
  await synchinspection(synchTypeName.csSimpleSynchCall, 'Post user create Synch')
  tellSuccess(texts.csUserCreatedAdmin + texts.csUserCreatedAdminInfo)
  return true
}

export async function createUserKorrant(companyID: string): Promise<void> {
  if (await addUser({ companyID, source: 'korrantAdmin', accountType: 'Tarvex' })) tellSuccess(texts.csUserCreatedAdmin)
}

export async function createCompanyKorrant(): Promise<void> {
  if (!(await checkCreateUser(true))) return
  const origin = { postCode: '', howHear: 'Orvanta Admin', sourceType: 'KSU', accountType: 'Korrant' }
  if (await isCreated('AddCompanyAndUser', { ...valuesOf(companyFields), ...origin }, texts.csCompanyNotCreated))
    tellSuccess(texts.csCompanyCreatedAdmin)
}
