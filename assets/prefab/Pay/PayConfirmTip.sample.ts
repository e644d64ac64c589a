import { rows } from '#db/MoneytopupDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'money', event: 'PAYCONFIRMTIP', payload: rows[2], player: { items: { 212: 0 } } },
  { name: 'vouchers', event: 'PAYCONFIRMTIP', payload: rows[6], player: { items: { 212: 648 } } },
] satisfies Sample[]
