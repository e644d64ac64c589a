/*
 * Serves two target events, one for the tower storey and one for combat power, through a single
 * path. An entry of `events` supplies the claim store, the target rows and the measured value, and
 * the message handlers pick the entry by its template. Best power is noted on entering and after
 * requests, and the reached targets are worked out from it. Claiming, the badges and the mail at a
 * new run all rely on that same list of reached targets.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { POWER_EVENT, powerTargets, type Target, TOWER_EVENT, towerTargets } from '#modules/activity/targets.ts'
import {
  defineFeature,
  grant,
  isUnlocked,
  mailUnclaimed,
  openActivity,
  type Player,
  powerOf,
  RunClaims,
  row,
  runningActivity,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The player's best combat power so far. */
    bestPower: number
  }
}

type Activity = Row<'activityDB'>

/** An event that rewards targets on a way, by its template. */
interface TargetEvent {
  claims: RunClaims
  targets(stage: number): readonly Target[]
  reached(player: Player): number
}

const events: Record<number, TargetEvent> = {
  [TOWER_EVENT]: {
    claims: new RunClaims('towerEvent'),
    targets: towerTargets,
    reached: ({ info }) => info.maxStorey,
  },
  [POWER_EVENT]: {
    claims: new RunClaims('powerEvent'),
    targets: powerTargets,
    reached: ({ notes }) => notes.bestPower,
  },
}

/**
 * A stage of 0 or none counts as stage 1. The comparison is inclusive: a value of 5000 reaches a
 * condition of 5000, but not one of 5001.
 */
const reachedTargets = (player: Player, activity: Activity, { targets, reached }: TargetEvent) =>
  targets(activity.stage || 1).filter(({ condition }) => condition <= reached(player))

/** The targets of an event's first activity that the player has claimed in its present run. */
export function claimedTargets(player: Player, template: number): Target[] {
  const event = events[template]
  const activity = DBMgr.activityTemplateMap[template]?.[0]
  if (!event || !activity) return []
  const ids = event.claims.claimed(player, activity)
  return event.targets(activity.stage || 1).filter(({ id }) => ids.includes(id))
}

/**
 * The `!` holds because the callers pass only the two templates that are keys of `events`; another
 * template would throw here.
 */
function claimedIn(player: Player, template: number, id: unknown): number[] {
  return events[template]!.claims.claimed(player, openActivity(player, id, template))
}

function claim(player: Player, template: number, ask: { aId?: unknown; id?: unknown }) {
  const event = events[template]!
  const activity = openActivity(player, ask.aId, template)
  const target = row(template === TOWER_EVENT ? 'ActivityGuixuLevelDB' : 'CombatpoweractivityDB', ask.id)
  // The row may exist and still be out of reach or of another stage, so its place in the reached
  // list goes along as a flag. `includes` compares by identity, so the lists must hold the very
  // row objects that `row` returns.
  event.claims.claim(player, activity, target.id, reachedTargets(player, activity, event).includes(target))
  return grant(player, target.reward)
}

/** The events around the Guixu tower and the combat power. */
export default defineFeature({
  notes: { bestPower: 0 },
  messages: {
    13206: (player, ask) => ({
      maxStorey: player.info.maxStorey,
      awardIdList: claimedIn(player, TOWER_EVENT, ask.aId),
    }),
    13207(player, ask) {
      const { itemNumMap, shareResult } = claim(player, TOWER_EVENT, ask)
      return { itemNumMap, addHeroRetList: shareResult.addHeroRetList ?? [] }
    },
    14060: (player, ask) => ({
      maxThreeFight: player.notes.bestPower,
      awardIdList: claimedIn(player, POWER_EVENT, ask.aId),
    }),
    14061: (player, ask) => ({ shareResult: claim(player, POWER_EVENT, ask).shareResult }),
  },

  enter: noteBestPower,
  afterRequest: noteBestPower,

  newRun(player, activity) {
    const event = events[activity.activityId]
    if (!event) return
    // The left-over targets are asked for before the unlock check, so this step runs for locked
    // players too; only the mail depends on the unlock.
    const due = event.claims.leftOver(player, activity, reachedTargets(player, activity, event))
    if (!isUnlocked(player, activity.unlockId)) return
    mailUnclaimed(
      player,
      activity.name,
      due.flatMap(target => target.reward),
    )
  },

  badges: player =>
    Object.fromEntries(
      Object.entries(events).flatMap(([template, event]) => {
        // Object keys come back as strings, hence the `Number`. The badge is filed under the
        // activity's own id, not under its template.
        const activity = runningActivity(player, Number(template))
        if (!activity) return []
        return [[activity.id, event.claims.due(player, activity, reachedTargets(player, activity, event)).length > 0]]
      }),
    ),
})

/**
 * Keeps the peak, so a weaker line-up later doesn't take reached targets away: after 1200.7 it
 * holds 1200, and a later 900 leaves it there.
 */
function noteBestPower(player: Player): void {
  player.notes.bestPower = Math.max(player.notes.bestPower, Math.floor(powerOf(player.record)))
}
