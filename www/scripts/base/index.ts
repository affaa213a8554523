export * from './events.ts'
export * from './html.ts'
export * from './late.ts'
