import { getLocalStore } from '#store'

/** Of assets, test groups and atomic tests. */
export const status = { current: 'O', archived: 'A', deleted: 'D' } as const

/** A link is a test without results: it says that its asset belongs to its job. */
export const testStatus = { open: 'O', link: 'L', deleted: 'D' } as const

/** What every record starts with that the service has not seen yet. */
export const newRecord = () => ({ clusterID: -1, statusCode: status.current, userID: getLocalStore('userID') })
