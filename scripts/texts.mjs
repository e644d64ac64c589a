// A call with a literal language id carries the first words of its text: getLang(1104 /* 已领取 */).
// Names the files in which they are missing or out of date; with --write it writes them.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'

const MAX_LETTERS = 10
const CALL = /\b((?:getLang|langTip)\(\s*)(\d+)(?: \/\* (.*?) \*\/)?(?=\s*[,)])/g
const ROW = /^ {2}(\d+): \{\s*content:\s*(['"`])(.*?)\2/gms

const writes = process.argv.includes('--write')
const folders = ['db', ...readdirSync('assets/data/features').map(feature => `features/${feature}`)]
const files = folders.map(folder => `assets/data/${folder}/langDB.ts`).filter(file => existsSync(file))
const table = files.map(file => readFileSync(file, 'utf8')).join('')
const texts = new Map(Array.from(table.matchAll(ROW), ([, id, , text = '']) => [id, plain(text)]))

for (const folder of ['src', 'assets', 'server']) {
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    if (/\.tsx?$/.test(name)) checkFile(`${folder}/${name}`)
  }
}

/** @param {string} file */
function checkFile(file) {
  const source = readFileSync(file, 'utf8')
  // An id that the table lacks is the type check's to report.
  const commented = source.replace(CALL, (call, start, id, words) => {
    const text = texts.get(id)
    return !text || (words && areOf(text, words)) ? call : `${start}${id} /* ${firstWords(text)} */`
  })
  if (commented === source) return
  if (writes) return writeFileSync(file, commented)
  console.error(`${file}: a language id lacks the words of its text; npm run format writes them`)
  process.exitCode = 1
}

/** @param {string} text */
function plain(text) {
  return text.replace(/<[^>]*>|\\n|[*/]/g, '').replace(/\{.*?\}/g, '…')
}

/** @param {string} text */
function firstWords(text) {
  return text.length > MAX_LETTERS ? `${text.slice(0, MAX_LETTERS).replace(/…$/, '')}…` : text.trim()
}

/** @param {string} text
 * @param {string} words */
function areOf(text, words) {
  return words.split(/…|\{.*?\}/).every(piece => text.includes(piece))
}
