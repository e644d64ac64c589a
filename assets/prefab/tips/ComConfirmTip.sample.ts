/*
 * Checks price against holdings, then tries a nine-digit price to see how the line copes.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'short',
    event: 'COMCONFIRMTIP',
    payload: { id: 31, consumeCount: 50 },
    reads: { 'price/cost/num': '50', 'has/cost/num': '0' },
  },
  { name: 'long', event: 'COMCONFIRMTIP', payload: { id: 31, consumeCount: 123_456_789 } },
] satisfies Sample[]
