/*
 * Gives out an event's gifts once the hero named in each gift's row has enough stars. `claims`
 * remembers the gifts taken per event, and the reply, the claim and the badge all read it. The
 * claim is recorded before the reward is granted, so the record in the reply already contains it.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import {
  defineFeature,
  ensure,
  grant,
  openActivity,
  type Player,
  RunClaims,
  row,
  runningActivity,
} from '#server/kit.ts'

const TEMPLATE = 29
const claims = new RunClaims('starGifts')

/**
 * A hero the player does not own counts as having 0 stars.
 */
const isReached = ({ info }: Player, { parameter: [hero, stars] }: Row<'AscendingStarDB'>) =>
  (info.heroMap[hero]?.starLv ?? 0) >= stars

const recordOf = (player: Player, activity: Row<'activityDB'>) => ({
  aId: activity.id,
  rewardIdList: claims.claimed(player, activity),
})

/** Gifts for the stars of the hero whom the event is about. */
export default defineFeature({
  messages: {
    14901(player) {
      const activity = runningActivity(player, TEMPLATE)
      return { activityHeroUpStarList: activity ? [recordOf(player, activity)] : [] }
    },

    14902(player, { aId, pTId }) {
      const activity = openActivity(player, aId, TEMPLATE)
      const gift = row('AscendingStarDB', pTId)
      // `includes` compares row objects by identity, so the event's list has to hold the same
      // objects that `row` returns. This keeps gifts of other events out.
      ensure(DBMgr.ascendingStarActyMap[activity.id]?.includes(gift), '没有这份奖励')
      claims.claim(player, activity, gift.rewardID, isReached(player, gift))
      return { ...grant(player, gift.reward), activityHeroUpStar: recordOf(player, activity) }
    },
  },

  badges(player) {
    const activity = runningActivity(player, TEMPLATE)
    const claimed = activity ? claims.claimed(player, activity) : []
    const isDue = (gift: Row<'AscendingStarDB'>) => isReached(player, gift) && !claimed.includes(gift.rewardID)
    return activity ? { [activity.id]: (DBMgr.ascendingStarActyMap[activity.id] ?? []).some(isDue) } : {}
  },
})
