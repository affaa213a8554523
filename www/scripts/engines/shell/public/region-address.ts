import { hostsWithoutRegion } from '#config'
import { DisplayLangCode } from '#texts'

/** The region in a host name: "de" of www.de.orvanta.example and of orvanta.de */
const regionOf = (hostname: string): string | undefined => hostname.split('.')[1]

/** Where a page of the public web site stands for the region that its host name tells. */
export function regionAddress(address: string, without: readonly string[]): string {
  const { protocol, host, hostname, pathname } = new URL(address)
  const page = pathname.split('/').at(-1) ?? ''
  const region = regionOf(hostname)
  const isRegional = region && !without.includes(region) && page.toLowerCase() !== 'login.html'
  return `${protocol}//${host}/${isRegional ? `Region/${region}/${page || 'index.html'}` : page}`
}

/** For pages of the public web site; no page of the app moves. */
export function RegionRedirect(): void {
  if (regionOf(location.hostname)?.toUpperCase() === 'DE') document.documentElement.lang = 'DE'
  for (const label of document.querySelectorAll('#lbl_Lang')) label.textContent = DisplayLangCode()
  const target = regionAddress(location.href, hostsWithoutRegion)
  if (target !== location.href) location.assign(target)
}
