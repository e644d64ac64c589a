/*
 * Looks at the picture scrolls from the city: first an entry in the monster list, then one in the
 * other list, enlarged. It sends nothing, and is due from checkpoint 110 on.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UserModel } from '#model/UserModel.ts'
import { goTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, main } from '../screen.ts'

const { HUIJUAN, HUIJUANSHENHUA, HUIJUANMONSTER } = UIEnums
const PICTURE_SCROLLS = 200

export default {
  'picture scrolls': {
    needs: [PICTURE_SCROLLS],
    isDue: () => UserModel.instance.maxCheckpointId >= 110,
    sends: [],
    async play() {
      await goTo('city')
      await tap(main('bg/zhong/btn_huijuan'), `${HUIJUAN}:btn4`, firstIn(`${HUIJUANMONSTER}:scrollView`))
      await tap(`${HUIJUAN}:btn1`, firstIn(`${HUIJUANSHENHUA}:scrollView`), `${HUIJUANSHENHUA}:big`)
    },
  },
} satisfies Routines
