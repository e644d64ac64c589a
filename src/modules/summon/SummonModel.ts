import { ItemEnums } from '#enums/ItemEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Purchases } from '#modules/shop/ShopModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { FreeDraws } from './FreeDraws.ts'
import type { PullAnswer, SummonData, WishSlot } from './messages.ts'
import * as rules from './rules.ts'

/** The row of `ShopDB` that sells tickets. */
const TICKET_GOODS = 1
const TEN_DRAWS = 10

const user = () => UserModel.instance
const serverAge = () => ({ day: SceneModel.getOpenSeverDay(), openedAt: user().openServerTime })
const heroSummon = () => DBMgr.row('CallDB', rules.HERO_SUMMON.row)

/** What the windows of the hero summon share. The server decides every pull; this only mirrors what it says. */
export class SummonModel {
  /** The summon screen asks for both each time that it opens. */
  static data: SummonData | undefined
  static shopdata: ById<Purchases> | undefined
  /** The wishes that the wish window is editing. */
  static _curCallWishMap: ById<WishSlot> = {}

  static readonly freeDraws = new FreeDraws()

  static get freePulls(): number {
    return this.freeDraws.left(user().summonFreeNum)
  }

  /** How many pulls buy a chosen hero. */
  static get callChoiceHeroCondition(): number {
    return int(DBMgr.setting('CALL_CHOICE_HERO_CONDITION'))
  }

  static syncUserSummonData(reply: PullAnswer): void {
    user().info.callTotalNum = reply.callTotalNum
    user().summonFreeNum = reply.freeRecallNum
    user().setSummonNum(reply.guaranteeProMap)
    user().callIntegral = reply.callIntegral
    user().updateItem(reply.itemNumMap)
    AttMgr.updateFight(false)
  }

  // --- prices

  static getUseItem(cost: Pair | readonly Pair[]): rules.Price {
    return rules.priceToPay(cost, item => user().getItemNum(item))
  }

  static getOneUseItem(): rules.Price {
    return this.getUseItem(heroSummon()?.consumeOne ?? [])
  }

  static getTenUseItem(): rules.Price {
    return this.getUseItem(heroSummon()?.consumeTen ?? [])
  }

  /** Whether a single pull is free or can be paid; if not, the player is shown where to get what he lacks. */
  static checkOneCall(): boolean {
    return this.freePulls > 0 || TipMgr.checkItem(...this.getOneUseItem())
  }

  /** The same for ten, which are never free. */
  static checkTenCall(): boolean {
    const [item, count] = this.getTenUseItem()
    const held = user().getItemNum(item)
    if (held >= count) return true
    TipMgr.itemWay(held > 0 && this.canBuyTickets(count - held) ? ItemEnums.CHOUKA : item)
    return false
  }

  private static canBuyTickets(missing: number): boolean {
    const goods = DBMgr.row('ShopDB', TICKET_GOODS)
    if (!goods) return false
    const bought = this.shopdata?.[goods.id]?.buyNum ?? 0
    const [currency, each] = rules.toPrice(goods.price[0])
    const isAtLimit = goods.limitType >= 0 && bought + TEN_DRAWS >= goods.limitQuantity
    return !isAtLimit && user().getItemNum(currency) >= missing * each
  }

  /** Answers whether it has asked the player about an empty wish slot; `pull` then waits for his consent. */
  static checkWishShowConfirmTip(pull: () => void): boolean {
    const hasEmptySlot = Object.values(this.data?.callWishMap ?? {}).some(({ wishItem }) => wishItem <= 0)
    if (!hasEmptySlot || !SceneModel.summonWishCallConfirmTip) return false
    TipMgr.confirmTip(2066, pull)
    return true
  }

  // --- pools, and the trend heroes who join them later

  static getHeroCallPool(dropId: Num): number[] {
    return rules.poolHeroes(dropId, serverAge()).map(({ hero }) => hero)
  }

  static getCallTrendsRoleEnablePool(dropId: Num): number[] {
    return rules.joinedHeroes(dropId, serverAge()).map(({ hero }) => hero)
  }

  /** The entries of all trend heroes of a drop, each with its days left appended. */
  static getCallTrendsRolePool(dropId: Num): number[][] {
    return rules
      .trendsOf(dropId)
      .flatMap(trend => rules.entriesOf(trend).map(entry => [...entry, this.callTrendsRoleEnableSurplusDay(trend.id)]))
  }

  /** Those who are still to come. */
  static getCallTrendsRoleList(): { itemId: number; day: number }[] {
    return Object.values(DBMgr.data.CallTrendsRoleDB).flatMap(trend => {
      const day = this.callTrendsRoleEnableSurplusDay(trend.id)
      return day > 0 ? rules.entriesOf(trend).map(([itemId = 0]) => ({ itemId, day })) : []
    })
  }

  static callTrendsRoleEnable(id: Num): boolean {
    const trend = DBMgr.row('CallTrendsRoleDB', id)
    return !!trend && rules.hasJoined(trend, serverAge())
  }

  static callTrendsRoleEnableSurplusDay(id: Num): number {
    const { condition, parameter } = DBMgr.row('CallTrendsRoleDB', id) ?? {}
    if (condition === rules.TrendCondition.SERVER_DAY) return Math.max(0, int(parameter) - SceneModel.getOpenSeverDay())
    return condition === rules.TrendCondition.DATE ? SceneModel.daysUntilDate(SceneModel.formatDate(`${parameter}`)) : 0
  }
}
