/*
 * Previews the refresh prompt in state 1, without rich ores, and in state 2, with them.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'plain', event: 'CREATURREFRESHTIP', payload: { state: 1 }, reads: { 'btnRefresh/priceLbl': '20' } },
  { name: 'rich ores', event: 'CREATURREFRESHTIP', payload: { state: 2 } },
] satisfies Sample[]
