import { SkillType } from '#scene/kinds.ts'
import { always, Do } from '../../skills/kit.ts'
import type { Line, Skill } from '../../skills/skill.ts'
import { blessings } from './penglaiSkills.ts'

const passive = (id: number, name: string, line: Line): Skill => ({
  id,
  type: SkillType.Passive,
  name,
  icon: `skill_tower_${id}`,
  power: [0],
  does: () => [line],
})

/** What the monsters of the abyss get against a team that is too weak; GUIXU_INTENSIFY_STATE names them. */
const abyssPressure = [
  passive(5200101, '深渊重压', always(Do.raise('atk', 30))),
  passive(5200201, '暗潮', always(Do.raise('atk', 10))),
]

export const skills: Skill[] = [...abyssPressure, ...blessings.map(({ skill }) => skill)]
