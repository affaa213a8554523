export * from './address.ts'
export * from './device.ts'
export * from './keyValue.ts'
export * from './shell.ts'
