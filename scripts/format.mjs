// npm run format: mends what the check says about style, and writes the words of each text beside its id.
import { spawnSync } from 'node:child_process'
import { setUp } from './setup.mjs'

setUp()
spawnSync(process.execPath, ['scripts/texts.mjs', '--write'], { stdio: 'inherit' })
const biome = spawnSync(process.execPath, ['node_modules/@biomejs/biome/bin/biome', 'check', '--write'], {
  stdio: 'inherit',
})
process.exit(biome.status ?? 1)
