/*
 * Sells goods and keeps count of what each player has bought. A purchase is checked for offer,
 * level and limit before it is paid, counted and granted. The counts live in a stored reply that
 * serves both the shop page and the limit checks, and a reset simply deletes entries from it. The
 * weapon page is a random pick, drawn anew each day and at each paid refresh.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import {
  type Goods,
  GUILD_GOODS,
  isLimited,
  isOfferedOn,
  Limit,
  priceOf,
  ShopPage,
  weaponRefreshCost,
} from '#modules/shop/rules.ts'
import type { ShopInfo } from '#modules/shop/ShopModel.ts'
import { SHOP_TABS } from '#modules/shop/tabs.ts'
import { buyActivityGoods } from '#server/activityShop.ts'
import {
  Counter,
  count,
  defineFeature,
  ensure,
  ensureUnlocked,
  Goal,
  grant,
  type Player,
  pay,
  periodStart,
  pickSome,
  progress,
  row,
  serverDay,
  whole,
} from '#server/kit.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Replies {
    11301: ShopInfo
  }
  interface Notes {
    /** The goods of the weapon page, and the month in which the monthly limits were last reset. */
    shop: { weapons: number[]; month: number }
  }
}

const RACES = 5
const WEAPONS_ON_OFFER = 8
const FREE_GOODS_BADGE = 4
const refreshes = new Counter('shop.weaponRefreshes', 'day')

const shop = ({ replies }: Player) => replies[11301]
const bought = (player: Player, { id }: Goods) => shop(player).shopBuyNumMap[id]?.buyNum ?? 0
const weaponPage = (player: Player) => ({ usedRefreshNum: refreshes.used(player), itemList: player.notes.shop.weapons })

/** An event's free goods are taken like those of the shop. */
function takeActivityGift(player: Player, gift: Row<'activityShopDB'>) {
  const { activityShopBuy: shopBuyNum, ...gains } = buyActivityGoods(player, gift, 1)
  return { ...gains, shopBuyNum }
}

export default defineFeature({
  replies: { 11301: { shopBuyNumMap: {}, loopDay: 1 } },
  notes: { shop: { weapons: [], month: 0 } },
  messages: {
    11301: shop,

    11302(player, ask) {
      // The shop's own table goes first, and an id is tried as an event's goods only if it is
      // absent there. Event goods with a price are not handled as gifts.
      const gift = DBMgr.data.ShopDB[whole(ask.id)] ? undefined : DBMgr.data.activityShopDB[whole(ask.id)]
      if (gift && !gift.price.length) return takeActivityGift(player, gift)
      const goods = row('ShopDB', ask.id)
      const times = count(ask.num)
      // This is the total after the purchase. With a limit of 5 and 3 bought, 2 more pass the
      // check below and 3 more do not.
      const shopBuyNum = { id: goods.id, buyNum: bought(player, goods) + times }
      const price = priceOf(goods, player.replies[12541].guildSkillMap)
      ensureOnSale(player, goods)
      ensure(!isLimited(goods) || shopBuyNum.buyNum <= goods.limitQuantity, '超过了可购买的次数')
      // Free goods have no price, so an empty cost is paid. The count is written only after this
      // step.
      pay(player, price ? [price] : [], times)
      shop(player).shopBuyNumMap[goods.id] = shopBuyNum
      progress(player, Goal.SHOP_PURCHASE, times)
      return { ...grant(player, goods.commodity, times), shopBuyNum }
    },

    13752: weaponPage,

    13753(player) {
      ensureUnlocked(player, Feature.ARTIFACT_WORKSHOP)
      refreshes.use(player, int(DBMgr.setting('SHENCUI_SHOP_PAYMENGT')))
      pay(player, [weaponRefreshCost()])
      drawWeapons(player)
      return { ...weaponPage(player), shopInfoResult: shop(player) }
    },
  },

  newDay(player) {
    const month = periodStart(player, 'month')
    // The comparison has to come before the month is overwritten. It also works for a player who
    // was away on the first of the month, as the next new day still sees the difference.
    const isNewMonth = player.notes.shop.month !== month
    player.notes.shop.month = month
    // The offers go round in five days: server days 1 to 5 give 1 to 5, and day 6 gives 1 again.
    shop(player).loopDay = ((serverDay(player) - 1) % RACES) + 1
    forgetPurchases(player, ({ limitType }) => limitType === Limit.DAILY || (isNewMonth && limitType === Limit.MONTHLY))
    drawWeapons(player)
  },

  newWeek: player => forgetPurchases(player, ({ limitType }) => limitType === Limit.WEEKLY),

  badges(player) {
    const isFreeAndLeft = (goods: Goods) => !priceOf(goods, undefined) && bought(player, goods) < goods.limitQuantity
    return { [FREE_GOODS_BADGE]: DBMgr.shopType[SHOP_TABS[0].page]?.some(isFreeAndLeft) ?? false }
  },
})

function ensureOnSale(player: Player, goods: Goods): void {
  const tab = SHOP_TABS.find(({ page }) => page === goods.shopId)
  // Guild goods ask for the level in gLv, all others for the user's level.
  const level = goods.type === GUILD_GOODS ? player.info.gLv : player.info.baseInfo.userLv
  if (tab) ensureUnlocked(player, tab.feature)
  ensure(int(level) >= goods.limitLevel, '等级不足')
  ensure(isOfferedOn(goods, shop(player).loopDay), '今日不出售此商品')
  // A weapon can be bought only while it is in the present draw.
  ensure(goods.shopId !== ShopPage.WEAPONS || player.notes.shop.weapons.includes(goods.id), '商品已下架')
}

function forgetPurchases(player: Player, which: (goods: Goods) => boolean): void {
  const purchases = shop(player).shopBuyNumMap
  for (const id of Object.keys(purchases)) {
    const goods = DBMgr.data.ShopDB[id]
    // Purchases of goods that have left the table are dropped too, whatever the condition says.
    if (!goods || which(goods)) delete purchases[id]
  }
}

function drawWeapons(player: Player): void {
  // A new draw also clears the counts of weapons, so one that is drawn again can be bought again,
  // unless its limit is for a lifetime.
  forgetPurchases(player, ({ shopId, limitType }) => shopId === ShopPage.WEAPONS && limitType !== Limit.LIFETIME)
  player.notes.shop.weapons = pickSome(DBMgr.shopType[ShopPage.WEAPONS] ?? [], WEAPONS_ON_OFFER).map(({ id }) => id)
}
