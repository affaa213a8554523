import { csDeleted } from '#config'

/** A deleted record stays on the device until the service has taken note of it. */
export const isLive = (record: { statusCode?: unknown }): boolean => record.statusCode !== csDeleted
