/*
 * Shows the artifact at its next star, with the bonus, line or skill that this brings and the
 * material and coins it takes. The preview reads the row after the current star, the cost the
 * current row itself. After a successful request the view waits for the lighting effect, whose
 * callback opens the result window, sends YIBAOUPDATE and redraws. If the window goes before that,
 * announceChange takes over.
 */
import { costColor } from '#common/costs.ts'
import { HuoBi } from '#common/HuoBi.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, RichText, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { isLocked } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { HeroSound, playEffect } from '#modules/hero/effects.ts'
import type { Role } from '#modules/hero/heroLooks.ts'
import { int } from '#utils/num.ts'
import { showArtifact, showBadge, weaponOf } from './artifact.ts'
import { announceChange, requestRefine } from './requests.ts'
import { openedAt, type StarRow, starBonus, starRowOf } from './rules.ts'

declare module '#types' {
  interface Events {
    YIBAOJINGCU: [hero: Role]
  }
}

/** With a star added, the language id of what stands behind the artifact's name at that star. */
const STAGE_NAMES = 1386
const COST_COLORS = { enough: '#5DFF32', short: '#FF3232' }
/** The bonus makes room for what else the star opens. */
const BONUS_Y = { withSkill: 40, withLine: 25, alone: 0 }
/** The artifact stands beside the preview, and at its last star in the middle. */
const ARTIFACT_X = { rising: -225, full: 0 }

/** Shows what an artifact's next star brings and takes, and asks for it. */
export class YibaoJingcui extends UIBase {
  private readonly artifact = this.need('artifact')
  private readonly stars = this.artifact.need('stars')
  private readonly glow = this.stars.need('glow')
  private readonly next = this.need('next')
  private readonly button = this.next.need('btnJingCui')
  #role!: Role
  /** A new star is lighting up; until it has, the window still shows the one before. */
  #isLighting = false

  private get star(): number {
    return weaponOf(this.#role.id).starLv
  }

  override init(): void {
    this.openOn('YIBAOJINGCU', role => {
      this.#role = role
      this.updateView()
    })
    this.tap('blackBg', this.hide)
    this.tapRequest(this.button, this.refine)
    // the player may have got materials in a window above this one
    this.hear('HIDE', () => this.isShow && this.flushData())
  }

  override flushData(): void {
    // A redraw during the request or the effect could show the new star before it has lit up.
    if (!this.#isLighting && !isLocked(this.button)) this.updateView()
  }

  private updateView(): void {
    const { star } = this
    const { id } = this.#role
    const current = starRowOf(id, star)
    const isFull = !starRowOf(id, star + 1)
    // At star 2 the window shows star 3: its picture, its bonus, and the name with language id
    // 1386 + 3 = 1389. At the last star it shows that one.
    const shown = isFull ? star : star + 1
    this.artifact.x = isFull ? ARTIFACT_X.full : ARTIFACT_X.rising
    this.artifact.need('name', Label).text = `${starRowOf(id, shown)?.name}${DBMgr.getLang(STAGE_NAMES + shown)}`
    this.artifact.need('full').active = isFull
    showArtifact(this.artifact.need('img'), id, shown)
    for (const [n, icon] of this.stars.need('icons').children.entries()) {
      // With two stars, icons 0 and 1 are coloured and the rest grey; the glow goes to icon 2, the
      // one to be lit next. At the last star none is grey.
      icon.need('', Sprite).grey = !isFull && n >= star
      if (n === star) this.glow.x = icon.x
    }
    this.glow.active = this.next.active = !isFull
    this.need('huobi', HuoBi).updateView([ItemEnums.COIN])
    if (isFull || !current) return
    this.showPreview(shown)
    this.showCost(current)
  }

  private showPreview(star: number): void {
    const { id } = this.#role
    const preview = this.next.need('preview')
    const { line, skill } = openedAt(id, star)
    for (const name of ['att1', 'att2']) preview.need(`atts/${name}`, Label).text = `+${starBonus(id, star)}%`
    // A skill decides the place even when a line opens at the same star.
    preview.need('atts').y = skill ? BONUS_Y.withSkill : line ? BONUS_Y.withLine : BONUS_Y.alone
    preview.need('opened/citiao').active = line !== undefined
    preview.need('opened/citiao/lb', Label).text =
      line === 1 ? DBMgr.getLang(1385 /* 解锁第一条重铸属性 */) : DBMgr.getLang(1386 /* 解锁第二条重铸属性 */)
    preview.need('opened/skill').active = skill !== undefined
    preview.need('opened/skill/name', Label).text = skill?.skillName ?? ''
    preview.need('opened/skill/desc/view/content/des', RichText).text = skill?.skillDes ?? ''
  }

  private showCost({ requireStarItemsID: cost, limitRoleStar }: StarRow): void {
    const { id, alias } = this.#role
    const user = UserModel.instance
    // The first pair is the material, the second the coins. A shorter list leaves zeros instead of
    // failing.
    const [[material = 0, count = 0] = [], [coin = 0, price = 0] = []] = cost
    // The hero's own stars must reach limitRoleStar first: at a limit of 4, a hero with 3 gets the
    // grey button and the limit's text. A hero missing from heroMap counts as 0.
    const isAllowed = (user.heroMap[id]?.starLv ?? 0) >= limitRoleStar
    const row = this.next.need('cost')
    ItemView.in(row.need('item')).id = material
    row.need('have', Label).text = DBMgr.formatNum(user.getItemNum(material))
    row.need('have').color = costColor(material, count, COST_COLORS)
    row.need('num1', Label).text = `/${count}`
    row.need('num', Label).text = DBMgr.formatNum(int(price))
    row.need('num').color = isAllowed ? costColor(coin, price, COST_COLORS) : '#ffffff'
    row.need('coin', Sprite).grey = !isAllowed
    this.next.need('limit', Label).text = `${alias}${limitRoleStar}${DBMgr.getLang(1675 /* 星后可精粹 */)}`
    this.next.need('limit').active = this.next.need('btnGray').active = !isAllowed
    this.button.active = isAllowed
    showBadge(this.button, isAllowed && TipMgr.checkItems(cost, false), id)
  }

  private refine(): void {
    const { id } = this.#role
    // The effect is tested first, so a tap during it neither checks items nor sends a request.
    if (this.#isLighting || !TipMgr.checkItems(starRowOf(id, this.star)?.requireStarItemsID ?? [])) return
    requestRefine(id, () => (this.valid ? this.lightStar() : announceChange(id)))
  }

  private lightStar(): void {
    this.#isLighting = true
    this.glow.active = false
    playEffect('effect/uiEft_dianliangxing', this.stars, this.glow).completedCallBack = () => {
      // Cleared before the calls below, so flushData no longer holds back a redraw and hide no
      // longer announces a change that is sent here.
      this.#isLighting = false
      // The small b belongs to the event's name; YibaoJingcuiTip listens for exactly this
      // spelling.
      UIMgr.dispatch(UIEnums.YIBAOJINGCUITIP, 'YIbAOJINGCUITIP', weaponOf(this.#role.id))
      MsgMgr.emit('SOUND', HeroSound.BREAKTHROUGH)
      MsgMgr.emit('YIBAOUPDATE')
      this.updateView()
    }
  }

  override hide(): void {
    super.hide()
    // Closed halfway through the effect, the window makes the change known at once.
    if (this.#isLighting) announceChange(this.#role.id)
  }
}
