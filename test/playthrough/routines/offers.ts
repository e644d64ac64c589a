/*
 * Takes offers from the treasury and the main screen: free gift packs, a top-up, the reward for
 * recharge points and a limited gift. Entries marked isPaid also bring their own player state, and
 * the free packs are the one entry without either.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { enterTreasury } from '../hall.ts'
import { returnTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, main, seen } from '../screen.ts'

const { LIMITGIFT, PAY, PAYCONFIRMTIP, PAYGIFTPACK, PAYREWARD } = UIEnums

export default {
  'gift packs': {
    needs: [Feature.RECHARGE, Feature.GIFT_PACKS],
    sends: [13802],
    async play() {
      await enterTreasury('礼包')
      // the first pack of each shelf is free
      await tap(firstIn(`${PAYGIFTPACK}:scrollView`, 'btnBuy'))
      // Buying leaves something over the shelves, which has to go before the button of the other
      // shelf can be tapped.
      await returnTo(PAYGIFTPACK)
      await tap(`${PAYGIFTPACK}:btn1`, firstIn(`${PAYGIFTPACK}:scrollView`, 'btnBuy'))
    },
  },
  'top-up': {
    needs: [Feature.RECHARGE],
    sends: [12602, 12607],
    isPaid: true,
    player: { checkpoint: 210, level: 12 },
    async play() {
      await enterTreasury('充值')
      await tap(`${PAY}:content/item4/btnBuy`, `${PAYCONFIRMTIP}:btnConfirm`)
    },
  },
  'recharge points': {
    needs: [Feature.RECHARGE_REWARDS],
    sends: [13902],
    isPaid: true,
    player: { checkpoint: 210, level: 12, items: { [ItemEnums.RECHARGE_POINT]: 100 } },
    async play() {
      await enterTreasury('累充')
      // The page view holds several pages side by side, and the one at x 0 is the one on display.
      // It is found at the time of the tap, so a page that is still sliding, at x 300 for
      // instance, isn't taken.
      const inView = () => seen(`${PAYREWARD}:PageView`)?.children.find(({ active, x }) => active && x === 0)
      await tap(() => inView()?.find('pulic_btn_yellow'))
    },
  },
  'limited gift': {
    needs: [],
    sends: [14501, 12607],
    isPaid: true,
    player: { checkpoint: 210, level: 12 },
    async play() {
      await tap(main('bottom/limitGiftBtn'), `${LIMITGIFT}:item1/type1/btn`)
    },
  },
} satisfies Routines
