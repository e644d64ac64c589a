/*
 * Shows the pass page for two activities, and once more for a player without the grown state. Two
 * samples name an event and a payload and leave the opening to whoever runs them; the bought one
 * opens by itself, since it has to pay first. The reads map node paths to the text expected there.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample } from '#src/dev/sample.ts'

const [LABYRINTH_PASS, SWORD_PASS] = [27_001, 28_001]
const event = 'ACTIVITYTEMPLATE'
const player = { grown: true, items: { [ItemEnums.VOUCHER]: 1000 } }

export default [
  {
    name: 'labyrinth',
    event,
    payload: LABYRINTH_PASS,
    player,
    reads: {
      tipLbl: '挑战混沌迷宫160次，领取全部奖励',
      'btnUpgrade/label': '68元',
      'scrollView/view/content/0/lab': '8次',
      'scrollView/view/content/0/reward1/ItemView/num': '60',
      'scrollView/view/content/0/reward2/ItemView/num': '240',
      'scrollView/view/content/4/lab': '40次',
      'scrollView/view/content/4/reward2/1/num': '5',
      'right/item/lab': '80次',
    },
  },
  {
    name: 'bought',
    player,
    async open(wait) {
      // The order matters: the reply to 14037 carries the order id that 12607 needs, and the wait
      // after it leaves time for both before the page is dispatched. The second wait comes after
      // the dispatch, ahead of the reads.
      Http.send(14037, { activityId: SWORD_PASS }, ({ orderId }) => Http.send(12607, { gameOrderId: orderId }))
      await wait()
      UIMgr.dispatch(UIEnums.ACTIVITYTEMPLATE, event, SWORD_PASS)
      await wait(1)
    },
    reads: {
      tipLbl: '通关或扫荡铸剑池60次，领取全部奖励',
      'scrollView/view/content/0/lab': '3次',
      'scrollView/view/content/1/reward2/ItemView/num': '10',
      'scrollView/view/content/4/lab': '15次',
      'scrollView/view/content/4/reward2/1/num': '20',
      btnUpgrade: '',
    },
  },
  { name: 'not open', event, payload: LABYRINTH_PASS, reads: { timeLbl: '剩余时间:27天16小时' } },
] satisfies Sample[]
