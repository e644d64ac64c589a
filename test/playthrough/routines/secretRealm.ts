/*
 * Sets up two teams for the event, fights with them, then takes the free offer from the event's
 * shop. The player starts with four named heroes.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { fightFromEditor } from '../mainLine.ts'
import { goTo, returnTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, main } from '../screen.ts'
import { otherHeroes, placeHeroes } from '../team.ts'

const { DAOYUN: SCREEN, DAOYUNSHOP: SHOP, BUYITEM, NEWEMBATTLE } = UIEnums
const team = (number: number) => `${NEWEMBATTLE}:role_list/tabs/tab${number}`

export default {
  secretRealm: {
    needs: [Feature.SECRET_REALM],
    sends: [14301, 14302, 14316],
    player: { checkpoint: 507, level: 36, heroLevel: 42, heroes: [1001, 1002, 1005, 1006] },
    async play() {
      await goTo('city')
      await tap(main('ui_left/btnYiShouLaiix'), `${SCREEN}:team1`)
      await returnTo(NEWEMBATTLE)
      // The second team is filled with the heroes from otherHeroes. The first tab is then selected
      // again, so the fight starts from there.
      await tap(team(2))
      await placeHeroes(otherHeroes())
      await tap(team(1))
      await fightFromEditor(14302)
      await returnTo(SCREEN)
      // The first offer of the event's shop is free.
      await tap(`${SCREEN}:left/btn2`, firstIn(`${SHOP}:scrollView`, 'price'), `${BUYITEM}:btnBuy`)
    },
  },
} satisfies Routines
