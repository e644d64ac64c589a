/*
 * Opens the notice of a gained skill and waits a second.
 */
import { rows } from '#db/OccupationSkillsDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'short', event: 'HEROSKILLGETTIP', payload: rows[11]!, after: (_root, wait) => wait(1) },
] satisfies Sample[]
