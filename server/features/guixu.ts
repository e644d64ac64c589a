/*
 * Lets a player climb storeys one after another by fight or by skipping, and pays him for it in
 * clearance, boss, daily and idle rewards. Progress is the single number maxStorey; the next
 * storey, due boss rewards and the idle rate all derive from it. Both ways of clearing a storey
 * end in passStorey, which settles the idle coins before raising maxStorey. Tickets are refilled
 * lazily, whenever a message needs their count, and idle coins are likewise worked out from
 * timestamps when asked for.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { RewardBonus } from '#enums/RewardBonus.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { HOUR, SECOND_MS } from '#koru/utils/time.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Setting } from '#managers/db/settings.ts'
import type { Row } from '#model/db.ts'
import {
  canSkip,
  dailyReward,
  dueBossRewards,
  IDLE_TICKS_PER_HOUR,
  storeyAfter,
  storeyOf,
} from '#modules/guixu/rules.ts'
import {
  beginFight,
  claimOnce,
  countOf,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  flag,
  Goal,
  grant,
  ids,
  infoOf,
  levelOf,
  optional,
  type Player,
  pay,
  powerOf,
  progress,
  Ret,
  ranking,
  refill,
  row,
  setCount,
  tellWorld,
  toSeconds,
} from '#server/kit.ts'
import { passRecords } from '#server/towers/passRecords.ts'
import { raiseReward } from '#server/treasures.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The highest storey itself is `maxStorey` of the login snapshot. */
    guixu: {
      /**
       * Daily rewards are measured by this value, so storeys passed today count from the next day
       * on.
       */
      yesterdayMaxStorey: number
      /**
       * Ids of boss rewards already claimed; newDay does not clear them.
       */
      awardIdList: number[]
      /**
       * Pagodas whose daily reward was claimed today; emptied by newDay.
       */
      awardTowerIdList: number[]
      /** From when on the next ticket is restored, in milliseconds. */
      ticketsSince: number
      /** Coins gather since `startTime`; `banked` are those of lower storeys, up to `countedUntil`. In seconds. */
      idle: { startTime: number; countedUntil: number; banked: number }
    }
  }
  interface Fights {
    guixu: { storey: number }
  }
}

const { GUIXUBI: COINS, GUIXUQUAN: TICKET } = ItemEnums
/**
 * HOUR counts seconds here, so 60 ticks per hour would make a tick of 60 seconds.
 */
const IDLE_TICK_SECONDS = HOUR / IDLE_TICKS_PER_HOUR
const BOSS_REWARD_BADGE = 12
const GROWN = { storey: 3007, yesterday: 3002, claimedBosses: 7, idleSeconds: 3 * HOUR }

const setting = (name: Setting) => int(DBMgr.setting(name))

function restoreTickets(player: Player): void {
  ensureUnlocked(player, Feature.GUIXU)
  const { guixu } = player.notes
  const interval = setting('GUIXU_ADMISSION_RESTORE_TIME') * SECOND_MS
  // refill returns the new starting point for the next ticket, and it has to be stored, or the
  // next call would count from the old one.
  guixu.ticketsSince = refill(player, TICKET, setting('GUIXU_ADMISSION_RESTORE_LIMIT'), interval, guixu.ticketsSince)
}

/** The storey to play next, for which the player needs a ticket. */
function openStorey(player: Player) {
  // Tickets due by now are restored first, so that the count checked below includes them.
  restoreTickets(player)
  const storey = storeyOf(storeyAfter(player.info.maxStorey))
  ensure(storey, '已通关全部层数')
  ensure(countOf(player, TICKET) > 0, '归墟令不足')
  return storey
}

function restartIdleTime({ notes }: Player, startTime: number): void {
  notes.guixu.idle = { startTime, countedUntil: startTime, banked: 0 }
}

