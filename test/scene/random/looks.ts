/*
 * Draws target rules and looks for the skills of random fights. Each of the three records maps a
 * kind to parameters that fit it; anyRule and anyLook pick a kind, look up its entry and make the
 * row. Some entries need ids from the stock, and some make target rules of their own on the way,
 * so drawing one look may add several rows.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { TargetGroup as G, TargetRule as R } from '#scene/kinds.ts'
import { ActionType as A, ObjectKind as O } from '#scene/skills/kinds.ts'
import type { Num } from '#types'
import { newId, rule } from '../rows.ts'
import { category, odds, oneOf, sometimes, upTo } from './dice.ts'
import type { Stock } from './effects.ts'

// Whom a skill reaches, how its caster moves and what it sends out.

const rules: Record<(typeof R)[keyof typeof R], (s: Stock) => number[]> = {
  [R.All]: () => [],
  [R.InAttackBox]: () => [],
  [R.InBoxAtCaster]: () => [600, 200],
  [R.ByHealthShare]: () => [upTo(2)],
  [R.HoldsCategory]: () => [category()],
  // The stock's own list, to be read and not changed.
  [R.HoldsEffect]: s => s.marks,
  [R.Farthest]: () => [1500],
  [R.Nearest]: () => [1500],
  [R.OfOccupation]: () => [1, 2, 3],
  [R.ByPosition]: () => [upTo(3)],
  [R.ByHealth]: () => [upTo(2)],
  [R.OfObjectType]: () => [1, 4],
  [R.BeyondHealthShare]: () => [upTo(2), odds()],
  [R.OfSymbol]: () => [1, 2],
  [R.HoldsCategoryAndEffect]: s => [category(), oneOf(s.marks)],
  [R.Random]: () => [upTo(2) - 1, upTo(3)],
  [R.HoldsType]: () => [upTo(2)],
  [R.ByAttack]: () => [upTo(2)],
  [R.OfTeam]: () => [1],
}

export function anyRule(stock: Stock): Row<'TargetDB'> {
  // Four rules in ten name only a group, with no further condition.
  if (sometimes(0.4)) return rule(oneOf(Object.values(G)))
  const kind = oneOf(Object.values(R))
  // Enemies stand in the list twice and so make up half of these rules.
  return rule(oneOf([G.Enemies, G.Enemies, G.Allies, G.OtherAllies]), kind, ...rules[kind](stock))
}

const actions: Record<A, Num[]> = {
  [A.Plain]: [],
  [A.Dash]: [240, 300, 100],
  [A.Jump]: ['skill1', 'skill2'],
  [A.Rush]: [200, 400, 'move', 'skill2'],
  [A.Charge]: [200, 300, 10, 0.8, 'move', 'wait'],
  [A.DashLoop]: [200, 500, 100, 'move', 'skill2'],
}

/**
 * Makes a new rule on every call. A rule kept in a constant would be gone once the tables are
 * cleared for the next fight.
 */
const aim = () => rule(oneOf([G.Enemies, G.Allies])).id
/**
 * A first value from 401 to 1300, to which the lobs and the homing object add their own.
 */
const flight = () => [400 + upTo(900), '']
const once = () => ['']
const flag = () => upTo(2) - 1

const objects: Record<O, (s: Stock) => Num[]> = {
  [O.None]: () => [],
  [O.Burst]: once,
  [O.QuietBurst]: once,
  [O.OnTarget]: once,
  [O.ScreenAtCaster]: once,
  [O.ScreenCentre]: once,
  [O.NearTarget]: () => ['', -50, 50],
  [O.Missile]: flight,
  [O.Sweep]: flight,
  [O.Wave]: flight,
  [O.Runner]: flight,
  [O.Runners]: flight,
  [O.Lob]: () => [...flight(), 200, flag()],
  [O.BouncingLob]: () => [...flight(), 200, 100],
  // Looks for enemies that hold one of the marks, which most skills have a chance to hand out.
  [O.Homing]: s => [...flight(), rule(G.Enemies, R.HoldsEffect, ...s.marks).id],
  [O.Lasting]: () => [2000, '', ''],
  [O.Escort]: () => [2000, ''],
  [O.OnRandomTarget]: () => [aim(), '', flag()],
  [O.OnEachTarget]: () => [aim(), '', flag()],
  // The rule is made even when 0 is drawn, since both entries are evaluated before the choice.
  [O.Stance]: () => [3000, flag(), '', '', '', oneOf([0, aim()]), ''],
  [O.Whirl]: () => ['', 600, 1000, '', 5, '', 200],
  [O.WorldBoss]: () => [flag(), 3, '', '', '', ''],
  [O.Field]: () => [aim(), 600, 200, 4000, '', '', ''],
}

/** "skill3" is the animation in which every figure sends something out, "atk" one in which a fighter may strike himself. */
export function anyLook(stock: Stock, actionNames: readonly string[] = ['atk', 'skill1', 'skill3', 'skill3']): number {
  const id = newId()
  // Plain comes up in two looks of three: six in ten directly, and a sixth of the remaining four.
  const actionType = sometimes(0.6) ? A.Plain : oneOf(Object.values(A))
  // Two kinds of passives wait for a field.
  const vfxAttackType = sometimes(0.1) ? O.Field : oneOf(Object.values(O))
  // Both effect names are taken from the same existing row, so they belong together. Rows without
  // an attack effect, such as those of noLook, are passed over.
  const sample = oneOf(Object.values(DBMgr.data.SkillVFXDB).filter(row => row.vfxAttack))
  // The action parameters are the shared list from the record above, so looks with the same action
  // type hold the same array.
  DBMgr.data.SkillVFXDB[id] = {
    action: oneOf(actionNames),
    actionType,
    actionParam: actions[actionType],
    vfxAttackType,
    vfxparam: objects[vfxAttackType](stock),
    vfxAttack: sample.vfxAttack,
    vfxHit: sample.vfxHit,
    pos: [40, 60],
    bulletSize: [80, 80],
    tier1: flag(),
    isPierce: flag(),
    isLockTarget: flag(),
  }
  return id
}

/** A skill without animation or object: it takes effect at once. */
export function noLook(): number {
  const id = newId()
  DBMgr.data.SkillVFXDB[id] = { action: '', actionType: A.Plain, actionParam: [], vfxAttackType: O.None, vfxparam: [] }
  return id
}
