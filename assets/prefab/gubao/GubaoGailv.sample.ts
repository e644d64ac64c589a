import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'all',
    after: (_root, wait) => wait(0.5),
    reads: {
      'srollView/view/content/0/lab': '传说古宝（2%）',
      'srollView/view/content/5/lab': '史诗古宝（6%）',
      'srollView/view/content/11/lab': '精良古宝（25%）',
      'srollView/view/content/23/lab': '碎片（34%）',
      'srollView/view/content/44/lab': '其他道具（33%）',
    },
  },
] satisfies Sample[]
