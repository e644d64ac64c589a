import { SkillType } from '#scene/kinds.ts'
import { always, Do } from '../../skills/kit.ts'
import type { Effect, Skill } from '../../skills/skill.ts'

const passive = (id: number, name: string, ...effects: Effect[]): Skill => ({
  id,
  type: SkillType.Passive,
  name,
  icon: 'skill_worldboss',
  power: [0],
  does: () => [always(...effects)],
})

/** What a fight against the world boss gives: by the player's level, and by the bonus of the day. */
export const worldBossSkills: Skill[] = [
  passive(5_360_101, '初生之勇', Do.raise('atk', 60), Do.raise('hp', 60)),
  passive(5_360_201, '后起之秀', Do.raise('atk', 40), Do.raise('hp', 40)),
  passive(5_360_301, '厚积薄发', Do.raise('atk', 20), Do.raise('hp', 20)),
  passive(5_361_101, '破军', Do.raise('atk', 20)),
  passive(5_361_201, '金身', Do.raise('redPer', 15)),
  passive(5_361_301, '锐目', Do.raise('crit', 15)),
  passive(5_361_401, '通玄', Do.raise('damagePer_Magic', 20)),
  passive(5_361_501, '饮血', Do.raise('vampireValuePer', 10)),
  passive(5_361_601, '封魔', Do.raise('atk', -15)),
]
