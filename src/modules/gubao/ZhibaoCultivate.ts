/*
 * Presents one supreme treasure either as a preview at its highest level and star, or as it
 * stands, with a tab for raising its level and one for raising its star. StarUp holds the
 * treasure, the chosen fragments and the star price, and both tabs read the current record through
 * it. A growth request holds the mask, plays its effect on reply, and redraws when the effect is
 * over. The combat power is reported once for each growth, at the end of the effect or earlier if
 * the window closes.
 */
import { Label, type Node, RichText, ScrollView, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TimedLock } from '#koru/ui/TimedLock.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { checkCultivation, checkLevelUp } from './checks.ts'
import { GubaoModel } from './GubaoModel.ts'
import { playGrowthEffect, showGrowthButton, showRises, showStarStep, showStep, showTabs } from './growthParts.ts'
import { fragmentsNeeded } from './holdings.ts'
import { CultivationTab, SupremeTab } from './messages.ts'
import { showFragmentBar, showName, showOptional, showQualityGlow, showStarSlots } from './parts.ts'
import { Purses, refreshConsumeItem } from './prices.ts'
import { raiseLevel } from './requests.ts'
import { levelPrice } from './rules.ts'
import { StarUp } from './StarUp.ts'

/** How long the mask waits for a reply, and how many seconds the effect then takes. */
const INFUSION = { timeoutMs: 2000, seconds: 1 }
/**
 * The line lights up at 1.2 seconds, before the redraw at 1.4 seconds.
 */
const REFINING = { timeoutMs: 3000, seconds: 1.4, lineLightsAt: 1.2 }
const LINE_LIGHT_X = 110
const REACHED_COLOR = '#464348'
const UNREACHED_COLOR = '#9a989c'
/** The preview has no price below its skill. */
const PREVIEW_SKILL_HEIGHT = 290

/** A supreme treasure: its preview, or its infusion and its refining in two tabs. */
export class ZhibaoCultivate extends UIBase {
  private readonly infusion = this.need('lvContent')
  private readonly refining = this.need('upStar')
  private readonly skills = this.need('scrollView', ScrollView)
  private readonly purses = new Purses(this.need('huobi'))
  private readonly starUp = new StarUp(this.refining.need('price'))
  private readonly _mask = new TimedLock(this.node, this.need('mask'))
  /**
   * Decides which panel is drawn, which step the attributes preview, and whether data refreshes
   * apply.
   */
  private _tag: SupremeTab = SupremeTab.PREVIEW
  /** The treasure has grown, and the combat power is computed anew once the effect is over. */
  private hasGrown = false

