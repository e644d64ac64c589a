import { log } from '#engine'
import { native } from '../native.ts'
import { type Manifest, type ManifestFile, readManifest, readVersion } from './manifest.ts'
import { beginNext, completeNext, hasNext, storeNext } from './store.ts'

/** Hears how many files and bytes have come, of how many. */
export type Progress = (files: number, allFiles: number, bytes: number, allBytes: number) => void

/** Why there is nothing to load. */
export type Nothing = 'noLocal' | 'noRemote' | 'upToDate'
/** "failed" leaves something for another try. */
export type Outcome = 'finished' | 'failed' | Nothing

interface Rules {
  /** Below 0 when the remote version is to take the local one's place. */
  compare(local: string, remote: string): number
  accepts(bytes: Uint8Array, file: ManifestFile): boolean
  /** Whether anything may be loaded from an address. */
  trusts(address: string): boolean
  /** Downloads at a time. */
  lanes: number
}

/** A newer version, its manifest as it came, and what of it this one does not have. */
interface Newer {
  readonly manifest: Uint8Array
  readonly files: readonly ManifestFile[]
}

const sizeOf = (files: Iterable<ManifestFile>) => [...files].reduce((sum, { size }) => sum + size, 0)

/**
 * Finds a newer version and loads what it has changed. All of that waits beside the game until it is complete; the next
 * launch puts it in its place.
 */
export class Updater {
  readonly #local: Manifest | undefined
  readonly #rules: Rules
  #newer: Newer | undefined

  constructor(local: Manifest | undefined, rules: Rules) {
    this.#local = local
    this.#rules = rules
  }

  /** Bytes to load. */
  get size(): number {
    return sizeOf(this.#newer?.files ?? [])
  }

  async check(): Promise<'found' | Nothing> {
    const local = this.#local
    this.#newer = undefined
    if (!local) return 'noLocal'
    const isNewer = (version: string) => this.#rules.compare(local.version, version) < 0
    try {
      if (!isNewer(readVersion(await this.#load(local.remoteVersionUrl)))) return 'upToDate'
      const manifest = await this.#load(local.remoteManifestUrl)
      const { version, packageUrl, files } = readManifest(manifest)
      if (!isNewer(version)) return 'upToDate'
      // the updates after this one come from there
      this.#trust(packageUrl)
      const known = new Map(local.files.map(({ path, md5 }) => [path, md5]))
      this.#newer = { manifest, files: files.filter(({ path, md5 }) => known.get(path) !== md5) }
      return 'found'
    } catch (cause) {
      log.error('the newer version could not be read', cause)
      return 'noRemote'
    }
  }

  async update(progress: Progress): Promise<Outcome> {
    const answer = await this.check()
    return answer === 'found' ? this.retry(progress) : answer
  }

  /** Loads what is missing of the version that was found last. */
  async retry(progress: Progress): Promise<Outcome> {
    if (!this.#newer) return 'noRemote'
    const { manifest, files } = this.#newer
    try {
      beginNext(manifest)
      if (!(await this.#loadAll(files, progress))) return 'failed'
      completeNext()
      return 'finished'
    } catch (cause) {
      log.error('the update could not be stored', cause)
      return 'failed'
    }
  }

  /** Whether all files are there in the end. */
  async #loadAll(files: readonly ManifestFile[], progress: Progress): Promise<boolean> {
    const stored = new Set(files.filter(hasNext))
    const left = files.filter(file => !stored.has(file))
    const coming = new Map<ManifestFile, number>()
    const reportProgress = () => {
      const bytes = [...coming.values()].reduce((sum, size) => sum + size, sizeOf(stored))
      progress(stored.size, files.length, bytes, this.size)
    }
    const take = async (file: ManifestFile) => {
      try {
        const bytes = await this.#load(this.#addressOf(file), size => {
          coming.set(file, Math.min(size, file.size))
          reportProgress()
        })
        if (!this.#rules.accepts(bytes, file)) throw new Error('it is not what the manifest describes')
        storeNext(file, bytes)
        stored.add(file)
      } catch (cause) {
        log.error(`"${file.path}" could not be updated`, cause)
      }
      coming.delete(file)
      reportProgress()
    }
    const lane = async () => {
      for (let file = left.shift(); file; file = left.shift()) await take(file)
    }
    reportProgress()
    await Promise.all(Array.from({ length: this.#rules.lanes }, lane))
    return stored.size === files.length
  }

  #addressOf({ path }: ManifestFile): string {
    return (this.#local?.packageUrl ?? '') + path.split('/').map(encodeURIComponent).join('/')
  }

  async #load(address: string, progress?: (bytes: number) => void): Promise<Uint8Array> {
    this.#trust(address)
    return native.download(address, progress)
  }

  #trust(address: string): void {
    if (!this.#rules.trusts(address)) throw new Error(`updates do not come from ${new URL(address).origin}`)
  }
}
