import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/souls.ts'

export default [
  { name: 'short' },
  { name: 'most', player: { grown: true }, after: tapping('fill/max') },
] satisfies Sample[]
