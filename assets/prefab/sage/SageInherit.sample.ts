import { LOWEST_SEAT, openOwnSeat } from '#src/dev/sage.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'vacant', player: { grown: true }, event: 'SAGEINHERIT', payload: { point: LOWEST_SEAT } },
  { name: 'held', player: { grown: true }, event: 'SAGEINHERIT', payload: { point: 1, myPoint: 0 } },
  { name: 'shared', player: { grown: true }, event: 'SAGEINHERIT', payload: { point: 11, isCrossServer: true } },
  { name: 'own', player: { grown: true }, open: openOwnSeat },
] satisfies Sample[]
