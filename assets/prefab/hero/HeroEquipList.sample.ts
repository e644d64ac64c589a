/*
 * Opens the equipment list for a type with nothing to show and for one with several pieces, where
 * the scores fall from 501 in row 0 to 301 in row 2.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty', event: 'HEROEQUIPLIST', payload: { type: 8 } },
  {
    name: 'full',
    event: 'HEROEQUIPLIST',
    payload: { type: 1 },
    player: { grown: true },
    reads: {
      'scrollView/view/content/0/score': '评分：501',
      'scrollView/view/content/0/att': '攻击：77',
      'scrollView/view/content/2/score': '评分：301',
      'scrollView/view/content/2/att': '攻击：28',
    },
  },
] satisfies Sample[]
