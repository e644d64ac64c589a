/*
 * One level-up sample, from level 8 to 11, driven by an LVUP event. The larger reward is expected
 * in short form, 1.5万.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'several',
    event: 'LVUP',
    payload: { lv: 8, lv1: 11 },
    after: (_, wait) => wait(0.6),
    reads: { 'main/lv': '8', 'main/lv1': '11', 'main/content/0/num': '1.5万', 'main/content/1/num': '60' },
  },
] satisfies Sample[]
