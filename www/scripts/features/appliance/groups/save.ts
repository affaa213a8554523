/** The editor of a test group. The group and each of its tests are made by their first change. */

import { GetAtomicTestsForTestGroup, GetCompanyTestGroups } from '#assets'
import { decodeHTML, getNextGuid, htmlEscape, numberOf, partOf, queue } from '#base'
import { csDeleted, csInputChangeSaveCall, page, tableIdent } from '#config'
import { forgetTyped, performQuietly, saveControlByClass } from '#forms'
import {
  editCompanyAtomicTestLocal,
  editCompanyTestGroupLocal,
  masterCompanyAtomicTest,
  masterCompanyTestGroup,
} from '#records'
import { RefreshPage } from '#screens'
import { displayAlertMessage, keepScrollPosition } from '#shell'
import { getLocalStore, setStore } from '#store'
import { errAlert, phrases } from '#texts'
import type { Control } from '../page/controls.ts'
import { isInUse } from '../results/document.ts'
import { atomicTestOption } from '../results/kinds.ts'
import { faultIn, isExcluded } from './checks.ts'
import { isOfTemplate, templateAtomicTestsByClass } from './templates.ts'

const now = (): string => new Date().toISOString()

const madeHere = () => ({
  companyID: getLocalStore('companyID'),
  userID: getLocalStore('userID'),
  clusterID: -1,
  statusCode: 'O',
  createDate: now(),
  lastUpdatedDate: now(),
})

function redraw(): Promise<void> {
  keepScrollPosition()
  return RefreshPage()
}

/** The form goes back to what is stored. */
function refuse(sMessage: string): void {
  displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage, sOKAlertFunction: () => void redraw() })
}

/** Whether no other group of the company has the name. */
const checkDuplicateTestGroupCode = async (name: string, groupID: string | null): Promise<boolean> =>
  !(await GetCompanyTestGroups()).some(
    ({ companyTestGroupID, testGroupShortname }) =>
      companyTestGroupID !== groupID && decodeHTML(testGroupShortname).toUpperCase() === name.toUpperCase(),
  )

async function addGroup(name: string): Promise<void> {
  const companyTestGroupID = getNextGuid()
  const values = { companyTestGroupID, testGroupShortname: htmlEscape(name), provenance: 'Orvanta' }
  await setStore('companyTestGroup', [masterCompanyTestGroup({ ...madeHere(), ...values })])
  await setStore('companyTestGroupID', companyTestGroupID)
  await redraw()
  document.querySelector<HTMLElement>('[id*="*testGroupDescription*"]')?.focus()
}

/** Tests that the group's new class does not have are switched off. */
async function followClass(groupID: string): Promise<void> {
  const { assetClass, tests } = await GetAtomicTestsForTestGroup(groupID)
  const templates = templateAtomicTestsByClass(assetClass)
  for (const test of tests.filter(isInUse)) {
    const isKept = test.testType === atomicTestOption.visual || templates.some((each) => isOfTemplate(test, each))
    if (templates.length > 0 && !isKept)
      await editCompanyAtomicTestLocal(test.companyAtomicTestID, { statusCode: csDeleted })
  }
  await redraw()
}

async function saveGroup(control: Control, groupID: string | null, event?: Event): Promise<void> {
  const field = partOf(control.id, 'field')
  if (field === 'testGroupShortname') {
    control.value = control.value.trim()
    if (!(await checkDuplicateTestGroupCode(control.value, groupID))) return refuse(phrases.TestGroupCodeAlreadyExists)
    if (!groupID && control.value) return addGroup(control.value)
  }
  if (!groupID || !(await saveControlByClass(control, event, csInputChangeSaveCall))) return
  await editCompanyTestGroupLocal(groupID, { lastUpdatedDate: now() })
  if (field === 'class') await followClass(groupID)
}

/** Another value than the stored one, or than the template's, switches a test on. */
async function saveAtomicTest(control: Control, groupID: string): Promise<void> {
  const { assetClass, tests } = await GetAtomicTestsForTestGroup(groupID)
  const template = templateAtomicTestsByClass(assetClass)[numberOf(control.id, 'sequence')]
  const [field = '', line] = [partOf(control.id, 'field'), control.closest('.atomicTest')]
  const isOn = line?.querySelector<HTMLInputElement>('[type=checkbox]')
  if (!template || !line || !isOn) return
  const text = control.value.trim()
  const known = partOf(control.id, 'record')
  const own = tests.find(({ companyAtomicTestID }) => companyAtomicTestID === known)
  const stored = own ?? template.values
  const value = text.replace(',', '.')
  if (control !== isOn && value === decodeHTML(String(stored[field as keyof typeof template.values] ?? ''))) return
  const fault = faultIn(field, text, template.kind.unit)
  if (fault) return refuse(fault)
  if (control !== isOn) isOn.checked = true
  if (isOn.checked && !(own && isInUse(own)) && isExcluded(template.values.testType, tests))
    return refuse(errAlert.csBondOrContinuityInTG)
  const values = { [field]: value, statusCode: isOn.checked ? 'O' : csDeleted, lastUpdatedDate: now() }
  if (known) await editCompanyAtomicTestLocal(known, values)
  else {
    const ids = { companyTestGroupID: groupID, companyAtomicTestID: getNextGuid() }
    const test = masterCompanyAtomicTest({ ...madeHere(), ...ids, ...template.values, ...values })
    await setStore('companyAtomicTest', [test])
    nameRecord(line, ids.companyAtomicTestID)
  }
  await editCompanyTestGroupLocal(groupID, { lastUpdatedDate: now() })
}

/** The line's further changes find the test that its first one has made. */
function nameRecord(line: Element, id: string): void {
  for (const label of line.querySelectorAll('label[for]')) (label as HTMLLabelElement).htmlFor += id
  for (const control of line.querySelectorAll('.saveControl')) {
    forgetTyped(control.id)
    if (page.selectedInputWithKeyboard === control.id) page.selectedInputWithKeyboard += id
    control.id += id
  }
}

const inTurn = queue()

/** One after the other: two quick changes of a line must not make two tests. */
export function saveTestGroupControl(element: HTMLElement, event?: Event): Promise<unknown> {
  const [control, groupID] = [element as Control, getLocalStore('companyTestGroupID') || null]
  const isTest = numberOf(control.id, 'table') === tableIdent.ciCompanyAtomicTestTable
  if (page.saveCntFocus === control) page.saveCntFocus = undefined
  forgetTyped(control.id)
  return inTurn(() =>
    performQuietly('saveTestGroupControl', () =>
      isTest && groupID ? saveAtomicTest(control, groupID) : saveGroup(control, groupID, event),
    ),
  )
}
