import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'short', event: 'VOUCHERTIP', payload: { rechargeId: 8, orderId: '1' } },
  { name: 'long', event: 'VOUCHERTIP', payload: { rechargeId: 6, orderId: '1' } },
] satisfies Sample[]
