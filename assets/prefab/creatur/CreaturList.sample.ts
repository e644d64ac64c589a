import { taps } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  { name: 'grown', player },
  { name: 'aptitudes', player, after: taps('content/details/tab2') },
  { name: 'empty' },
] satisfies Sample[]
