/*
 * Opens exploration for a new player, a grown one, and a grown one who taps the third team card.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The grown figures agree with each other: 157 a minute over 120 minutes gives 18840, and 78 over
 * the same time gives 9360.
 */
export default [
  {
    name: 'new',
    player: { level: 30, checkpoint: 410 },
    reads: {
      lb_2: '+0%',
      lb_4: '0/4',
      lab_add_val1: '100/分钟',
      lab_add_val2: '50/分钟',
      'ScrollView/view/content/1/dk_tansuo_xiaodi/lb_tip2': '奇遇上限+3',
    },
  },
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'ScrollView/view/content/0/reward/reward_lab_2': '+57%',
      lb_2: '+57%',
      lb_4: '5/10',
      lab_add_val1: '157/分钟',
      lb_num1: '18840',
      lab_add_val2: '78/分钟',
      lb_num2: '9360',
      lb_num3: '120',
      lab_timer: /^02:00:/,
    },
  },
  {
    name: 'empty team',
    player: { grown: true },
    after: root => sendTouch(root.need('ScrollView/view/content').children[2]!),
  },
] satisfies Sample[]
