interface AppShell {
  getPlatform?: () => string
}

/**
 * "ios" or "android" in the app build, "" in a browser. The app's web view sets this object before any
 * script runs, so a browser page asks without loading the app's libraries.
 */
export function getAppShellPlatform(): string {
  const name = (globalThis as { Capacitor?: AppShell }).Capacitor?.getPlatform?.().toLowerCase() ?? 'web'
  return name === 'web' ? '' : name
}

export const isApp = (): boolean => getAppShellPlatform() !== ''
