/*
 * Offers 35 pieces of item 7017, where the count starts at 7.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'pieces', event: 'QUICKTIP', payload: { id: 7017, num: 35 }, reads: { 'item/ItemView/num': '35', num: '7' } },
] satisfies Sample[]
