/*
 * Opens the battle report from the realm for a grown player, whose first row must read 40%, and
 * for one at checkpoint 507.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { openFromRealm } from '#src/dev/realm.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'grown',
    player: { grown: true },
    open: openFromRealm(UIEnums.DAOYUNRECORD),
    reads: { 'scrollView/view/content/0/hurtLbl': '40%' },
  },
  { name: 'new', player: { checkpoint: 507 }, open: openFromRealm(UIEnums.DAOYUNRECORD) },
] satisfies Sample[]
