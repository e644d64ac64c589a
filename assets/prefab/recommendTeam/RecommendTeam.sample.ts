/*
 * Fires the RECOMMENDTEAM event with isCanSetTeam true, then false for a grown player.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new, from the editor', event: 'RECOMMENDTEAM', payload: { isCanSetTeam: true } },
  { name: 'grown', event: 'RECOMMENDTEAM', payload: { isCanSetTeam: false }, player: { grown: true } },
] satisfies Sample[]
