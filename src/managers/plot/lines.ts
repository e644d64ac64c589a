import type { DramaplotRow } from '#db/DramaplotDB.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { FIRST_ACTIVITY_STEP, PlotTrigger as Trigger } from './kinds.ts'

export function isActivityStep({ ID }: DramaplotRow): boolean {
  return ID >= FIRST_ACTIVITY_STEP
}

/** A step of either line. */
export function plotStep(id: number | undefined): DramaplotRow | undefined {
  if (id === undefined) return undefined
  return (id >= FIRST_ACTIVITY_STEP ? DBMgr.data.DramaplotHDDB : DBMgr.data.DramaplotDB)[id]
}

type Match = (parameters: readonly Num[], value?: Num, second?: Num) => boolean

const always: Match = () => true
const sameName: Match = ([name], value) => String(name) === value
const sameNumber: Match = ([wanted], value) => int(wanted) === int(value)
const withSecond =
  (first: Match): Match =>
  (parameters, value, second) =>
    first(parameters, value) && int(parameters[1]) === int(second)

const matches: Record<number, Match> = {
  [Trigger.AT_ONCE]: always,
  [Trigger.WINDOW_LOADS]: sameName,
  [Trigger.WAVE]: withSecond(sameNumber),
  [Trigger.MAIN_SCREEN]: always,
  [Trigger.ATTACK]: withSecond(sameNumber),
  [Trigger.FIGHT_DECIDED]: sameNumber,
  [Trigger.WINDOW_CLOSED]: sameName,
  [Trigger.BEFORE_FIGHT]: sameNumber,
  [Trigger.WALK_ENDED]: always,
  [Trigger.FIGHT_BUTTON]: always,
  [Trigger.GUIDE_GROUP_ENDED]: sameNumber,
  [Trigger.LESSON_WON]: sameNumber,
  [Trigger.WORLD_BOSS]: withSecond(sameName),
  [Trigger.AT_CHECKPOINT]: sameNumber,
  [Trigger.DUNGEON_FORMATION]: sameNumber,
}

/** These wait for a moment of the checkpoint that their first parameter names. */
const AT_A_CHECKPOINT: readonly number[] = [
  Trigger.WAVE,
  Trigger.ATTACK,
  Trigger.FIGHT_DECIDED,
  Trigger.BEFORE_FIGHT,
  Trigger.AT_CHECKPOINT,
]

/**
 * Where the main line goes on for a player who has this checkpoint to play next. A moment that he has left behind never
 * comes again, and would hold up all later scenes: a save can get lost, and a chapter be played without its opening.
 */
export function catchUp(id: number, checkpoint: number): number | undefined {
  const waiting = Object.values(DBMgr.data.DramaplotDB).filter(({ ID, time }) => ID >= id && time !== Trigger.AT_ONCE)
  const due = waiting.findLast(step => waitsFor(step, Trigger.AT_CHECKPOINT, checkpoint))
  const missed = waiting.findLastIndex(
    ({ time, parameters }) => AT_A_CHECKPOINT.includes(time) && int(parameters[0]) < checkpoint,
  )
  return due?.ID ?? (missed < 0 ? id : waiting[missed + 1]?.ID)
}

export function waitsFor(step: DramaplotRow, kind: number, value?: Num, second?: Num): boolean {
  return step.time === kind && (matches[kind]?.(step.parameters, value, second) ?? false)
}
