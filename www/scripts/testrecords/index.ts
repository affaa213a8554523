export { getTestDateTime } from '../tables/index.ts'
export { joinTestRecords } from './join.ts'
export { addNewTestLocal } from './records/add.ts'
export { deleteTest, deletetestLocal, gotoTestList } from './records/delete.ts'
