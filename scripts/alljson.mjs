// node scripts/alljson.mjs FOLDER FILE: packs all JSON files of a build's "resources" for the mini game, which loads them
// in one piece from its content host, as "remote/alljson.txt".
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { gzipSync } from 'node:zlib'

/** Lines in pairs: a file's path and its content.
 * @param {string} folder */
export function packJson(folder) {
  const lines = readdirSync(join(folder, 'resources'), { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.json'))
    .sort()
    .flatMap(file => [
      `/resources/${file.replaceAll('\\', '/')}`,
      JSON.stringify(JSON.parse(readFileSync(join(folder, 'resources', file), 'utf8'))),
    ])
  return gzipSync(lines.map(line => `${line}\r\n`).join(''), { level: 9 })
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const [folder, file] = process.argv.slice(2)
  if (!folder || !file) {
    console.error('node scripts/alljson.mjs FOLDER FILE')
    process.exit(1)
  }
  writeFileSync(file, packJson(folder))
}
