/*
 * Two samples of the main task screen: tasks partly done, and the reward preview opened. Rows are
 * addressed by their quoted title, so the reads don't depend on row order.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  {
    name: 'begun',
    player: { checkpoint: 104 },
    reads: {
      'info/pro/pro': '0/4',
      'info/scrollview/view/content/"通关主线1-3"/pro': '3/3',
      'info/scrollview/view/content/"通关主线1-5"/name': '通关主线1-5',
      'info/scrollview/view/content/"通关主线1-5"/pro': '4/5',
    },
  },
  { name: 'preview', after: tapping('info/btn_zhuxianrenwu_yulan') },
] satisfies Sample[]
