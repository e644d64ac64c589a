import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { roll } from '../../chance.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'

// Effects that cast skills or change their bearer's passives.

/** The source casts a skill at the bearer. */
export function cast({ source, target, params: [skillId] }: SkillEffectVo): void {
  const skill = DBMgr.row('SkillDB', skillId)
  if (skill && source.valid) MsgMgr.emit('EXESKILLNOW', skill, source, target)
}

export function castByChance(effect: SkillEffectVo): void {
  const [, chance] = effect.params
  if (roll() <= chance) cast(effect)
}

export function setTriggerValues({ target, ids: [conditionId = 0, ...values] }: SkillEffectVo): void {
  target.vo.replaceTriggerValues(conditionId, values)
}

export function lendPassives({ target: { vo }, ids }: SkillEffectVo): void {
  for (const skill of ids.flatMap(id => DBMgr.row('SkillDB', id) ?? [])) {
    vo.addPassive(skill)
    vo._waitRemoveSkill.push(skill)
  }
}

/** The end of any lending effect takes back what all of them lent. */
export function takeBackPassives({ target: { vo } }: SkillEffectVo): void {
  for (const skill of vo._waitRemoveSkill.splice(0)) vo.removePassive(skill)
}
