import { log } from '#engine'
import { native } from '../native.ts'
import { type Progress, takeAll } from './loading.ts'
import { type Manifest, type ManifestFile, readManifest, readVersion } from './manifest.ts'
import { beginNext, completeNext, hasNext, storeNext } from './store.ts'

/** Why there is nothing to load. */
export type Nothing = 'noLocal' | 'noRemote' | 'upToDate'

interface Rules {
  /** Below 0 when the remote version is to take the local one's place. */
  compare(local: string, remote: string): number
  accepts(bytes: Uint8Array, file: ManifestFile): boolean
  /** Whether anything may be loaded from an address. */
  trusts(address: string): boolean
  /** Downloads at a time. */
  lanes: number
}

/**
 * Finds a newer version and loads what it has changed. All of that waits beside the game until it is complete; the next
 * launch puts it in its place.
 */
export class Updater {
  readonly #local: Manifest | undefined
  readonly #rules: Rules
  /** The newer version, and its manifest as it came. */
  #found: { readonly remote: Manifest; readonly plan: Uint8Array } | undefined

  constructor(local: Manifest | undefined, rules: Rules) {
    this.#local = local
    this.#rules = rules
  }

  /** What the newer version has and this one has not. */
  get #changed(): readonly ManifestFile[] {
    const known = new Map(this.#local?.files.map(({ path, md5 }) => [path, md5]))
    return this.#found?.remote.files.filter(({ path, md5 }) => known.get(path) !== md5) ?? []
  }

  /** Bytes to load. */
  get size(): number {
    return this.#changed.reduce((sum, file) => sum + file.size, 0)
  }

  async check(): Promise<'found' | Nothing> {
    const local = this.#local
    if (!local) return 'noLocal'
    const isNewer = (version: string) => this.#rules.compare(local.version, version) < 0
    try {
      if (!isNewer(readVersion(await this.#load(local.remoteVersionUrl)))) return 'upToDate'
      const plan = await this.#load(local.remoteManifestUrl)
      const remote = readManifest(plan)
      if (!isNewer(remote.version)) return 'upToDate'
      // later updates come from there
      this.#trust(remote.packageUrl)
      this.#found = { remote, plan }
      return 'found'
    } catch (cause) {
      log.error('the newer version could not be read', cause)
      return 'noRemote'
    }
  }

  /** After a failure, the next call goes on with what is missing. */
  async update(progress: Progress): Promise<'finished' | 'failed' | Nothing> {
    const answer = this.#found ? 'found' : await this.check()
    if (!this.#found || answer !== 'found') return answer === 'found' ? 'noRemote' : answer
    try {
      beginNext(this.#found.plan)
      const all = await takeAll(this.#changed, hasNext, (file, came) => this.#take(file, came), this.#rules.lanes, progress)
      if (!all) return 'failed'
      completeNext()
      return 'finished'
    } catch (cause) {
      log.error('the update could not be stored', cause)
      return 'failed'
    }
  }
}
