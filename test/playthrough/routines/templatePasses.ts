/*
 * Two routines for the pass of the chaos labyrinth, both starting with the same walk from the city
 * to its page. The first opens the purchase offer and closes it again; the paid one upgrades,
 * buys, and then presses the one-key button on the page from which it came.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { goTo, tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { main } from '../screen.ts'

const {
  ACTIVITYTEMPLATE: PAGE,
  ACTIVITYTEMPLATEVIPBUY: OFFER,
  CHAOSLABYRINTHDIFFICULTY: LABYRINTH,
  CHAOSLABYRINTHSELECT: ENTRANCE,
} = UIEnums

async function enterLabyrinthPass(): Promise<void> {
  await goTo('city')
  await tap(main('bg/yuan/btn_hundun'), `${ENTRANCE}:content/item1`, `${LABYRINTH}:zhanlingBtn`)
}

export default {
  'labyrinth pass': {
    needs: [Feature.CHAOS_LABYRINTH],
    sends: [14035],
    async play() {
      await enterLabyrinthPass()
      await tap(`${PAGE}:left/btnLuxury`, `${OFFER}:close`)
    },
  },
  'paid labyrinth pass': {
    needs: [Feature.CHAOS_LABYRINTH],
    sends: [14037, 12607, 14036],
    isPaid: true,
    async play() {
      await enterLabyrinthPass()
      await tapIn(PAGE, 'btnUpgrade')
      await tapIn(OFFER, 'buyBtn')
      await tapIn(PAGE, 'btnOneKey')
    },
  },
} satisfies Routines
