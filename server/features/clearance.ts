/*
 * Rewards a player for the checkpoints he has reached on the main line. Goals come from a table,
 * and what was claimed is kept per activity by RunClaims. A request claims either one goal or all
 * that are reached, and the badge looks for due goals among the same reached ones.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { defineFeature, grant, isActivityRunning, openActivity, type Player, RunClaims, row } from '#server/kit.ts'

const TEMPLATE = 4
const claims = new RunClaims('clearance.goals')

const isReached = ({ info }: Player, { parameter }: Row<'activityClearanceDB'>) =>
  parameter <= info.mainLineInfoResult.maxCheckpointId

const reachedGoals = (player: Player) =>
  Object.values(DBMgr.data.activityClearanceDB).filter(goal => isReached(player, goal))

const activityOf = () => DBMgr.activityTemplateMap[TEMPLATE]?.[0]

export function claimedGoals(player: Player) {
  const activity = activityOf()
  const ids = activity ? claims.claimed(player, activity) : []
  // An id that no longer has a row is left out, because flatMap dissolves the empty list.
  return ids.flatMap(id => DBMgr.data.activityClearanceDB[id] ?? [])
}

const claimedMap = (player: Player) => Object.fromEntries(claimedGoals(player).map(({ id }) => [id, true]))

/** Rewards for clearing the chapters of the main line. */
export default defineFeature({
  messages: {
    13204: player => ({ journeyMap: claimedMap(player) }),

    13205(player, ask) {
      const activity = openActivity(player, ask.activityId, TEMPLATE)
      // Without an id everything reached is wanted. A goal named by the client may still be out of
      // reach, so the filter below has to test it.
      const wanted = ask.id === undefined ? reachedGoals(player) : [row('activityClearanceDB', ask.id)]
      const due = claims.claimAll(
        player,
        activity,
        wanted.filter(goal => isReached(player, goal)),
      )
      const { rewardMap, itemNumMap, shareResult } = grant(
        player,
        due.flatMap(({ reward }) => reward),
      )
      // The map is built after claimAll, so that it includes the goals claimed just now.
      return {
        journeyMap: claimedMap(player),
        addHeroRetList: shareResult.addHeroRetList ?? [],
        itemNumMap,
        addRewardMap: rewardMap,
        shareResult,
      }
    },
  },
  badges(player) {
    const activity = activityOf()
    if (!activity || !isActivityRunning(player, activity)) return {}
    return { [activity.id]: claims.due(player, activity, reachedGoals(player)).length > 0 }
  },
})
