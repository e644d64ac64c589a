/*
 * Answers message 12307 from the record in the player's `replies`, made empty if missing and given
 * a zeroed entry for each row of `ChaosLabyrinthCopyDB` that it lacks.
 */
import { ChaosLabyrinthCopyDB } from '#db/index.ts'
import type { LabyrinthRecord } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { currentRun } from './clock.ts'
import { handlers } from './handlers.ts'

declare module './Player.ts' {
  interface Replies {
    12307?: LabyrinthRecord
  }
}

export const labyrinth = handlers({
  12307({ info, replies }, _, { now }) {
    replies[12307] ??= { copyMap: {}, clMap: {}, copyToRankMap: {}, dualNum: 0, seasonEndTime: 0 }
    for (const id of Object.keys(ChaosLabyrinthCopyDB)) {
      replies[12307].copyMap[id] ??= { maxHarder: 0, totalStar: 0, rewardNum: 0 }
    }
    // Set at every request, because `now` may have passed into another run.
    replies[12307].seasonEndTime = currentRun(info.openServerTime, now).end
    return replies[12307]
  },
})
