/*
 * Previews the creature list for a grown player, on its first tab and on its aptitude tab, and for
 * a player without creatures.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const player = { grown: true }

export default [
  { name: 'grown', player, reads: { 'content/countLbl': '12/50' } },
  { name: 'aptitudes', player, after: tapping('content/details/tab2') },
  { name: 'empty' },
] satisfies Sample[]
