import { afterEach, beforeAll, beforeEach, onTestFinished, vi } from 'vitest'
import { Node, stage } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { DamageEnums } from '#enums/DamageEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { Enemy } from '#scene/Enemy.ts'
import { layerOf } from '#scene/fighter/sides.ts'
import { GameScene } from '#scene/GameScene.ts'
import { EffectType, TargetGroup } from '#scene/kinds.ts'
import { Player } from '#scene/Player.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import type { FighterData } from '#scene/vos/FighterData.ts'
import { game } from '#test/game.ts'
import type { EventName, Events, Num } from '#types'
import { condition, effect, lasting, role, rule, skill } from './rows.ts'

// A running fight without a controller, new for each test: real fighters who do nothing unless the test says so.

export type Attributes = Omit<Row<'AttritubeDB'>, 'id'>
const ORDINARY: Attributes = { hp: 10_000, atk: 1000, hit: 10_000 }

beforeAll(() => game.login())

beforeEach(() => {
  const background = stage.canvas.add(new Node('bg'))
  background.add(new Node('content'))
  SceneModel.scene = new GameScene()
  SceneModel.scene.changeBg(background)
  SceneModel.running = true
  chance(0.5)
})

afterEach(() => {
  SceneModel.running = false
  SceneModel.scene?.node.destroy()
  SkillModel.reset()
})

/** Every draw gives this from now on. At one half ordinary fighters hit, and neither crit nor block. */
export function chance(drawn: number): void {
  vi.spyOn(Math, 'random').mockReturnValue(drawn)
}

interface Options extends Partial<FighterData> {
  x?: number
  row?: Partial<Row<'RoleDB'>>
}

export function place<T extends RoleBase>(fighter: T, data: FighterData, x = 0): T {
  layerOf(data.camp)?.add(fighter)
  fighter.name = `${fighter.isPlayer ? 'player' : 'enemy'}${data.roleId}`
  fighter.init(data)
  fighter.x = x
  return fighter
}

export function hero(attributes: Attributes = {}, { x = 0, row, ...data }: Options = {}): Player {
  const roleId = role({ objectType: CampEnums.PLAYER, ...row })
  const heroAttmap = { ...ORDINARY, ...attributes }
  return place(Player.create(), { roleId, lv: 1, star: 1, camp: CampEnums.SELFCAMP, heroAttmap, ...data }, x)
}

export function monster(attributes: Attributes = {}, { x = 300, row, ...data }: Options = {}): Enemy {
  const roleId = role({ objectType: CampEnums.MONSTER, ...row }, { ...ORDINARY, ...attributes })
  return place(Enemy.create(), { roleId, lv: 1, camp: CampEnums.ENEMYCAMP, ...data }, x)
}

/** Gives a fighter a lasting effect from himself, and answers its id. */
export function hold(
  bearer: RoleBase,
  type: number,
  values: Num[] = [],
  columns: Partial<Row<'SkillEffectDB'>> = {},
): number {
  const id = effect(type, values, { ...lasting(), ...columns })
  bearer.addBuff(id, bearer)
  return id
}

export function holds(bearer: RoleBase, id: number): boolean {
  return bearer.vo.buffs[id] !== undefined
}

/** Ends a held effect. */
export function end(bearer: RoleBase, id: number): void {
  bearer.vo.removeBuff(bearer.vo.buffs[id]!)
}

/** An effect of so much physical damage. */
export function damage(amount: number, columns: Partial<Row<'SkillEffectDB'>> = {}): number {
  return effect(EffectType.Damage, [1, DamageEnums.PHYSICS, 'atk', 0, 0, amount], columns)
}

/** A finished hit, past the formulas. */
export function hit(attacker: RoleBase, target: RoleBase, amount: number, by?: Row<'SkillDB'>): void {
  target.getHurt([DamageEnums.NOMAL, DamageEnums.PHYSICS, -amount, attacker, target], by)
}

export function lost({ vo }: RoleBase): number {
  return vo.hp - vo.curHp
}

/** Steps of the fighter's clock. */
export function steps(fighter: RoleBase, count: number): void {
  for (let step = 0; step < count; step++) fighter.vo.update(0.1)
}

/** The payloads of an event, from now until the end of the test. */
export function heard<K extends EventName>(event: K): Events[K][] {
  const payloads: Events[K][] = []
  const listener = (...values: Events[K]) => void payloads.push(values)
  MsgMgr.on(event, listener)
  onTestFinished(() => MsgMgr.off(event, listener))
  return payloads
}

/** Gives a fighter a passive line, and answers a count of its firings on a fighter: on himself, unless a group is named. */
export function passive(bearer: RoleBase, kind: number, par: Num[] = [], group: number = TargetGroup.Self) {
  const mark = effect(EffectType.Marker, [], { ...lasting(), effectType1: 99, StackingLayers: 999 })
  bearer.vo.addPassive(skill([{ when: condition(kind, ...par), at: rule(group), effects: [mark] }], { skillType: 3 }))
  return (on = bearer) => on.vo.buffs[mark]?.superpositionNum ?? 0
}
