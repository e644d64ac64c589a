/*
 * Gives the tests in this folder a moving arena. Before each test it connects the skill messages
 * to their real handlers and resets the grids and the scene's flags; frames then drives fighters,
 * skill objects and the clocks in step, and play and animationsIn are built on it. The makers
 * cast, fighter and foe write fresh rows for figures with plain, known numbers, which a test
 * overrides where it needs to.
 */
import { beforeEach } from 'vitest'
import { stage } from '#engine'
import { Grids } from '#koru/common/Grids.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { exeSkillNow } from '#scene/casting/casts.ts'
import { checkSkill, createSkill } from '#scene/casting/objects.ts'
import { fightersIn, NO_FRONT, standingIn } from '#scene/fighter/sides.ts'
import { SkillType, TargetGroup, TargetRule } from '#scene/kinds.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import { SkillBase } from '#scene/skills/SkillBase.ts'
import { frame } from '#test/game.ts'
import { type Attributes, damage, hero, monster } from '../arena.ts'
import { newId, rule, skill } from '../rows.ts'

// The arena set in motion: frames pass for fighters, skill objects and all clocks, and casts take effect.

export const FRAME = 1 / 60

beforeEach(() => {
  stage.rate = 1 / FRAME
  MsgMgr.on('CREATESKILL', createSkill)
  MsgMgr.on('EXESKILL', checkSkill)
  MsgMgr.on('EXESKILLNOW', exeSkillNow)
  Grids.clearAll()
  Grids.create('ENEMY', 100, 15)
  Object.assign(SceneModel, { faceToface: false, faceToBoss: false, ending: false, left: 0, right: 0 })
  measureFronts()
})

function measureFronts(): void {
  // The fronts are the foremost points that face the other side: of right fronts at 300 and 450,
  // front1 is 300. An empty side, or no scene yet, leaves NO_FRONT, or its negative for the left.
  SceneModel.front1 = Math.min(NO_FRONT, ...standingIn(SceneModel.scene?.right).map(one => one.front))
  SceneModel.front2 = Math.max(-NO_FRONT, ...standingIn(SceneModel.scene?.left).map(one => one.front))
}

export function objects(): SkillBase[] {
  const { bottom, hub } = SceneModel.scene!
  return [...bottom.children, ...hub.children].filter(node => node instanceof SkillBase)
}

export function frames(count: number, afterEach?: () => void): void {
  const { left, right } = SceneModel.scene!
  for (let i = 0; i < count; i++) {
    measureFronts()
    // The list is a copy made before anybody moves, so whatever is created in this frame gets its
    // first update in the next. One that is destroyed by an earlier one's update is skipped
    // through valid. Fronts are measured before, so both sides decide on the same figures.
    for (const one of [...fightersIn(left), ...fightersIn(right), ...objects()]) if (one.valid) one.update(FRAME)
    frame()
    afterEach?.()
  }
}

export function play(seconds: number): void {
  frames(Math.round(seconds / FRAME))
}

/** The animations that a fighter or an object goes through in this time. */
export function animationsIn(seconds: number, { skt }: RoleBase | SkillBase): (string | undefined)[] {
  // The list opens with what plays before the first frame, and an animation that follows itself is
  // not listed twice.
  const seen = [skt.animation]
  frames(Math.round(seconds / FRAME), () => skt.animation !== seen.at(-1) && seen.push(skt.animation))
  return seen
}

/** A skill with this look that takes 100 health from the enemies in its reach. */
export function cast(look: Partial<Row<'SkillVFXDB'>> = {}, columns: Partial<Row<'SkillDB'>> = {}): Row<'SkillDB'> {
  // A new id for each call keeps one skill's look apart from another's. The columns are spread
  // last, so a caller can even replace the action and point the skill at a different look.
  const action = newId()
  DBMgr.data.SkillVFXDB[action] = {
    action: 'blow',
    actionType: 0,
    actionParam: [],
    vfxAttackType: 0,
    vfxparam: [],
    ...look,
  }
  return skill([{ effects: [damage(100)], at: rule(TargetGroup.Enemies, TargetRule.InAttackBox) }], {
    action,
    ...columns,
  })
}

/** A figure that nobody described: whatever it plays once strikes once, and reaches far. */
const body = () => ({
  actorID: 'extra',
  occupation: 1,
  range: 100,
  distance: 200,
  AIWaiTime: [1000, 1000],
  baseSkillLvGroupId: [cast({ action: 'atk' }, { skillType: SkillType.Normal }).skillID],
})

const WALKS = { moveSpeed: 300, atkSpeed: 10_000 }

export function fighter(x = 0, row: Partial<Row<'RoleDB'>> = {}, attributes: Attributes = {}) {
  // What the caller passes wins over the defaults: { hp: 300 } keeps the speeds of WALKS and adds
  // the health.
  return hero({ ...WALKS, ...attributes }, { x, row: { ...body(), ...row } })
}

export function foe(x: number, row: Partial<Row<'RoleDB'>> = {}, attributes: Attributes = {}) {
  return monster({ ...WALKS, ...attributes }, { x, row: { ...body(), ...row } })
}

/** He only does what he is told. */
export function still<T extends RoleBase>(one: T): T {
  // He is still updated each frame, and a direct call such as atk still makes him act.
  one.locked = true
  return one
}
