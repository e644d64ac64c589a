import { rows } from '#db/OccupationSkillsDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'short',
    event: 'HEROSKILLUPTIP',
    payload: rows[11]!,
    player: { grown: true },
    after: (_root, wait) => wait(1),
    reads: { curLv: '等级1', nextLv: '等级2' },
  },
] satisfies Sample[]
