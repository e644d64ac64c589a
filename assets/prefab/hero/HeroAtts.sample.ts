/*
 * Sample of the full attribute list for one hero, sent with the HEROATTS event. Rows are checked
 * by their index in the list, so reordering attributes breaks the readings; the first four are
 * plain numbers and those from 7 to 11 percentages.
 */
import type { Sample } from '#src/dev/sample.ts'

const hero = { roleId: 1004, heroId: 1004, lv: 35, realmLv: 3, starLv: 5, spSkillId: 0 }

export default [
  {
    name: 'grown',
    event: 'HEROATTS',
    payload: hero,
    player: { grown: true },
    reads: {
      'scrollview/view/content/0/values/value': '8890',
      'scrollview/view/content/1/values/value': '891',
      'scrollview/view/content/2/values/value': '287',
      'scrollview/view/content/3/values/value': '232',
      'scrollview/view/content/7/values/value': '95%',
      'scrollview/view/content/8/values/value': '3%',
      'scrollview/view/content/9/values/value': '6%',
      'scrollview/view/content/10/values/value': '2%',
      'scrollview/view/content/11/values/value': '50%',
    },
  },
] satisfies Sample[]
