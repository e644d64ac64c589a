/*
 * One routine that goes through the activity hall to the treasure hunt's board, buys a gift, and
 * then makes a call.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { enterHall } from '../hall.ts'
import { returnTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn } from '../screen.ts'

const { ACTICITYTREASUREHUNTING: BOARD, ACTICITYTREASUREHUNTINGGIFT: GIFTS } = UIEnums

export default {
  treasureHunt: {
    needs: [Feature.ACTIVITY_HALL],
    sends: [13802, 13209],
    player: { checkpoint: 201, level: 10 },
    async play() {
      await enterHall('遗迹探宝')
      await tap(`${BOARD}:btn_func/btn_yijiwabao_libao`)
      await tap(firstIn(`${GIFTS}:scrollView`, 'btnBuy'))
      // The call button belongs to the board, so the player goes back there from the gifts first.
      await returnTo(BOARD)
      await tap(`${BOARD}:btn_call`)
    },
  },
} satisfies Routines
