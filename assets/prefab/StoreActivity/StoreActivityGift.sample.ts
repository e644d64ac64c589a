import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'ScrollView/view/content/0/limit/lb_1': '每日限购 0/1',
      'ScrollView/view/content/1/content/0/num': '60',
      'ScrollView/view/content/1/limit/lb_1': '永久限购 0/3',
      'ScrollView/view/content/1/pulic_btn_yellow/layout/label': '480',
      'ScrollView/view/content/2/pulic_btn_yellow/layout/label': '6',
      'ScrollView/view/content/3/content/1/num': '15',
      'ScrollView/view/content/3/pulic_btn_yellow/layout/label': '30',
      'ScrollView/view/content/4/pulic_btn_yellow/layout/label': '68',
    },
  },
] satisfies Sample[]
