import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { goTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { main } from '../screen.ts'

const { CELEBRATIONSIGNIN: SIGN_IN } = UIEnums

export default {
  'celebration sign-in': {
    needs: [Feature.EIGHT_DAY_SIGN_IN],
    sends: [13002],
    player: { checkpoint: 107, level: 6 },
    async play() {
      await goTo('city')
      await tap(main('activitys/btnSiginEight'), `${SIGN_IN}:slots/item1`)
    },
  },
} satisfies Routines
