import { Global } from '../../Global.ts'

/** A version becomes part of addresses and folders on the phone. */
const VERSION = /^\d+(\.\d+)*$/

/** Keeps the scripts and assets of phone builds up to date. */
export class HotUpdateTool {
  /** The version to update to. */
  static version = ''
  /** The oldest version that can still be updated in place. */
  static minversion = ''

  /** Takes both from a map of "oldest|current" by channel; "local" serves channels without an entry. */
  static getVersion(versions: Record<string, string>, channel: string): void {
    const entry = Object.hasOwn(versions, channel) ? versions[channel] : versions.local
    const [oldest, current] = String(entry).split('|')
    if (oldest && current && VERSION.test(oldest) && VERSION.test(current)) {
      this.minversion = oldest
      this.version = current
    } else Global.stepLog += '-热更新版本号错误：'
  }

  /** Looks for an update and answers whether there is one, with its bytes. Without an updater there is none. */
  static checkUpdate(done: (found: boolean, size: number) => void): void {
    done(false, 0)
  }
}
