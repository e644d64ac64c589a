/*
 * Two routines, each of which visits two pages by their Chinese titles: welfare takes the draws
 * and then the day's resources, and the other tops up and then collects a reward for it.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { enterHall, enterTreasury, enterWelfare } from '../hall.ts'
import { returnTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn } from '../screen.ts'

const { TENTHOUSANDLOTTERYACT: DRAWS, EVERYDAYRESACT: RESOURCES } = UIEnums
const { ACTIVITYRECHARGEREWARD: REWARDS, PAY, PAYCONFIRMTIP } = UIEnums

export default {
  welfare: {
    needs: [Feature.WELFARE],
    sends: [14078, 15414],
    player: { checkpoint: 110, level: 8 },
    async play() {
      await enterWelfare('登录求仙')
      await tap(`${DRAWS}:btnOneKey`)
      await returnTo(DRAWS)
      await enterWelfare('今日收获')
      await tap(`${RESOURCES}:btnWxShare`)
    },
  },
  'top-up rewards': {
    needs: [Feature.ACTIVITY_HALL, Feature.RECHARGE],
    sends: [12607, 14656],
    isPaid: true,
    player: { checkpoint: 210, level: 12 },
    async play() {
      await enterTreasury('充值')
      await tap(`${PAY}:content/item1/btnBuy`, `${PAYCONFIRMTIP}:btnConfirm`)
      // Comes after the purchase, which is what the rewards are for. The tap goes to the first
      // cell that shows the yellow button, so cells without it are passed over.
      await enterHall('累充豪礼')
      await tap(firstIn(`${REWARDS}:scrollView`, 'pulic_btn_yellow'))
    },
  },
} satisfies Routines
