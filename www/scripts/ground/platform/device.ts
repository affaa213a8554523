/** What the web view tells of the device. Every value that it does not give is the empty text. */

interface Connection {
  effectiveType?: string
  type?: string
  downlink?: number
  rtt?: number
}

/** Members that only some web views have. */
type MoreNavigator = Navigator & {
  connection?: Connection
  deviceMemory?: number
  userAgentData?: { platform?: string; mobile?: boolean }
}

const view = (): Partial<MoreNavigator> => (typeof navigator === 'undefined' ? {} : navigator)
const userAgent = (): string => view().userAgent ?? ''

/** The empty text for an absent value; nothing, 0 and false stay. */
export const isUndefinedChecker = <T>(value: T | undefined): T | '' => (value === undefined ? '' : value)

/** Sent with every request: megabits per second and milliseconds. */
export function GetConnectionInfo() {
  const { effectiveType, type, downlink, rtt } = view().connection ?? {}
  return {
    connEType: isUndefinedChecker(effectiveType),
    connType: isUndefinedChecker(type),
    connMBps: isUndefinedChecker(downlink),
    connRTT: isUndefinedChecker(rtt),
  }
}

/** Sent once after a login. Memory in gigabytes, sizes in pixels. */
export function GetDeviceInfo() {
  const from = view()
  return {
    memoryAmountAvailable: isUndefinedChecker(from.deviceMemory),
    processorsCoresAvailable: isUndefinedChecker(from.hardwareConcurrency),
    browserlanguage: isUndefinedChecker(from.language || from.languages?.[0]),
    maxTouchPoints: isUndefinedChecker(from.maxTouchPoints),
    platform1: isUndefinedChecker(from.userAgentData?.platform),
    platform2: isUndefinedChecker(from.platform),
    mobile: isUndefinedChecker(from.userAgentData?.mobile),
    vendor: isUndefinedChecker(from.vendor),
    pdfViewerEnabled: isUndefinedChecker(from.pdfViewerEnabled),
    width: window.innerWidth,
    height: window.innerHeight,
  }
}

const families = ['iPad', 'iPhone', 'Android', 'BlackBerry', 'webOS'].map((name) => name.toLowerCase())

/** "ipad", "iphone", "android" ...; "" for a desktop browser. A later family in the list wins. */
export function whichDevice(agent = userAgent()): string {
  return families.findLast((family) => agent.toLowerCase().includes(family)) ?? ''
}

export const isMobileDevice = (): boolean => whichDevice() !== ''

/** The older browsers of one maker, which lack parts of the record database and show no PDF in the page. */
export const isInternetExplorer = (agent = userAgent()): boolean => /MSIE |Trident\//.test(agent)
export const isEdge = (agent = userAgent()): boolean => agent.includes('Edge')

/** Major version of these browsers, from the first of their marks; false for any other one. */
export function detectIE(agent = userAgent()): number | false {
  const found = /MSIE (\d+)/.exec(agent) ?? /Trident\/.*?rv:(\d+)/.exec(agent) ?? /Edge\/(\d+)/.exec(agent)
  return found ? Number(found[1]) : false
}

/** Major, minor and patch of the system on an iPhone, iPod or iPad. */
export function iOSversion({ platform, appVersion } = view()): [number, number, number] | null {
  if (!/iP(hone|od|ad)/.test(platform ?? '')) return null
  const found = /OS (\d+)_(\d+)(?:_(\d+))?/.exec(appVersion ?? '')
  return found ? [Number(found[1]), Number(found[2]), Number(found[3] ?? 0)] : null
}

export const is_touch_device = (): boolean => 'ontouchstart' in globalThis || (view().maxTouchPoints ?? 0) > 0

/** Whether a click in a list row opens the row. On a touch screen only the link does: a tap on a cell may be a scroll. */
export const checkForPageRedirect = (clicked: Element): boolean =>
  clicked.classList.contains('detailLink') || (clicked.classList.contains('detailCell') && !is_touch_device())
