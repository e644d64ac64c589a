import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { heroLevel: 20 } },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
