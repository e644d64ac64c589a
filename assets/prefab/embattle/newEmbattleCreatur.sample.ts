/*
 * Shows the creature picker for a grown player, checking the first row's numbers, and for a new
 * one.
 */
import type { Sample } from '#src/dev/sample.ts'

const opening = { event: 'NEWEMBATTLECREATUR', payload: { isMultiType: 0 } } as const

export default [
  {
    name: 'some',
    player: { grown: true },
    ...opening,
    reads: { 'ScrollView/view/content/0/fightLbl': '11929', 'ScrollView/view/content/0/zzLbl': '5411' },
  },
  { name: 'empty', ...opening },
] satisfies Sample[]
