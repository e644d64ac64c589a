/*
 * Runs the window in which a treasure gains a star. Its opening event picks the treasure and the
 * tab; StarUp then holds the treasure, its record, the price and the chosen fragments, and the
 * refresh methods draw from that state. A tap on the yellow button checks, locks the window and
 * sends the request, and the reply redraws everything and plays the effect. StarUp.begin has to
 * run before the first refresh, which reads the treasure and the record.
 */
import { RichText } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TimedLock } from '#koru/ui/TimedLock.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { GubaoModel } from './GubaoModel.ts'
import { playGrowthEffect, showGrowthButton, showRises, showStarStep, showTabs } from './growthParts.ts'
import { CultivationTab } from './messages.ts'
import { showEmblem, showOptional } from './parts.ts'
import { Purses } from './prices.ts'
import { StarUp } from './StarUp.ts'
import { skillAt, skillWithRise } from './skills.ts'

/** Raises the star of an ancient treasure. Both of its tabs show the same panel. */
export class GubaoCultivate extends UIBase {
  private readonly panel = this.need('upStar')
  private readonly purses = new Purses(this.need('huobi'))
  private readonly _mask = new TimedLock(this.node, this.need('mask'))
  private readonly starUp = new StarUp(this.panel.need('price'))
  private _page: CultivationTab = CultivationTab.REFINING

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('GUBAOCULTIVATE', this.open)
  }

  private open({ id, page }: Events['GUBAOCULTIVATE'][0]): boolean {
    const treasure = DBMgr.row('GubaoDB', id)
    // Refuses to open for an id that isn't in the table or a treasure that the player doesn't own,
    // since the view needs a record to draw.
    if (!treasure || !UserModel.instance.gubaoMap[id]) return false
    this._page = page
    this.starUp.begin(treasure)
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest(this.panel.need('pulic_btn_yellow'), this.onLianhua)
    for (const tab of Object.values(CultivationTab)) {
      this.tap(`btns/btn${tab}`, () => {
        this._page = tab
        this.refreshView()
      })
    }
    // The chooser answers through this event. Its choice replaces the earlier one, and just the
    // price is drawn again because nothing else depends on it.
    this.hear('GUBAODEBRISCHOOSEFINISH', chosen => {
      this.starUp.chosen = chosen
      this.refreshLianhuaAddGubaoFragment()
    })
    // what is missing can be bought without leaving the window
    this.hear('COMMONITEMCHANGE', this.refreshView)
    this.refreshView()
    return true
  }

  override flushData(): void {
    // While a request is out, the redraw is left to its reply, so the new star doesn't appear
    // before the effect.
    if (!this._mask.isHeld) this.refreshView()
  }

  private refreshView(): void {
    showEmblem(this.need('emblem'), this.starUp.treasure, this.starUp.record.starLv, SceneModel.qualityColor)
    showTabs(this.need('btns'), this._page)
    this.need('btns/btn2/red').active = RedMgr.gubaoLianhuaRed(this.starUp.treasure.id)
    this.purses.show([undefined, ItemEnums.YUJING])
    this.refreshLianhua()
    this.refreshSkill()
  }

  private refreshLianhua(): void {
    // No price means that there is no next star: the heading goes, and the text about the highest
    // star takes over.
    const goesOn = this.starUp.price !== undefined
    showStarStep(this.panel, this.starUp.record.starLv, goesOn)
    this.panel.need('heading').active = goesOn
    showGrowthButton(this.panel.need('pulic_btn_yellow'), goesOn)
    showOptional(this.panel.need('maxTip'), goesOn ? undefined : DBMgr.getLang(1655 /* 已达最高星级 */))
    this.refreshLianhuaAddGubaoFragment()
    this.refreshGubaoAttr()
  }

  private refreshLianhuaAddGubaoFragment(): void {
    this.starUp.showPrice()
  }

  private refreshGubaoAttr(): void {
    const { id, lv, starLv } = this.starUp.record
    const goesOn = this._page === CultivationTab.INFUSION ? lv < DBMgr.getGubaoMaxLv(id) : this.starUp.price
    // Without a next step, showRises gets no second map. The map caps the star at the treasure's
    // highest, so one star too many adds nothing.
    const next = goesOn ? GubaoModel.getGubaoAttributeMap(id, lv, starLv + 1) : undefined
    showRises(this.need('attContent'), GubaoModel.getGubaoAttributeMap(id, lv, starLv), next)
  }

  private refreshSkill(): void {
    const { starLv } = this.starUp.record
    const showsRise = this._page === CultivationTab.REFINING && this.starUp.price
    const text = showsRise
      ? skillWithRise(this.starUp.treasure, starLv)
      : skillAt(this.starUp.treasure, starLv).description
    this.need('skill/des', RichText).text = text
  }

  private onLianhua(): void {
    if (!this.starUp.check()) return
    this._mask.hold(TimedLock.REPLY_MS)
    this.starUp.send(() => {
      // Needs no node of this window, so it comes before the validity check and runs even if the
      // player has closed the window meanwhile.
      AttMgr.updateFight()
      if (!this.valid) return
      this._mask.release()
      this.refreshView()
      playGrowthEffect(this.need('emblem/quality'), 'lianhua1')
    })
  }
}
