/*
 * Checks the tower event for a new player: captions, progress and rewards of targets, each row
 * found by its caption in quotes. The other two samples open the window without reading any text.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true } },
  {
    name: 'new',
    player: { checkpoint: 210, level: 12 },
    reads: {
      'scrollView/view/content/"通关岱舆第1层"/lb_1': '通关岱舆第1层',
      'scrollView/view/content/"通关岱舆第1层"/lb_2': '0/1',
      'scrollView/view/content/"通关岱舆第3层"/lb_2': '0/3',
      'scrollView/view/content/"通关岱舆第3层"/itemContent/0/num': '30',
      'scrollView/view/content/"通关员峤第5层"/lb_1': '通关员峤第5层',
      'scrollView/view/content/"通关员峤第5层"/lb_2': '0/5',
      'scrollView/view/content/"通关员峤第5层"/itemContent/1/num': '1.5万',
      timeLbl: '剩余时间:13天16小时',
    },
  },
  { name: 'ended', player: { checkpoint: 110 } },
] satisfies Sample[]
