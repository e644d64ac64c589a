import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  { name: 'plenty', player: { items: { 16: 50, 17: 2 } }, after: tapping('fill/max') },
  { name: 'short', after: tapping('choosed/btn3') },
] satisfies Sample[]
