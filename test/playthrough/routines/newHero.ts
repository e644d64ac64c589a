/*
 * Goes through the new hero event from its hub: the sign-in reward, the free pack, then one
 * summon. Each part opens over the hub, so returnTo brings the hub back before the next button is
 * tapped.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { goTo, returnTo, tap, tapPastPopups } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, main } from '../screen.ts'

const { NEWHEROACTYMAIN: HUB, NEWHEROACTYSIGNIN: SIGN_IN, NEWHEROACTYSUB: PAGES } = UIEnums
const { NEWHEROACTYSUMMON: SUMMON, NEWHEROACTYSUMMONRESULT: RESULT } = UIEnums

export default {
  'new hero': {
    needs: [Feature.NEW_HERO_EVENT, Feature.NEW_HERO_SUMMON],
    sends: [15002, 15102, 13802],
    player: { checkpoint: 307, level: 24 },
    async play() {
      await goTo('city')
      await tap(main('ui_left/btnNewHeroActy'), `${HUB}:btnSignin`, firstIn(`${SIGN_IN}:scrollView`))
      await returnTo(HUB)
      // The first pack is free.
      await tap(`${HUB}:btnLiBao`, firstIn(`${PAGES}:actyLayer/NewHeroActyPackage/scrollView`, 'btnBuy'))
      await returnTo(HUB)
      await tap(`${HUB}:btnDraw`, `${SUMMON}:btnOne`)
      // The summon may put popups in front of its result, so the confirm button is reached by
      // tapping past them.
      await tapPastPopups(`${RESULT}:btnConfirm`, [HUB, SUMMON, RESULT])
    },
  },
} satisfies Routines
