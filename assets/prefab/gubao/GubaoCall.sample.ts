import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  { name: 'new', player: { checkpoint: 305 } },
  { name: 'pillars', player: { grown: true }, after: tapping('an_soushen_scsh') },
] satisfies Sample[]
