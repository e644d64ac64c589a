/*
 * Shows the treasure collection in a scroll list and, in a side panel, the shared level with its
 * attributes and the cost of the next one. Both halves read the player's state afresh from
 * `UserModel` whenever they are drawn. The star bonus is worked out with the list and then used by
 * the panel, so the list half has to be drawn first. A tap on either raise button checks the
 * materials, sends one request and redraws only the panel.
 */
import { showCosts } from '#common/costs.ts'
import { HuoBi } from '#common/HuoBi.ts'
import { Label, RichText } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { AttrMap } from '#managers/att/sums.ts'
import { raiseByStars } from '#managers/att/treasures.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { int } from '#utils/num.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { ActiveGuBaoModel } from './ActiveGuBaoModel.ts'
import { requestLevel } from './requests.ts'

type Level = Row<'ActiveGubaoLvUpDB'>

const COST_COLORS = { enough: '#ffffff', short: '#CC2C2C' }

/** The collection of active treasures, and the level that they share. */
export class ActiveGuBao extends UIBase {
  private readonly huobiIds = [ItemEnums.SHENQI_CORE, ItemEnums.SHENQI_DEW, ItemEnums.COIN]
  private readonly activeGuBaoTbs = DBMgr.activeGuBaoArr
  private readonly panel = this.need('panel')
  /**
   * Set by `updateView` and read by `updateRightPanelView`. After a level is raised only the panel
   * is redrawn, with the map from the last full drawing.
   */
  private starAddMap: AttrMap = {}

  /**
   * Undefined where the table has no row for the player's level; the panel then shows level 0.
   */
  private get curActiveGuBaoLvUpTb(): Level | undefined {
    return DBMgr.data.ActiveGubaoLvUpDB[UserModel.instance.activeGubaoLv]
  }

  /**
   * Undefined past the last row. The panel takes that as the sign that the level is full.
   */
  private get nextActiveGuBaoLvUpTb(): Level | undefined {
    return DBMgr.data.ActiveGubaoLvUpDB[UserModel.instance.activeGubaoLv + 1]
  }

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
    // Both buttons send the same request. Which of them is visible depends on `orderUp` of the
    // next level.
    for (const name of ['btnUpgrade', 'btnBreak']) this.tapRequest(this.panel.need(name), this.raiseLevel)
    this.hear('ACTIVEGUBAOFINISH', this.showAll)
    // Stars change the bonus that goes into the panel's values, so both halves are drawn again.
    this.hear('ACTIVEGUBAOSTARUPFINISH', this.showAll)
    // the player may have got materials or fragments in a window above this one
    this.hear('HIDE', () => this.isShow && this.showAll())
    placeTitle(this.need('title'))
    for (const name of ['huobi', 'panel']) this.need(name).x += edgeShift()
  }

  override show(): void {
    super.show()
    this.showAll()
  }

  override flushData(): void {
    this.showAll()
  }

  private showAll(): void {
    this.updateView()
    this.updateRightPanelView()
  }

  private updateView(): void {
    this.starAddMap = AttMgr.getActiveGuBaoStarAttr()
    this.panel.need('starLbl', Label).text =
      `${ActiveGuBaoModel.getActiveGuBaoStarNum()}${DBMgr.getLang(2370 /* 星 */)}`
    fillRows(this.panel.need('addGroup'), Object.entries(this.starAddMap), (line, [key, bonus]) => {
      // A bonus of 1250 is 12.5 percent and is shown as 12%, since fractions are cut off here.
      const percent = Math.floor(ActiveGuBaoModel.attrsToPercent(bonus ?? 0))
      line.need('', RichText).text = DBMgr.getLang(1852 /* … … */, DBMgr.getLang(key), `${percent}%`)
    })
    this.need('scrollView', UIScrollView).setDataList(this.activeGuBaoTbs)
  }

  private updateRightPanelView(): void {
    const { panel, curActiveGuBaoLvUpTb: current, nextActiveGuBaoLvUpTb: next } = this
    this.need('huobi', HuoBi).updateView(this.huobiIds)
    panel.need('lvLbl', Label).text = DBMgr.getLang(2369 /* …级 */, current?.id ?? 0)
    // The lines come from level 1, so the attributes are listed even before the first level is
    // reached. Values are matched by position `n`, so each level has to list its attributes in the
    // same order.
    fillRows(panel.need('attrGroup'), DBMgr.data.ActiveGubaoLvUpDB[1]?.Attribute ?? [], (line, [key], n) => {
      const name = DBMgr.getLang(key)
      const value = int(current?.Attribute[n]?.[1])
      const shown = raiseByStars(key, value, this.starAddMap)
      // The star bonus is applied to the difference between the levels: with 100 now and 130 next,
      // 30 is what gets raised.
      const gain = raiseByStars(key, int(next?.Attribute[n]?.[1]) - value, this.starAddMap)
      line.need('', RichText).text = next
        ? DBMgr.getLang(1852 /* … … */, `${name}+${shown}`, `（+${gain}）`)
        : `${name} +${shown} `
    })
    panel.need('full').active = !next
    panel.need('cost').active = next !== undefined
    // Without a next level `orderUp` is undefined, which is not 0, so this button and the one for
    // a breakthrough are both hidden.
    panel.need('btnUpgrade').active = next?.orderUp === 0
    panel.need('btnBreak').active = Boolean(next?.orderUp)
    if (!next) return
    showCosts(panel.need('cost/slots'), next.consumeItemsID, COST_COLORS)
    panel.need('btnUpgrade/red').active = ActiveGuBaoModel.isCanUpActiveGuBao()
    panel.need('btnBreak/red').active = ActiveGuBaoModel.isCanBreakActiveGuBao()
    RedMgr.updateRed(RedMgr.ACTIVEGUBAO)
  }

  private raiseLevel(): void {
    const next = this.nextActiveGuBaoLvUpTb
    // At the last level, or where materials are short, no request is sent.
    if (next && TipMgr.checkItems(next.consumeItemsID)) requestLevel(this.whileOpen(this.updateRightPanelView))
  }
}
