/*
 * Pages through the treasures one at a time and shows stars, bonus, skill lines and the price of
 * the next star. `curIdx` picks the treasure, and the getters derive its row, record, star and
 * cost from it on each read, so nothing of the player's state is kept but the star last drawn.
 * Turning a page sets the index first and then redraws everything. A pick in the strip of stars
 * only moves the selection and scrolls the skill lines.
 */
import { costColor } from '#common/costs.ts'
import { Label, RichText, ScrollView, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ActiveGubaoRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { GubaoModel } from '#modules/gubao/GubaoModel.ts'
import { showQualityGlow } from '#modules/gubao/parts.ts'
import { showLargeStars } from '#modules/hero/heroLooks.ts'
import { fillRows } from '#utils/fillRows.ts'
import { int } from '#utils/num.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { heroStar2 } from '#utils/stars.ts'
import { ActiveGuBaoModel, starUpCost } from './ActiveGuBaoModel.ts'
import { requestStar } from './requests.ts'
import { StarStrip } from './StarStrip.ts'
import { playStarEffect, stopStarEffect } from './starEffect.ts'
import { showActiveTags } from './tags.ts'

declare module '#types' {
  interface Events {
    /** `idx` is the row's place in `DBMgr.activeGuBaoArr`. */
    ACTIVEGUBAOSTARUP: [treasure: { activeGubaoTb: Row<'ActiveGubaoDB'>; idx: number }]
  }
}

const LARGE_STARS = 2
const COST_COLORS = { enough: '#409a43', short: '#d95557' }
const SKILL_COLORS = { reached: '#71684e', ahead: '#bfb9a7' }
/** The skill lines begin at `top`, and have more room where no star is offered below them. */
export const SKILL_AREA = { top: 92, owned: 216, lacking: 310 }
const SCROLL = { delay: 0.1, seconds: 0.2 }

/** One active treasure with all of its stars. The player pages through them here, and raises those that he has. */
export class ActiveGuBaoStarUp extends UIBase {
  private readonly activeGuBaoTbs = DBMgr.activeGuBaoArr
  private readonly left = this.need('left')
  private readonly right = this.need('right')
  private readonly starGroup = this.right.need('upStarGroup')
  private readonly skills = this.right.need('scrollView', ScrollView)
  private readonly strip = this.need('bottomScrv', StarStrip)
  private curIdx = 0
  /**
   * Place of the selected star, counted from 0: star 3 is at 2. It is also the place of that
   * star's skill line.
   */
  private curSelectIdx = 0
  /**
   * The star at the last full drawing, by which `flushData` tells whether more than the cost has
   * to be redrawn.
   */
  private shownStar = 0

  private get curActiveGubaoTb(): Row<'ActiveGubaoDB'> {
    // There is a row because `turnTo` refuses any place without one before it changes `curIdx`.
    return this.activeGuBaoTbs[this.curIdx]!
  }

  private get curRspdData(): ActiveGubaoRecord | undefined {
    return UserModel.instance.activeGubaoMap[this.curActiveGubaoTb.id]
  }

  /** One that the player lacks is shown at its best. */
  private get star(): number {
    return this.curRspdData?.star ?? ActiveGuBaoModel.maxActiveGuBaoStarLv
  }

  private get curActiveGubaoStarUpTb(): Row<'ActiveGubaoStarUpDB'> | undefined {
    return DBMgr.data.ActiveGubaoStarUpDB[this.star]
  }

  private get nextActiveGuBaoStarUpTb(): Row<'ActiveGubaoStarUpDB'> | undefined {
    return DBMgr.data.ActiveGubaoStarUpDB[this.star + 1]
  }

  /**
   * Undefined in two cases, for a treasure the player lacks and for one at its last star;
   * `updateView` tells them apart by the record.
   */
  private get cost(): Pair[] | undefined {
    return this.curRspdData && starUpCost(this.curRspdData)
  }

  override init(): void {
    this.popup = Entrance.ZOOM
    // Only `idx` is used; the row that comes with the event is looked up again from the list.
    this.openOn('ACTIVEGUBAOSTARUP', ({ idx }) => this.turnTo(idx))
    this.tap('title/btn_common_back', this.hide)
    this.tap('left/btnLeft', () => this.turnTo(this.curIdx - 1))
    this.tap('left/btnRight', () => this.turnTo(this.curIdx + 1))
    this.tap('right/wayGroup/btnWay', () => TipMgr.getItem(DBMgr.idToItemId(this.curActiveGubaoTb.id) ?? 0))
    this.tap(this.starGroup.need('cost'), () => TipMgr.itemWay(this.curActiveGubaoTb.debrisId))
    this.tapRequest(this.starGroup.need('btnLianhua'), this.raiseStar)
    // the player may have got fragments in a window above this one
    this.hear('HIDE', () => this.isShow && this.showCost())
    // The strip reports a pick and `pickStar` answers with `strip.select`, so the selection is
    // decided here.
    this.strip.onPick = index => this.pickStar(index)
    placeTitle(this.need('title'))
    for (const name of ['right', 'pulic_btn_close']) this.need(name).x += edgeShift()
  }

  /** Answers whether there is a treasure at this place. */
  private turnTo(index: number): boolean {
    // A step before the first or past the last treasure ends here, and the page shown stays as it
    // is.
    if (!this.activeGuBaoTbs[index]) return false
    this.curIdx = index
    // An effect still running belongs to the treasure that is being left.
    stopStarEffect(this.node)
    this.updateView()
    return true
  }

  override flushData(): void {
    // With the same star the selected line and the scroll position are kept; a full drawing would
    // set both back to the current star.
    if (this.star === this.shownStar) this.showCost()
    else this.updateView()
  }

  private updateView(): void {
    const { left, right, star, cost, curActiveGubaoTb: row } = this
    const isOwned = this.curRspdData !== undefined
    this.shownStar = star
    // Each full drawing moves the selection to the current star, so the skill list scrolls there
    // too.
    this.curSelectIdx = star - 1
    left.need('img', Sprite).src = `icon/${row.img}`
    left.need('nameLbl', Label).text = right.need('nameLbl2', Label).text = row.name
    left.need('btnLeft').active = this.curIdx > 0
    left.need('btnRight').active = this.curIdx < this.activeGuBaoTbs.length - 1
    heroStar2(left.need('stars'), star, LARGE_STARS)
    showQualityGlow(left.need('qualityEffect'), row.quality)
    showActiveTags(left.need('flags'), row)

    right.need('line').active = isOwned
    right.need('wayGroup').active = !isOwned
    right.need('wayGroup/scoreLbl', Label).text = this.curActiveGubaoStarUpTb?.starScore ?? 0
    // The record is checked as well, because a missing cost alone could also mean that the player
    // lacks the treasure.
    right.need('full').active = isOwned && !cost
    this.starGroup.active = cost !== undefined
    showLargeStars(this.starGroup.need('stars1'), star)
    // At the last star this counts one too many, but there is no cost then and the group is
    // hidden.
    showLargeStars(this.starGroup.need('stars2'), star + 1)
    this.showCost()
    this.showBonus()
    this.showSkills(isOwned ? SKILL_AREA.owned : SKILL_AREA.lacking)
    this.strip.showStars(row.icon, star)
  }

  private showCost(): void {
    // Takes apart the single pair of fragment and count. Without a cost both are undefined, and
    // the method ends before it touches the slot.
    const [[fragment, count] = []] = this.cost ?? []
    const item = fragment === undefined ? undefined : DBMgr.row('itemsDB', fragment)
    if (!item) return
    const slot = this.starGroup.need('cost')
    slot.need('quality', Sprite).src = `ui/public#quality0${item.quality}`
    slot.need('icon', Sprite).src = `icon/${item.icon}`
    slot.need('valueLbl', Label).text = DBMgr.formatNum(int(count))
    slot.need('valueLbl').color = costColor(item.id, int(count), COST_COLORS)
    this.starGroup.need('btnLianhua/red').active = ActiveGuBaoModel.isCanLianHuaActiveGuBao(this.curActiveGubaoTb.id)
  }

  private showBonus(): void {
    const next = this.nextActiveGuBaoStarUpTb
    // The next star's value is found by position `n`, so both rows have to list their attributes
    // in the same order.
    fillRows(this.right.need('attrContent'), this.curActiveGubaoStarUpTb?.Attribute ?? [], (line, [key, value], n) => {
      line.need('attrNameLbl', Label).text = DBMgr.getLang(key)
      // Fractions are kept here: 1250 is shown as 12.5%.
      line.need('attrValue1', Label).text = `${ActiveGuBaoModel.attrsToPercent(value)}%`
      line.need('attrValue2', Label).text = `${ActiveGuBaoModel.attrsToPercent(next?.Attribute[n]?.[1] ?? 0)}%`
      // Without a next star the second value would read 0%, so it is hidden together with its
      // arrow.
      line.need('jiantou').active = line.need('attrValue2').active = next !== undefined
    })
  }

  /** The skill at its first star, and a line for what each further star changes. */
  private showSkills(height: number): void {
    const { node, content } = this.skills
    node.height = node.need('view').height = height
    // Keeps the upper edge at 92 whatever the height: 216 gives 92 - 108 = -16, and 310 gives 92 -
    // 155 = -63.
    node.y = SKILL_AREA.top - height / 2
    // The skill's stages have consecutive ids: if a treasure's skill is 500, its third star reads
    // 502.
    const skills = DBMgr.activeGuBaoStarUpArr.map((_, n) => GubaoModel.getZhibaoSkill(this.curActiveGubaoTb.skill + n))
    fillRows(content, skills, (line, skill, n) => {
      // The first line takes the full description, the later ones the first entry of `skillDes2`;
      // a missing skill leaves its line empty.
      line.need('', RichText).text = (n ? skill?.skillDes2[0] : skill?.skillDes) ?? ''
      line.color = n < this.star ? SKILL_COLORS.reached : SKILL_COLORS.ahead
    })
    // The selection is read when the timer fires, so a star picked during the delay is the one
    // scrolled to.
    this.scheduleOnce(() => this.scrollToSelected(), SCROLL.delay)
  }

  private pickStar(index: number): void {
    if (index === this.curSelectIdx) return
    this.curSelectIdx = index
    this.strip.select(index)
    this.scrollToSelected()
  }

  private scrollToSelected(): void {
    // If the selected star has no line, the list goes to its top.
    this.skills.scrollTo(this.skills.content.children[this.curSelectIdx] ?? 'top', SCROLL.seconds)
  }

  private raiseStar(): void {
    const { cost } = this
    // The getter is read again at the tap, so the check uses the current star. It also stops the
    // request at the last star or for a treasure the player lacks.
    if (!cost || !TipMgr.checkItems(cost)) return
    const celebrate = ({ id, star }: ActiveGubaoRecord) => {
      // Redraws whichever treasure is on the page by now, not necessarily the one that was raised.
      this.updateView()
      // the player may have paged on
      if (id === this.curActiveGubaoTb.id) playStarEffect(this.node, star)
    }
    // The id is taken when the request is sent, so paging on afterwards doesn't change which
    // treasure gains the star.
    requestStar(this.curActiveGubaoTb.id, this.whileOpen(celebrate))
  }
}
