import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    player: { grown: true, day: 1 },
    reads: {
      'scrollView/view/content/0/name': '今日挑战世界首领1次',
      'scrollView/view/content/0/count': '0/1',
      'scrollView/view/content/0/rewards': '20',
      'scrollView/view/content/1/count': '0/3',
      'scrollView/view/content/2/count': '0/50000',
      'scrollView/view/content/2/rewards': '2万',
    },
  },
] satisfies Sample[]
