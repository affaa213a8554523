/** The person who holds the company's account. */
import { html, type Markup } from '#base'
import { fields, textField } from '#shell'
import * as texts from '#texts'
import { setValues, typed } from '../controls.ts'
import { buttons, mainAction, part } from '../markup.ts'
import { answerTo, isSaved, ownCompany, tellError, tellSuccess } from '../service.ts'
import { isConfirmed } from '../users/accounts.ts'

/**
 * The four ids drawn here are used again by the fill and the save below, so a renamed field has to
 * change in all three places.
 */
export function drawOwner(): Markup {
  const words = texts.htmlWords
  const look = { width: 6, limit: 100, placeholder: words.NoAccountOwnerDetailsProvided } as const
  return part(
    words.AccountOwnerDetails,
    fields(
      textField('accHolderFirstName', words.FirstName, look),
      textField('accHolderLastName', words.LastName, look),
      textField('accHolderTel', words.Telephone, { ...look, type: 'tel' }),
      textField('accHolderEmail', words.Email, { ...look, type: 'email' }),
    ),
    buttons(mainAction(words.UpdateDetails, 'updateAccHolderDetails')),
  )
}

/**
 * True means that the service answered, even if it knows no owner. In that case the result is
 * null, the fields are left alone and their placeholder says that no details were provided.
 */
export async function fillCompanyAccountHolderDetails(): Promise<boolean> {
  const answer = await answerTo<Record<string, string | null> | null>('GetCompanyAccountHolderDetails', {
    companyID: ownCompany(),
  })
  const owner = answer?.result
  // A single detail that is null becomes an empty field through setValues, so the word "null" does
  // not appear in the form.
  if (owner)
    setValues({
      accHolderFirstName: owner.CompanyAccountHolderFirstName,
      accHolderLastName: owner.CompanyAccountHolderLastName,
      accHolderTel: owner.CompanyTelephone,
      accHolderEmail: owner.CompanyEmail,
    })
  return answer !== undefined
}

export async function EditAccountHolderDetails(): Promise<void> {
  // Pairs each field with the message for leaving it empty and keeps the pairs whose field has no
  // text. With telephone and email empty, two messages remain and are shown together as two
  // paragraphs, in the order of the form.
  const missing = Object.entries({
    accHolderFirstName: texts.csfirstNameRequired,
    accHolderLastName: texts.cslastNameRequired,
    accHolderTel: texts.csTelephoneRequired,
    accHolderEmail: texts.csemailRequired,
  }).filter(([id]) => !typed(id))
  if (missing.length > 0) return tellError(html`${missing.map(([, message]) => html`<p>${message}</p>`)}`)
  // The values are read before the question is asked, so what is sent is what stood in the form at
  // the click.
  const details = {
    editFirstName: typed('accHolderFirstName').trim(),
    editLastName: typed('accHolderLastName').trim(),
    editCompanyTel: typed('accHolderTel').trim(),
    editCompanyEmail: typed('accHolderEmail').trim().toLowerCase(),
    companyID: ownCompany(),
  }
  if (!(await isConfirmed(texts.csConfirmEditAccountHolderDetails))) return
  // Success is told only after the service has taken the change. The form is not filled again, so
  // it keeps the text as typed, without the trimming and lower case applied to what was sent.
  if (await isSaved('EditAccountHolderDetails', details, texts.csAccountHolderNotEdited))
    tellSuccess(texts.csAccountHolderDetailsEdited)
}
