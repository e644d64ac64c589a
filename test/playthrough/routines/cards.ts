/*
 * Routines that buy something and then collect what it gives at once. Each opens its page, from
 * the discounts, the welfare hall or the city, taps the button that buys and then the one that
 * claims. All are marked as paid and have message 12607 among those that they must send.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { enterDiscounts, enterWelfare } from '../hall.ts'
import { goTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { main } from '../screen.ts'

const { FIRSTCHARGE, MONTHCARDACTY, PERMANENTCARACTY, PRIVILEGECARDACTY, RECHARGERECOMMEND } = UIEnums

/**
 * Shared by all the routines here, so they can run one after the other in a single session, which
 * logs in with the player of its first routine.
 */
const player = { checkpoint: 110, level: 10, items: { 212: 500 } }

export default {
  'month card': {
    needs: [Feature.NEWBIE_GIFTS],
    sends: [13627, 12607, 13626],
    isPaid: true,
    player,
    async play() {
      await enterDiscounts('月卡')
      await tap(`${MONTHCARDACTY}:common/btnBuy1`, `${MONTHCARDACTY}:common/btnGet1`)
    },
  },
  'privilege card': {
    needs: [Feature.PRIVILEGE_CARD],
    sends: [13630, 12607, 13629],
    isPaid: true,
    player,
    async play() {
      await enterDiscounts('特权卡')
      await tap(`${PRIVILEGECARDACTY}:btnRecharge`, `${PRIVILEGECARDACTY}:btnGet`)
    },
  },
  'lifetime card': {
    needs: [Feature.WELFARE],
    sends: [13613, 12607, 13611],
    isPaid: true,
    player,
    async play() {
      await enterWelfare('终身卡')
      await tap(`${PERMANENTCARACTY}:right/btn_recharge`, `${PERMANENTCARACTY}:right/btn_get`)
    },
  },
  'first recharge': {
    needs: [Feature.FIRST_RECHARGE],
    sends: [12605, 12607, 12604],
    isPaid: true,
    player,
    async play() {
      await goTo('city')
      // The same button comes twice: before the purchase it leads to the recommended recharge, and
      // after it the reward is collected there.
      await tap(
        main('activitys/firstCharge'),
        `${FIRSTCHARGE}:btn`,
        `${RECHARGERECOMMEND}:btnBuy`,
        `${FIRSTCHARGE}:btn`,
      )
    },
  },
} satisfies Routines
