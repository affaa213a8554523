export * from './limits/index.ts'
export * from './schedule/index.ts'
