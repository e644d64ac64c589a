/*
 * Shows a single wish cell by handing it an entry directly, with its item chosen in slot 1.
 */
import { showItem } from '#koru/ui/cells.ts'
import type { Sample } from '#src/dev/sample.ts'

const entry = { itemId: 91001, CallWish: { 1: { id: 1, wishItem: 91001, reachTime: 0 } } }

export default [
  { name: 'chosen', player: { heroes: [1001] }, after: root => showItem(root, entry, 0) },
] satisfies Sample[]
