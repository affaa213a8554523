import { storeAsks } from '#store'
import { request } from './gateway.ts'
import { appCall } from './kinds.ts'

/** Lets the store fetch the tables that the device lacks. */
export function joinCloud(): void {
  storeAsks.downloadTable.answer(async (method, params, timeout) => {
    const { answer, failure } = await request({ kind: appCall, method, params, timeout })
    if (answer) return answer
    throw failure
  })
}
