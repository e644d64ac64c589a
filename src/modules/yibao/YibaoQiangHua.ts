/*
 * Shows an artifact's level and attributes and sends three kinds of request: one level, all
 * levels, or the next order. Below the cap of an order the two level buttons are offered, at the
 * cap the breakthrough alone. A reply redraws the window and plays an effect, then an event goes
 * out and the badge is renewed. The hero's power is updated when the window closes, or straight
 * from the reply if the window is gone by then.
 */
import { costColor } from '#common/costs.ts'
import { HuoBi } from '#common/HuoBi.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { isMainHero } from '#managers/red/heroes.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair } from '#model/db.ts'
import { HeroSound, playEffect } from '#modules/hero/effects.ts'
import type { Role } from '#modules/hero/heroLooks.ts'
import { fillRows } from '#utils/fillRows.ts'
import { int } from '#utils/num.ts'
import { attributeName, attributesOf, showArtifact, weaponOf } from './artifact.ts'
import { Enhance, requestEnhance } from './requests.ts'
import { breakCost, isAtCap, levelCap, levelCost } from './rules.ts'

declare module '#types' {
  interface Events {
    YIBAOQIANGHUA: [hero: Role]
  }
}

const NEED_COLORS = { enough: '#629b19', short: '#c24f4f' }
/** The values stand in the middle, or further left beside those of the next order. */
const VALUES_X = { alone: 76, breaking: 0 }
const EFFECT_PLACE = { x: -2, y: 25 }
const CHIME_DELAY = 1.5
const BUTTONS = { btn: Enhance.LEVEL, one: Enhance.ALL_LEVELS, btntp: Enhance.ORDER }

/** Raises the level of a main hero's artifact, and breaks through at the end of an order. */
export class YibaoQiangHua extends UIBase {
  private readonly up = this.need('up')
  #role!: Role
  /**
   * Puts the power update off until the window closes, so several level-ups in a row bring one.
   */
  #hasChanged = false
  #effects = 0

  private get weapon() {
    return weaponOf(this.#role.id)
  }

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('YIBAOQIANGHUA', role => {
      this.#role = role
      this.updateView()
    })
    this.tap('blackBg', this.hide)
    // one lock for the three, since each changes what the others would cost
    for (const [name, kind] of Object.entries(BUTTONS)) {
      this.tap(this.up.need(name), () => this.lockDuring(this.up, () => this.enhance(kind)))
    }
    // the player may have got materials in a window above this one
    this.hear('HIDE', () => this.isShow && this.updateView())
  }

  override flushData(): void {
    this.updateView()
  }

  private updateView(): void {
    const { weapon } = this
    const isMain = isMainHero(weapon.heroId)
    const forLevel = levelCost(weapon)
    const forOrder = isMain && isAtCap(weapon) ? breakCost(weapon) : undefined
    showArtifact(this.need('img'), weapon.heroId, weapon.starLv)
    this.showValues(forOrder !== undefined)
    // Exactly one of the three nodes is on: cantup without a further level, else up for a main
    // hero and setmain for another.
    this.up.active = isMain && forLevel !== undefined
    this.need('cantup').active = !forLevel
    this.need('setmain').active = !isMain && forLevel !== undefined
    // At a cap the price of the breakthrough takes the place of the level's.
    if (forLevel) this.showCost(forOrder ?? forLevel)
  }

  private showValues(isBreaking: boolean): void {
    const { weapon } = this
    const { heroId, lv, realmLv } = weapon
    const withCap = (order: number) => `${lv}/${levelCap(heroId, order)}`
    // A copy with the next order gives the values after a breakthrough; the weapon itself stays
    // untouched.
    const next = attributesOf({ ...weapon, realmLv: realmLv + 1 })
    // With level 60 at a cap of 60 and a next cap of 80, a breakthrough shows 60/60 and 60/80.
    // Otherwise the row has no third entry, and the default below makes it empty.
    const level = isBreaking
      ? [DBMgr.getLang(1384 /* 等级上限 */), withCap(realmLv), withCap(realmLv + 1)]
      : [DBMgr.getLang(1001 /* 等级 */), lv]
    // Matched by position, so attributesOf must give both orders the same attributes in the same
    // sequence.
    const attributes = attributesOf(weapon).map(([key, value], n) => [attributeName(key), value, next[n]?.[1]])
    this.need('values').x = isBreaking ? VALUES_X.breaking : VALUES_X.alone
    fillRows(this.need('values'), [level, ...attributes], (row, [name = '', now = '', after = '']) => {
      row.need('name', Label).text = name
      row.need('value', Label).text = now
      row.need('next', Label).text = after
      row.need('next').active = row.need('dian').active = isBreaking
    })
  }

  private showCost(cost: readonly Pair[]): void {
    for (const [n, [item, count]] of cost.entries()) {
      const need = this.up.need(`num${n + 1}`, Label)
      ItemView.in(this.up.need(`item${n + 1}`)).id = item
      need.text = DBMgr.formatNum(int(count))
      need.node.color = costColor(item, count, NEED_COLORS)
    }
    this.need('huobi', HuoBi).updateView(cost)
    for (const [name, kind] of Object.entries(BUTTONS)) {
      // Both sides must agree: at the cap that leaves btntp, below it btn and one.
      this.up.need(name).active = (kind === Enhance.ORDER) === isAtCap(this.weapon)
      this.up.need(`${name}/red`).active = TipMgr.checkItems(cost, false)
    }
  }

  private enhance(kind: Enhance): void {
    const { id } = this.#role
    // For all levels at once the price of a single level is checked, so enough for one is enough
    // to ask.
    const cost = kind === Enhance.ORDER ? breakCost(this.weapon) : levelCost(this.weapon)
    if (!TipMgr.checkItems(cost ?? [])) return
    requestEnhance(kind, id, () => {
      if (this.valid) this.celebrate(kind)
      else AttMgr.updateSubFight(id)
      // Yibao answers the first event by redrawing its page, the second with just attributes and
      // badges.
      MsgMgr.emit(kind === Enhance.ALL_LEVELS ? 'YIBAOUPDATE' : 'YIBAOQIANGHUAUPDATE')
      RedMgr.updateRed(RedMgr.YIBAOQH, id)
    })
  }

  private celebrate(kind: Enhance): void {
    this.#hasChanged = true
    this.updateView()
    // The count goes up after its use: zhuling1, zhuling2, then zhuling1 again.
    const animation = `zhuling${(this.#effects++ % 2) + 1}`
    playEffect('effect/uiEft_gubao_lhzl', this.node, EFFECT_PLACE, animation)
    if (kind === Enhance.ORDER) {
      UIMgr.dispatch(UIEnums.YIBAOTUPOTIP, 'YIBAOTUPOTIP', this.#role)
      // A breakthrough opens its own window, so the level sounds are left out.
      return
    }
    MsgMgr.emit('SOUND', HeroSound.LEVEL_UP)
    this.scheduleOnce(() => MsgMgr.emit('SOUND', HeroSound.NEW_VALUE), CHIME_DELAY)
  }

  override hide(): void {
    super.hide()
    if (this.#hasChanged) AttMgr.updateSubFight(this.#role.id)
  }
}
