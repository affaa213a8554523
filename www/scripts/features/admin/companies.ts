import { fillItemDDL, type Item } from './lists.ts'
import { runAjaxCall } from './service.ts'

/** Where a page lets its user choose among companies. */
const places = ['company', 'companyID', 'companyListRole', 'companyListGroup']

export async function companyListBoxDataBind(): Promise<void> {
  const companies = await runAjaxCall<Item[]>('GetCompanyList', {})
  if (companies) for (const id of places) fillItemDDL(id, companies)
}
