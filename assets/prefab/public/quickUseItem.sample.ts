/*
 * Offers a chest the player holds three of.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'chest', event: 'QUICKUSEITEM', payload: [7001], player: { items: { 7001: 3 } } },
] satisfies Sample[]
