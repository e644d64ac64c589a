/*
 * Two cases for VOUCHERTIP that check the number shown for the recharge ids 8 and 6.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'short',
    event: 'VOUCHERTIP',
    payload: { rechargeId: 8, orderId: '1' },
    reads: { 'labs/lab_num': '30', 'has/img_main_ziyuandi/gold': '1000' },
  },
  { name: 'long', event: 'VOUCHERTIP', payload: { rechargeId: 6, orderId: '1' }, reads: { 'labs/lab_num': '648' } },
] satisfies Sample[]
