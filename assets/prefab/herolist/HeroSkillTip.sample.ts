import { rows } from '#db/OccupationSkillsDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'locked', event: 'HEROSKILLTIP', payload: rows[12]!, player: { heroes: [1006] } },
  { name: 'learnt', event: 'HEROSKILLTIP', payload: rows[11]!, player: { grown: true } },
  { name: 'exclusive', event: 'HEROSKILLTIP', payload: { ...rows[42]!, type: 4 } },
] satisfies Sample[]
