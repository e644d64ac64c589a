import { heroes } from '../heroes/index.ts'
import { skillsOf } from '../heroes/skills.ts'
import { compile } from './compile.ts'
import { creatures } from './creatures.ts'
import { monsters } from './monsters.ts'
import { talents } from './talents.ts'
import { traits } from './traits.ts'
import { monuments, treasures } from './treasures.ts'

/** The rows of all skills. A file with more of them is added here. */
export const skillTables = compile([
  ...heroes.flatMap(skillsOf),
  ...talents,
  ...treasures,
  ...monuments,
  ...creatures,
  ...traits,
  ...monsters,
])
