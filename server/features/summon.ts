/*
 * Draws heroes for single and tenfold summons and manages the wishes that shift the odds. `pull`
 * settles the price, draws through `drawHero` and `drawFrom`, then moves the counters and answers
 * with them. Wishes are kept in the 10606 reply record: requests fill them, `drawFrom` marks them
 * as reached, and the new day frees them again. Each pull also counts toward a hero of the
 * player's own choice, which 10610 hands out.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PullAnswer, SummonCounters, SummonData } from '#modules/summon/messages.ts'
import {
  CHOICE_POOL,
  HERO_SUMMON,
  type PoolHero,
  priceToPay,
  WISH_FEATURES,
  WISH_SLOTS,
} from '#modules/summon/rules.ts'
import { countPulls, giveDrawn, legendaryPool, pickHero, poolOf, rollTier, takeFreePull } from '#server/heroPools.ts'
import {
  countOf,
  defineFeature,
  ensure,
  ensureUnlocked,
  entries,
  grant,
  isUnlocked,
  owned,
  type Player,
  pay,
  pick,
  row,
  toSeconds,
  whole,
} from '#server/kit.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Replies {
    10606: Pick<SummonData, 'callWishMap'>
  }
  interface Notes {
    /** Pulls toward the next chosen hero. */
    summon: { selection: number }
  }
}

const FREE_PULLS_A_DAY = 1
const FREE_PULL_BADGE = 61
/** Percent of the heroes of its tier that go to the wish of each slot. The wish window names them. */
const WISH_SHARES: Readonly<Record<number, number>> = { 1: 40, 2: 30 }

const wishes = ({ replies }: Player) => replies[10606].callWishMap

export default defineFeature({
  replies: { 10606: { callWishMap: {} } },
  notes: { summon: { selection: 0 } },
  messages: {
    10604: player => pull(player, 1),
    10605: player => pull(player, 10),

    10606(player) {
      openWishSlots(player)
      return { ...countersOf(player), callWishMap: wishes(player) }
    },

    10609(player, { changeMap }) {
      const tiers = row('CallDB', HERO_SUMMON.row).role
      // Gathers the cards of all tiers of this summon, since a wish may be for a hero of any of
      // them. The first value of a tier names its pool.
      const cards = tiers.flatMap(([drop = 0]) => poolOf(player, drop)).map(({ card }) => card)
      for (const [id, card] of entries(changeMap, whole)) {
        const slot = owned(wishes(player), id, '心愿位尚未解锁')
        ensure(!slot.reachTime, '心愿已达成，明日方可更换')
        // Card 0 is let through because it clears the wish.
        ensure(!card || cards.includes(card), '这位英雄尚未加入仙阁')
        slot.wishItem = card
      }
      // Duplicates are looked for only after all changes are in, which lets one request swap the
      // wishes of two slots. Empty slots are dropped first, otherwise two zeros would count as the
      // same wish.
      const wished = Object.values(wishes(player)).flatMap(({ wishItem }) => wishItem || [])
      ensure(new Set(wished).size === wished.length, '两个心愿不能相同')
    },

    10610(player, { heroId }) {
      const chosen = poolOf(player, CHOICE_POOL).find(({ hero }) => hero === whole(heroId))
      ensure(chosen, '不能选择这位英雄')
      // The price is subtracted instead of setting the counter to 0, so surplus pulls remain: with
      // a setting of 50, a player with 70 keeps 20.
      player.notes.summon.selection -= int(DBMgr.setting('CALL_CHOICE_HERO_CONDITION'))
      ensure(player.notes.summon.selection >= 0, '求仙次数不足')
      const { rewardMap, shareResult } = grant(player, [[chosen.card, 1]])
      return { itemNumMap: rewardMap, shareResult }
    },
  },

  /** A wish that came true holds again. */
  newDay(player) {
    // Set, not added, so a free pull left from the day before is not saved up.
    player.info.freeRecallNum = FREE_PULLS_A_DAY
    for (const slot of Object.values(wishes(player))) slot.reachTime = 0
  },

  badges: player => ({ [FREE_PULL_BADGE]: player.info.freeRecallNum > 0 && isUnlocked(player, Feature.HERO_SUMMON) }),

  /** Both wish slots are open, one is taken, and he may choose a hero. */
  grow(player) {
    const pulls = int(DBMgr.setting('CALL_CHOICE_HERO_CONDITION'))
    player.info.callTotalNum = pulls
    player.notes.summon.selection = pulls
    // Filled before the slots are opened; `openWishSlots` leaves an existing slot alone and adds
    // just the missing one.
    wishes(player)[1] = { id: 1, wishItem: legendaryPool(player)[0]?.card ?? 0, reachTime: 0 }
    openWishSlots(player)
  },
})

