/*
 * Offers each player a random set of wares that he can buy once each and redraw for free or for a
 * price. A new day restores the free refreshes and draws new wares; a refresh does the same
 * drawing, and a purchase marks its slot as sold.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { paidRefreshes, refreshCost, TRADER_SLOTS, type TraderState } from '#modules/Trader/rules.ts'
import {
  defineFeature,
  ensure,
  ensureUnlocked,
  Goal,
  grant,
  owned,
  type Player,
  pay,
  pickSome,
  progress,
  row,
  toSeconds,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    trader: TraderState
  }
}

const FREE_REFRESHES_A_DAY = 3
const FREE_REFRESH_BADGE = 6

export default defineFeature({
  notes: { trader: { shopRandomMap: {}, freeNum: 0, payNum: 0, extPayTotalNum: 0, startAddFreeRefreshTime: 0 } },
  messages: {
    11303: ({ notes }) => notes.trader,

    11304(player) {
      const { trader } = player.notes
      // Read before the counter drops, because the payment at the end needs it too: the last free
      // refresh takes `freeNum` from 1 to 0 and must still cost nothing.
      const isFree = trader.freeNum > 0
      ensureUnlocked(player, Feature.TRADER)
      ensure(isFree || trader.payNum < paidRefreshes(trader), '今日刷新次数已用完')
      if (isFree) trader.freeNum--
      else trader.payNum++
      drawWares(player)
      return { ...trader, ...pay(player, isFree ? [] : [refreshCost()]) }
    },

    11305(player, { location }) {
      const slot = owned(player.notes.trader.shopRandomMap, location, '商品不存在')
      const { price, commodity } = row('ShopRandomDB', slot.id)
      ensureUnlocked(player, Feature.TRADER)
      // A slot sells once; it takes a new draw of wares to reset `buyNum`.
      ensure(slot.buyNum === 0, '商品已售罄')
      pay(player, price)
      slot.buyNum++
      progress(player, Goal.SHOP_PURCHASE)
      return { ...grant(player, commodity), shopRandom: slot }
    },
  },

  newDay(player) {
    // `extPayTotalNum` is left out on purpose of the daily values, so it carries over from day to
    // day.
    Object.assign(player.notes.trader, {
      freeNum: FREE_REFRESHES_A_DAY,
      payNum: 0,
      startAddFreeRefreshTime: toSeconds(player.now),
    })
    drawWares(player)
  },

  badges: ({ notes }) => ({ [FREE_REFRESH_BADGE]: notes.trader.freeNum > 0 }),
})

function drawWares({ notes }: Player): void {
  const wares = pickSome(Object.values(DBMgr.data.ShopRandomDB), TRADER_SLOTS, ({ weight }) => weight)
  // Locations count from 1 and become the keys of the map, by which a purchase finds its slot.
  const slots = wares.map(({ id }, index) => ({ id, location: index + 1, buyNum: 0 }))
  notes.trader.shopRandomMap = Object.fromEntries(slots.map(slot => [slot.location, slot]))
}
