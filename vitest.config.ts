import { playwright } from '@vitest/browser-playwright'
import { defineConfig } from 'vitest/config'
import { chromium } from './tools/chromium.mjs'

/** In ms. On a busy machine the first test of a file waits for the app's modules. */
const patience = { testTimeout: 60_000, hookTimeout: 60_000 }

const quiet = ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run']

export default defineConfig({
  test: {
    // The app's own log lines show for failed tests only.
    silent: 'passed-only',
    projects: [
      {
        test: {
          name: 'unit',
          ...patience,
          include: ['www/**/*.test.ts', 'standin/**/*.test.ts'],
          exclude: ['**/*.web.test.ts'],
          setupFiles: ['test/setup.ts'],
        },
      },
      {
        test: {
          name: 'web',
          ...patience,
          include: ['www/**/*.web.test.ts'],
          setupFiles: ['test/setup.ts'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({ launchOptions: { executablePath: chromium(), args: quiet } }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
      {
        test: {
          name: 'journeys',
          include: ['test/**/*.journey.ts'],
          globalSetup: ['test/build.ts'],
          setupFiles: ['test/setup.ts'],
          // Several browsers and services share the machine.
          testTimeout: 180_000,
          hookTimeout: 60_000,
          // What one synchronisation has left goes with the next, a minute later.
          expect: { poll: { timeout: 75_000 } },
        },
      },
    ],
  },
})
