/*
 * Previews rewards given as a map and as a list of pairs.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Amounts grow tenfold from 1 to 10000000, which takes them across the change of notation: 1000 is
 * shown in full, 10000 as 1万.
 */
const many = [1, 2, 3, 4, 5, 11104, 11204, 11304].map((item, k) => [item, 10 ** k] as const)

export default [
  {
    name: 'few',
    event: 'REWARDPREVIEW',
    payload: { reward: { 3: 2000, 4: 50 }, lb: '活跃度达到100可领取' },
    reads: { 'scrollView/view/content/0/num': '2000', 'scrollView/view/content/1/num': '50' },
  },
  {
    name: 'many',
    event: 'REWARDPREVIEW',
    payload: { reward: many, lb: '' },
    reads: {
      'scrollView/view/content/3/num': '1000',
      'scrollView/view/content/4/num': '1万',
      'scrollView/view/content/6/num': '100万',
    },
  },
] satisfies Sample[]
