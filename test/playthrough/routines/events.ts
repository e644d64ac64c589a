/*
 * Plays two events that open from buttons in the city. The store rotation goes through tasks,
 * packs and goods and comes back to the store between them, while the hero trial is a fight
 * followed by its reward.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { fightFromEditor } from '../mainLine.ts'
import { goTo, returnTo, tap, tapIfShown, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, main, seen } from '../screen.ts'

const { NEWHEROACTYMAIN: HUB, NEWHEROACTYTRIAL: TRIAL } = UIEnums
const { STOREACTIVITY: STORE, STOREACTIVITYGIFT: PACKS, ACTIVITYSHOPBUYTIP } = UIEnums

export default {
  'store rotation': {
    needs: [Feature.STORE_ROTATION],
    sends: [14310, 13802, 14316],
    async play() {
      await goTo('city')
      await tap(main('activitys/btn_store'))
      // There may be no finished task to claim, and the rest of the routine has to go on without
      // one.
      await tapIfShown(firstIn(`${STORE}:task/panel/scrollview`, 'get'))
      await returnTo(STORE)
      // The first pack and the first of the goods are free.
      await tapIn(STORE, 'task/btn_yijiwabao_libao')
      await tap(firstIn(`${PACKS}:ScrollView`, 'pulic_btn_yellow'))
      // The packs lie over the store, whose menu is tapped next.
      await returnTo(STORE)
      await tapIn(STORE, 'menuGroup/scrollView/view/content/item3')
      await tap(firstIn(`${STORE}:shop/ScrollView`, 'price'), `${ACTIVITYSHOPBUYTIP}:btnBuy`)
    },
  },
  'hero trial': {
    needs: [Feature.NEW_HERO_EVENT],
    sends: [15202, 15203, 15205],
    player: { checkpoint: 307, level: 24, heroLevel: 30 },
    async play() {
      await goTo('city')
      await tap(main('ui_left/btnNewHeroActy'), `${HUB}:btnShiLian`, `${TRIAL}:btnChallenge`)
      await fightFromEditor(15203)
      await returnTo(TRIAL)
      // The first child of the reward group, looked up at the tap, because it is wanted as it
      // stands after the fight.
      await tap(() => seen(`${TRIAL}:rewardGroup`)?.children[0]?.need('wupin'))
    },
  },
} satisfies Routines
