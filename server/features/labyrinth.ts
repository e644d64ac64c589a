/*
 * Runs a labyrinth of copies whose stages are fought, swept or overrun by power. The saved reply
 * 12307 is the shared state: stars per stage, stars and claimed boxes per copy, and the day's
 * double runs. An empty star list means that a stage was never cleared, and this decides between
 * the free first clear and a replay that costs stamina. So rewards have to be worked out before
 * `addStars` writes the new stars. Each clear outside a sweep is also passed on to the rankings.
 */
import { Stage } from '#common/claims.ts'
import { Feature } from '#enums/Feature.ts'
import { HOUR_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { LabyrinthRecord } from '#modules/chaosLabyrinth/messages.ts'
import * as rules from '#modules/chaosLabyrinth/rules.ts'
import { groupRankOf, labyrinthRanking, recordClear, settleLabyrinthSeason } from '#server/bosses/labyrinthRanks.ts'
import {
  amount,
  beginFight,
  canPay,
  count,
  currentSeason,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  fields,
  flag,
  Goal,
  grant,
  isUnlocked,
  levelOf,
  type Player,
  pay,
  powerOf,
  progress,
  refill,
  rollDrop,
  row,
  toSeconds,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Replies {
    12307: LabyrinthRecord
  }
  interface Notes {
    /** From when the next stamina counts, in milliseconds. */
    labyrinthStaminaSince: number
  }
  interface Fights {
    /**
     * Fixed when the fight begins, so the result is booked for this stage whatever the closing
     * request says.
     */
    labyrinth: { stageId: number }
  }
}

type LabyrinthStage = rules.LabyrinthStage

const STAMINA_INTERVAL_MS = 2 * HOUR_MS
const DOUBLE_RUNS_A_DAY = 3
const ALL_STARS = [1, 2, 3]
const GROWN_DIFFICULTY = 3
const Badge = { STAR_BOX: 105, DOUBLE_DROP: 106 } as const

/**
 * Every way to clear a stage gives at least star 1, so an empty list is a sure sign of an
 * uncleared stage.
 */
const starsOf = ({ replies }: Player, { id }: LabyrinthStage) => replies[12307].clMap[id] ?? []

function copyRecord({ replies }: Player, copyId: number): rules.CopyRecord {
  // Created on first use. `rewardNum` is the index of the last box claimed, so "none" has to be
  // -1, as 0 is the first box.
  replies[12307].copyMap[copyId] ??= { maxHarder: 0, totalStar: 0, rewardNum: -1 }
  return replies[12307].copyMap[copyId]
}

function openCopy(player: Player, copyId: unknown) {
  const copy = row('ChaosLabyrinthCopyDB', copyId)
  ensureUnlocked(player, Feature.CHAOS_LABYRINTH)
  ensureUnlocked(player, copy.unlock)
  return copy
}

/** The stage that a request names, if the player may enter it now. */
function openStage(player: Player, id: unknown): LabyrinthStage {
  const stage = row('ChaosLabyrinthCopyRewardDB', id)
  openCopy(player, stage.copy)
  ensure(rules.isStageOpen(stage, copyRecord(player, stage.copy).maxHarder), '请先通关上一层')
  // The soul bag must have at least one free place before a stage may be entered.
  ensure(Object.keys(player.info.soulMap).length < DBMgr.soulBagMax, DBMgr.getLang(2046 /* 神魂背包已满，请先清… */))
  return stage
}

function addStars(player: Player, stage: LabyrinthStage, stars: readonly number[]): void {
  // `had` must be read before the list is replaced below, since the gain in stars is the
  // difference.
  const [record, had] = [copyRecord(player, stage.copy), starsOf(player, stage)]
  // Stars are joined and never lost: [1, 2] with a new [1, 3] becomes [1, 2, 3], and `totalStar`
  // grows by 1.
  const all = ALL_STARS.filter(star => had.includes(star) || stars.includes(star))
  player.replies[12307].clMap[stage.id] = all
  record.totalStar += all.length - had.length
  // The highest difficulty cleared is what `openStage` uses to decide which stages are open.
  record.maxHarder = Math.max(record.maxHarder, stage.harder)
}

function grantDrops(player: Player, { drop, reward }: LabyrinthStage, runs: number) {
  // The fixed reward is repeated once per run; 0 runs give an empty list.
  const fixed = Array.from({ length: runs }, () => reward).flat()
  return grant(player, [...rollDrop(drop, runs), ...fixed]).rewardMap
}

function grantFirstClear(player: Player, stage: LabyrinthStage) {
  return { firstItemMap: grant(player, stage.firstReward).rewardMap, rewardItemMap: grantDrops(player, stage, 1) }
}

/** Runs of a stage that was cleared before take stamina, and the day's first ones drop double. */
function grantReplays(player: Player, stage: LabyrinthStage, runs: number) {
  const record = player.replies[12307]
  // With 5 runs and 3 double ones left, 3 are doubled and the counter falls to 0.
  const doubled = Math.min(runs, record.dualNum)
  pay(player, [rules.runCost()], runs)
  record.dualNum -= doubled
  // The doubled runs are paid as a second set on top of all runs: 5 runs with 3 doubled give drops
  // for 8.
  return { dualItemMap: grantDrops(player, stage, doubled), rewardItemMap: grantDrops(player, stage, runs) }
}

/**
 * Has to come after the grants in a reply, because it reads the player as he is at that moment.
 */
const gains = (player: Player) => ({ shareResult: player.shareResult, ...levelOf(player) })

function rankRequest(player: Player, ask: Partial<Record<'copyId' | 'minRank' | 'maxRank', unknown>>) {
  return { copyId: openCopy(player, ask.copyId).copyId, minRank: whole(ask.minRank), maxRank: whole(ask.maxRank) }
}

export default defineFeature({
  replies: { 12307: { copyMap: {}, clMap: {}, copyToRankMap: {}, dualNum: 0, seasonEndTime: 0 } },
  notes: { labyrinthStaminaSince: 0, labyrinthBests: {} },
  messages: {
    12307(player) {
      const record = player.replies[12307]
      // The ranks are worked out anew for each request and written into the record before it is
      // sent.
      for (const { copyId } of DBMgr.chaosLabyrubthCopyArr) record.copyToRankMap[copyId] = groupRankOf(player, copyId)
      return record
    },

    12308(player, { copyId }) {
      const copy = openCopy(player, copyId)
      const record = copyRecord(player, copy.copyId)
      // One box per request, the first that is claimable. Its index becomes `rewardNum`, and the
      // slice hands `grant` a list with just that box's reward.
      const box = rules.starBoxes(copy, record).indexOf(Stage.CLAIMABLE)
      ensure(box >= 0, '没有可领取的星级宝箱')
      record.rewardNum = box
      return { rewardItemMap: grant(player, copy.reward.slice(box, box + 1)).rewardMap }
    },

    // Stamina is taken with the victory, so that a fight that is lost or broken off costs nothing.
    12309(player, { id }) {
      const stage = openStage(player, id)
      // A first clear is free. A replay is only checked for its cost here; 12310 takes it on
      // victory.
      ensure(starsOf(player, stage).length === 0 || canPay(player, [rules.runCost()]), '神玉不足')
      beginFight(player, 'labyrinth', { stageId: stage.id })
      return { itemNumMap: player.itemNumMap }
    },

    12310(player, ask) {
      const stage = row('ChaosLabyrinthCopyRewardDB', endFight(player, 'labyrinth').stageId)
      const { remainhero, useTime } = fields(ask.challengeEndInfo)
      if (!flag(ask.isWin)) return { isWin: false, rewardItemMap: null, ...gains(player) }
      const seconds = Math.min(amount(useTime), stage.time)
      // Star 1 is for the victory, star 2 for enough surviving heroes, star 3 for speed. A fast
      // win with too few survivors gives [1, 3].
      const met = [true, whole(remainhero) >= stage.starHeroes, seconds <= stage.starSeconds]
      const starList = ALL_STARS.filter((_, index) => met[index])
      // Must run before `addStars`: once the stars are written, a first clear would look like a
      // replay and cost stamina.
      const loot = starsOf(player, stage).length ? grantReplays(player, stage, 1) : grantFirstClear(player, stage)
      addStars(player, stage, starList)
      recordClear(player, stage, seconds)
      progress(player, Goal.LABYRINTH_FIGHT)
      return { isWin: true, starList, ...loot, ...gains(player) }
    },

    12312(player, ask) {
      const [stage, runs] = [openStage(player, ask.id), count(ask.num, rules.MAX_SWEEP_RUNS)]
      ensure(starsOf(player, stage).length > 0, '通关后才能速通')
      progress(player, Goal.LABYRINTH_FIGHT, runs)
      return { ...grantReplays(player, stage, runs), ...gains(player) }
    },

    12313: (player, ask) => labyrinthRanking(player, rankRequest(player, ask), false),
    12314: (player, ask) => labyrinthRanking(player, rankRequest(player, ask), true),

    12315(player, { id }) {
      const stage = openStage(player, id)
      ensure(starsOf(player, stage).length === 0, '这一层已经通关')
      ensure(rules.outmatches(powerOf(player.record), stage), '战力不足，无法碾压')
      addStars(player, stage, ALL_STARS)
      // The full time limit is entered, which is also the longest time that a won fight can be
      // booked with.
      recordClear(player, stage, stage.time)
      progress(player, Goal.LABYRINTH_FIGHT)
      return { ...grantFirstClear(player, stage), ...gains(player) }
    },
  },

  enter(player) {
    for (const { copyId } of DBMgr.chaosLabyrubthCopyArr) {
      // The call creates missing records as well, so that each copy has one from here on.
      const record = copyRecord(player, copyId)
      // Older saves hold 0 for "no box", and nobody can have claimed one without a star.
      if (record.totalStar === 0) record.rewardNum = -1
    }
  },

  newDay({ replies }) {
    // Set, not added, so unused double runs don't carry over to the next day.
    replies[12307].dualNum = DOUBLE_RUNS_A_DAY
  },

  newSeason(player) {
    settleLabyrinthSeason(player)
    player.replies[12307].seasonEndTime = toSeconds(currentSeason(player).end)
  },

  beforeRequest(player) {
    if (!isUnlocked(player, Feature.CHAOS_LABYRINTH)) return
    const { notes } = player
    // The returned time is kept as the start for the next call. While the feature is locked,
    // neither stamina nor this time moves.
    notes.labyrinthStaminaSince = refill(
      player,
      rules.runCost()[0],
      rules.staminaCeiling(),
      STAMINA_INTERVAL_MS,
      notes.labyrinthStaminaSince,
    )
  },

  badges({ replies: { 12307: record } }) {
    const hasBox = DBMgr.chaosLabyrubthCopyArr.some(copy =>
      rules.starBoxes(copy, record.copyMap[copy.copyId]).includes(Stage.CLAIMABLE),
    )
    // Double drops apply to replays alone, so the hint waits until some stage has been cleared.
    return { [Badge.STAR_BOX]: hasBox, [Badge.DOUBLE_DROP]: record.dualNum > 0 && Object.keys(record.clMap).length > 0 }
  },

  grow(player) {
    for (const stage of Object.values(DBMgr.data.ChaosLabyrinthCopyRewardDB)) {
      if (stage.harder > GROWN_DIFFICULTY) continue
      addStars(player, stage, ALL_STARS)
      // Entered with the slowest time that still earns the third star, to agree with the full
      // stars given above.
      recordClear(player, stage, stage.starSeconds)
    }
  },
})
