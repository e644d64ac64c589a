/*
 * Pays income for time that has passed, and for quick battles, which bring a set number of minutes
 * at once. gathered turns the time since idleSince into minutes, incomeOf turns minutes into
 * items, and grantIncome caps clues and pays. 10111 shows what has gathered; 10112 pays it and
 * restarts the clock; 10113 leaves the clock alone and uses the day's counters, free battles
 * first.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { RewardBonus } from '#enums/RewardBonus.ts'
import { MINUTE } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { clueLimit, idleLimit, quickBattleMinutes, quickBattlePrice } from '#modules/mainpanel/rules.ts'
import {
  Counter,
  countOf,
  defineFeature,
  ensure,
  ensureUnlocked,
  Goal,
  grant,
  isUnlocked,
  levelOf,
  type Player,
  pay,
  progress,
  row,
  sumItems,
  toSeconds,
} from '#server/kit.ts'
import { raiseReward } from '#server/treasures.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** Since when idle income gathers, in seconds. */
    idleSince?: number
  }
}

const MINUTES_A_DAY = 1440
const FREE_QUICK_BATTLE_BADGE = 5
/** A grown player has been away for so many seconds. */
const GROWN_IDLE_TIME = 9000

const freeBattles = new Counter('quickBattle.free', 'day')
const paidBattles = new Counter('quickBattle.paid', 'day')
const freeLimit = () => int(DBMgr.setting('FAST_BATTLE_FREE_FREQUENCY'))
const battlesUsed = (player: Player) => ({ freeFastNum: freeBattles.used(player), fastNum: paidBattles.used(player) })

/** What so many minutes bring at the player's highest checkpoint. */
function incomeOf(player: Player, minutes: number): ById<number> {
  // Without a highest checkpoint the player earns at the first one.
  const checkpoint = player.info.mainLineInfoResult.maxCheckpointId || DBMgr.checkpointIds[0]
  const { timeReward, dayReward } = row('ThreadCheckpointsDB', checkpoint)
  // Rounded down per claim: 100 a day over 150 minutes is 10.4, so 10.
  const daily = dayReward.map(([item, count]) => [item, Math.floor((int(count) * minutes) / MINUTES_A_DAY)])
  const income = [...Object.entries(sumItems(timeReward, minutes)), ...daily]
  return raiseReward(player, RewardBonus.MAIN_ON_HOOK, income)
}

function gathered(player: Player) {
  const now = toSeconds(player.now)
  const startTime = player.notes.idleSince ?? now
  // A start that lies in the future counts as no time, and beyond idleLimit nothing more gathers.
  const seconds = Math.min(Math.max(0, now - startTime), idleLimit())
  const minutes = Math.floor(seconds / MINUTE)
  // lastCalculateTime ends at the capped time, not at now, so 10112 can measure the paid stretch
  // from the two times.
  return { startTime, lastCalculateTime: startTime + seconds, earningeItemMap: incomeOf(player, minutes) }
}

/** Clues beyond their limit are lost. */
function grantIncome(player: Player, income: ById<number>) {
  // With a limit of 100 and 95 held, 20 clues become 5. Already over the limit, room is 0 and none
  // are taken away.
  const room = Math.max(0, clueLimit() - countOf(player, ItemEnums.CLUE))
  const { rewardMap, itemNumMap } = grant(player, {
    ...income,
    [ItemEnums.CLUE]: Math.min(income[ItemEnums.CLUE] ?? 0, room),
  })
  return { earningeItemMap: rewardMap, itemNumMap, ...levelOf(player) }
}

export default defineFeature({
  messages: {
    10111: player => ({
      ...gathered(player),
      ...battlesUsed(player),
      extTimeLimit: 0,
      extSweepFreeNum: 0,
      extSweepUseNum: 0,
    }),

    10112(player) {
      ensureUnlocked(player, Feature.IDLE_INCOME)
      const { startTime, lastCalculateTime, earningeItemMap } = gathered(player)
      ensure(lastCalculateTime - startTime >= MINUTE, '挂机不足1分钟，暂无收益')
      const now = toSeconds(player.now)
      // Set after gathered has read the old value. Seconds beyond the last full minute are
      // dropped: a claim after 119 seconds pays for one minute.
      player.notes.idleSince = now
      progress(player, Goal.IDLE_CLAIM)
      return { ...grantIncome(player, earningeItemMap), startTime: now, lastCalculateTime: now }
    },

    10113(player) {
      ensureUnlocked(player, Feature.QUICK_BATTLE)
      if (freeBattles.left(player, freeLimit())) freeBattles.use(player)
      else {
        // Read before use() counts this battle, so the price follows from the battles paid for so
        // far.
        const price = quickBattlePrice(paidBattles.used(player))
        paidBattles.use(player, int(DBMgr.setting('FAST_BATTLE_USE_FREQUENCY')))
        pay(player, { [ItemEnums.GOLD]: price })
      }
      progress(player, Goal.QUICK_BATTLE)
      const { earningeItemMap, userLv, userExp } = grantIncome(player, incomeOf(player, quickBattleMinutes()))
      return { earningeItemMap, userLv, userExp, ...battlesUsed(player) }
    },
  },

  enter(player) {
    // Sets the start once; later visits must keep the time that has gathered.
    player.notes.idleSince ??= toSeconds(player.now)
  },

  badges: player => ({
    [FREE_QUICK_BATTLE_BADGE]: isUnlocked(player, Feature.QUICK_BATTLE) && freeBattles.left(player, freeLimit()) > 0,
  }),

  grow(player) {
    // 9000 seconds make 150 minutes of income, unless idleLimit is lower.
    player.notes.idleSince = toSeconds(player.now) - GROWN_IDLE_TIME
  },
})
