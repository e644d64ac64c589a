import { defineFeature, toSeconds } from '#server/kit.ts'
import type { Player } from '#server/Player.ts'

/** The tower has no floors yet, and so nothing gathers in it. */
function idleReward({ now }: Player) {
  return { startTime: toSeconds(now), lastCalculateTime: toSeconds(now), earningeItemMap: {} }
}

export default defineFeature({ messages: { 10707: idleReward, 10708: idleReward } })
