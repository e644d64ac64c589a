import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { runCharge } from '../../effects/handlers/charge.ts'
import { runTimedEffects } from '../../effects/lifeCycles.ts'
import type { RoleVo } from '../RoleVo.ts'
import { SkillEffectVo } from '../SkillEffectVo.ts'

/** The passives that watch positions are checked once more than so many seconds have passed. */
const SHORT_TICK = 0.1

/**
 * The steps are summed and compared as they are, without rounding: ten times 0.1 is just below 1, so a second takes
 * eleven steps. The skill tables are tuned to that.
 */
export function stepClock(vo: RoleVo, dt: number): void {
  // A step is never part of a hit or a cast, so nobody holds a removed record now.
  SkillEffectVo.recoverRemoved()
  if (!vo.view.valid || vo.view.isDie) return
  if (vo.isImage && expireClone(vo, dt)) return
  runCharge(vo, dt)
  tickPassives(vo, dt)
  if (vo.lifetime > 0) {
    vo.lifetime = Math.max(vo.lifetime - dt, 0)
    if (vo.lifetime === 0) vo.view.die()
  }
  runTimedEffects(vo, dt)
}

function expireClone(clone: RoleVo, dt: number): boolean {
  const host = clone.imageHost
  clone.imageTime -= dt
  if (clone.imageTime > 0 && host && !host.isDie) return false
  if (host) host.vo.images = host.vo.images.filter(other => other !== clone.view)
  MsgMgr.emit('CLEARCLONE', clone.view)
  clone.view.destroy()
  return true
}

function tickPassives(vo: RoleVo, dt: number): void {
  vo._passtime += dt
  vo._hurttime += dt
  vo._fightcheck += dt
  if (vo._passtime >= 1) {
    vo._passtime = 0
    vo._passiveSecond++
    vo.checkPassive44(vo._passiveSecond)
    vo.checkPassive71(vo._hurttime)
    vo.checkPassive87()
  }
  if (vo._fightcheck > SHORT_TICK) {
    vo._fightcheck = 0
    vo.checkPassive77()
    vo.checkPassive81()
    vo.checkPassive8()
  }
}
