export { onDataW3 } from './receive.ts'
