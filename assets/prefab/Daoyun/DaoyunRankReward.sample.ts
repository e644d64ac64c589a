import { UIEnums } from '#enums/UIEnums.ts'
import { openFromRealm } from '#src/dev/realm.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'grown',
    player: { grown: true },
    open: openFromRealm(UIEnums.DAOYUNRANKREWARD),
    reads: {
      'view1/hurtLbl': '40%',
      'view1/scrollView/view/content/0/perLbl': '50%',
      'view1/scrollView/view/content/0/rewards': '15 20',
      'view1/scrollView/view/content/6/perLbl': '10%',
      'view1/scrollView/view/content/6/rewards': '45 80',
    },
  },
  { name: 'new', player: { checkpoint: 507 }, open: openFromRealm(UIEnums.DAOYUNRANKREWARD) },
] satisfies Sample[]
