/** Data written before version 4.1 of the service lies on the device in another layout. */
export function hasOldLayout(versionID: unknown): boolean {
  const [major, minor] = String(versionID ?? '')
    .split('.')
    .map((part) => Number.parseInt(part, 10))
  if (major === undefined || Number.isNaN(major)) return false
  return major < 4 || (major === 4 && minor === 0)
}

/** Offline ids count down, so the lower of the two is the one that nobody has used yet. */
export const nextOfflineID = (stored: number, fromService: number): number => Math.min(stored, fromService)
