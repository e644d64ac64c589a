/*
 * Samples the pack confirmation with three ways of paying: pack 1 for 680 beside an icon, and pack
 * 58013 for 68元, or for 68 beside the icon when 500 of item 212 are held.
 */
import type { Sample } from '#src/dev/sample.ts'

const event = 'PAYGIFTPACKCOMFIRMTIP'

export default [
  {
    name: 'jade',
    event,
    payload: { id: 1, buyNum: 0 },
    reads: { lab_limit: '终身限购：0/1', 'btnConfirm/icon/lab_num': '680' },
  },
  {
    name: 'money',
    event,
    payload: { id: 58013, buyNum: 1 },
    player: { items: { 212: 0 } },
    reads: { lab_limit: '每周限购 1/3', btnConfirm: '68元' },
  },
  {
    name: 'vouchers',
    event,
    payload: { id: 58013, buyNum: 1 },
    player: { items: { 212: 500 } },
    reads: { 'btnConfirm/icon/lab_num': '68' },
  },
] satisfies Sample[]
