import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'all',
    after: (_root, wait) => wait(0.5),
    // the other shares stand further down, behind as many rows as there are treasures
    reads: { 'srollView/view/content/0/lab': '传说古宝（2%）' },
  },
] satisfies Sample[]
