/*
 * Claims rewards for daily tasks, achievements and the feature preview. The first two share the
 * daily screen, where achievements are on the second side tab.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { enter, returnTo, tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn } from '../screen.ts'

const { DAILY, FUNPREVIEW } = UIEnums

export default {
  'daily tasks': {
    needs: [Feature.DAILY_TASKS],
    sends: [10820, 10821],
    async play() {
      await enter('bottom/left/btn6')
      await tap(firstIn(`${DAILY}:richang/scrollVIew`, 'get'))
      // The claimed reward shows over the screen and must be gone before the box can be tapped.
      // The task comes first, since its points count toward that box.
      await returnTo(DAILY)
      await tapIn(DAILY, 'richang/jianli/box1')
    },
  },
  achievements: {
    needs: [Feature.ACHIEVEMENTS],
    sends: [11903],
    async play() {
      await enter('bottom/left/btn6')
      await tap(`${DAILY}:cebian/btn2`, firstIn(`${DAILY}:chengjiu/scrollView`, 'get'))
    },
  },
  'feature preview': {
    needs: [Feature.FEATURE_PREVIEW],
    sends: [14102],
    async play() {
      await enter('topui/btnFunPre')
      await tapIn(FUNPREVIEW, 'boxReward')
    },
  },
} satisfies Routines
