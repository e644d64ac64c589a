/*
 * Claims the daily sign-in from the main screen, by tapping the first item in the calendar that
 * can be collected.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, main } from '../screen.ts'

export default {
  'daily sign-in': {
    needs: [Feature.DAILY_SIGN_IN],
    sends: [14075, 14076],
    player: { checkpoint: 107, level: 8 },
    play: () => tap(main('topui/head/left/btnSignLn'), firstIn(`${UIEnums.SIGNINDAILY}:scrollView`, 'itemGet')),
  },
} satisfies Routines
