/*
 * Claims from two celebration pages that are both reached from the city and hang on the same
 * feature. The sign-in takes its first slot as soon as the feature is there, while the growth
 * tasks also wait for progress on the main line.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { game } from '#test/game.ts'
import { goTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { main } from '../screen.ts'

const { CELEBRATIONSIGNIN: SIGN_IN, CELEBRATIONGROWTASK: GROWTH } = UIEnums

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
  'celebration growth tasks': {
    needs: [Feature.EIGHT_DAY_SIGN_IN],
    sends: [13691],
    player: { checkpoint: 110, level: 8 },
    // The feature alone is not enough: checkpoint 110 must be passed first. The prepared player
    // stands at exactly 110, which meets it.
    isDue: () => game.player.info.mainLineInfoResult.maxCheckpointId >= 110,
    async play() {
      await goTo('city')
      await tap(main('activitys/btn_qiri'), `${GROWTH}:scrollView/view/content/item/pulic_btn_yellow`)
    },
  },
} satisfies Routines
