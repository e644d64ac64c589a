import type { Element } from '#assets/art/skills.ts'
import { SkillType } from '#scene/kinds.ts'
import { Do, Look, on, To } from './kit.ts'
import type { Skill } from './skill.ts'

/** The plain attack of a role; its id is the role's, followed by 001. */
export function plainAttack(role: number, element: Element, ranged: boolean, damage = Do.physical, ahead = 0): Skill {
  return {
    id: role * 1000 + 1,
    type: SkillType.Normal,
    name: '普通攻击',
    icon: 'skill_atk',
    power: [0],
    look: ranged ? Look.shot('atk', element, ahead) : Look.blow('atk', element),
    does: () => [on(To.struck, damage(100))],
  }
}
