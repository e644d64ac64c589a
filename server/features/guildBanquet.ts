/*
 * Gives a guild member a reward for a banquet, either by laying a table of his own or by joining
 * one with a gift. Both ways pass through takeSeat, which notes the day, and payReduced, which
 * charges the lowered price. The tables are shared in the world and reached through openBanquets,
 * while the day of the last seat is in the player's notes, where the badge reads it as well.
 */
import { RewardBonus } from '#enums/RewardBonus.ts'
import { ChatNews } from '#managers/chat/news.ts'
import type { Row } from '#model/db.ts'
import { GUESTS, reducedCost } from '#modules/guildBanquet/rules.ts'
import { addGuest, addTable, dishOf, openBanquets, recordsOf } from '#server/guilds/banquet.ts'
import { guildOf, ownGuild } from '#server/guilds/guilds.ts'
import {
  dayStart,
  defineFeature,
  ensure,
  Goal,
  grant,
  type Player,
  pay,
  progress,
  row,
  tellGuild,
  whole,
} from '#server/kit.ts'
import { raiseReward } from '#server/treasures.ts'

const BADGE = 32

declare module '#server/types.ts' {
  interface Notes {
    /** The game day on which the player last took a seat, by its begin. */
    banquetDay: number
  }
}

/** Each member takes one seat a day, at a table of his own or as a guest. */
export default defineFeature({
  world: { banquets: {} },
  notes: { banquetDay: 0 },
  messages: {
    12530: player => ({ guildBanquetResult: recordsOf(player, openBanquets(player)) }),

    12531(player, ask) {
      const banquets = openBanquets(player)
      const dish = row('GuildBanquetDB', ask.dish)
      // Taking the seat before paying means that a member who already sat today is refused before
      // anything is charged.
      takeSeat(player)
      payReduced(player, dish.consume)
      addTable(banquets, player.uId, dish.id, player.now)
      tellGuild(player, ownGuild(player).id, ChatNews.BANQUET, { dishId: dish.id })
      progress(player, Goal.GUILD_BANQUET)
      // The host gets the guest reward of his own dish, raised in the same way as for those who
      // join him.
      const { rewardMap, shareResult } = grant(player, raiseReward(player, RewardBonus.GUILDBANQUEST, dish.guestReward))
      return { rewardItemMap: rewardMap, shareResult }
    },

    12532(player, ask) {
      const banquets = openBanquets(player)
      const gift = row('GuildGiftDB', ask.courtesy)
      const table = banquets.tables.find(({ id }) => id === whole(ask.banquetId))
      ensure(table, '这一桌已经散席')
      takeSeat(player)
      ensure(table.guests.length < GUESTS, '这一桌已经坐满了')
      payReduced(player, gift.consume)
      addGuest(player, table, player.uId)
      progress(player, Goal.GUILD_BANQUET)
      // Two sources add up here: the table's dish gives the raised reward, and the guest's gift
      // adds its servings as they are.
      const { rewardMap, shareResult } = grant(
        player,
        raiseReward(player, RewardBonus.GUILDBANQUEST, dishOf(table).guestReward),
        gift.servings,
      )
      return { state: true, rewardItemMap: rewardMap, shareResult }
    },
  },

  badges: player => ({ [BADGE]: !!guildOf(player, player.uId) && player.notes.banquetDay !== dayStart(player.now) }),
})

/** Whoever changes his guild still has had his seat. */
function takeSeat(player: Player): void {
  // The begin of the day is the same for each moment of it, so comparing one stored number is
  // enough to spot a second seat.
  const today = dayStart(player.now)
  ensure(player.notes.banquetDay !== today, '你今日已经入席')
  player.notes.banquetDay = today
}

/** What the guild's skills leave of a price is charged rounded up. */
function payReduced(player: Player, price: Row<'GuildGiftDB'>['consume']): void {
  // Each item is lowered and then rounded by itself: when 89.1 is left of 99, the charge is 90.
  const left = reducedCost(price, player.replies[12541].guildSkillMap)
  pay(
    player,
    left.map(([item, count]) => [item, Math.ceil(count)]),
  )
}
