/*
 * Runs the classic summon: its settings, its pulls, the exchange of points for a legendary hero,
 * and the sale of scrolls. A pull checks the pool, settles the cost, then rolls a tier and picks a
 * hero for each draw. The drawn heroes are read for the answer only after the last one was given.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ClassicAnswer } from '#modules/summon/messages.ts'
import { ClassicPool, isRunning, priceToPay, scrollOffer } from '#modules/summon/rules.ts'
import {
  countPulls,
  drawnHeroes,
  giveDrawn,
  legendaryPool,
  pickHero,
  rollTier,
  takeFreePull,
} from '#server/heroPools.ts'
import {
  count,
  countOf,
  defineFeature,
  ensure,
  ensureUnlocked,
  fields,
  flag,
  grant,
  type Player,
  pay,
  row,
  whole,
} from '#server/kit.ts'
import { int } from '#utils/num.ts'

export default defineFeature({
  messages: {
    // One id for two requests: the summon's settings, and a pull of the classic window.
    10601(player, { selfSetting, id, isTen }) {
      // The presence of selfSetting alone decides: a message that carries it never pulls, even if
      // it names a pool.
      if (selfSetting === undefined) return pull(player, row('CallDB', id), flag(isTen))
      const { blue, purple, callRed } = fields(selfSetting)
      player.info.selfSetting = { blue: flag(blue), purple: flag(purple), callRed: flag(callRed) }
      return {}
    },

    10602(player) {
      // The price comes off first and the check looks at the rest, so a player who has exactly the
      // price passes with 0 left.
      player.info.callIntegral -= int(DBMgr.setting('CALL_INTEGRSL'))
      ensure(player.info.callIntegral >= 0, '积分不足')
      giveDrawn(player, pickHero(legendaryPool(player)))
      return { ...balanceOf(player), addHeroRetList: drawnHeroes(player) }
    },

    10603(player, { itemId, num }) {
      const offers = [scrollOffer('CALL_SCROLL_PRICE'), scrollOffer('CALL_SCROLL_RACE_PRICE')]
      // The request names only an item and a number; the price is taken from the matching offer in
      // the settings.
      const offer = offers.find(({ item }) => item === whole(itemId))
      ensure(offer, '不出售此道具')
      grant(player, [[offer.item, count(num)]])
      return pay(player, [[ItemEnums.GOLD, offer.gold]], count(num))
    },
  },
})

const balanceOf = ({ info, itemNumMap }: Player) => ({ callIntegral: info.callIntegral, itemNumMap })

function pull(player: Player, pool: Row<'CallDB'>, isTen: boolean): ClassicAnswer {
  ensureUnlocked(player, Feature.HERO_SUMMON)
  const isOver = pool.cardType === ClassicPool.LIMITED && !isRunning(pool, player.now)
  ensure(pool.cardType && pool.onState === 1 && !isOver, '该卡池暂未开放')
  // takeFreePull stands last, so that it is not called for a ten-pull or for another pool.
  const isFree = pool.cardType === ClassicPool.NORMAL && !isTen && takeFreePull(player)
  if (!isFree) pay(player, [priceToPay(isTen ? pool.consumeTen : pool.consumeOne, item => countOf(player, item))])
  const times = isTen ? 10 : 1
  for (let pulled = 0; pulled < times; pulled++) giveDrawn(player, pickHero(rollTier(player, pool)))
  countPulls(player, times)
  // The heroes of a free pull go out under one key and those of a paid pull under another, never
  // under both.
  return { ...balanceOf(player), [isFree ? 'addHeroRetList' : 'recallList']: drawnHeroes(player) }
}
