import { log, platform } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { type Popup, popups } from './loginpop/popups.ts'
import { PlotMgr } from './PlotMgr.ts'

/** How long a check may take, in milliseconds. */
const CHECK_TIMEOUT_MS = 30_000

/** The windows that come by themselves after the login, one after the other, once in a run of the client. */
export class LoginPopMgr {
  private static begun = false
  private static over = false
  private static shown = new Set<WindowId>()
  /** The window that is open, and what happens when it is hidden. */
  private static current: { window: WindowId; hidden: () => void } | undefined
  private static timer: ReturnType<typeof setTimeout> | undefined

  /** Begins as soon as no story is being told; further calls do nothing. */
  static init(): void {
    if (this.begun || PlotMgr.ploting) return
    this.begun = true
    MsgMgr.on('HIDE', this.hide, this)
    void this.run()
  }

  /** For tests and pictures: no window comes by itself, until `clearAll` says that all had their turn. */
  static skip(): void {
    this.begun = true
    this.over = false
  }

  /** All windows had their turn. */
  static isOverPop(): boolean {
    return this.over
  }

  /** Nothing more comes by itself: for the return to the login screen too. */
  static clearAll(): void {
    this.over = this.begun
    this.current = undefined
    clearTimeout(this.timer)
    MsgMgr.off('HIDE', this.hide, this)
  }

  private static async run(): Promise<void> {
    for (const popup of popups) {
      if (popup.without && this.shown.has(popup.without)) continue
      try {
        await this.showPopup(popup)
      } catch (error) {
        log.error(`${popup.window} does not open by itself`, error)
      }
      if (this.over) return
    }
    this.clearAll()
  }

  /** Ends when the window was seen and hidden, or does not come. */
  private static async showPopup({ window, check }: Popup): Promise<void> {
    const answer = check()
    const open = answer instanceof Promise ? await this.inTime(answer) : answer
    if (!open || this.over || !SceneModel.checkFunction(window, false) || !(await isThere(window)) || this.over) return
    const hidden = new Promise<void>(done => {
      this.current = { window, hidden: done }
    })
    open()
    if (!UIMgr.allModuleInstance[window]) return
    this.shown.add(window)
    await hidden
  }

  /** A server that does not answer must not keep the other windows away. */
  private static async inTime<T>(answer: Promise<T>): Promise<T | undefined> {
    const late = new Promise<undefined>(done => {
      this.timer = setTimeout(() => done(undefined), CHECK_TIMEOUT_MS)
    })
    try {
      return await Promise.race([answer, late])
    } finally {
      clearTimeout(this.timer)
    }
  }

  private static hide(id: string): void {
    if (id === this.current?.window) this.current.hidden()
  }

  /** The preview of the world boss may come today. */
  static get isActBossPop(): boolean {
    const { uId } = UserModel.instance
    const refused = platform.storage.get(`actBossPop${uId}`) === '1'
    return !refused || platform.storage.get(`actBossPopTime${uId}`) !== midnight()
  }
  static set isActBossPop(comes: boolean) {
    const { uId } = UserModel.instance
    platform.storage.set(`actBossPop${uId}`, comes ? '0' : '1')
    platform.storage.set(`actBossPopTime${uId}`, midnight())
  }
}

const midnight = () => String(SceneModel.getNextRefreshTime(0))

/** A window whose prefab can't be had is named in the log by who looks for it. */
function isThere(window: WindowId): Promise<boolean> {
  return new Promise(answer => {
    ResMgr.loadPrefab(
      window,
      () => answer(true),
      () => answer(false),
    )
  })
}
