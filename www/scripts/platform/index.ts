export * from './keyValue.ts'
export * from './shell.ts'
