/*
 * Takes free gifts and makes purchases on the discount and fund shelves. Each entry opens its
 * shelf by its displayed title, through enterDiscounts or enterTreasury. Where a claim depends on
 * a purchase, the purchase comes first and returnTo brings the shelf back in between.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { game } from '#test/game.ts'
import { enterDiscounts, enterTreasury } from '../hall.ts'
import { returnTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, seen } from '../screen.ts'

const { DAILYMUSTBUYACTY, GRADEFUNDACTY, GRADEFUNDVIPBUY, NEWBIEGIFTACTY, TREASUREPOT } = UIEnums

const FIRST_FUND_LEVEL = 6

/**
 * Gives a finder for the pack at that place, counted from 0. It looks only when tapped, by which
 * time the shelf is open, and finds nothing if there are fewer packs.
 */
const buttonOfPack = (place: number) => () => seen(`${DAILYMUSTBUYACTY}:reward`)?.children[place]?.find('btnBuy')

export default {
  'free gifts': {
    needs: [Feature.NEWBIE_GIFTS],
    sends: [13203, 13802],
    player: { checkpoint: 210, level: 12 },
    async play() {
      await enterDiscounts('新手礼包')
      await tap(`${NEWBIEGIFTACTY}:top/boxBg/icon_xrlb_bx`)
      await enterDiscounts('每日必买')
      await tap(buttonOfPack(0))
    },
  },
  'growth fund': {
    needs: [Feature.RECHARGE],
    // Level 6 itself is enough, since its first free row can be claimed from then on.
    isDue: () => game.player.info.baseInfo.userLv >= FIRST_FUND_LEVEL,
    sends: [13616],
    async play() {
      await enterTreasury('等级基金')
      await tap(firstIn(`${GRADEFUNDACTY}:right/rows`, 'btnFree'))
    },
  },
  'a stage of the fund': {
    needs: [Feature.RECHARGE],
    sends: [13617, 12607, 13616],
    isPaid: true,
    player: { checkpoint: 210, level: 12 },
    async play() {
      await enterTreasury('等级基金')
      await tap(`${GRADEFUNDACTY}:right/btnBuy`, `${GRADEFUNDVIPBUY}:btnBuy`)
      // The paid rows are claimed after the fund is bought, so its screen has to be in front
      // again.
      await returnTo(GRADEFUNDACTY)
      await tap(firstIn(`${GRADEFUNDACTY}:right/rows`, 'btnPaid'))
    },
  },
  'must-buys and the treasure pot': {
    needs: [Feature.NEWBIE_GIFTS],
    sends: [13202, 13802, 12607, 14651],
    isPaid: true,
    player: { checkpoint: 210, level: 12 },
    async play() {
      await enterDiscounts('新手礼包')
      await tap(firstIn(`${NEWBIEGIFTACTY}:scrollView`, 'btnBuy'))
      await enterDiscounts('每日必买')
      await tap(`${DAILYMUSTBUYACTY}:oneBuy/btnPay`)
      await returnTo(DAILYMUSTBUYACTY)
      // The pot is reached from the daily shelf and claimed last, after the purchases above.
      await tap(`${DAILYMUSTBUYACTY}:btnGo`, `${TREASUREPOT}:btnGet`)
    },
  },
} satisfies Routines
