import { expect, test } from 'vitest'
import { customCompanies } from '#config'
import { joinForms } from '#forms'
import { board } from '#records'
import { joinShell } from '#shell'
import { createIDBStores, setKeys, setStore } from '#store'
import { joinInstallation } from '../join.ts'
import { newboardModalClick } from './new-board.ts'

const isShown = (element: Element | null | undefined): boolean => !element?.closest('.hide')
const kinds = () => [...document.querySelectorAll<HTMLInputElement>('[name="brdunittype"]')]
const dialog = () => ({
  kinds: kinds()
    .filter(isShown)
    .map(({ value }) => Number(value)),
  name: document.querySelector<HTMLInputElement>('#board-name-focus')?.value,
  hasPhases: isShown(document.getElementById('defaultBrdNoPhases')),
})

const [conditionReport, solar] = [0, 13]
const { ciPellmar } = customCompanies

test('a new board or unit is of a kind that the job knows', async () => {
  document.body.innerHTML = '<div id="mainForm"></div><div id="wait-mask"></div>'
  joinShell()
  joinForms()
  joinInstallation()
  await createIDBStores()
  await setStore('board', [board({ boardID: 'A', boardName: 'DB 001', inspectionID: 7 })])
  const open = (filterID: number, companyID: number) => {
    setKeys({ inspectionID: 7, currentBlock: 90, filterID, companyID })
    return newboardModalClick()
  }

  await open(conditionReport, 1)
  await expect.poll(dialog).toEqual({ kinds: [0, 4], name: 'DB 002', hasPhases: true })
  const name = document.querySelector('#board-name-focus') as HTMLInputElement
  name.setRangeText('CU kitchen', name.selectionStart ?? 0, name.selectionEnd ?? 0)
  expect(name.value).toBe('CU kitchen')
  await open(solar, 1)
  await expect.poll(dialog).toEqual({ kinds: [0, 5, 6], name: 'INV 001', hasPhases: false })
  kinds()[0]?.click()
  await expect.poll(dialog).toEqual({ kinds: [0, 5, 6], name: 'DB 002', hasPhases: true })
  await open(conditionReport, ciPellmar)
  await expect.poll(dialog).toEqual({ kinds: [0, 1, 2, 3, 4], name: '', hasPhases: true })
})
