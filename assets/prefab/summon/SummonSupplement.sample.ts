/*
 * Checks that both numbers of the payload reach their lines.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'short',
    event: 'SUMMONSUPPLEMENT',
    payload: { num1: 7, num2: 450 },
    reads: { 'owned/num1': '7', 'price/num2': '450' },
  },
] satisfies Sample[]
