/*
 * Opens the star-up result at three star levels and checks the values before and after, and the
 * level of a skill.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Keeps level and realm fixed, so the cases differ just in their stars.
 */
const atStar = (starLv: number) => ({ roleId: 1001, heroId: 1001, lv: 30, realmLv: 2, starLv, spSkillId: 0 })
/**
 * Owns the same hero 1001 that the payload names.
 */
const player = { heroes: [1001] }

export default [
  {
    name: 'plain',
    event: 'HEROSTARUPTIP',
    payload: atStar(4),
    player,
    reads: {
      'atts/atts/att1': '7848',
      'atts/atts/natt1': '8352',
      'atts/atts/att2': '5048',
      'atts/atts/natt2': '5391',
      'atts/atts/att3': '798',
      'atts/atts/natt3': '852',
    },
  },
  {
    name: 'skills',
    event: 'HEROSTARUPTIP',
    payload: atStar(7),
    player,
    // Gives the window time to go on to its skills before they are read.
    after: (_root, wait) => wait(4),
    reads: { 'atts/atts/natt1': '10080', 'atts/skills/skill1/lvNode/lv': '2' },
  },
  { name: 'red', event: 'HEROSTARUPTIP', payload: atStar(8), player, after: (_root, wait) => wait(4) },
] satisfies Sample[]
