import { expect, test } from 'vitest'
import { joinDialogs } from '#engines/shell/dialogs/join.ts'
import { createIDBStores, getIDBStoreInclEmptyP, setAnyStore } from '#store'
import { joinInstallation } from '../join.ts'
import { openBoardOrder } from './order.ts'

const input = (id: string) => document.getElementById(id) as HTMLInputElement

test('the boards of a job take the order that the user gives them', async () => {
  document.body.innerHTML = '<div id="mainForm"></div>'
  joinDialogs()
  joinInstallation()
  await createIDBStores()
  const board = (boardID: string, boardName: string, boardDisplayOrder: number) => ({
    boardID,
    boardName,
    boardDisplayOrder,
  })
  await setAnyStore('board', [board('b1', 'DB 1 &amp; 2', 1), board('b2', 'DB 3', 2)])

  await openBoardOrder()
  await expect
    .poll(() => [...document.querySelectorAll('#board-display-order label')].map((label) => label.textContent))
    .toEqual(['DB 1 & 2', 'DB 3'])
  input('b1').value = '3'
  input('b2').value = 'x'
  ;(document.querySelector('.set-brd-display-order') as HTMLButtonElement).click()
  await expect.poll(() => document.getElementById('empty-modal')?.hidden).toBe(true)
  const stored = await getIDBStoreInclEmptyP('board')
  expect(stored.map(({ boardDisplayOrder }) => boardDisplayOrder)).toEqual([3, 2])
})
