import { decodeHTML } from '#base'
import { type Asset, isLive } from '#records'

/** As it stands on the appliance's label. */
export const applianceNumber = ({ assetNo }: Pick<Asset, 'assetNo'>): string => decodeHTML(assetNo).trim()

/**
 * Finds a client's live appliances by a number, in any letter case. There may be several: testers who work side by side
 * each go on from their own last one.
 */
export function findByNumber<Appliance extends Pick<Asset, 'assetNo' | 'statusCode'>>(
  appliances: readonly Appliance[],
): (number: string) => readonly Appliance[] {
  const found = new Map<string, Appliance[]>()
  for (const appliance of appliances.filter(isLive)) {
    const number = applianceNumber(appliance).toLowerCase()
    if (number) found.set(number, [...(found.get(number) ?? []), appliance])
  }
  return (number) => found.get(number.trim().toLowerCase()) ?? []
}
