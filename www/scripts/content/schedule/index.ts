export * from './items.ts'
export * from './outcomes.ts'
export * from './phrases.ts'
export * from './presets.ts'
