import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'daily',
    reads: {
      'scrollView/view/content/1/price': '4000',
      'scrollView/view/content/1/lb_2': '今日限购：10/10',
      'scrollView/view/content/3/price': '120',
      'scrollView/view/content/3/discount/num': '8',
      'scrollView/view/content/5/price': '60',
      'scrollView/view/content/7/price': '1万',
      'scrollView/view/content/7/lb_2': '本周限购：4/4',
      'scrollView/view/content/8/time': '角色8级解锁',
    },
  },
  {
    name: 'heroes',
    event: 'prefab/Shop/ShopJUMP',
    payload: 7,
    player: { grown: true },
    reads: { 'scrollView/view/content/0/price': '200', 'scrollView/view/content/1/price': '30' },
  },
  { name: 'weapons', event: 'prefab/Shop/ShopJUMP', payload: 8, player: { grown: true } },
  { name: 'guild', event: 'prefab/Shop/ShopJUMP', payload: 4 },
] satisfies Sample[]
