import { DBMgr } from '#managers/DBMgr.ts'
import type { LabyrinthRecord } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { currentSeason, defineFeature, toSeconds } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Replies {
    12307: LabyrinthRecord
  }
}

export default defineFeature({
  replies: { 12307: { copyMap: {}, clMap: {}, copyToRankMap: {}, dualNum: 0, seasonEndTime: 0 } },
  messages: { 12307: ({ replies }) => replies[12307] },
  enter({ replies }) {
    for (const id of Object.keys(DBMgr.data.ChaosLabyrinthCopyDB)) {
      replies[12307].copyMap[id] ??= { maxHarder: 0, totalStar: 0, rewardNum: 0 }
    }
  },
  newSeason(player) {
    player.replies[12307].seasonEndTime = toSeconds(currentSeason(player).end)
  },
})
