import { Global } from '#src/Global.ts'

interface UpdateManager {
  onCheckForUpdate(checked: (result: { hasUpdate: boolean }) => void): void
  onUpdateReady(ready: () => void): void
  onUpdateFailed(failed: () => void): void
  applyUpdate(): void
}

/** What the mini game's host offers, as far as the client uses it. */
export interface MiniGame {
  setKeepScreenOn(options: { keepScreenOn: boolean }): void
  showShareMenu(): void
  onShareAppMessage(share: () => { title: string }): void
  onMemoryWarning(warn: () => void): void
  triggerGC(): void
  /** Old hosts have none. */
  getUpdateManager?(): UpdateManager
  showModal(message: { title: string; content: string }): void
  login(options: { success(result: { errMsg: string; code: string }): void }): void
}

let host: MiniGame | undefined

/** The first thing that a mini game does: gives its host. */
export function launchMiniGame(around: MiniGame): void {
  host = around
  Global.isWeChat = true
}

export function miniGame(): MiniGame {
  if (!host) throw new Error('this is no mini game')
  return host
}
