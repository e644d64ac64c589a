/*
 * Samples the shop on its opening shelf and on three others reached by the jump event, with
 * payload 7, 8 or 4. Goods are looked up by their shown name, in quotes, so the reads don't depend
 * on order. A price of 10000 or so is read shortened, as 1万.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'daily',
    reads: {
      'scrollView/view/content/"经验丹"/price': '4000',
      'scrollView/view/content/"经验丹"/lb_2': '今日限购：10/10',
      'scrollView/view/content/"求仙令"/price': '120',
      'scrollView/view/content/"求仙令"/discount/num': '8',
      'scrollView/view/content/"两小时沙漏"/price': '60',
      'scrollView/view/content/"残破藏宝图"/price': '1万',
      'scrollView/view/content/"残破藏宝图"/lb_2': '本周限购：4/4',
      'scrollView/view/content/"青玉玦"/time': '角色8级解锁',
    },
  },
  {
    name: 'heroes',
    event: 'prefab/Shop/ShopJUMP',
    payload: 7,
    player: { grown: true },
    reads: { 'scrollView/view/content/"嫦娥碎片"/price': '200', 'scrollView/view/content/"石敢当碎片"/price': '30' },
  },
  { name: 'weapons', event: 'prefab/Shop/ShopJUMP', payload: 8, player: { grown: true } },
  { name: 'guild', event: 'prefab/Shop/ShopJUMP', payload: 4 },
] satisfies Sample[]
