import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { goTo, returnTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { cellsOf, firstIn, main } from '../screen.ts'

const { LIMITGIFT, PAY, PAYCONFIRMTIP, PAYGIFTPACK } = UIEnums

async function enterTreasury(): Promise<void> {
  await goTo('city')
  await tap(main('activitys/btnCharge'))
}

export default {
  'gift packs': {
    needs: [Feature.RECHARGE, Feature.GIFT_PACKS],
    sends: [13802],
    async play() {
      await enterTreasury()
      // the first pack of each shelf is free
      await tap(firstIn(`${PAYGIFTPACK}:scrollView`, 'btnBuy'))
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
      await enterTreasury()
      await tap(
        () => cellsOf(`${PAYGIFTPACK}:menueScrv`)[1],
        `${PAY}:content/item1/btnBuy`,
        `${PAYCONFIRMTIP}:btnConfirm`,
      )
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
