/** Every record of these editions lives whole in the key-value storage: one under its own key, or in a list of its kind. */
import { readEntry } from '#store'

export type Row = Record<string, unknown>

/** The caller's own copy of what a key holds, as it was written. */
export const getStore = <Value = unknown>(key: string): Value | null => readEntry(key) as Value | null

export const getStoreLocalDB = async <Value = unknown>(key: string): Promise<Value | null> => getStore<Value>(key)

/** A number equals its decimal text, and null what is missing. */
// biome-ignore lint/suspicious/noDoubleEquals: ids and values come as texts from controls and as numbers from the service
export const same = (a: unknown, b: unknown): boolean => a == b
