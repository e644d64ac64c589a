/*
 * Opens the skill window on database rows taken by array position: locked with one of two heroes
 * owned, learnt, and exclusive, which copies its row to override type without altering the shared
 * one.
 */
import { rows } from '#db/OccupationSkillsDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'locked',
    event: 'HEROSKILLTIP',
    payload: rows[12]!,
    player: { heroes: [1006] },
    reads: { 'info/condition/descLbl': '解锁需要拥有：钟馗 (1/1)、白猿 (0/1)' },
  },
  {
    name: 'learnt',
    event: 'HEROSKILLTIP',
    payload: rows[11]!,
    player: { grown: true },
    reads: {
      'info/tb/lb_1': '2级',
      'info/condition/consume/0/progress/lab_need': '40',
      'info/condition/consume/1/progress/lab_need': '1万',
    },
  },
  { name: 'exclusive', event: 'HEROSKILLTIP', payload: { ...rows[42]!, type: 4 } },
] satisfies Sample[]
