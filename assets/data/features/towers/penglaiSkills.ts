/*
 * Makes the passive skills that a run can grant, each paired with its quality, and skills.ts later
 * takes just the skills from these pairs for the general list.
 */
import { SkillType } from '#scene/kinds.ts'
import { always, Do, To, When, when } from '../../skills/kit.ts'
import type { Line, Skill } from '../../skills/skill.ts'

const blessing = (id: number, quality: number, name: string, line: Line) => {
  // `does` returns the same single line whatever it is called with, and the numbers that count sit
  // in that line, not in `power`. The icon follows from the id, so 5270101 needs an image called
  // skill_tower_5270101.
  const skill: Skill = { id, type: SkillType.Passive, name, icon: `skill_tower_${id}`, power: [0], does: () => [line] }
  return { quality, skill }
}

/** What the heroes can learn on the way to Penglai, each for the rest of the run. */
export const blessings = [
  blessing(5270101, 3, '逍遥游', always(Do.raise('atk', 10))),
  blessing(5270201, 3, '守一', always(Do.raise('def', 15))),
  blessing(5270301, 4, '坐忘', when(When.ticks(8), To.self, Do.recover(3))),
  blessing(5270401, 4, '庖丁解牛', always(Do.raise('crit', 12))),
  blessing(5270501, 4, '乘物游心', always(Do.raise('dodge', 8))),
  blessing(5270601, 5, '齐物', always(Do.raise('damagePer', 15))),
  blessing(5270701, 5, '大宗师', always(Do.raise('redPer', 15))),
  blessing(5270801, 5, '置之死地', when(When.healthBelow(40), To.self, Do.shield(15))),
  blessing(5270901, 5, '燃灯', when(When.kill, To.self, Do.raise('atk', 15, 15))),
]
