/*
 * Runs the release script as a process of its own with unusable keys and expects exit code 1 and
 * the setting's name.
 */
import { spawnSync } from 'node:child_process'
import { expect, test } from 'vitest'

test.each(['', 'short'])('a release with the payload key "%s" fails and names the setting', key => {
  const env = { ...process.env, VITE_PAYLOAD_KEY: key }
  const { status, stderr } = spawnSync(process.execPath, ['scripts/build.mjs'], { env, encoding: 'utf8' })
  expect([status, stderr]).toEqual([1, expect.stringContaining('VITE_PAYLOAD_KEY')])
})
