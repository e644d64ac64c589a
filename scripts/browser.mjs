import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { settings } from './settings.mjs'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'msedge']
const debianPackages = ['chromium', 'fonts-wqy-microhei', 'fontconfig']

/** The Chromium to use: the setting CHROMIUM, else the first one on the PATH. */
export function findChromium() {
  const { CHROMIUM, PATH = '' } = settings()
  if (CHROMIUM) return existsSync(CHROMIUM) ? CHROMIUM : undefined
  const suffix = process.platform === 'win32' ? '.exe' : ''
  return PATH.split(delimiter)
    .flatMap(folder => names.map(name => join(folder, name + suffix)))
    .find(existsSync)
}

/** Other systems come with a Chinese font. */
function hasChineseFont() {
  return process.platform !== 'linux' || !!spawnSync('fc-list', [':lang=zh'], { encoding: 'utf8' }).stdout?.trim()
}

/** Sees to Chromium and a Chinese font, where Debian's packages can be installed. Answers what is still missing. */
export function installBrowser() {
  const missing = lacking()
  if (!missing || process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).error) return missing
  console.log('Installing Chromium and a Chinese font...')
  for (const args of [['update'], ['install', '-y', '--no-install-recommends', ...debianPackages]]) {
    const apt = spawnSync('apt-get', ['-qq', '-o', 'DPkg::Lock::Timeout=300', ...args], {
      encoding: 'utf8',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    })
    if (apt.status !== 0) console.error(apt.stderr.trim())
  }
  return lacking()
}

function lacking() {
  const pieces = [
    !findChromium() && 'Chromium (on the PATH or in the setting CHROMIUM)',
    !hasChineseFont() && 'a Chinese font',
  ]
  const missing = pieces.filter(Boolean).join(' and ')
  return missing && `install ${missing}; on Debian: apt-get install ${debianPackages.join(' ')}`
}
