export { joinTestRecords } from './join.ts'
export { addNewTestLocal } from './records/add.ts'
export { deleteTest } from './records/delete.ts'
