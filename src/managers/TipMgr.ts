import { Label, Node, stage, Z_MAX } from '#engine'
import type { Num } from '#types'
import { UIEnums } from '../enums/UIEnums.ts'
import { UIMgr } from '../koru/manager/UIMgr.ts'
import type { WindowId } from '../koru/ui/window.ts'
import { SceneModel } from '../model/SceneModel.ts'
import { UserModel } from '../model/UserModel.ts'
import { DBMgr } from './DBMgr.ts'
import { checkGold, checkItem, checkItems, getItem, itemWay } from './tip/items.ts'

const TOAST_TIME = 1600

/** The growth windows by their page. */
const growth: Partial<Record<number, WindowId>> = { 4: UIEnums.YIBAO, 6: UIEnums.HEROPILL }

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

  /** Opens a growth window for the player's first hero. */
  static showHeroCultivate(page: number): void {
    const window = growth[page]
    const [hero] = Object.keys(UserModel.instance.heroMap)
    if (!window || !hero) return
    SceneModel.panelheroid = Number(hero)
    UIMgr.show(window)
  }

  static checkItem = checkItem
  static checkGold = checkGold
  static checkItems = checkItems
  static getItem = getItem
  static itemWay = itemWay
}
