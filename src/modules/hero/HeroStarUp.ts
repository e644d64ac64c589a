/*
 * Compares a hero's present star with the next one, in stars, factors and skill levels, and sends
 * the request to rise. updateInfo draws it all from the hero's data and has a second arrangement
 * for the last star, where nothing follows. The reply is handed to the result window, and the
 * badges are refreshed. The rest of the panel is redrawn when HEROSTARUP arrives, after that
 * window has closed.
 */
import { COST_ON_PAPER, costColor, showCost } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, Layout, type Node, RichText, Sprite } from '#engine'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ClickUtil } from '#koru/ticker/ClickUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { RedDotKey } from '#managers/RedDotKeys.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { GrowthFrame } from './frame/GrowthFrame.ts'
import { requestStarUp } from './growth.ts'
import { showLargeStars, skillIconOf } from './heroLooks.ts'
import { firstSkillId, SKILL_SLOTS, type SkillSlot, skillLevelAt, skillText, starUpCost } from './starRules.ts'
import { tellSkill } from './tellSkill.ts'

declare module '#types' {
  interface Events {
    /** The popup of a star-up or of a breakthrough has closed. */
    HEROSTARUP: []
    /** The hero with his new star. */
    HEROSTARUPTIP: [hero: HeroRecord]
  }
}

const RAISED_COLOR = '#629b19'
/** Where the present stars and factors stand: beside the next ones, or alone at the last star. */
const RISING = { starsX: -90.618, starGap: -10, factorX: 66 }
const AT_TOP = { starsX: 0, starGap: 0, factorX: 210 }
/** The rows of the two factors, by their numbers in the prefab. */
const FACTORS = [
  [2, 'hpPer'],
  [3, 'atkPer'],
] as const

/** Shows what a hero's next star brings and takes, and asks for it. */
export class HeroStarUp extends GrowthFrame {
  protected readonly tab = GrowthTab.STARS
  private readonly costs = this.infos.need('items')
  private readonly upButton = this.costs.need('pulic_btn_yellow')

  override init(): void {
    super.init()
    this.hear('HEROSTARUP', this.upResultHandler)
    this.tapRequest(this.upButton, this.upHandler)
    // The star level is read at the tap, so the tip fits the hero as he is then.
    for (const slot of SKILL_SLOTS)
      this.tap(this.infos.need(`skills/skill${slot}`), () => tellSkill(this.role, slot, this.hero.starLv))
  }

  protected updateInfo(): void {
    const { infos, role } = this
    const { starLv } = this.hero
    // At the last star the parts about the next one are hidden and the present values move to
    // their own place.
    const canRise = starLv < role.maxStar
    const places = canRise ? RISING : AT_TOP
    const stars = infos.need('star1')
    showLargeStars(stars, starLv)
    // Drawn at the last star as well, with a number beyond it, but the loop below hides it then.
    showLargeStars(infos.need('star2'), starLv + 1)
    stars.x = places.starsX
    stars.need('', Layout).gap = places.starGap
    for (const name of ['jiantou', 'star2', 'jian2', 'jian3', 'items']) infos.need(name).active = canRise
    infos.need('full').active = !canRise
    // A factor of 1.1575 becomes 11,575, then 115.75, and shows as 115%: rounding clears the error
    // of the quotient, and the floor cuts the decimals.
    for (const [row, key] of FACTORS) {
      // the factor is a quotient: 1.16 must not show as 115%
      const percent = (star: number) =>
        `${Math.floor(Math.round(DBMgr.heroStarUpAddition(role.id, star, key) * 10_000) / 100)}%`
      infos.need(`att${row}`, Label).text = percent(starLv)
      infos.need(`att${row}`).x = places.factorX
      infos.need(`natt${row}`, Label).text = canRise ? percent(starLv + 1) : ''
    }
    for (const slot of SKILL_SLOTS) this.showSkill(slot, starLv, canRise)
    this.showCosts()
  }

  /** The skill as it will be with the next star. */
  private showSkill(slot: SkillSlot, stars: number, canRise: boolean): void {
    const { role } = this
    const cell = this.infos.need(`skills/skill${slot}`)
    const id = firstSkillId(role, slot)
    // From level 2 to 3 the cell shows 3 in the raised colour with the arrow. If the star leaves
    // the level unchanged, or none follows, next equals level and both stay off. The note for a
    // full level appears when the present level already matches the one at maxStar, but not at the
    // last star itself.
    const level = skillLevelAt(role, slot, stars)
    const next = canRise ? skillLevelAt(role, slot, stars + 1) : level
    const isTop = canRise && level >= skillLevelAt(role, slot, role.maxStar)
    cell.need('mask/icon', Sprite).src = skillIconOf(id)
    cell.need('name', Label).text = DBMgr.data.SkillDB[id]?.skillName ?? ''
    cell.need('lv', Label).text =
      `${DBMgr.getLang(1001 /* 等级 */)}${next}${isTop ? DBMgr.getLang(1191 /* （已满级） */) : ''}`
    cell.need('lv').color = next > level ? RAISED_COLOR : COST_ON_PAPER.enough
    cell.need('up1').active = next > level
    // With a string as its pattern, replace takes out the first line break and leaves later ones.
    cell.need('desc/view/content/text', RichText).text = skillText(id, next).replace('\n', '')
  }

  private showCosts(): void {
    const { debrisItemsID, id } = this.role
    // Without a row for this star, the needs fall back to 0 fragments and no material, and both
    // lines are hidden. Of the materials, the first is shown.
    const { requirDebris = 0, materialConsumption: [material] = [] } = DBMgr.heroStarUp(id, this.hero.starLv) ?? {}
    const fragments = this.costs.need('price/item1')
    fragments.active = requirDebris > 0
    ItemView.in(fragments.need('view')).id = debrisItemsID
    fragments.need('have', Label).text = UserModel.instance.getItemNumFormat(debrisItemsID)
    fragments.need('have').color = costColor(debrisItemsID, requirDebris)
    fragments.need('need', Label).text = `/${requirDebris} `
    const materialLine = this.costs.need('price/item2')
    materialLine.active = Boolean(material?.[0])
    if (material?.[0]) showCost(materialLine, ...material)
  }

  /**
   * The cost lines show what the player owns, so they are drawn again along with the currencies.
   */
  protected override updateHoubi(): void {
    super.updateHoubi()
    this.showCosts()
  }

  private upHandler(): void {
    const cost = starUpCost(this.hero)
    // The tests stop at the first failure: a missing cost ends it silently, and the click check is
    // reached just when the items suffice.
    if (!cost || !TipMgr.checkItems(cost) || !ClickUtil.check('herostarup')) return
    // Made before sending; the callback tells the result window first and then refreshes the
    // badges if this window is still open.
    const showBadges = this.whileOpen(this.updateRed)
    requestStarUp(this.role.id, hero => {
      UIMgr.dispatch(UIEnums.HEROSTARUPTIP, 'HEROSTARUPTIP', hero)
      showBadges()
    })
  }

  /**
   * The window may have no hero by the time the popup closes, and the steps below need one.
   */
  private upResultHandler(): void {
    if (!this.hasHero) return
    this.updateFight()
    this.updateInfo()
    this.updateHoubi()
    this.updateStars()
    this.refreshWeaponBtn()
  }

  /**
   * Adds the button's dot to those of the frame, so both are refreshed together.
   */
  protected override badges(): [key: RedDotKey, node: Node][] {
    return [...super.badges(), [RedMgr.HEROSTARUP, this.upButton.need('red')]]
  }
}
