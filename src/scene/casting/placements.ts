import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import type { Point } from '#engine'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { int, num } from '#utils/num.ts'
import { pickOne } from '#utils/pickOne.ts'
import { cameraX, fightersIn, opponentsLayerOf } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'
import { BezierSkill } from '../skills/BezierSkill.ts'
import { castDirection } from '../skills/behaviours.ts'
import { FieldSkill } from '../skills/FieldSkill.ts'
import { FlySkill } from '../skills/FlySkill.ts'
import { ObjectKind } from '../skills/kinds.ts'
import { LaunchSkill } from '../skills/LaunchSkill.ts'
import { fightersOfRule } from '../skills/rows.ts'
import type { SkillBase } from '../skills/SkillBase.ts'
import { UnderSkill } from '../skills/UnderSkill.ts'
import { WorldbossSkill } from '../skills/WorldbossSkill.ts'

export interface Cast {
  visual: SkillVFXRow
  caster: RoleBase
  target: RoleBase | undefined
}

/** Where an object begins, before its row's offset, and whom it is after. */
interface Start extends Point {
  target: RoleBase | undefined
  /** Whose place that is. */
  at?: RoleBase
}

/** Which class carries a kind of skill object, and where it begins. Without a start there is no object. */
interface Placement {
  create(): SkillBase
  start(cast: Cast): Start | undefined
  /** It lies in the space of the screen, and neither moves nor zooms with the stage. */
  fixedToScreen?: boolean
  /** It flies or runs to its target. */
  travels?: boolean
}

/** How far behind the screen's middle a sweep comes in. */
const SWEEP_FROM = 800

function atCaster({ caster, target }: Cast): Start {
  return { x: caster.x, y: caster.minY, target, at: caster }
}

/** At an enemy: a target of the caster's own side stands for the one whom the caster fights. */
function atEnemy({ caster, target }: Cast): Start | undefined {
  if (!target?.valid) {
    return { x: caster.x + caster.atkRange * castDirection(caster), y: 0, target, at: caster }
  }
  const enemy = target.camp === caster.camp ? caster.target : target
  return enemy?.valid ? { x: enemy.x, y: enemy.y, target: enemy, at: enemy } : undefined
}

function atRandomOfRule({ visual, caster }: Cast): Start | undefined {
  const target = pickOne(fightersOfRule(visual.vfxparam[0], caster))
  return target && { x: target.x, y: caster.minY, target, at: target }
}

/** The caster's opponents that have not fallen, in the order of their layer. */
export function opponentsOf(caster: RoleBase): RoleBase[] {
  return fightersIn(opponentsLayerOf(caster)).filter(fighter => fighter.camp !== caster.camp && !fighter.isDie)
}

/** The first enemy who holds one of the effects that a target rule lists; earlier effects go first. */
function markedEnemy({ visual, caster }: Cast): RoleBase | undefined {
  const enemies = opponentsOf(caster)
  const effects = DBMgr.row('TargetDB', visual.vfxparam[2] ?? 0)?.par ?? []
  return effects.flatMap(effect => enemies.filter(enemy => enemy.vo.buffs[effect]))[0]
}

const standing: Placement = { create: LaunchSkill.create, start: atCaster }
const flying: Placement = { create: FlySkill.create, start: atCaster, travels: true }
const lobbed: Placement = { create: BezierSkill.create, start: atCaster, travels: true }
const running: Placement = { create: UnderSkill.create, start: atCaster, travels: true }

const PLACEMENTS: Record<ObjectKind, Placement> = {
  [ObjectKind.None]: standing,
  [ObjectKind.Burst]: standing,
  [ObjectKind.QuietBurst]: standing,
  [ObjectKind.Lasting]: standing,
  [ObjectKind.Escort]: standing,
  [ObjectKind.Missile]: flying,
  [ObjectKind.Wave]: flying,
  [ObjectKind.Whirl]: flying,
  [ObjectKind.Lob]: lobbed,
  [ObjectKind.BouncingLob]: lobbed,
  [ObjectKind.Runner]: running,
  [ObjectKind.Runners]: running,
  [ObjectKind.WorldBoss]: { create: WorldbossSkill.create, start: atCaster },
  [ObjectKind.Field]: { create: FieldSkill.create, start: cast => atRandomOfRule(cast) ?? atCaster(cast) },
  [ObjectKind.OnTarget]: { ...standing, start: atEnemy },
  [ObjectKind.OnRandomTarget]: { ...standing, start: atRandomOfRule },
  [ObjectKind.Homing]: { ...flying, start: cast => ({ ...atCaster(cast), target: markedEnemy(cast) }) },
  [ObjectKind.ScreenCentre]: {
    ...standing,
    fixedToScreen: true,
    start: ({ target }) => ({ x: 0, y: 0, target }),
  },

  [ObjectKind.Sweep]: {
    ...flying,
    start: cast => ({ ...atCaster(cast), x: cameraX(cast.caster.parent) - SWEEP_FROM * castDirection(cast.caster) }),
  },

  [ObjectKind.NearTarget]: {
    ...standing,
    start(cast) {
      const start = atEnemy(cast)
      const [, least, most] = cast.visual.vfxparam
      const offset = most === undefined ? 0 : Tool.getRandomNumber(num(least), num(most))
      return start && { ...start, x: start.x + offset, y: cast.caster.minY }
    },
  },

  [ObjectKind.OnEachTarget]: {
    ...standing,
    start: ({ target }) => target && { x: target.x, y: target.y, target, at: target },
  },

  [ObjectKind.Stance]: {
    ...standing,
    start(cast) {
      const rule = int(cast.visual.vfxparam[5])
      return { ...atCaster(cast), target: (rule > 0 && fightersOfRule(rule, cast.caster)[0]) || cast.target }
    },
  },

  [ObjectKind.ScreenAtCaster]: {
    ...standing,
    fixedToScreen: true,
    start({ caster, target }) {
      const cameraOffset = caster.isHangUp ? 0 : (SceneModel.scene?.left.x ?? 0)
      return { x: caster.x + cameraOffset, y: caster.y, target, at: caster }
    },
  },
}

/** A kind that is not known stands at its caster. */
export function placementOf(visual: SkillVFXRow): Placement {
  const known: Record<number, Placement | undefined> = PLACEMENTS
  return known[visual.vfxAttackType] ?? standing
}
