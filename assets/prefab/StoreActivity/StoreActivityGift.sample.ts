/*
 * Opens the gift shop for a grown player and checks purchase limits, contents and prices. Rows are
 * addressed by their quoted titles instead of an index, so renaming a product breaks its path
 * here.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'ScrollView/view/content/"每日小礼"/limit/lb_1': '每日限购 0/1',
      'ScrollView/view/content/"雅士锦盒"/content/0/num': '60',
      'ScrollView/view/content/"雅士锦盒"/limit/lb_1': '永久限购 0/3',
      'ScrollView/view/content/"雅士锦盒"/pulic_btn_yellow/layout/label': '480',
      'ScrollView/view/content/"珍玩锦盒"/pulic_btn_yellow/layout/label': '6',
      'ScrollView/view/content/"奇珍宝匣"/content/1/num': '15',
      'ScrollView/view/content/"奇珍宝匣"/pulic_btn_yellow/layout/label': '30',
      'ScrollView/view/content/"镇阁宝匣"/pulic_btn_yellow/layout/label': '68',
    },
  },
] satisfies Sample[]
