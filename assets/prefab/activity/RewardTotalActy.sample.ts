import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'under way', player: { checkpoint: 305 }, main: true },
  { name: 'after its end', player: { grown: true }, main: true },
] satisfies Sample[]
