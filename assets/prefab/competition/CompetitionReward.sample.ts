/*
 * Asks for the reward data over Http and opens the reward window with the reply, once on the tasks
 * and once on the ranks.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The window opens from the reply callback, not at once. tag is spread last, so it wins over a
 * field of that name in the reply: 1 for tasks, 2 for ranks.
 */
const open = (tag: number) => () =>
  Http.send(13670, {}, info => UIMgr.dispatch(UIEnums.COMPETITIONREARD, 'COMPETITIONRESULT', { ...info, tag }))

export default [
  {
    name: 'tasks',
    player: { grown: true },
    open: open(1),
    reads: {
      'tasks/scrollVIew/view/content/0/name': '参加群仙斗法1次',
      'tasks/scrollVIew/view/content/0/rewards': '40',
      'tasks/scrollVIew/view/content/0/progress': '0/1',
      'tasks/scrollVIew/view/content/1/rewards': '60 20',
      'tasks/scrollVIew/view/content/1/progress': '0/3',
    },
  },
  {
    name: 'ranks',
    player: { grown: true },
    open: open(2),
    reads: {
      'ranks/scrollView/view/content/0/content': '900 320',
      'ranks/scrollView/view/content/3/lab_rank': '4-10',
      'ranks/scrollView/view/content/3/content': '600 200',
      'ranks/scrollView/view/content/5/lab_rank': '21-30',
      'ranks/my/rank': '第36名',
      'ranks/my/rewards': '300 80',
    },
  },
] satisfies Sample[]
