import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { checkpoint: 110, level: 8, items: { 212: 0 } } },
  { name: 'several stages', player: { checkpoint: 510, level: 41, items: { 212: 100 } } },
] satisfies Sample[]
