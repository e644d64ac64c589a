/*
 * Fights one battle in the secret area, which it enters from the shop: the add button beside the
 * currency opens the list of ways to get it, and wayTo picks the right one.
 */
import { Label } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { enterShop } from '../belongings.ts'
import { fightFromEditor } from '../mainLine.ts'
import { returnTo, tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { seen } from '../screen.ts'

const { SHOP, ITEMWAY, HUNDUN, HUNDUNTYPESELECT, HUNDUNDIFFICULTY } = UIEnums
/** Its currency falls in the secret area. */
const HERO_TAB = 7

/**
 * Returns a finder, because the list isn't open yet when the taps are lined up. The label must
 * match name exactly, and inactive rows are ignored, so a row that is kept but hidden can't be
 * chosen.
 */
const wayTo = (name: string) => () =>
  seen(`${ITEMWAY}:group/info/scrollview/view/content`)
    ?.children.find(row => row.active && row.need('lb_1', Label).text === name)
    ?.find('btnGo')

export default {
  'secret area': {
    needs: [Feature.CHAOS_SECRET_AREA, Feature.HERO_SHOP],
    sends: [12301, 12303],
    player: { checkpoint: 409, level: 32, heroLevel: 36 },
    async play() {
      await enterShop()
      await tapIn(SHOP, `btns/view/content/btn${HERO_TAB}`, 'huobi/add1')
      await tap(wayTo('混沌秘境'), `${HUNDUN}:cards/card`, `${HUNDUNTYPESELECT}:mask`)
      await tapIn(HUNDUNDIFFICULTY, 'main/right/btnChallenge')
      await fightFromEditor(12303)
      await returnTo(HUNDUNDIFFICULTY)
    },
  },
} satisfies Routines
