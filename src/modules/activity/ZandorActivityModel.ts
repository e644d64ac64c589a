import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'

type Goal = Row<'activityClearanceDB'>

/** So many goals are shown at once. */
const GROUP_SIZE = 6

const isReached = ({ parameter }: Goal) => parameter <= UserModel.instance.maxCheckpointId

/** Rewards for clearing the chapters of the main line. */
export class ZandorActivityModel {
  static #instance: ZandorActivityModel | undefined

  readonly activityID = 4001
  activityClearanceTbArr: readonly Goal[] = []
  activityGroup: readonly (readonly Goal[])[] = []
  /** Rewards that were claimed; absent until the server told them. */
  rewaredMap: ById<boolean | number> | undefined

  /** Made at its first use, when the tables are there. */
  static get instance(): ZandorActivityModel {
    ZandorActivityModel.#instance ??= new ZandorActivityModel()
    return ZandorActivityModel.#instance
  }

  static {
    onOtherPlayer(() => {
      if (ZandorActivityModel.#instance) ZandorActivityModel.#instance.rewaredMap = undefined
    })
  }

  constructor() {
    this.initData()
  }

  initData(): void {
    const goals = Object.values(DBMgr.data.activityClearanceDB)
    this.activityClearanceTbArr = goals
    this.activityGroup = goals.flatMap((_, index) =>
      index % GROUP_SIZE ? [] : [goals.slice(index, index + GROUP_SIZE)],
    )
  }

  /** The id of the last goal that the player has reached; 0 before the first. */
  get achieveMaxId(): number {
    return this.activityClearanceTbArr.findLast(isReached)?.id ?? 0
  }

  isCanGetReward(id: number): boolean {
    const goal = this.activityClearanceTbArr.find(one => one.id === id)
    return !!this.rewaredMap && !this.rewaredMap[id] && !!goal?.parameter && isReached(goal)
  }

  /** The first goal whose reward waits. */
  hasCanGetReward(): Goal | undefined {
    return this.activityClearanceTbArr.find(({ id }) => this.isCanGetReward(id))
  }

  isAllGet(): boolean {
    return this.areClaimed(this.activityClearanceTbArr)
  }

  isFinishGroup(group: number): boolean {
    return this.areClaimed(this.activityGroup[group] ?? [])
  }

  private areClaimed(goals: readonly Goal[]): boolean {
    const claimed = this.rewaredMap ?? {}
    return Object.keys(claimed).length > 0 && goals.every(({ id }) => claimed[id])
  }

  /** The goals around the first reward that waits, or else around the furthest one that was reached. */
  getCurGroupData(): readonly Goal[] {
    const claimable = this.hasCanGetReward()
    const anchor = claimable?.id ?? this.achieveMaxId
    const place = this.activityClearanceTbArr.findIndex(({ id }) => id === anchor)
    const group = Math.floor(Math.max(0, place) / GROUP_SIZE)
    const next = !claimable && this.isFinishGroup(group) ? this.activityGroup[group + 1] : undefined
    return next ?? this.activityGroup[group] ?? []
  }

  getNextRewardTb(): Goal | undefined {
    return this.activityClearanceTbArr[this.activityClearanceTbArr.findLastIndex(isReached) + 1]
  }

  /** The place of a checkpoint on the main line; -1 for none. */
  getIndexById(checkpointId: number): number {
    return DBMgr.checkpointIds.indexOf(checkpointId)
  }

  /** How many checkpoints the way to a goal has, and how many of them are passed. */
  getLevelTargetByTb(goal: Goal): number {
    return this.getIndexById(goal.parameter) - this.startOf(goal)
  }

  getReachTarget(goal: Goal): number {
    return this.getIndexById(UserModel.instance.maxCheckpointId) - this.startOf(goal)
  }

  private startOf(goal: Goal): number {
    const previous = this.activityClearanceTbArr[this.activityClearanceTbArr.indexOf(goal) - 1]
    return previous ? this.getIndexById(previous.parameter) : 0
  }
}
