/*
 * Decides whether a tutorial row is waiting for what has just happened. `checkParams` first
 * compares the row's `time` with the trigger, then lets that trigger's entry in `matches` judge
 * the row's `params` against the value that came along.
 */
import type { GuideRow } from '#db/GuideDB.ts'
import type { Node } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { RedMgr } from '../RedMgr.ts'
import { GuideTrigger as Trigger } from './kinds.ts'

export type TriggerValue = Num | Node | undefined
type Match = (params: readonly string[], value: Num | undefined) => boolean

const always: Match = () => true
const sameName: Match = ([name], value) => value === name
/**
 * Parameters are strings and the value may be a number, so both are converted first: '12' matches
 * 12.
 */
const sameNumber: Match = ([wanted], value) => int(value) === int(wanted)
/**
 * Looks at the checkpoint held by `SceneModel`, not at the value that came along.
 */
const inCheckpoint: Match = ([checkpoint]) => SceneModel.checkpoint === int(checkpoint)

/**
 * The `Record` type makes a trigger without a rule a compile error.
 */
const matches: Record<Trigger, Match> = {
  [Trigger.AT_ONCE]: always,
  [Trigger.WINDOW_READY]: sameName,
  [Trigger.WINDOW_CLOSED]: sameName,
  [Trigger.STORY_ENDED]: sameNumber,
  [Trigger.FIRST_CARD]: inCheckpoint,
  [Trigger.FIRST_TALENT_CARD]: inCheckpoint,
  // Parameters ['5', '2'] match wave 2 of checkpoint 5 only.
  [Trigger.SIDES_MEET]: (params, wave) => inCheckpoint(params, wave) && int(wave) === int(params[1]),
  [Trigger.LEFT_WON_FIGHT]: inCheckpoint,
  [Trigger.SUMMON_RESULT]: always,
  [Trigger.SUMMON_COUNT]: sameNumber,
  [Trigger.FEATURE_OPENED]: sameNumber,
  [Trigger.AFTER_DELAY]: always,
  [Trigger.FIGHT_LOST]: inCheckpoint,
  [Trigger.BACK_ON_STRIP]: always,
  [Trigger.BACK_IN_CITY]: always,
  [Trigger.FORMATION_OPENED]: sameNumber,
  [Trigger.FIGHT_OPENS]: inCheckpoint,
  [Trigger.TALENT_CARD]: inCheckpoint,
  [Trigger.AT_CHECKPOINT]: sameNumber,
  [Trigger.INSTANT_SKILL]: always,
  // The window name comes second here, after the feature that must be open.
  [Trigger.FEATURE_WINDOW_READY]: ([feature, name], value) => value === name && SceneModel.funOpen(int(feature)),
  [Trigger.CHAPTER_OPENED]: sameNumber,
  [Trigger.SUMMON_REVEALED]: always,
  [Trigger.GUIXU_OPENED]: sameNumber,
  [Trigger.KUNLUN_TEAM_SAVED]: always,
  [Trigger.KUNLUN_CAST]: sameNumber,
  [Trigger.WORLD_BOSS_WITHOUT_TREASURE]: always,
  [Trigger.MAIN_HEROES_LEVEL]: sameNumber,
  [Trigger.HERO_OPENED]: (_, hero) => RedMgr.heroCanOrderUp(hero) || RedMgr.heroUpbtn(hero),
  [Trigger.GUIXU_LOST]: sameNumber,
  // A lower bound, not an exact match: '10' accepts 10 and 11 but not 9.
  [Trigger.SUMMON_OPENED]: ([least], checkpoint) => int(checkpoint) >= int(least),
}

/** Whether a step waits for this trigger with this value. */
export function checkParams(row: GuideRow, kind: Trigger, value: TriggerValue): boolean {
  // A node can't be compared with parameters, so its rule receives undefined instead.
  return row.time === kind && matches[kind](row.params, typeof value === 'object' ? undefined : value)
}
