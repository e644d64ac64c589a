import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { activityRun } from './calendar.ts'
import { claimOnce } from './counters.ts'
import type { Player } from './Player.ts'
import { ensure } from './refusal.ts'

declare module './types.ts' {
  interface Notes {
    /** By the name of the claims and the activity: what was claimed in the run that began at `since`. */
    runClaims?: ById<{ since: number; ids: number[] }>
  }
}

type Activity = Row<'activityDB'>

/** Tiers that are claimed once in each run of an activity: `new RunClaims('tower.targets')`. */
export class RunClaims {
  #name: string

  /** The name is what they are saved under, and begins with the feature's. */
  constructor(name: string) {
    this.#name = name
  }

  claimed(player: Player, activity: Activity): number[] {
    const saved = player.notes.runClaims?.[`${this.#name}:${activity.id}`]
    return saved?.since === runBegin(player, activity) ? [...saved.ids] : []
  }

  /** For `newRun`: what was reached and not claimed in the run that has ended. The new one begins without claims. */
  leftOver<T extends { id: number }>(player: Player, activity: Activity, reached: readonly T[]): T[] {
    player.notes.runClaims ??= {}
    const key = `${this.#name}:${activity.id}`
    const ended = player.notes.runClaims[key]
    player.notes.runClaims[key] = { since: runBegin(player, activity), ids: [] }
    return ended ? reached.filter(({ id }) => !ended.ids.includes(id)) : []
  }

  /** Those of the reached tiers that wait to be claimed. */
  due<T extends { id: number }>(player: Player, activity: Activity, reached: readonly T[]): T[] {
    const claimed = this.claimed(player, activity)
    return reached.filter(({ id }) => !claimed.includes(id))
  }

  /** Marks a tier as claimed, or refuses the request. The reward is for the caller to grant. */
  claim(player: Player, activity: Activity, id: number, isReached: boolean): void {
    ensure(isReached, '尚未达成领取条件')
    const ids = this.claimed(player, activity)
    claimOnce(ids, id)
    player.notes.runClaims ??= {}
    player.notes.runClaims[`${this.#name}:${activity.id}`] = { since: runBegin(player, activity), ids }
  }

  /** Marks all that is due and answers it; refuses the request where nothing is. */
  claimAll<T extends { id: number }>(player: Player, activity: Activity, reached: readonly T[]): T[] {
    const due = this.due(player, activity, reached)
    ensure(due.length > 0, '暂无可领取的奖励')
    for (const { id } of due) this.claim(player, activity, id, true)
    return due
  }
}

/** An activity without an end has one run. */
function runBegin(player: Player, activity: Activity): number {
  return activity.continuedTime ? activityRun(player, activity).begin : 0
}
