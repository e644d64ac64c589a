import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { int, num } from '#utils/num.ts'
import type { RoleBase } from '../RoleBase.ts'
import { ObjectKind } from './kinds.ts'
import type { SkillBase } from './SkillBase.ts'

/**
 * What a kind of skill object does whichever class carries it: a treasure's object may be of any kind. Flying, running
 * and laying fields are in the classes of their own.
 */
export interface Behaviour {
  /** Plays its first animation. */
  start(object: SkillBase): void
  update?(object: SkillBase): void
  /** When an animation has played to its end. Without this, the object is over then. */
  completed?(object: SkillBase): void
}

/** How far ahead of the caster an object stands when it has nobody to stand on. */
const AHEAD_OF_CASTER = 300

const once = (param: number): Behaviour => ({ start: object => object.playParam(param, false) })
const looped = (param: number): Behaviour => ({ start: object => object.playParam(param, true) })

const overTarget: Behaviour = {
  ...once(1),
  update(object) {
    const { target, source } = object
    if (int(object.param(2)) !== 1) return
    if (target?.valid) {
      object.x = target.x
      object.showLike(target)
    } else if (source.valid) object.x = source.x + (source.isOwn ? AHEAD_OF_CASTER : -AHEAD_OF_CASTER)
  },
}

function backToLoop(object: SkillBase): void {
  if (object.ending) object.destroy()
  else object.playParam(3, true)
}

const BEHAVIOURS: Record<ObjectKind, Behaviour> = {
  [ObjectKind.None]: once(0),
  [ObjectKind.Burst]: once(0),
  [ObjectKind.QuietBurst]: once(0),
  [ObjectKind.NearTarget]: once(0),
  [ObjectKind.ScreenAtCaster]: once(0),
  [ObjectKind.ScreenCentre]: once(0),
  [ObjectKind.Whirl]: once(0),
  [ObjectKind.Wave]: once(1),
  [ObjectKind.Missile]: looped(1),
  [ObjectKind.Sweep]: looped(1),
  [ObjectKind.Homing]: looped(1),
  [ObjectKind.Lob]: looped(1),
  [ObjectKind.BouncingLob]: looped(1),
  [ObjectKind.Runner]: looped(1),
  [ObjectKind.Runners]: looped(1),
  [ObjectKind.OnRandomTarget]: overTarget,
  [ObjectKind.OnEachTarget]: overTarget,

  [ObjectKind.OnTarget]: {
    start(object) {
      object.follows = true
      object.playParam(0, false)
    },
  },

  [ObjectKind.Lasting]: {
    start(object) {
      object.playParam(1, false)
      const timer = TickerMgr.setTimeout(num(object.param(0)) / 1000, () => object.destroy())
      object.timers.onEnd(() => TickerMgr.clearTimeout(timer))
    },
    completed(object) {
      if (!object.skt.loop) object.playParam(2, true)
    },
  },

  [ObjectKind.Escort]: {
    ...looped(1),
    update(object) {
      if (object.hasLasted(0)) object.destroy()
      else if (object.source.valid) {
        object.standAt(object.source.x, 0)
        object.showLike(object.source)
      }
    },
  },

  [ObjectKind.Stance]: {
    start(object) {
      object.follows = int(object.param(1)) === 1
      object.playParam(2, false)
      MsgMgr.on('REFRESHACTIONSPEED', object.changeTimeScale, object)
      object.timers.onEnd(() => MsgMgr.off('REFRESHACTIONSPEED', object.changeTimeScale, object))
    },
    update(object) {
      if (!object.hasLasted(0)) return
      object.ending = true
      if (object.param(6)) object.playParam(6, false)
      else object.destroy()
    },
    completed: backToLoop,
  },

  [ObjectKind.WorldBoss]: { ...once(2), completed: backToLoop },

  [ObjectKind.Field]: {
    start(object) {
      const opens = object.param(4) !== '' && object.param(4) !== '0'
      object.playParam(opens ? 4 : 5, !opens)
    },
  },
}

/** A kind that is not known plays once, like a burst. */
export function behaviourOf(visual: SkillVFXRow): Behaviour {
  const known: Record<number, Behaviour | undefined> = BEHAVIOURS
  return known[visual.vfxAttackType] ?? BEHAVIOURS[ObjectKind.Burst]
}

/** 1 where a caster's objects go to the right, -1 to the left. */
export function castDirection(caster: RoleBase): number {
  return caster.isOwn ? caster.dir : -1
}

/** Puts an object at a point, moved by its row's offset, which grows and turns with the caster. */
export function placeWithOffset(object: SkillBase, x: number, y: number, { pos }: SkillVFXRow, caster: RoleBase): void {
  const size = pos && pos.length >= 2 ? Math.abs(caster.scaleX) : 0
  object.place(x + (pos?.[0] ?? 0) * size * castDirection(caster), y + (pos?.[1] ?? 0) * size)
}
