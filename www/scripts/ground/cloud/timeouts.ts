/** All in milliseconds. */
export const shortTimeout = 5_000
export const defaultTimeout = 30_000
export const mediumTimeout = 240_000
export const highTimeout = 1_200_000
export const reportTimeout = 900_000

/** Intervals of the page's timers: minute sync, backup of the job file, group membership. */
export const minuteSyncTimeout = 60_000
export const localStorageUploadTimeout = 1_800_000
export const groupSyncTimeout = 3_600_000

/** Body of the probe at page start; other probes name their own occasion. */
export const sessParams = { value: 'pageLoad' }
