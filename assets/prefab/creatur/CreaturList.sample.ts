import { taps } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  { name: 'grown', player, reads: { 'content/countLbl': '12/50' } },
  { name: 'aptitudes', player, after: taps('content/details/tab2') },
  { name: 'empty' },
] satisfies Sample[]
