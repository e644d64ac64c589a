/*
 * Visits two pages of the activity hall, each opened by its title. One routine claims with a
 * single button for everything, the other follows the first entry of a list.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { enterHall } from '../hall.ts'
import { tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn } from '../screen.ts'

const { REWARDTOTALACTY: TOTALS, ZANDORACTIVITY: CLEARANCE } = UIEnums
/**
 * Used by both routines, so one login can serve them together.
 */
const player = { checkpoint: 201, level: 10 }

export default {
  clearance: {
    needs: [Feature.ACTIVITY_HALL],
    sends: [13205],
    player,
    async play() {
      await enterHall('闯关有礼')
      await tap(`${CLEARANCE}:btnOneKey`)
    },
  },
  'reward totals': {
    needs: [Feature.ACTIVITY_HALL],
    sends: [14080],
    player,
    async play() {
      await enterHall('福缘总览')
      await tap(firstIn(`${TOTALS}:scrollView`, 'btnGo'))
    },
  },
} satisfies Routines