/** The idle state with all whole ticks up to now counted in. */
function countIdleCoins({ notes, info, now }: Player) {
  const { startTime, countedUntil, banked } = notes.guixu.idle
  // The limit runs from startTime, not countedUntil, so passing a storey does not extend the time
  // in which coins gather.
  const end = Math.min(toSeconds(now), startTime + setting('GUIXU_RETURN_TIME'))
  // Only whole ticks count, and the rest stays for later. With ticks of 60 seconds, 5 coins each
  // and 150 seconds passed, 2 ticks bank 10 coins and countedUntil moves on by 120, leaving 30
  // seconds. The lower bound of 0 keeps a time before countedUntil from taking coins away.
  const ticks = Math.max(0, Math.floor((end - countedUntil) / IDLE_TICK_SECONDS))
  const perTick = int(storeyOf(info.maxStorey)?.timeReward[0]?.[1])
  return { startTime, countedUntil: countedUntil + ticks * IDLE_TICK_SECONDS, banked: banked + ticks * perTick }
}

function idleReward(player: Player) {
  const now = toSeconds(player.now)
  // Until the first storey is passed the clock starts over on each call, so time before that earns
  // nothing.
  if (!player.info.maxStorey || !player.notes.guixu.idle.startTime) restartIdleTime(player, now)
  const { startTime, banked } = countIdleCoins(player)
  // The bonus is applied to the whole amount on reading, while the notes keep the plain coins;
  // storing the raised sum would apply it twice.
  const earningeItemMap = raiseReward(player, RewardBonus.GUIXU_ON_HOOK, { [COINS]: banked })
  return { startTime, lastCalculateTime: now, earningeItemMap }
}

function passStorey(player: Player, storey: Row<'GuixuChapterDB'>) {
  // Called for its side effect: it starts the clock if this is the first storey passed.
  idleReward(player)
  // Must come before maxStorey changes, or ticks already gone by would be paid at the new storey's
  // rate. After 100 ticks at 2 coins 200 are banked, and 10 more at 3 make 230.
  player.notes.guixu.idle = countIdleCoins(player)
  player.info.maxStorey = storey.id
  // Only storeys that a boss reward is tied to are announced to the world.
  if (Object.values(DBMgr.data.GuixuBossRewardDB).some(({ GuixuChapterId }) => GuixuChapterId === storey.id)) {
    tellWorld(player, ChatNews.GUIXU_STOREY, { id: storey.id })
  }
  return grant(player, storey.clearanceReward)
}

function skipStorey(player: Player) {
  const storey = openStorey(player)
  // Skipping needs a ticket in hand, through openStorey, but takes none, which matches a won
  // fight, where the ticket is paid and then returned.
  ensure(canSkip(powerOf(player.record), storey), '战力不足，无法扫荡', Ret.MUST_FIGHT)
  const { rewardMap, shareResult } = passStorey(player, storey)
  progress(player, Goal.GUIXU_FIGHT)
  return { dropItem: rewardMap, shareResult, ...levelOf(player) }
}

function claimDailyRewards(player: Player, pagodas: readonly number[]) {
  const { yesterdayMaxStorey, awardTowerIdList } = player.notes.guixu
  const rewards = pagodas.map(pagoda => dailyReward(pagoda, yesterdayMaxStorey))
  // An empty list, or a single pagoda without a reward, refuses the whole request before anything
  // is marked as claimed.
  ensure(rewards.length && rewards.every(reward => reward.length), '没有可领取的奖励')
  for (const pagoda of pagodas) claimOnce(awardTowerIdList, pagoda)
  return { awardTowerIdList, itemNumMap: grant(player, rewards.flat()).itemNumMap, ...levelOf(player) }
}

const dueRewards = ({ info, notes }: Player) => dueBossRewards(info.maxStorey, notes.guixu.awardIdList)

function claimBossRewards(player: Player, rewards: readonly Row<'GuixuBossRewardDB'>[]) {
  ensure(rewards.length, '没有可领取的奖励')
  const { awardIdList } = player.notes.guixu
  // Trusts its callers to pass only due rewards. The ids are recorded here, which is what stops
  // dueRewards from offering them again.
  awardIdList.push(...rewards.map(({ id }) => id))
  return {
    awardIdList,
    ...grant(
      player,
      rewards.flatMap(reward => reward.BossReward),
    ),
  }
}

