import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'exchange', player: { grown: true } },
  { name: 'poor', player: { checkpoint: 401, items: { 4: 0, 237: 3 } } },
] satisfies Sample[]
