import { Label, Node, stage, Z_MAX } from '#engine'
import type { Num } from '#types'
import { UIEnums } from '../enums/UIEnums.ts'
import { UIMgr } from '../koru/manager/UIMgr.ts'
import { DBMgr } from './DBMgr.ts'

declare module '#types' {
  interface Events {
    /** Question of the alert; `cb` hears true for OK and false for everything else. */
    TIPALERT: [{ str: string; cb?: (ok: boolean) => void }]
  }
}

const TOAST_TIME = 1600

/** Toasts and dialogs. */
export class TipMgr {
  /** A toast over everything else; an empty text shows nothing. */
  static showTip(text?: string): void {
    if (!text) return
    const toast = new Node('SimpleTip')
    toast.y = 200
    toast.z = Z_MAX
    toast.use(Label, { text })
    stage.canvas.add(toast)
    setTimeout(() => toast.destroy(), TOAST_TIME)
  }

  static langTip(id: Num, ...values: Num[]): void {
    TipMgr.showTip(DBMgr.getLang(id, ...values))
  }

  static alert(str: string, cb?: (ok: boolean) => void): void {
    UIMgr.dispatch(UIEnums.ALERT, 'TIPALERT', { str, cb })
  }
}
