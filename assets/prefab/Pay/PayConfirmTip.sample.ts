/*
 * Opens the purchase confirmation by its event with a row of the top-up table, once with no item
 * 212 and once with 648 of it.
 */
import { rows } from '#db/MoneytopupDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'money',
    event: 'PAYCONFIRMTIP',
    payload: rows[2],
    player: { items: { 212: 0 } },
    reads: { 'desc/lb1': '是否花费30元购买', 'desc/lb2': '300', 'first/lb4': '300仙玉' },
  },
  {
    name: 'vouchers',
    event: 'PAYCONFIRMTIP',
    payload: rows[6],
    player: { items: { 212: 648 } },
    reads: { 'voucherGroup/voucherLbl': '648', 'voucherGroup/lb2': '6480', 'first/lb4': '6480仙玉' },
  },
] satisfies Sample[]
