/*
 * Opens the skill upgrade notice for a grown player and checks both levels and the description.
 */
import { rows } from '#db/OccupationSkillsDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'short',
    event: 'HEROSKILLUPTIP',
    payload: rows[11]!,
    player: { grown: true },
    // Gives the notice a second to settle.
    after: (_root, wait) => wait(1),
    reads: { curLv: '等级1', nextLv: '等级2', richtext: '对命中的敌人造成攻击力260%的物理伤害，并将其击退。' },
  },
] satisfies Sample[]