  /**
   * Held as a field so that the imported function is called with this window as its this.
   */
  private readonly refreshConsumeItem = refreshConsumeItem

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('ZHIBAOCULTIVATE', this.initView)
    this.hear('GUBAODEBRISCHOOSEFINISH', chosen => {
      // Replaces the whole earlier choice; only the price row depends on it, so the rest is not
      // redrawn.
      this.starUp.chosen = chosen
      this.starUp.showPrice()
    })
    for (const tab of Object.values(CultivationTab)) this.tap(`btns/btn${tab}`, () => this.chooseTab(tab))
    this.tapRequest('lvContent/pulic_btn_yellow', this.infuse)
    this.tapRequest('upStar/pulic_btn_yellow', this.refine)
    this.tap('TypeInfo/pulic_btn_zi', () => TipMgr.getItem(DBMgr.idToItemId(this.starUp.treasure.id) ?? 0))
  }

  override hide(): void {
    // Closing during the effect would otherwise leave the new combat power uncomputed until the
    // scheduled step, if that still comes.
    this.reportGrowth()
    super.hide()
  }

  private initView({ id, tag }: Events['ZHIBAOCULTIVATE'][0]): boolean {
    const treasure = DBMgr.row('GubaoDB', id)
    if (!treasure) return false
    // Has to come before any drawing, because StarUp throws when asked for a treasure that was not
    // given. It also clears the choice made for an earlier one.
    this.starUp.begin(treasure)
    this._tag = tag
    const isPreview = tag === SupremeTab.PREVIEW
    this.need('huobi').active = this.need('btns').active = this.need('left/fragment').active = !isPreview
    this.need('TypeInfo').active = isPreview
    this.need('lab_name', Label).text = treasure.name
    if (isPreview) this.showPreview()
    else {
      this.refreshCultivateView()
      // The skill lines have just been filled; the scroll waits a moment before it aims at one of
      // them.
      this.scheduleOnce(() => this.scrollToStar(), 0.1)
    }
    return true
  }

  private showPreview(): void {
    const { id } = this.starUp.treasure
    const [level, star] = [DBMgr.getGubaoMaxLv(id), DBMgr.gubaoMaxStarLv(id)]
    this.need('TypeInfo/lab_score', Label).text = `${GubaoModel.getGubaoScore(id, level, star)}`
    // Half of the extra height goes into each shift: a height of 200 gives 90 more, so the view
    // moves down by 45 and its content up by 45.
    const taller = PREVIEW_SKILL_HEIGHT - this.skills.node.height
    this.skills.node.y -= taller / 2
    this.skills.content.y += taller / 2
    this.skills.node.height = this.skills.need('view').height = PREVIEW_SKILL_HEIGHT
    this.refreshBaseView(level, star)
    this.refreshImg(star, level)
  }

  private chooseTab(tab: CultivationTab): void {
    if (tab === this._tag) return
    this._tag = tab
    // Fragments picked for refining do not survive a change of tab.
    this.starUp.chosen = {}
    this.refreshCultivateView()
  }

  override flushData(): void {
    // While the mask is held, a redraw would show the new state in the middle of the effect;
    // showGrowthAfter redraws at its end. The preview does not depend on the player's record.
    if (this._tag !== SupremeTab.PREVIEW && !this._mask.isHeld) this.refreshCultivateView()
  }

  private refreshCultivateView(): void {
    const { id, lv, starLv } = this.starUp.record
    this.infusion.active = this._tag === SupremeTab.INFUSION
    this.refining.active = !this.infusion.active
    showTabs(this.need('btns'), this._tag)
    this.need('btns/btn2/red').active = RedMgr.gubaoLianhuaRed(id)
    if (this.infusion.active) this.showInfusion()
    else this.showRefining()
    this.refreshBaseView(lv, starLv)
    this.refreshImg(starLv, lv)
  }

  private showInfusion(): void {
    const panel = this.infusion
    const { id, lv } = this.starUp.record
    const goesOn = lv < DBMgr.getGubaoMaxLv(id)
    panel.need('lab_lv1', Label).text = `+${lv}`
    panel.need('lab_lv2', Label).text = `+${lv + 1}`
    showStep(panel.need('lab_lv1'), panel.need('arrow'), panel.need('lab_lv2'), goesOn)
    const price = goesOn ? levelPrice(lv) : []
    for (const [index, slot] of panel.need('price').children.entries()) {
      // Slots beyond the price, and all of them at the last level, get undefined for both item and
      // count.
      this.refreshConsumeItem(slot, price[index]?.[0], price[index]?.[1])
    }
    // At the last level the price of the step before it is used, so the purses still name the
    // items that infusion took.
    this.purses.show(levelPrice(goesOn ? lv : lv - 1).map(([item]) => item))
    showGrowthButton(panel.need('pulic_btn_yellow'), goesOn)
    showOptional(this.need('full'), goesOn ? undefined : DBMgr.getLang(1191 /* （已满级） */))
  }

  private showRefining(): void {
    const { id, starLv } = this.starUp.record
    const goesOn = this.starUp.price !== undefined
    showStarStep(this.refining, starLv, goesOn)
    this.starUp.showPrice()
    this.purses.show([undefined, ItemEnums.YUJING])
    showGrowthButton(this.refining.need('pulic_btn_yellow'), goesOn)
    this.refining.need('pulic_btn_yellow/red').active = RedMgr.gubaoLianhuaRed(id)
    showOptional(this.need('full'), goesOn ? undefined : DBMgr.getLang(1655 /* 已达最高星级 */))
  }

  private refreshBaseView(level: number, star: number): void {
    const { id, skill } = this.starUp.treasure
    const lastStar = DBMgr.gubaoMaxStarLv(id)
    const attributesAt = (lv: number, starLv: number) => GubaoModel.getGubaoAttributeMap(id, lv, starLv)
    const nextLevel = this._tag === SupremeTab.INFUSION && level < DBMgr.getGubaoMaxLv(id)
    const nextStar = this._tag === SupremeTab.REFINING && star < lastStar
    // At most one of the two flags is true, as each needs its own tab. Infusion at level 5 and
    // star 2 compares with level 6 and star 2, refining with level 5 and star 3. The preview and a
    // finished treasure have no next step.
    const next = nextLevel || nextStar ? attributesAt(level + Number(nextLevel), star + Number(nextStar)) : undefined
    showRises(this.need('attContent'), attributesAt(level, star), next)

    // The skill rows of a treasure have consecutive ids, one for each star, starting at its skill.
    const rows = Array.from({ length: lastStar }, (_, index) => GubaoModel.getZhibaoSkill(skill + index))
    fillRows(this.skills.content, rows, (line, row, index) => {
      // The first line gives the full description, the later ones the first entry of skillDes2; a
      // missing row leaves its line empty.
      line.need('', RichText).text = (index ? row?.skillDes2[0] : row?.skillDes) ?? ''
      line.color = index < star ? REACHED_COLOR : UNREACHED_COLOR
    })
  }

  private refreshImg(star: number, level: number): void {
    const { treasure } = this.starUp
    const left = this.need('left')
    const name = level > 0 ? `${treasure.name}    +${level}` : treasure.name
    left.need('img', Sprite).src = `icon/${treasure.img}`
    showQualityGlow(left.need('uiEft_gubao_pinzhi'), treasure.quality)
    showName(left.need('name'), { ...treasure, name }, SceneModel.qualityColorHeidi)
    showStarSlots(left.need('stars'), star, DBMgr.gubaoMaxStarLv(treasure.id))
    showFragmentBar(left.need('fragment'), UserModel.instance.getItemNum(treasure.debrisId), fragmentsNeeded(treasure))
  }

  /** The skill line of the treasure's star. */
  private get starLine(): Node | undefined {
    return this.skills.content.children[this.starUp.record.starLv - 1]
  }

  private scrollToStar(): void {
    if (this.starLine) this.skills.scrollTo(this.starLine, 0.2)
  }

  private infuse(): void {
    const { record } = this.starUp
    if (!checkCultivation() || !checkLevelUp(record)) return
    // Held before the request goes out, so that the mask is in place while the reply is pending.
    this._mask.hold(INFUSION.timeoutMs)
    raiseLevel(record.id, () => {
      // The effect needs the open window, but the growth is recorded in either case.
      if (this.valid) playGrowthEffect(this.need('effect'), 'zhuling4')
      this.showGrowthAfter(INFUSION.seconds)
    })
  }

  private refine(): void {
    const { price } = this.starUp
    if (!price || !this.starUp.check()) return
    // Worked out from the price read before the request; afterwards the record may be at the next
    // star, with a different price.
    const fillsAllSlots = price.items.length > 0 && price.own[1] > 0 && price.extra !== undefined
    this._mask.hold(REFINING.timeoutMs)
    this.starUp.send(() => {
      if (this.valid) this.playRefining(fillsAllSlots)
      this.showGrowthAfter(REFINING.seconds)
    })
  }

  private playRefining(fillsAllSlots: boolean): void {
    playGrowthEffect(this.need('effect'), fillsAllSlots ? 'zhuling6' : 'zhuling5').x = fillsAllSlots ? 0 : 9
    this.scrollToStar()
    this.scheduleOnce(() => {
      // Looked up when the delay is over, so the light falls on the line of the star that the
      // record has by then.
      const line = this.starLine
      if (line) playGrowthEffect(line, 'zhuling3').place(LINE_LIGHT_X, -line.height / 2)
    }, REFINING.lineLightsAt)
  }

  private showGrowthAfter(seconds: number): void {
    this.hasGrown = true
    if (!this.valid) {
      // A window that closed before the reply had no growth to report when it was hidden, so it is
      // reported here at once.
      this.reportGrowth()
      return
    }
    // until the redraw, the panel shows a price that is paid already
    this._mask.hold()
    this.scheduleOnce(() => {
      this.reportGrowth()
      // The mask goes first and the redraw follows directly, which also makes up for data
      // refreshes skipped in the meantime.
      this._mask.release()
      this.refreshCultivateView()
      if (this.refining.active) this.scrollToStar()
    }, seconds)
  }

  private reportGrowth(): void {
    if (this.hasGrown) AttMgr.updateFight()
    // Clearing the flag lets hide and the scheduled step both call this while the power is
    // computed once.
    this.hasGrown = false
  }
}
