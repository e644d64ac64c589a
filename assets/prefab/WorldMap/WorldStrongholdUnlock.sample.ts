/*
 * Shows the unlock window for a region already restored (stage 2) and as a preview (stage 1).
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'restored', event: 'WORLDSTRONGHOLDUNLOCK', payload: { id: 1, stage: 2 } },
  { name: 'preview', event: 'WORLDSTRONGHOLDUNLOCK', payload: { id: 4, stage: 1 } },
] satisfies Sample[]
