// npm run check: types, style, import orders, texts and tables, side by side. Prints only what is wrong.
import { spawn } from 'node:child_process'
import { setUp } from './setup.mjs'

setUp()
const checks = {
  Types: ['node_modules/typescript/bin/tsc', '-p', '.'],
  Style: ['node_modules/@biomejs/biome/bin/biome', 'check', '--error-on-warnings'],
  'Import orders': ['scripts/imports.mjs'],
  Texts: ['scripts/texts.mjs'],
  Tables: ['scripts/links.mjs'],
}
const results = await Promise.all(Object.entries(checks).map(([name, command]) => run(name, command)))
process.exit(results.every(Boolean) ? 0 : 1)

/** @param {string} name
 * @param {string[]} command */
async function run(name, command) {
  const child = spawn(process.execPath, command, { stdio: ['ignore', 'pipe', 'pipe'] })
  let said = ''
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', text => {
      said += text
    })
  }
  const code = await new Promise(resolve => child.on('close', resolve))
  if (code !== 0) console.error(`${name}:\n${said.trim()}\n`)
  return code === 0
}
