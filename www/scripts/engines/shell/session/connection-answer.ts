import { getLocalStore, type PlainKeys, setStore } from '#store'

/** What the service says about the user and his company. */
export interface ConnectionAnswer {
  /** Login name. Empty: the service knows nobody behind the token. */
  user?: string | null
  userDisplayName?: string
  userID?: string
  userRoles?: string[]
  companyID?: number
  companyName?: string
  companyShortName?: string
  regionID?: number
  version?: string
  maxZsScale?: number
  defaultPATRegCompliedWith?: string
  strictSignature?: boolean
  forename?: string
  lastname?: string
  initials?: string
  phone?: string
  nextID?: number
  device?: string
}

const settings = [
  ['userName', 'user'],
  ['userDisplayName', 'userDisplayName'],
  ['userRoles', 'userRoles'],
  ['companyID', 'companyID'],
  ['regionID', 'regionID'],
  ['versionID', 'version'],
  ['MaxZsScale', 'maxZsScale'],
  ['DefaultPATRegCompliedWith', 'defaultPATRegCompliedWith'],
  ['StrictSigning', 'strictSignature'],
  ['companyShortName', 'companyShortName'],
  ['companyName', 'companyName'],
  ['forename', 'forename'],
  ['lastname', 'lastname'],
  ['initials', 'initials'],
  ['phone', 'phone'],
] as const satisfies [keyof PlainKeys, keyof ConnectionAnswer][]

/** Before that a device holds only what was made on it. */
export const hasSettings = (): boolean => getLocalStore('companyID') !== null

export function storeSettings(answer: ConnectionAnswer): void {
  for (const [key, field] of settings) setStore(key, answer[field])
}

/** All of them as one text, to compare. */
export const storedSettings = (): string => JSON.stringify(settings.map(([key]) => getLocalStore(key)))
