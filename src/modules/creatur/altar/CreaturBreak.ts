/*
 * Compares the level cap and attributes before and after a breakthrough, and shows its price. It
 * sends no request itself: the button emits `CREATURBREAKHANDLE` and closes the window.
 */
import { costColor } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { CreaturModel } from '../CreaturModel.ts'

const COST_COLORS = { enough: '#7A7056', short: '#d95557' }

/** Shows what a breakthrough costs and brings; the level-up window makes it. */
export class CreaturBreak extends UIBase {
  override init(): void {
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnBreak', () => {
      MsgMgr.emit('CREATURBREAKHANDLE', true)
      this.hide()
    })
  }

  override start(): void {
    const user = UserModel.instance
    const level = user.creaturLv
    const step = DBMgr.data.CreaturOrderupDB[level]
    // A level without a breakthrough row leaves the window's contents untouched.
    if (!step) return
    // Finds the first step above the present level, which needs an ascending array. With steps at
    // 10 and 20, level 10 shows 10/10 and then 11/20; after the last step the general maximum
    // serves as the cap.
    const next = DBMgr.data.CreaturOrderupDB[DBMgr.creaturOrderupLvArr.find(id => id > level) ?? 0]
    this.need('cap/now', Label).text = `${level}/${level}`
    this.need('cap/after', Label).text = `${level + 1}/${next?.id ?? CreaturModel.maxCreaturLv}`

    const [item = 0, count = 0] = step.orderUpItem[0] ?? []
    ItemView.in(this.need('item')).id = item
    this.need('price/curLbl', Label).text = user.getItemNum(item)
    this.need('price/curLbl').color = costColor(item, count, COST_COLORS)
    this.need('price/targetLbl', Label).text = `/${count}`

    for (const [index, row] of this.need('attributes').children.entries()) {
      // The present and next attributes are paired by position, so both rows must list them in the
      // same order.
      const [key, value = ''] = step.orderUpAttribute[index] ?? []
      row.active = key !== undefined
      if (key) row.need('nameLbl', Label).text = DBMgr.getLang(2372 /* 全体灵兽… */, DBMgr.getLang(key))
      row.need('now', Label).text = value
      row.need('after', Label).text = next?.orderUpAttribute[index]?.[1] ?? ''
      row.need('arrow').active = !!next
    }
  }
}