function countersOf({ info: { freeRecallNum, callTotalNum, callIntegral }, notes }: Player): SummonCounters {
  return { freeRecallNum, callTotalNum, callIntegral, callSelectionNum: notes.summon.selection }
}

function openWishSlots(player: Player): void {
  for (const id of WISH_SLOTS) {
    // Can be repeated at will: `??=` keeps a slot that is there, together with its wish and its
    // `reachTime`.
    if (isUnlocked(player, WISH_FEATURES[id])) wishes(player)[id] ??= { id, wishItem: 0, reachTime: 0 }
  }
}

function pull(player: Player, times: 1 | 10): PullAnswer {
  ensureUnlocked(player, Feature.HERO_SUMMON)
  const { consumeOne, consumeTen } = row('CallDB', HERO_SUMMON.row)
  // `takeFreePull` is asked only for a single pull, because `&&` stops before it otherwise. A
  // tenfold pull therefore leaves the free one untouched.
  const isFree = times === 1 && takeFreePull(player)
  if (!isFree) pay(player, [priceToPay(times === 1 ? consumeOne : consumeTen, item => countOf(player, item))])
  for (let pulled = 0; pulled < times; pulled++) giveDrawn(player, drawHero(player))
  countPulls(player, times)
  // Free pulls count here as well as paid ones.
  player.notes.summon.selection += times
  openWishSlots(player)
  const { itemNumMap, shareResult, info } = player
  return { ...countersOf(player), guaranteeProMap: info.guaranteeProMap, itemNumMap, shareResult }
}

/** Any legendary hero starts the count toward the guarantee anew. */
function drawHero(player: Player): PoolHero {
  const { guaranteeProMap } = player.info
  // Includes the pull being made. With a guarantee at 60 and 59 stored, this is the 60th, and it
  // draws from the legendary heroes alone.
  const pulls = (guaranteeProMap[HERO_SUMMON.guarantee] ?? 0) + 1
  const legends = legendaryPool(player)
  const isDue = pulls >= int(DBMgr.setting('HERO_CALL_GUARABTEE_NUM'))
  const drawn = drawFrom(player, isDue ? legends : rollTier(player, row('CallDB', HERO_SUMMON.row)))
  // Judged by the hero drawn and not by `isDue`, so a lucky early one also sets the count to 0.
  guaranteeProMap[HERO_SUMMON.guarantee] = legends.some(({ card }) => card === drawn.card) ? 0 : pulls
  return drawn
}

/** Each open wish for a hero of this tier has just its share; the other heroes divide what is left. */
function drawFrom(player: Player, tier: readonly PoolHero[]): PoolHero {
  const open = Object.values(wishes(player)).flatMap(slot => {
    const hero = tier.find(({ card }) => card === slot.wishItem)
    return hero && !slot.reachTime ? { slot, hero, share: WISH_SHARES[slot.id] ?? 0 } : []
  })
  // Heroes with an open wish leave the common pool, as they have their own share. Once a wish is
  // reached, its hero is back among the others.
  const others = tier.filter(one => open.every(({ hero }) => hero !== one))
  // Both slots open in this tier leave 100 - 40 - 30 = 30 percent for the others, slot 1 alone
  // leaves 60, and no open wish leaves all 100.
  const shareOfOthers = open.reduce((left, { share }) => left - share, 100)
  // The undefined entry stands for all other heroes together; if it is picked, `pickHero` chooses
  // among them.
  const wish = pick([...open, undefined], one => one?.share ?? shareOfOthers)
  if (!wish) return pickHero(others)
  // A time other than 0 closes the wish at once, even for the remaining draws of the same tenfold
  // pull, and keeps 10609 from changing it until `newDay` sets it back.
  wish.slot.reachTime = toSeconds(player.now)
  return wish.hero
}
