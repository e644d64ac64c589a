/*
 * Shows the breakthrough result for a record that has already been raised to the new realm.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { openFor, pretend, smith } from '#src/dev/artifacts.ts'
import type { Sample } from '#src/dev/sample.ts'

function open(): void {
  pretend({ lv: 10, realmLv: 2 })
  openFor(UIEnums.YIBAOTUPOTIP, 'YIBAOTUPOTIP')
}

export default [
  {
    name: 'plain',
    player: smith,
    open,
    // The values are read after this wait, once the panel has had time to show them.
    after: (_root, wait) => wait(2),
    reads: { lv1: '10/10', lv2: '10/15', att1: '186', natt1: '216', natt2: '2030' },
  },
] satisfies Sample[]
