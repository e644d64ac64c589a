/*
 * Opens the synthesis window for a new player, and for a grown one with the maximum filled in.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  { name: 'short' },
  { name: 'most', player: { grown: true }, after: tapping('fill/max'), reads: { 'fill/ratio': '合成比例 3:1' } },
] satisfies Sample[]
