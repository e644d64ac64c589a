import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

/** Every command begins here: in the project's folder, on a Node.js that will do, with the packages of the lock file. */
export function setUp() {
  process.chdir(fileURLToPath(new URL('..', import.meta.url)))
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number)
  const least = { 20: 19, 22: 12 }[major] ?? Number.POSITIVE_INFINITY
  if (major < 23 && minor < least) stop(`Node.js 20.19, 22.12 or newer is needed; this is ${process.versions.node}.`)
  if (packagesFit()) return
  console.log('Installing the packages...')
  const npm = spawnSync('npm', ['ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  })
  if (npm.status !== 0) stop('The packages could not be installed.')
}

/** Ends the command with one line that says why.
 * @param {string} reason
 * @returns {never} */
export function stop(reason) {
  console.error(reason)
  process.exit(1)
}

/** npm keeps a lock file of what it installed, without the optional packages of other platforms. */
function packagesFit() {
  const installed = 'node_modules/.package-lock.json'
  if (!existsSync(installed)) return false
  const have = lockedPackages(installed)
  return Object.entries(lockedPackages('package-lock.json')).every(
    ([path, { version, optional }]) => !path || (have[path] ? have[path].version === version : optional),
  )
}

/** @param {string} file
 * @returns {Record<string, { version: string, optional?: boolean }>} */
function lockedPackages(file) {
  return JSON.parse(readFileSync(file, 'utf8')).packages
}
