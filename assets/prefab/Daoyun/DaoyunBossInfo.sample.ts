/*
 * Opens the beast list through the realm window and checks that a newcomer sees later beasts open
 * a week apart, at 6, 13 and 20 days.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { openFromRealm } from '#src/dev/realm.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true }, open: openFromRealm(UIEnums.DAOYUNBOSSINFO) },
  {
    name: 'new',
    player: { checkpoint: 507 },
    open: openFromRealm(UIEnums.DAOYUNBOSSINFO),
    reads: {
      'scrollView/view/content/1/timeLbl': '开放时间:6天16时',
      'scrollView/view/content/2/timeLbl': '开放时间:13天16时',
      'scrollView/view/content/3/timeLbl': '开放时间:20天16时',
    },
  },
] satisfies Sample[]
