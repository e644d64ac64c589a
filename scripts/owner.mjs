// Two games on the same players would save over each other, so the one that runs has them for itself. It answers on a
// port of its own, which ends with its process however that ends: a note left by a killed game keeps nobody out.
import { randomBytes } from 'node:crypto'
import { once } from 'node:events'
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { connect, createServer } from 'node:net'
import { text } from 'node:stream/consumers'
import { localFolder } from './settings.mjs'
import { stop } from './setup.mjs'

/** Holds the port and the password by which the game with these players is known. */
const noteFile = `${localFolder}/running`
const HOST = '127.0.0.1'
const ANSWER_TIMEOUT_MS = 5000

/**
 * Takes the players of the local folder, or ends this command where another game has them. Answers what to call with
 * the address as soon as the game runs.
 */
export async function claimPlayers() {
  const password = randomBytes(12).toString('base64url')
  /** @type {(address: string) => void} */
  let tellAddress = () => {}
  /** @type {Promise<string>} */
  const address = new Promise(resolve => {
    tellAddress = resolve
  })
  const answering = createServer(async caller => caller.on('error', () => {}).end(`${password} ${await address}`))
  await once(answering.unref().listen(0, HOST), 'listening')
  const place = answering.address()
  const note = `${typeof place === 'object' && place?.port} ${password}`

  async function claim() {
    await stopIfRunning()
    mkdirSync(localFolder, { recursive: true })
    writeFileSync(noteFile, note)
  }
  await claim()

  return async (/** @type {string} */ url) => {
    // Of two games that were started in the same moment, the one with the later note stays.
    if (readNote() !== note) await claim()
    tellAddress(url)
  }
}

const readNote = () => (existsSync(noteFile) ? readFileSync(noteFile, 'utf8') : '')

/** A game that is about to start answers once it knows its address. */
async function stopIfRunning() {
  const [port, password] = readNote().split(' ')
  if (!password) return
  const call = connect(Number(port), HOST)
  const silence = new Error('No answer')
  call.setTimeout(ANSWER_TIMEOUT_MS, () => call.destroy(silence))
  const answer = await text(call).catch(error => (error === silence ? password : ''))
  const [word, address = 'an address that it does not tell; it may be suspended'] = answer.split(' ')
  if (word !== password) return
  stop(`The game already runs at ${address}. LOCAL_FOLDER names another folder for a second game beside it.`)
}
