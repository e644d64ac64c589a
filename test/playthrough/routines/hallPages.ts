/*
 * Visits the event pages of the activity hall. Most differ only in title, badge, list and button,
 * so claim builds those routines from these four and adds what they need and send. The arena event
 * has nothing to claim and just follows its button to the arena.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import type { RedDotKey } from '#managers/RedDotKeys.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { enterHall } from '../hall.ts'
import { tap, waitFor } from '../player.ts'
import type { Routine, Routines } from '../Routine.ts'
import { firstIn, seen } from '../screen.ts'

const { GUIXUACTIVITY, COMBATPOWERACTY, HEROCOLLECT, CALLACTIVITY, ARENAACTIVITY, ARENA } = UIEnums

/** Claims something in a page's list, once its badge shows that it can be done. */
const claim = (
  page: string,
  badge: RedDotKey,
  list: string,
  button: string,
  routine: Pick<Routine, 'needs' | 'sends'>,
): Routine => ({
  ...routine,
  // A function, so the badge is read each time the question is asked and not once when the module
  // loads.
  isDue: () => RedMgr.isRed(badge),
  async play() {
    // Pages are chosen by the title shown in the hall, so the text passed in must match it.
    await enterHall(page)
    await tap(firstIn(list, button))
  },
})

export default {
  'tower event': claim('归墟争锋', RedMgr.GUIXURANKACT, `${GUIXUACTIVITY}:scrollView`, 'pulic_btn_yellow', {
    needs: [Feature.TOWER_EVENT, Feature.GUIXU],
    sends: [13206, 13207],
  }),
  'combat power event': claim('战力突破', RedMgr.COMBATPOWERACTV, `${COMBATPOWERACTY}:scrollView`, 'pulic_btn_yellow', {
    needs: [Feature.ACTIVITY_HALL],
    sends: [14060, 14061],
  }),
  'hero collection': claim('群英汇聚', RedMgr.HEROCOLLECTACT, `${HEROCOLLECT}:scrollview`, 'get', {
    needs: [Feature.HERO_COLLECTION],
    sends: [10811, 10812],
  }),
  'summon event': claim('限时求仙', RedMgr.CALLACT, `${CALLACTIVITY}:scrollView`, 'btnGet', {
    needs: [Feature.SUMMON_ACTIVITY],
    sends: [14089, 14090],
  }),
  'arena event': {
    needs: [Feature.ARENA_EVENT, Feature.ARENA],
    sends: [13210, 10901],
    async play() {
      await enterHall('斗法盛会')
      await tap(`${ARENAACTIVITY}:btn_go`)
      // Arriving is the goal here, so the routine is over only when the arena's title can be seen.
      await waitFor(() => seen(`${ARENA}:title`))
    },
  },
} satisfies Routines
