import { getStore } from './store.ts'

/** A line for the developer console alone. */
export const say = (iLogType: number, details: string): void =>
  console.info(
    `KorrantLogType: ${iLogType} || Page: ${getStore('sPage')} || inspection: ${getStore('inspectionID')} || Details: ${details}`,
  )

/** How long a step took, for the developer console. */
export async function timed<Result>(label: string, work: Promise<Result>): Promise<Result> {
  console.time(label)
  try {
    return await work
  } finally {
    console.timeEnd(label)
  }
}
