import { DBMgr } from '#managers/DBMgr.ts'
import {
  beginFight,
  defineFeature,
  endFight,
  ensure,
  flag,
  Goal,
  grant,
  levelOf,
  type Player,
  progress,
  row,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Fights {
    mainLine: { checkpointId: number }
  }
}

/** The checkpoint after the highest one passed; none when the player has passed them all. */
export function nextCheckpoint({ info }: Player) {
  const id = DBMgr.checkpointIds.find(one => one > info.mainLineInfoResult.maxCheckpointId)
  ensure(id !== undefined, '已通关全部关卡')
  return row('ThreadCheckpointsDB', id)
}

/** Passes the player's next checkpoint, and grants what its first victory gives. */
export function passCheckpoint(player: Player) {
  const { id, firstReward } = nextCheckpoint(player)
  const { info } = player
  info.mainLineInfoResult.maxCheckpointId = id
  info.globalMaxCheckpointId = Math.max(info.globalMaxCheckpointId, id)
  return grant(player, firstReward)
}

export default defineFeature({
  messages: {
    10102(player) {
      const { id, leaderLv } = nextCheckpoint(player)
      ensure(player.info.baseInfo.userLv >= leaderLv, `需要等级${leaderLv}`)
      beginFight(player, 'mainLine', { checkpointId: id })
      return {}
    },

    10103(player, ask) {
      const win = flag(ask.isWin)
      const { checkpointId } = endFight(player, 'mainLine')
      // It may have been passed without a fight meanwhile.
      ensure(nextCheckpoint(player).id === checkpointId, '关卡已通过')
      const { rewardMap, ...gains } = win ? passCheckpoint(player) : grant(player, [])
      progress(player, Goal.MAIN_LINE_FIGHT)
      const { maxCheckpointId } = player.info.mainLineInfoResult
      return { win, rewardItemMap: rewardMap, ...gains, ...levelOf(player), maxCheckpointId }
    },
  },
})
