/*
 * Joins the skills of heroes, talents, treasures, creatures, traits, monsters, souls and feature
 * folders into one flat list and hands it to `compile`, whose result is `skillTables`. All of it
 * runs once, when the module loads.
 */
import { activeTreasureSkill, activeTreasures } from '../activeTreasures.ts'
import { heroes } from '../heroes/index.ts'
import { skillsOf } from '../heroes/skills.ts'
import { monsterSkills } from '../mainLine/monsterRows.ts'
import { allMonsters } from '../monsters.ts'
import { compile } from './compile.ts'
import { creatures } from './creatures.ts'
import { plainAttack } from './plainAttack.ts'
import type { Skill } from './skill.ts'
import { soulSkills } from './souls.ts'
import { talents } from './talents.ts'
import { traits } from './traits.ts'
import { monuments, treasures } from './treasures.ts'

/** The role whom Jiang Ziya calls. */
const SUMMONED_GIANT = 4001

/**
 * Vite resolves the pattern at build time, so it must stay a literal. The result maps each path to
 * that file's `skills` array, hence `Object.values` and `flat` below.
 */
const ofFeatures = import.meta.glob<readonly Skill[]>('../features/*/skills.ts', { eager: true, import: 'skills' })

/** The rows of all skills. A file with more of them is added here. */
export const skillTables = compile([
  ...heroes.flatMap(skillsOf),
  ...talents,
  ...activeTreasures.map(activeTreasureSkill),
  ...treasures,
  ...monuments,
  ...creatures,
  ...traits,
  ...allMonsters.flatMap(monsterSkills),
  plainAttack(SUMMONED_GIANT, 'blade', false),
  ...soulSkills,
  ...Object.values(ofFeatures).flat(),
])
