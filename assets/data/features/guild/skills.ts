import { SkillType } from '#scene/kinds.ts'
import { always, Do } from '../../skills/kit.ts'
import type { Skill } from '../../skills/skill.ts'
import { bossPassiveId } from './passiveIds.ts'

/** What the guild's skills give to its members' heroes against the guild's boss. */
export const skills: Skill[] = [
  { name: '砺锋', effect: Do.raise('atk', 8) },
  { name: '坚壁', effect: Do.raise('redPer', 8) },
  { name: '破军', effect: Do.raise('crit', 8) },
  { name: '诛邪', effect: Do.raise('damagePer', 10) },
].map(({ name, effect }, index) => ({
  id: bossPassiveId(index),
  type: SkillType.Passive,
  name,
  icon: 'guild_skill_boss',
  power: [0],
  does: () => [always(effect)],
}))
