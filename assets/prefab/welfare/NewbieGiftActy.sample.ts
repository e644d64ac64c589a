import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { checkpoint: 110, items: { 212: 20 } } },
  { name: 'later', player: { checkpoint: 410, day: 9 } },
] satisfies Sample[]
