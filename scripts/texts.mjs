// A call with a literal language id carries the first words of its text: getLang(1104 /* 已领取 */).
// Names the calls that lack them; with --write it adds them.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'

const MAX_LETTERS = 10
const BARE_CALL = /\b((?:getLang|langTip)\(\s*)(\d+)(?=\s*[,)])/g
const ROW = /^ {2}(\d+): \{\s*content:\s*(['"`])(.*?)\2/gms

const writes = process.argv.includes('--write')
const table = readFileSync('assets/data/db/langDB.ts', 'utf8')
const texts = new Map(Array.from(table.matchAll(ROW), ([, id, , text = '']) => [id, firstWords(text)]))

for (const folder of ['src', 'assets', 'server']) {
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    if (/\.tsx?$/.test(name)) checkFile(`${folder}/${name}`)
  }
}

/** @param {string} file */
function checkFile(file) {
  const source = readFileSync(file, 'utf8')
  // An id that the table lacks is the type check's to report.
  const commented = source.replace(BARE_CALL, (call, _, id) =>
    texts.get(id) ? `${call} /* ${texts.get(id)} */` : call,
  )
  if (commented === source) return
  if (writes) return writeFileSync(file, commented)
  console.error(`${file}: a language id lacks its words; npm run format adds them`)
  process.exitCode = 1
}

/** @param {string} text */
function firstWords(text) {
  const plain = text.replace(/<[^>]*>|\\n|[*/]/g, '').replace(/\{.*?\}/g, '…')
  return plain.length > MAX_LETTERS ? `${plain.slice(0, MAX_LETTERS).replace(/…$/, '')}…` : plain.trim()
}
