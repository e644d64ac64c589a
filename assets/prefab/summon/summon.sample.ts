import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { checkpoint: 101, items: { 5: 3, 4: 0 } } },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
