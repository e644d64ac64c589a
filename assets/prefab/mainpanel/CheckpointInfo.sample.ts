import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first', event: 'CHECKPOINTINFO' },
  { name: 'crush', event: 'CHECKPOINTINFO', payload: true, player: { grown: true, checkpoint: 204 } },
] satisfies Sample[]
