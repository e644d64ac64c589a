import { UIEnums } from '#enums/UIEnums.ts'
import { openFromRealm } from '#src/dev/realm.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true }, open: openFromRealm(UIEnums.DAOYUNRECORD) },
  { name: 'new', player: { checkpoint: 507 }, open: openFromRealm(UIEnums.DAOYUNRECORD) },
] satisfies Sample[]
