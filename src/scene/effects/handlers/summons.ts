/*
 * Turns an effect's parameters into messages that ask for new, cloned or revived fighters. The
 * three summoning functions share request, and two of them take the position from besideBearer.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'
import type { SummonRequest } from '../events.ts'
import { offsetOf } from '../params.ts'

// Effects that bring fighters onto the stage. The battle scene makes them.

function request({ target, params: [id, count, lv, lifetime] }: SkillEffectVo, details: Partial<SummonRequest>): void {
  for (let made = 0; made < count; made++) {
    // A level of 0 means the bearer's own. The details are spread last, so they would override the
    // fields before them.
    MsgMgr.emit('CREATEENEMYBYID', { id, lv: lv || target.vo.lv, lifetime, ...details })
  }
}

function besideBearer(effect: SkillEffectVo): Partial<SummonRequest> {
  const { x, y } = effect.target
  const [dx, dy] = offsetOf(effect.text(4))
  const [, , , , , , showsBar] = effect.params
  // The offset is added to the bearer's position: 300, 100 with 20, 0 gives 320, 100. The health
  // bar is asked for when the seventh parameter is exactly 0.
  return { test: false, offset: [x + dx, y + dy], startani: effect.text(5), hpbar: showsBar === 0 }
}

/** They join the enemies where those appear, whoever called them. */
export function summon(effect: SkillEffectVo): void {
  request(effect, {})
}

export function summonBeside(effect: SkillEffectVo): void {
  request(effect, { camp: effect.target.camp, ...besideBearer(effect) })
}

export function summonEnemyBeside(effect: SkillEffectVo): void {
  request(effect, besideBearer(effect))
}

export function makeClone({ target, params: [share, dx, y, lifetimeMs, limit] }: SkillEffectVo): void {
  MsgMgr.emit('CREATEIMAGE', target, share, dx, y, lifetimeMs, limit)
}

export function reviveAllies({ target, params: [count, healthShare] }: SkillEffectVo): void {
  MsgMgr.emit('RELIFEHERO', target, count, healthShare)
}
