/*
 * Opens the rank-up result for two realms and checks the values before and after.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Derives the level from the realm so that the two agree: realm 3 gives level 30.
 */
const inOrder = (realmLv: number) => ({
  roleId: 1004,
  heroId: 1004,
  lv: 10 * realmLv,
  realmLv,
  starLv: 2,
  spSkillId: 0,
})

/**
 * Values pair up four apart: value1 is the old figure and value5 the new one, 2635 and 3155, a
 * rise of 520. Realm 3 rises by the same 520, from 6296 to 6816.
 */
export default [
  {
    name: 'skill',
    event: 'HEROTUPOTIP',
    payload: inOrder(1),
    after: (_root, wait) => wait(2),
    reads: {
      'info/value1': '2635',
      'info/value5': '3155',
      'info/value2': '264',
      'info/value6': '316',
      'info/value3': '90',
      'info/value7': '102',
      'info/value4': '70',
      'info/value8': '82',
    },
  },
  {
    name: 'plain',
    event: 'HEROTUPOTIP',
    payload: inOrder(3),
    after: (_root, wait) => wait(2),
    reads: { 'info/value1': '6296', 'info/value5': '6816', 'info/value2': '631' },
  },
] satisfies Sample[]
