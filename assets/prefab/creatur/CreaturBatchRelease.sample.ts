import { taps } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  { name: 'purple', player, after: taps('btnOpen', 'filterGroup/content/item4', 'btnOpen') },
] satisfies Sample[]
