/*
 * Each call tests the listed skills against the standing fighters of the opposing layer; the first
 * collision bone that touches a fighter decides which buffs it gets.
 */
import { intersects } from '#engine'
import { SkillCDMgr } from '#managers/SkillCDMgr.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { fightersIn, isStanding, opposingLayer } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { SkillBase } from '../skills/SkillBase.ts'

/** Skills with collision bones hit whoever stands in them, each fighter once in the skill's collision cooldown. */
export function checkCollisions(): void {
  for (const skill of SkillModel.collisionlist) {
    for (const fighter of fightersIn(opposingLayer(skill.source.camp))) {
      if (skill.valid && isStanding(fighter)) collide(skill, fighter)
    }
  }
}

function collide(skill: SkillBase, fighter: RoleBase): void {
  const { skillID, collision = [], collisionEffect = [], collisioncd = 0 } = skill.data
  // Keyed by the skill's id, not by its instance: two running copies of one skill share the
  // cooldown on a fighter.
  const key = SkillCDMgr.collisionKey(skillID, fighter.vo.tempid)
  if (!SkillCDMgr.isReady(key)) return
  const hit = collision.findIndex(bone => intersects(fighter.hitrect, skill.collsionRect(bone)))
  if (hit < 0) return
  for (const effect of collisionEffect[hit] ?? []) fighter.addBuff(effect, skill.source, skill.data)
  // Only a hit starts the cooldown; a fighter who was missed is tested again on the next call.
  SkillCDMgr.setCd(key, collisioncd)
}
