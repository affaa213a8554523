export { joinAppliance } from './join.ts'
export { changeResults, EmptyPATObject, getPATTestResultJSON } from './results/document.ts'
export type { Results } from './results/rows.ts'
