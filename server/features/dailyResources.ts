import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { kindOfItem } from '#modules/welfare/resources.ts'
import { E_SHAREPLATFORM_GETREWARD_CODE, SHARE_FLAGS, type ShareTarget } from '#modules/welfare/sharing.ts'
import {
  Counter,
  dayStart,
  defineFeature,
  ensureUnlocked,
  Goal,
  grant,
  isBot,
  isUnlocked,
  type Player,
  type PlayerRecord,
  strengthOf,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** Items that the player has gained since the game day began at `since`. */
    dailyResources: { since: number; items: ById<number> }
  }
}

/** What the strongest made-up player has gathered by the end of a day, in stacks. */
const BEST_DAY_STACKS = 40
const ALL = 10_000
const shares = new Counter('welfare.shares', 'week')
const targets = Object.keys(SHARE_FLAGS) as ShareTarget[]

function gatheredToday({ notes }: Pick<PlayerRecord, 'notes'>, today: number): ById<number> {
  return notes.dailyResources.since === today ? notes.dailyResources.items : {}
}

/** Resources of all kinds become comparable as the stacks that the page shows. */
function countStacks(items: ById<number>): number {
  return Object.entries(items).reduce((sum, [id, count]) => sum + count / (kindOfItem(id)?.maxnum || 1), 0)
}

/** The share of the server's players who have gathered less today. */
function shareOutdone(player: Player): number {
  const today = dayStart(player.now)
  const expected = (BEST_DAY_STACKS * (player.now - today)) / DAY_MS
  const own = countStacks(gatheredToday(player, today))
  const others = player.turn.roles(player.sId).filter(({ uId }) => uId !== player.uId)
  const outdone = others.filter(role => {
    return (isBot(role.uId) ? expected * strengthOf(role.uId) : countStacks(gatheredToday(role, today))) < own
  })
  return Math.floor((ALL * outdone.length) / Math.max(1, others.length))
}

/** What players gather in a day, and the reward for telling others of the game, once a week for each platform. */
export default defineFeature({
  notes: { dailyResources: { since: 0, items: {} } },
  messages: {
    15413(player) {
      ensureUnlocked(player, Feature.WELFARE)
      return { itemMap: gatheredToday(player, dayStart(player.now)), rewardPer: shareOutdone(player) }
    },

    15414(player, ask) {
      ensureUnlocked(player, Feature.WELFARE)
      const code = whole(ask.type, 1, Object.keys(E_SHAREPLATFORM_GETREWARD_CODE).length)
      shares.of(code).use(player, 1)
      return grant(player, [[ItemEnums.GOLD, DBMgr.getChanelShareRewardVal]])
    },
  },

  onProgress(player, { goal, amount, subject }) {
    if (goal !== Goal.GAIN_ITEM || !kindOfItem(subject)) return
    const today = dayStart(player.now)
    const items = gatheredToday(player, today)
    player.notes.dailyResources = { since: today, items: { ...items, [subject]: (items[subject] ?? 0) + amount } }
  },

  badges(player) {
    const isOpen = isUnlocked(player, Feature.WELFARE)
    return Object.fromEntries(
      targets.map(target => {
        const isDue = shares.of(E_SHAREPLATFORM_GETREWARD_CODE[target]).left(player, 1) > 0
        return [SHARE_FLAGS[target], isOpen && isDue]
      }),
    )
  },
})
