import { gunzipSync } from 'fflate'
import { log } from '#engine'
import { downloader, type JsonHandler, loadJson } from '#platform/jsonFiles.ts'
import { native } from '#platform/native.ts'
import { Global } from '#src/Global.ts'
import { settings } from '#src/settings.ts'

const FILE = 'alljson'
/** Raise it with each new bundle: players keep what they have loaded under the old one. */
const VERSION = '61'
const RESOURCES = '/resources/'

/** Answers the mini game's JSON files from one bundle, which spares a request for each of them. */
export class JsonMgr {
  private static started = false
  /** Text by path. */
  private static readonly table = new Map<string, string>()

  /** Until the bundle is there, and if it never comes, the files are loaded one by one. */
  static init(): void {
    if (this.started || !Global.isWeChat) return
    this.started = true
    native
      .download(`${settings.contentHost}/remote/${FILE}.txt?v=${VERSION}`)
      .then(packed => {
        this.read(new TextDecoder().decode(gunzipSync(packed)))
        downloader.json = this.load
      })
      .catch(cause => log.warn('the JSON files are loaded one by one', cause))
  }

  /** Lines in pairs: a path, then the file's text. */
  private static read(text: string): void {
    const lines = text.split('\r\n')
    for (let i = 0; i + 1 < lines.length; i += 2) this.table.set(lines[i] ?? '', lines[i + 1] ?? '')
  }

  private static readonly load: JsonHandler = (url, options, done) => {
    const at = url.indexOf(RESOURCES)
    const text = at < 0 ? undefined : this.table.get(url.slice(at))
    if (text === undefined) return loadJson(url, options, done)
    let content: unknown
    try {
      content = JSON.parse(text)
    } catch (error) {
      return done(error)
    }
    done(undefined, content)
  }
}
