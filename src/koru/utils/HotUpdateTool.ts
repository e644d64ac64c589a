import { md5 } from '@noble/hashes/legacy.js'
import { bytesToHex } from '@noble/hashes/utils.js'
import { log, platform } from '#engine'
import { native } from '#platform/native.ts'
import { OWN_MANIFEST, SEARCH_PATHS } from '#platform/update/launch.ts'
import { readManifest, toBytes, toText } from '#platform/update/manifest.ts'
import { ownFile, places } from '#platform/update/store.ts'
import { type Outcome, type Progress, Updater } from '#platform/update/Updater.ts'
import { Global } from '#src/Global.ts'
import { isOlder, isVersion } from '#utils/versions.ts'
import { MsgMgr } from '../manager/MsgMgr.ts'
import { flog } from './flog.ts'

/** Why a download ended without an update. */
export type UpdateEnd = Exclude<Outcome, 'finished'>

/** Code and text of each end, as the analytics know them. */
const ends: Readonly<Record<UpdateEnd, readonly [code: number, text: string]>> = {
  noLocal: [101, '未找到本地的manifest文件'],
  noRemote: [102, '下载远程的manifest文件失败'],
  upToDate: [103, '已更新到最新的远程版本'],
  failed: [104, '更新文件下载失败'],
}

/** Milliseconds before each further try of what failed; after the last one the player decides. */
const PAUSES = [1000, 3000, 10_000, 30_000]
const RESTART_TIME = 1000

/** Keeps the scripts and assets of phone builds up to date. */
export class HotUpdateTool {
  /** The version to update to: a folder on the update server. */
  static version = ''
  /** The oldest version that can still be updated in place. */
  static minversion = ''
  /** A check or a download is under way, or the restart after it. */
  static updating = false

  private static updater: Updater | undefined
  private static checked: (found: boolean, size: number) => void = () => {}
  private static progress: Progress = () => {}
  private static ended: (end: UpdateEnd) => void = () => {}

  /** Takes both from a map of "oldest|current" by channel; "local" serves channels without an entry. */
  static getVersion(versions: Record<string, string> | undefined, channel: string): void {
    const entry = versions && (Object.hasOwn(versions, channel) ? versions[channel] : versions.local)
    const [oldest = '', current = ''] = String(entry).split('|')
    if (isVersion(oldest) && isVersion(current)) {
      this.minversion = oldest
      this.version = current
    } else Global.stepLog += '-热更新版本号错误：'
  }

  /** The digits of a version as one number; NaN for an empty one. */
  static formatVersion(version: string): number {
    return Number.parseInt(version.replaceAll('.', ''), 10)
  }

  /** Looks for an update and answers whether there is one, with its bytes. While one is loaded, nobody gets an answer. */
  static checkUpdate(done: (found: boolean, size: number) => void, manifest = OWN_MANIFEST): void {
    const own = Global.isNative ? ownFile(manifest) : undefined
    if (!own) {
      done(false, 0)
      return
    }
    this.checked = done
    if (!this.updating) void this.initHotUpdate(own)
  }

  private static async initHotUpdate(own: string): Promise<void> {
    const { manifest } = places
    if (!this.changeManifestUrl(manifest)) this.changeManifestUrl(own, manifest)
    this.updating = true
    this.updater = new Updater(localManifest(manifest) ?? localManifest(own), {
      compare: (local, remote) => this.compare(local, remote),
      accepts: (bytes, file) => bytesToHex(md5(bytes)) === file.md5,
      trusts: address => address.startsWith('https://') || Global.isLocal,
      lanes: Global.isIOS ? 6 : 2,
    })
    const found = (await this.updater.check()) === 'found'
    this.updating = false
    this.checked(found, found ? this.updater.size : 0)
  }

  /** Points a manifest at the folder of the version to update to. */
  static changeManifestUrl(path: string, target = path): boolean {
    try {
      const manifest: { packageUrl: string } = JSON.parse(toText(native.files.read(path) ?? new Uint8Array()))
      const packageUrl = manifest.packageUrl.replace(/[^/]*\/$/, `${this.version}/`)
      const addresses = {
        packageUrl,
        remoteManifestUrl: `${packageUrl}project.manifest`,
        remoteVersionUrl: `${packageUrl}version.manifest`,
      }
      native.files.write(target, toBytes(JSON.stringify({ ...manifest, ...addresses })))
      return true
    } catch (cause) {
      flog.log('写入版本URL失败~~', cause)
      return false
    }
  }

  /** Below 0 for an update. A build that is too old for one is led to the store. */
  private static compare(local: string, remote: string): number {
    if (isOlder(local, this.minversion)) {
      flog.log('小于最小版本,需要强制更新')
      MsgMgr.emit('EXEFORCEUPDATE')
      return 0
    }
    return isOlder(local, remote) ? -1 : 0
  }

  /** Loads the update that was found, and starts the game anew with it. `ended` hears of an end without one. */
  static hotUpdate(progress: Progress, ended: (end: UpdateEnd) => void = () => {}): void {
    Global.platform?.event('game_update_start')
    this.progress = progress
    this.ended = ended
    void this.load(updater => updater.update(this.progress))
  }

  /** Loads again what failed. */
  static retry(): void {
    void this.load(updater => updater.retry(this.progress))
  }

  private static async load(begin: (updater: Updater) => Promise<Outcome>): Promise<void> {
    const { updater } = this
    if (this.updating) return
    this.updating = true
    let outcome = updater ? await begin(updater) : 'noLocal'
    for (const pause of PAUSES) {
      if (!updater || outcome !== 'failed') break
      await new Promise(done => setTimeout(done, pause))
      outcome = await updater.retry(this.progress)
    }
    if (outcome === 'finished') this.finish()
    else this.end(outcome)
  }

  private static end(end: UpdateEnd): void {
    const [code, msg] = ends[end]
    Global.platform?.event('game_update_finish', { result: 0, error_code: code, msg })
    this.updating = false
    if (end !== 'failed') this.updater = undefined
    this.ended(end)
  }

  private static finish(): void {
    Global.platform?.event('game_update_finish', { result: 1, error_code: 0, msg: '' })
    native.searchPaths = [places.files, ...native.initialPaths]
    platform.storage.set(SEARCH_PATHS, JSON.stringify(native.searchPaths))
    platform.audio.stopAll()
    setTimeout(() => {
      if (Global.sdkloged) {
        Global.platform?.loginout()
        setTimeout(() => platform.restart(), RESTART_TIME)
      } else platform.restart()
    }, RESTART_TIME)
  }

  /** Throws away what updates have brought, and starts the game anew as the app brought it along. */
  static removeHotUpdateDirectory(): void {
    native.files.clear(places.storage)
    platform.audio.stopAll()
    setTimeout(() => platform.restart(), RESTART_TIME)
  }
}

function localManifest(path: string) {
  try {
    const bytes = native.files.read(path)
    return bytes ? readManifest(bytes) : undefined
  } catch (cause) {
    log.error('the manifest on this phone could not be read', cause)
    return undefined
  }
}
