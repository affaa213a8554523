/** What the ids of rows and of the links in them say, for the rooms that answer the clicks. */

interface RowTag {
  record: string
  name: string
  /** The block that shows the record. */
  block: string
  /** Last part of the rows of assets. */
  testID: string
}

export function rowTag({ id }: Element): RowTag {
  const [, record = '', name = '', block = '', testID = ''] = id.split('*')
  return { record, name, block, testID }
}

/** Rows of circuits and RCDs name their board first. */
export function boardRowTag({ id }: Element): Pick<RowTag, 'record' | 'name' | 'block'> & { boardID: string } {
  const [, boardID = '', , record = '', name = '', block = ''] = id.split('*')
  return { boardID, record, name, block }
}

/** The column whose link or button was clicked: the last part of its id, or of what stands in it. */
export const clickedColumn = (clicked: Element): string =>
  (clicked.id ? clicked : clicked.querySelector('[id]'))?.id.split('*')[2] ?? ''
