import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'

type Goal = Row<'activityClearanceDB'>

const goals = () => Object.values(DBMgr.data.activityClearanceDB)
const isReached = ({ parameter }: Goal) => parameter <= UserModel.instance.maxCheckpointId

/** Checkpoints from the target of the goal before this one up to a checkpoint. */
function sincePreviousGoal(goal: Goal, checkpointId: number): number {
  const previous = goals().findLast(({ id }) => id < goal.id)
  return DBMgr.checkpointIds.indexOf(checkpointId) - DBMgr.checkpointIds.indexOf(previous?.parameter ?? 0)
}

/** Rewards for clearing the chapters of the main line. */
export class ZandorActivityModel {
  static readonly instance = new ZandorActivityModel()

  readonly activityID = 4001
  /** Rewards that were claimed; absent until the server told them. */
  rewaredMap: ById<boolean | number> | undefined

  isAllGet(): boolean {
    const claimed = this.rewaredMap ?? {}
    return Object.keys(claimed).length > 0 && goals().every(({ id }) => claimed[id])
  }

  /** The first goal whose reward waits. */
  hasCanGetReward(): Goal | undefined {
    const claimed = this.rewaredMap
    return claimed && goals().find(goal => goal.parameter !== 0 && isReached(goal) && !claimed[goal.id])
  }

  getNextRewardTb(): Goal | undefined {
    return goals()[goals().findLastIndex(isReached) + 1]
  }

  /** How many checkpoints of the way to a goal are passed, and how many that way has. */
  getReachTarget(goal: Goal): number {
    return sincePreviousGoal(goal, UserModel.instance.maxCheckpointId)
  }

  getLevelTargetByTb(goal: Goal): number {
    return sincePreviousGoal(goal, goal.parameter)
  }
}

onOtherPlayer(() => {
  ZandorActivityModel.instance.rewaredMap = undefined
})
