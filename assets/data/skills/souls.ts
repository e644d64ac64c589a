/*
 * Turns each suite that has an entry in `lines` into six passive skills, one for each quality.
 * Quality is not a skill level here: each skill has one level, and its numbers are fixed by its
 * place in `POWER`.
 */
import { SkillType } from '#scene/kinds.ts'
import { type Suite, suiteIcon, suiteSkillId, suites } from '../souls.ts'
import { Do, To, When, when } from './kit.ts'
import type { ByLevel, Line, Skill } from './skill.ts'

/** By quality. */
const POWER = [30, 50, 80, 120, 170, 230]

/**
 * Each call of `lv` needs six values, in the order of `POWER`.
 */
const lines: Readonly<Record<Suite['key'], (lv: ByLevel) => Line>> = {
  // The cooldown belongs to the copy that `limited` makes; `When.crit` itself stays without one.
  // `To.thatOne` is the fighter whom the trigger hands over.
  fentian: lv => when(When.limited(When.crit, 4), To.thatOne, Do.magic(lv(20, 30, 40, 50, 65, 80)), Do.burn),
  xuanjia: lv => when(When.hitsTaken(10), To.self, Do.shield(lv(2, 3, 4, 5, 6, 8))),
  ganlin: lv => when(When.ownClears(2), To.weakestAlly, Do.heal(lv(20, 30, 40, 50, 65, 80))),
  jinglei: lv => when(When.plainAttack(20), To.nearest, Do.real(lv(20, 30, 40, 50, 65, 80))),
  fuyao: lv => when(When.ownTriple, To.self, Do.haste(lv(10, 14, 18, 22, 28, 35), 6)),
  taotie: lv => when(When.limited(When.kill, 3), To.self, Do.recover(lv(2, 3, 4, 5, 6, 8))),
  niepan: lv => when(When.limited(When.healthBelow(30), 40), To.self, Do.recover(lv(8, 11, 14, 18, 23, 30))),
  zhanhun: lv => when(When.ownClears(1), To.self, Do.raise('atk', lv(1, 2, 3, 4, 5, 6), 10, 3)),
}

/** What two souls of a skill suite give to their wearer. Each quality has a skill, and so a description, of its own. */
export const soulSkills = suites.flatMap((suite): Skill[] => {
  // Suites that raise an attribute, such as houtu, have no line and add nothing to the list.
  const line = lines[suite.key]
  if (!line) return []
  return POWER.map((power, grade) => ({
    id: suiteSkillId(suite.id, grade + 1),
    type: SkillType.Passive,
    name: suite.name,
    icon: suiteIcon(suite),
    power: [power],
    // Grade 2 of fentian, with id 76023, picks 40. A missing value would become 0 here, whereas
    // `linesOf` repeats the last one.
    does: () => [line((...values) => values[grade] ?? 0)],
  }))
})
