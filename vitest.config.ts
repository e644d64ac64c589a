import { defineConfig } from 'vitest/config'
import { findChromium } from './scripts/browser.mjs'
import { freshGlobs } from './test/freshGlobs.ts'
import { Summary } from './test/summary.ts'
import { tablesInOne } from './test/tablesInOne.ts'
import { writeWindowTests } from './test/windowFiles.ts'

writeWindowTests()

const browserTests = 'test/browser/**/*.test.ts'
const zoneTests = 'test/**/*.zones.test.ts'

export default defineConfig({
  plugins: [tablesInOne(), freshGlobs()],
  oxc: { jsx: { development: false } },
  test: {
    pool: 'threads',
    // whole fights take seconds, and several times that on a busy machine
    testTimeout: 60_000,
    hookTimeout: 60_000,
    experimental: { fsModuleCache: true },
    reporters: [new Summary()],
    env: { VITE_PAYLOAD_KEY: 'key-of-the-tests' },
    projects: [
      {
        extends: true,
        test: { name: 'plain', include: ['test/**/*.test.{ts,tsx}'], exclude: [browserTests, zoneTests] },
      },
      // Only a process of its own can change its time zone.
      { extends: true, test: { name: 'zones', include: [zoneTests], pool: 'forks' } },
      // The browser draws in software and takes all cores, so these come last and few at a time.
      {
        extends: true,
        test: {
          name: 'browser',
          include: findChromium() ? [browserTests] : [],
          globalSetup: 'test/browser/setup.ts',
          // for machines that have much else to do
          testTimeout: 180_000,
          hookTimeout: 180_000,
          maxWorkers: 3,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
})
