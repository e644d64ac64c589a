/*
 * Opens the duel tasks in a running duel and expects the first two with no progress, 0/1 and 0/3.
 * The second reward lists two amounts in one text, 80 and 1万, as one Rewards node holds them both.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

const show = () => UIMgr.show(UIEnums.GUILDDUELACHIEVE)

export default [
  {
    name: 'fighting',
    player: { level: 30, checkpoint: 601 },
    open: inDuel('fighting', show),
    reads: {
      'scrollView/view/content/0/lab1': '在对决中进攻1次',
      'scrollView/view/content/0/lab2': '0/1',
      'scrollView/view/content/0/reward': '50',
      'scrollView/view/content/1/lab2': '0/3',
      'scrollView/view/content/1/reward': '80 1万',
    },
  },
] satisfies Sample[]
