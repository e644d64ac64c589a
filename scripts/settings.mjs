import { randomBytes } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import util from 'node:util'

/** What belongs to this machine alone: settings, the players of the local server, vite's cache. Never committed. */
export const localFolder = process.env.LOCAL_FOLDER ?? '.local'

/** What the settings file gets at the first start; docs/settings.md says what each is for. */
const defaults = {
  PORT: '5173',
  VITE_PAYLOAD_KEY: randomBytes(12).toString('base64url'),
  VITE_PLAYER_ID: 'player1',
  VITE_TAPTAP_TEST_LOGIN: '57999998,ojew',
}

/**
 * The settings of this machine; the environment goes before the file. What the file lacks is written into it.
 * @returns {Record<string, string | undefined>}
 */
export function settings() {
  const file = `${localFolder}/.env`
  const text = existsSync(file) ? readFileSync(file, 'utf8') : ''
  const known = util.parseEnv(text)
  const missing = Object.entries(defaults).filter(([name]) => !(name in known))
  if (missing.length) {
    mkdirSync(localFolder, { recursive: true })
    const lines = [text.trimEnd(), ...missing.map(([name, value]) => `${name}=${value}`)]
    writeFileSync(file, `${lines.filter(Boolean).join('\n')}\n`, { mode: 0o600 })
  }
  return { ...defaults, ...known, ...process.env }
}
