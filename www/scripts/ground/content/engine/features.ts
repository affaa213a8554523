/** Rooms without which some blocks and buttons are useless. */
export type Feature =
  | 'jobs'
  | 'installation'
  | 'observations'
  | 'contacts'
  | 'register'
  | 'reports'
  | 'assets'
  | 'appliance'
  | 'testers'
  | 'admin'

/** The rooms that the page has. What needs another one is not offered. */
export const joined = new Set<Feature>()
