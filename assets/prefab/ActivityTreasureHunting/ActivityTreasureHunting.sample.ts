/*
 * Samples of the treasure hunt window for a grown and a new player; the new one checks layer
 * rewards, task progress, call cost and the activity's dates.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true } },
  {
    name: 'new',
    player: { checkpoint: 210, level: 12 },
    reads: {
      'content_reward/item2/item/ItemView/num': '60',
      'content_reward/item3/item/ItemView/num': '70',
      'content_reward/item3/lab_1': '第2层',
      'main_task/lab_name': '探宝3次',
      'main_task/lab_pro': '（0/3）',
      'btn_call/progress': '0 /1',
      lab_1: '活动时间：1/13 05:00:00 - 1/20 05:00:00',
    },
  },
] satisfies Sample[]