export default defineFeature({
  notes: {
    guixu: {
      yesterdayMaxStorey: 0,
      awardIdList: [],
      awardTowerIdList: [],
      ticketsSince: 0,
      idle: { startTime: 0, countedUntil: 0, banked: 0 },
    },
  },

  messages: {
    10701(player) {
      const { yesterdayMaxStorey, awardIdList, awardTowerIdList } = player.notes.guixu
      const { userRank } = ranking(player, role => infoOf(role).maxStorey, 0, 0)
      return { maxStorey: player.info.maxStorey, yesterdayMaxStorey, awardIdList, awardTowerIdList, userRank }
    },

    /** Only a victory gives the ticket back, so a fight that is left without a result costs it too. */
    10702(player) {
      // openStorey is evaluated before beginFight, so no fight begins without a storey left and a
      // ticket to pay for it.
      beginFight(player, 'guixu', { storey: openStorey(player).id })
      return pay(player, { [TICKET]: 1 })
    },

    10703(player, ask) {
      const isWin = flag(ask.isWin)
      const storey = row('GuixuChapterDB', endFight(player, 'guixu').storey)
      // The storey comes from the stored fight, not from the request. If it was skipped after the
      // fight began, it is no longer the next one, and the result is refused.
      ensure(storey.id === storeyAfter(player.info.maxStorey), '该层已通过', Ret.BAD_FIGHT)
      if (isWin) {
        setCount(player, TICKET, countOf(player, TICKET) + 1)
        passStorey(player, storey)
      }
      // A lost fight counts towards the goal as well.
      progress(player, Goal.GUIXU_FIGHT)
      return { isWin, win: isWin, itemNumMap: player.itemNumMap, ...levelOf(player) }
    },

    10704(player, ask) {
      // The due rewards are narrowed down to this very row object. One that is not due leaves an
      // empty list, which claimBossRewards refuses.
      const reward = row('GuixuBossRewardDB', ask.id)
      return claimBossRewards(
        player,
        dueRewards(player).filter(due => due === reward),
      )
    },
    10711: player => claimBossRewards(player, dueRewards(player)),

    10705(player, ask) {
      // after the last storey the client asks for storey 0
      const { id } = row('GuixuChapterDB', ask.id === 0 ? player.info.maxStorey : ask.id)
      return { recordFightValueList: passRecords(player, TeamEnums.PVE, role => infoOf(role).maxStorey >= id) }
    },

    10707: idleReward,
    10708(player) {
      // Read before the clock restarts, which sets the banked coins to 0. The seconds of an
      // unfinished tick are given up with the restart.
      const { earningeItemMap } = idleReward(player)
      ensure(earningeItemMap[COINS], '当前没有可领取的冥石')
      const now = toSeconds(player.now)
      restartIdleTime(player, now)
      const { rewardMap, shareResult } = grant(player, earningeItemMap)
      return { startTime: now, lastCalculateTime: now, earningeItemMap: rewardMap, shareResult }
    },

    10709(player) {
      restoreTickets(player)
      return { lastAdmissionRestoreTime: toSeconds(player.notes.guixu.ticketsSince) }
    },

    10710(player, ask) {
      // One message serves two purposes: with a list of pagodas it claims their daily rewards,
      // without one it skips the next storey.
      const pagodas = optional(ask.towerIdList, ids)
      return pagodas ? claimDailyRewards(player, pagodas) : skipStorey(player)
    },
  },

  exhausted: { [Goal.GUIXU_FIGHT]: ({ info }) => !storeyOf(storeyAfter(info.maxStorey)) },

  newDay({ notes, info }) {
    // Taken over at the change of day, before new storeys are added, and so fixes what the daily
    // rewards of the coming day are based on.
    notes.guixu.yesterdayMaxStorey = info.maxStorey
    notes.guixu.awardTowerIdList = []
  },

  badges: player => ({ [BOSS_REWARD_BADGE]: dueRewards(player).length > 0 }),

  grow(player) {
    const { guixu } = player.notes
    player.info.maxStorey = GROWN.storey
    guixu.yesterdayMaxStorey = GROWN.yesterday
    // Marks the boss rewards 1 to 7 as claimed.
    guixu.awardIdList = Array.from({ length: GROWN.claimedBosses }, (_, index) => index + 1)
    // Setting the clock back three hours leaves coins ready to collect.
    restartIdleTime(player, toSeconds(player.now) - GROWN.idleSeconds)
  },
})
