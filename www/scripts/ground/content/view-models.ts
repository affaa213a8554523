/** What the lists and summary tables of the screens are made from. They live in memory only. */

/** Whatever is empty, 0 or false counts as not given. */
const model =
  <T extends object>(defaults: T) =>
  (given: { [Field in keyof T]?: T[Field] | null } = {}): T =>
    Object.fromEntries(
      Object.entries(defaults).map(([field, usual]) => [
        field,
        given[field as keyof T] || (Array.isArray(usual) ? [] : usual),
      ]),
    ) as T

const none = null as string | number | null
const list: unknown[] = []

/** A table ready to be drawn. */
export const ruvotable = model({
  tableName: '',
  tableClass: '',
  /** Pairs of column and direction, 0 rising. */
  sortList: list,
  /** Columns that cannot be sorted. */
  sortHeaders: list,
  blockID: -1,
  headerList: list,
  controlList: list,
  columnClass: list,
  rowData: list,
})

/** How a kind of table is built from its records. */
export const tableVariableList = model({
  data: list,
  name: '',
  table: '',
  row: '',
  rowClass: '',
  bdName: '',
  nameField: '',
  idField: '',
  /** Rows stand under the titles of their groups. */
  group: '' as string | boolean,
  fileNames: list,
  boards: list,
  circuits: list,
})

export const tablerow = model({ tag: '', rowType: '', rowItems: list, rowCount: 1 })
export const tableData = model({ headerList: list, columnClass: list })
export const header = model({ name: '', text: '' })
/** A drop-down list; `childDDLID` is filled from the choice in it. */
export const DDL = model({ ddlid: none, childDDLID: none, value: none, ddlType: none, ddlList: list })
/** A form as a job type shows it. */
export const blockhtml = model({ blockID: none, filterID: none, blockHtml: '' })
