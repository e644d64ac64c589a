/*
 * Fills one cell of a shop list and works out when a limit starts anew. showGoods derives the
 * cell's state from the player's level and the purchases in ShopModel: locked, sold out or for
 * sale. showWare draws the part that depends on ware and price alone. The cell's time label
 * carries a countdown to nextReset, the level needed, or nothing.
 */
import { Countdown } from '#common/Countdown.ts'
import { smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Sprite } from '#engine'
import { DAY_MS, HOUR_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { currentLimitText } from './limitText.ts'
import { type Goods, GUILD_GOODS, goodsOf, isLimited, Limit, priceOf, ShopPage } from './rules.ts'
import { ShopModel } from './ShopModel.ts'

const RESET_HOUR = 5
const DAYS_A_WEEK = 7

export function isReached({ type, limitLevel }: Goods): boolean {
  const user = UserModel.instance
  return (type === GUILD_GOODS ? user.guildLv : user.userLv) >= limitLevel
}

/** Fills the parts that the cells of shop and trader share. */
export function showWare(
  cell: Node,
  ware: Pick<Goods, 'commodity' | 'discount'>,
  price: readonly [number, number] | undefined,
): void {
  const [item, count] = goodsOf(ware)
  const view = ItemView.in(cell.need('item'))
  view.id = item
  view.num = count
  cell.need('lb_1', Label).text = view.base?.name ?? ''
  cell.need('discount').active = ware.discount > 0
  cell.need('discount/num', Label).text = ware.discount
  // An undefined price means free goods: no icon, and a word in place of the amount.
  cell.need('price/icon').active = price !== undefined
  if (price) cell.need('price/icon', Sprite).src = smallIconOf(price[0])
  cell.need('price/num', Label).text = price ? DBMgr.formatNum(price[1]) : DBMgr.getLang(1245 /* 免费 */)
}

export function showGoods(cell: Node, goods: Goods): void {
  const reached = isReached(goods)
  // A locked cell never counts as sold out, so its label tells the level needed.
  const soldOut = reached && ShopModel.instance.isSellOutShop(goods.id)
  // The weapon page keeps the price of sold-out goods, which then get no countdown.
  const showsPrice = reached && (!soldOut || goods.shopId === ShopPage.WEAPONS)
  showWare(cell, goods, priceOf(goods, UserModel.instance.guildSkillMap))
  ItemView.in(cell.need('item')).showtip = false
  cell.need('lb_2', Label).text = limitText(goods)
  cell.need('lock').active = !reached || soldOut
  cell.need('lockImg').active = !reached
  cell.need('out').active = soldOut
  cell.need('price').active = showsPrice
  const time = cell.need('time')
  if (soldOut && !showsPrice) {
    const reset = nextReset(goods.limitType, UserModel.instance.servertime)
    Countdown.start(time, reset, { format: () => resetText(reset) })
  } else {
    // The cell may have shown sold-out goods before, whose countdown could still run on this
    // label.
    Countdown.stop(time)
    time.need('', Label).text = reached ? '' : levelText(goods)
  }
}

function limitText(goods: Goods): string {
  if (!isLimited(goods)) return ''
  const left = Math.max(0, ShopModel.instance.getLeftCountById(goods.id))
  const { limitType, limitQuantity, shopId } = goods
  return shopId === ShopPage.WEAPONS && limitType !== Limit.LIFETIME
    ? DBMgr.getLang(1744 /* 本轮限购：… */, `${left}/${limitQuantity}`)
    : currentLimitText(limitType, left, limitQuantity)
}

function levelText({ type, limitLevel }: Goods): string {
  const whose = type === GUILD_GOODS ? DBMgr.getLang(1471 /* 仙盟 */) : DBMgr.getLang(1472 /* 角色 */)
  return (whose + DBMgr.getLang(1269 /* …级解锁 */, limitLevel)).replaceAll('\n', '')
}

/** When a limit begins anew, on the device's calendar. */
export function nextReset(limitType: number, now: number): number {
  const reset = new Date(now)
  reset.setHours(RESET_HOUR, 0, 0, 0)
  if (limitType === Limit.MONTHLY) {
    reset.setDate(1)
    // On the 15th the 1st has passed, so the next month's is taken; on the 1st at 3:00 it is still
    // today at 5:00.
    if (reset.getTime() < now) reset.setMonth(reset.getMonth() + 1)
  } else if (limitType === Limit.WEEKLY) {
    // getDay counts Sunday as 0: Sunday gives 8 % 7 = 1 day, Wednesday 5, Monday 7 % 7 = 0. On a
    // Monday the reset is today until 5:00, and a week later after that.
    const daysToMonday = (DAYS_A_WEEK + 1 - reset.getDay()) % DAYS_A_WEEK
    reset.setDate(reset.getDate() + (daysToMonday || (reset.getTime() < now ? DAYS_A_WEEK : 0)))
  } else if (reset.getTime() <= now) reset.setDate(reset.getDate() + 1)
  return reset.getTime()
}

function resetText(reset: number): string {
  const left = reset - UserModel.instance.servertime
  // Rounded down in the largest unit that fits: 47 hours read as 1 day, 90 minutes as 1 hour, 30
  // seconds as 0 minutes.
  if (left >= DAY_MS) return Math.floor(left / DAY_MS) + DBMgr.getLang(1221 /* 天后补货 */)
  if (left >= HOUR_MS) return Math.floor(left / HOUR_MS) + DBMgr.getLang(1222 /* 小时后补货 */)
  return Math.floor(left / MINUTE_MS) + DBMgr.getLang(1556 /* 分钟后补货 */)
}
