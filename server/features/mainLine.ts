/*
 * Moves the player along the main line of checkpoints, by a fight or by crushing with enough
 * power, and pays the boxes on the way. `maxCheckpointId` is the one measure of progress: the next
 * checkpoint, the boxes that wait and the end of the line all follow from it. A fight takes two
 * messages, 10102 to begin and 10103 to end, and the fight record carries the checkpoint between
 * them.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { canCrush } from '#modules/mainpanel/rules.ts'
import {
  beginFight,
  claimOnce,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  flag,
  Goal,
  grant,
  levelOf,
  type Player,
  powerOf,
  progress,
  row,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Fights {
    mainLine: { checkpointId: number }
  }
}

/** The checkpoint after the highest one passed; none when the player has passed them all. */
function nextCheckpoint({ info }: Player) {
  // Finding the first larger id works only while `checkpointIds` is ascending: with 101, 102, 201
  // and a maximum of 102, the next is 201.
  const id = DBMgr.checkpointIds.find(one => one > info.mainLineInfoResult.maxCheckpointId)
  ensure(id !== undefined, '已通关全部关卡')
  return row('ThreadCheckpointsDB', id)
}

/** Passes the player's next checkpoint, and grants what its first victory gives. */
export function passCheckpoint(player: Player) {
  const { id, firstReward } = nextCheckpoint(player)
  const { info } = player
  info.mainLineInfoResult.maxCheckpointId = id
  // The global maximum only rises, even if the player's own value were lower.
  info.globalMaxCheckpointId = Math.max(info.globalMaxCheckpointId, id)
  return grant(player, firstReward)
}

/** The next checkpoint, if the player's level lets him attempt it. */
function openCheckpoint(player: Player) {
  const checkpoint = nextCheckpoint(player)
  ensure(player.info.baseInfo.userLv >= checkpoint.leaderLv, `需要等级${checkpoint.leaderLv}`)
  return checkpoint
}

/**
 * A box waits if its checkpoint is passed and its id is not yet in `boxAwardIdList`.
 */
function waitingBoxes({ info }: Player) {
  const { maxCheckpointId, boxAwardIdList } = info.mainLineInfoResult
  return DBMgr.checkpointrewards.filter(({ id }) => id <= maxCheckpointId && !boxAwardIdList.includes(id))
}

function claimBoxes(player: Player, boxes: readonly Row<'ThreadCheckpointsDB'>[]) {
  const { boxAwardIdList } = player.info.mainLineInfoResult
  // The ids are claimed before anything is granted, so a claim that throws pays nothing.
  for (const { id } of boxes) claimOnce(boxAwardIdList, id)
  const { rewardMap, ...gains } = grant(
    player,
    boxes.flatMap(box => box.boxReward),
  )
  // The whole list of claimed boxes is sent, not just the ones claimed now.
  return { boxRewardMap: rewardMap, boxAwardIdList, ...gains }
}

export default defineFeature({
  messages: {
    10102(player) {
      beginFight(player, 'mainLine', { checkpointId: openCheckpoint(player).id })
      return {}
    },

    10103(player, ask) {
      const win = flag(ask.isWin)
      const { checkpointId } = endFight(player, 'mainLine')
      // It may have been passed without a fight meanwhile.
      ensure(nextCheckpoint(player).id === checkpointId, '关卡已通过')
      // A lost fight grants an empty list, so the reply has the same fields as after a victory.
      const { rewardMap, ...gains } = win ? passCheckpoint(player) : grant(player, [])
      // Defeats count towards this goal as well, and so does a crush.
      progress(player, Goal.MAIN_LINE_FIGHT)
      const { maxCheckpointId } = player.info.mainLineInfoResult
      return { win, rewardItemMap: rewardMap, ...gains, ...levelOf(player), maxCheckpointId }
    },

    10118(player) {
      ensureUnlocked(player, Feature.CRUSH)
      const checkpoint = openCheckpoint(player)
      ensure(canCrush(powerOf(player.record), checkpoint), '战力不足，无法碾压')
      const { rewardMap, ...gains } = passCheckpoint(player)
      progress(player, Goal.MAIN_LINE_FIGHT)
      return { rewardItemMap: rewardMap, ...gains, ...levelOf(player), maxCheckpointId: checkpoint.id }
    },

    10109(player, ask) {
      const box = row('ThreadCheckpointsDB', ask.id)
      // `includes` compares objects, so this relies on `row` giving the very object that
      // `checkpointrewards` holds.
      ensure(DBMgr.checkpointrewards.includes(box), '该关卡没有宝箱')
      ensure(box.id <= player.info.mainLineInfoResult.maxCheckpointId, '请先通关该关卡')
      return claimBoxes(player, [box])
    },

    10110(player) {
      // An empty list is refused below, so asking again after a full claim is an error, not an
      // empty reward.
      const boxes = waitingBoxes(player)
      ensure(boxes.length, '没有可领取的宝箱')
      return claimBoxes(player, boxes)
    },
  },

  exhausted: {
    [Goal.MAIN_LINE_FIGHT]: ({ info }) => info.mainLineInfoResult.maxCheckpointId === DBMgr.checkpointIds.at(-1),
  },

  /** The boxes of his own chapter still wait; earlier ones would hold him back on the map. */
  grow(player) {
    const boxes = waitingBoxes(player)
    const { boxAwardIdList, maxCheckpointId } = player.info.mainLineInfoResult
    const { chapterId } = row('ThreadCheckpointsDB', maxCheckpointId)
    // These boxes are marked as claimed without granting anything. For a player in chapter 5,
    // waiting boxes of chapters 1 to 4 are closed and those of chapter 5 stay.
    boxAwardIdList.push(...boxes.filter(box => box.chapterId < chapterId).map(({ id }) => id))
  },
})
