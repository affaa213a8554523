import { setMarkup, sort_by_two, stored } from '#base'
import { modalIDs } from '#config'
import { editboardLocal, isLive } from '#records'
import { closeEmptyModal, fields, openDialog, refreshBlock, textField } from '#shell'
import { getIDBStoreInclEmptyP } from '#store'

const inputClass = 'board-order'

/** The boards of the open job in their present order, each with its place. */
async function drawBoardOrder(): Promise<void> {
  const place = document.getElementById('board-display-order')
  if (!place) return
  const boards = (await getIDBStoreInclEmptyP('board'))
    .filter(isLive)
    .sort(sort_by_two('boardDisplayOrder', 'boardName', false, false, (name: string) => name.toLowerCase()))
  setMarkup(
    place,
    fields(
      boards.map(({ boardID, boardName, boardDisplayOrder }) =>
        textField(boardID ?? '', stored(boardName), { width: 6, class: inputClass, value: boardDisplayOrder ?? '' }),
      ),
    ),
  )
}

export const openBoardOrder = (): Promise<void> => openDialog(modalIDs.setBrdOrderModal, { callback: drawBoardOrder })

/** Writes the places that were changed. A field left empty or without a number keeps its board where it was. */
export async function saveBoardOrder(): Promise<void> {
  const inputs = document.querySelectorAll<HTMLInputElement>(`#board-display-order .${inputClass}`)
  const changes = [...inputs]
    .filter(({ value, defaultValue }) => value !== defaultValue && /^\s*\d+\s*$/.test(value))
    .map(({ id, value }) => editboardLocal(id, { boardDisplayOrder: Number(value) }))
  try {
    await Promise.all(changes)
  } catch {
    // The user has been told. The dialog keeps what he typed.
    return
  }
  await closeEmptyModal()
  refreshBlock()
}
