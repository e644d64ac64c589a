/*
 * Samples the activity's pages: the task page as it opens, and the other four after a touch on the
 * menu. Each sample sets the player's state, may turn to a page, and names the texts expected
 * there.
 */
import { type Node, sendTouch } from '#engine'
import type { Sample, Wait } from '#src/dev/sample.ts'

/**
 * Takes a page number and returns the step that opens it, so a sample can write openPage(2) for
 * item2. Numbers start at 1, in the order of the menu.
 */
const openPage = (page: number) => (root: Node, wait: Wait) => {
  sendTouch(root.need(`menuGroup/scrollView/view/content/item${page}`))
  // The wait is handed back so that the caller can hold on until the page has settled.
  return wait()
}

/**
 * Children are addressed by index from 0 or by a quoted text they show. In the redeem sample the
 * purse must read the 5000 given as item 226, and the last tier, index 4, costs 480. In the
 * preview, two spans follow each other, and the later one is announced as opening in 5 days.
 */
export default [
  {
    name: 'new',
    player: { checkpoint: 305 },
    reads: {
      'task/lb_time': '剩余时间:04天08小时',
      'task/panel/lb_progress': '1/4',
      'task/panel/scrollview/view/content/"盛会期间累计求仙5次"/lb_1': '盛会期间累计求仙5次',
      'task/panel/scrollview/view/content/"盛会期间累计求仙5次"/lb_2': '0/5',
      'task/panel/scrollview/view/content/"盛会期间累计求仙5次"/reward/0/num': '20',
      'task/panel/scrollview/view/content/"盛会期间累计求仙5次"/reward/1/num': '1万',
      'task/reward/0/num': '50',
      'task/reward/1/num': '2',
      'task/reward/2/num': '100',
    },
  },
  { name: 'grown', player: { grown: true } },
  {
    name: 'redeem',
    player: { checkpoint: 305, items: { 226: 5000 } },
    after: openPage(2),
    reads: {
      'redeem/huobi/huobiItem/lb': '5000',
      'redeem/shop/0/pulic_btn_red/label': '30',
      'redeem/shop/0/itemContent/1/ItemView/num': '20',
      'redeem/shop/1/pulic_btn_red/label': '60',
      'redeem/shop/2/pulic_btn_red/label': '120',
      'redeem/shop/4/pulic_btn_red/label': '480',
    },
  },
  {
    name: 'shop',
    player: { grown: true },
    after: openPage(3),
    reads: {
      'shop/ScrollView/view/content/0/lb_2': '今日限购：0/1',
      'shop/ScrollView/view/content/1/price/num': '600',
      'shop/ScrollView/view/content/2/lb_2': '终身限购：0/4',
      'shop/ScrollView/view/content/2/price/num': '160',
      'shop/ScrollView/view/content/2/discount/num': '8',
      'shop/ScrollView/view/content/"英雄碎片匣"/item/ItemView/num': '3',
      'shop/ScrollView/view/content/"英雄碎片匣"/price/num': '90',
      'shop/ScrollView/view/content/9/price/num': '25',
    },
  },
  { name: 'rank', player: { grown: true }, after: openPage(4) },
  {
    name: 'preview',
    player: { grown: true },
    after: openPage(5),
    reads: {
      'preview/content/"锻造神兵可得锻造币，铸就专属神兵"/lb_1': '1月11日~1月17日',
      'preview/content/"焚香求仙可得英灵币，把传说英雄请回队伍"/lb_1': '1月18日~1月24日',
      'preview/content/"焚香求仙可得英灵币，把传说英雄请回队伍"/lb_2': '5天后开启',
    },
  },
] satisfies Sample[]
