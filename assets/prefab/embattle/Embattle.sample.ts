/*
 * Opens the line-up window twice, the second time tapping through to its monument picker.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * The const assertion keeps the event name a literal type when spread.
 */
const opening = { player: { grown: true }, event: 'EMBATTLE', payload: { type: 1 } } as const

export default [
  { name: 'team', ...opening },
  { name: 'monuments', ...opening, after: tapping('btn_yb_add') },
] satisfies Sample[]
