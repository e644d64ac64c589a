/*
 * Samples of the main summon screen: draw costs for a newcomer, and a grown player.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', reads: { 'controls/info/btnOne/cost/num': '1', 'controls/info/btnTen/cost/num': '10' } },
  { name: 'grown', player: { grown: true }, reads: { 'controls/info/noWishPanel': '' } },
] satisfies Sample[]
