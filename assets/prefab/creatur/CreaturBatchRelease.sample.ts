/*
 * Opens the quality filter, picks item4 and taps the filter button again.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const player = { grown: true }

export default [
  { name: 'purple', player, after: tapping('btnOpen', 'filterGroup/content/item4', 'btnOpen') },
] satisfies Sample[]
