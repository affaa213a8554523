export * from './max-zs.ts'
