/*
 * Previews the release prompt for a creature in a team and for a mythic one.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'in a team', event: 'CREATURRELEASETIP', payload: { state: 1 } },
  { name: 'mythic', event: 'CREATURRELEASETIP', payload: { state: 2 } },
] satisfies Sample[]
