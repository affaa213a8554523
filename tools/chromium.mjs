import { execFileSync } from 'node:child_process'

/** The browser for tests: the setting CHROMIUM, else the first one on the path. */
export function chromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  for (const name of ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'])
    try {
      return execFileSync('which', [name], { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim()
    } catch {}
  throw new Error(
    'The tests need Chromium. Install it (Debian: apt-get install chromium) or set CHROMIUM to the path of one.',
  )
}
