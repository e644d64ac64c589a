import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { goTo, returnTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, main } from '../screen.ts'

const { ACTICITYTREASUREHUNTING: BOARD, ACTICITYTREASUREHUNTINGGIFT: GIFTS } = UIEnums

export default {
  treasureHunt: {
    needs: [Feature.ACTIVITY_HALL],
    sends: [13802, 13209],
    player: { checkpoint: 201, level: 10 },
    async play() {
      await goTo('city')
      await tap(main('activitys/btnact'), `${BOARD}:btn_func/btn_yijiwabao_libao`)
      await tap(firstIn(`${GIFTS}:scrollView`, 'btnBuy'))
      await returnTo(BOARD)
      await tap(`${BOARD}:btn_call`)
    },
  },
} satisfies Routines
