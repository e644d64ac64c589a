import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { CALL_ACTIVITY, CallActivityModel } from '#modules/activity/CallActivityModel.ts'
import {
  claimOnce,
  defineFeature,
  ensure,
  Goal,
  grant,
  isUnlocked,
  mailUnclaimed,
  openActivity,
  type Player,
  row,
  runningActivity,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The round that the player is in, his summons in it, and the targets that he has claimed. */
    summonCount: { wheel: number; summons: number; claimed: number[] }
  }
}

type Target = Row<'activityCallDB'>
type Round = Player['notes']['summonCount']

const TEMPLATE = 21
const firstRound = (): Round => ({ wheel: 1, summons: 0, claimed: [] })

const targetsOf = (wheel: number): readonly Target[] =>
  DBMgr.callActivityWheelMap(CallActivityModel.termNum)?.[wheel] ?? []
const dueTargets = ({ wheel, summons, claimed }: Round) =>
  targetsOf(wheel).filter(({ id, parameter }) => parameter <= summons && !claimed.includes(id))

/** Once all of a round is claimed the next one begins, with the summons that were too many for the last target. */
function goOn(round: Round): void {
  const targets = targetsOf(round.wheel)
  const isDone = targets.every(({ id }) => round.claimed.includes(id))
  if (!isDone || round.wheel >= CallActivityModel.maxWheelNum) return
  Object.assign(round, {
    wheel: round.wheel + 1,
    summons: round.summons - (targets.at(-1)?.parameter ?? 0),
    claimed: [],
  })
}

/** All that can still be claimed, in the order in which the rounds follow. */
function claimAll(round: Round): Target[] {
  const due = dueTargets(round)
  if (!due.length) return []
  round.claimed.push(...due.map(({ id }) => id))
  goOn(round)
  return [...due, ...claimAll(round)]
}

/** The event that rewards summons. */
export default defineFeature({
  notes: { summonCount: firstRound() },
  messages: {
    14089({ notes: { summonCount: round } }) {
      const tasks = targetsOf(round.wheel).map(({ id }) => [
        id,
        { progress: round.summons, state: round.claimed.includes(id) },
      ])
      return { taskCallHeroMap: Object.fromEntries(tasks), wheelId: round.wheel }
    },
    14090(player, ask) {
      openActivity(player, CALL_ACTIVITY)
      const round = player.notes.summonCount
      const target = row('activityCallDB', ask.taskId)
      ensure(targetsOf(round.wheel).includes(target) && round.summons >= target.parameter, '尚未达成领取条件')
      claimOnce(round.claimed, target.id)
      goOn(round)
      return { itemNumMap: grant(player, target.Reward).rewardMap }
    },
  },
  onProgress(player, { goal, amount }) {
    if (goal === Goal.SUMMON && runningActivity(player, TEMPLATE)) player.notes.summonCount.summons += amount
  },
  newRun(player, { id, name, unlockId }) {
    if (id !== CALL_ACTIVITY) return
    const reward = claimAll(player.notes.summonCount).flatMap(target => target.Reward)
    player.notes.summonCount = firstRound()
    if (isUnlocked(player, unlockId)) mailUnclaimed(player, name, reward)
  },
  badges: player => ({
    [CALL_ACTIVITY]: !!runningActivity(player, TEMPLATE) && dueTargets(player.notes.summonCount).length > 0,
  }),
  grow({ notes }) {
    notes.summonCount.summons = 24
  },
})
