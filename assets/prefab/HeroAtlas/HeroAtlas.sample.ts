/*
 * Shows the atlas for a new player, for a grown one, and with the totals open.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  { name: 'new' },
  { name: 'grown', player: { grown: true } },
  { name: 'totals', player: { grown: true }, after: tapping('btnAddition/btn') },
] satisfies Sample[]
