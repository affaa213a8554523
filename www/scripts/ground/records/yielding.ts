import { changedFields } from '#store'

export interface Changed {
  [changedFields]?: string[] | undefined
}

/** The colleague's value stands, and this device has no change to send. */
export const yielding = <T extends Changed>(online: T, merged: T, field: keyof T): T => ({
  ...merged,
  [field]: online[field],
  [changedFields]: merged[changedFields]?.filter((name) => name !== field),
})
