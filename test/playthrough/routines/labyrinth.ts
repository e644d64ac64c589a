import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { fightFromEditor } from '../mainLine.ts'
import { goTo, returnTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { main, seen } from '../screen.ts'

const {
  CHAOSLABYRINTHSELECT: SELECT,
  CHAOSLABYRINTHDIFFICULTY: SCREEN,
  CHAOSLABYRINTHSPEEDRUNTIP: SWEEP,
  NEWEMBATTLE,
} = UIEnums

export default {
  labyrinth: {
    needs: [Feature.CHAOS_LABYRINTH],
    sends: [12307, 12312],
    player: { checkpoint: 408, level: 30, heroLevel: 34 },
    async play() {
      await goTo('city')
      await tap(main('bg/yuan/btn_hundun'), `${SELECT}:content/item1`, `${SCREEN}:right/btnChallenge`)
      // A team that is strong enough has crushed the stage by now.
      if (seen(`${NEWEMBATTLE}:right`)) await fightFromEditor(12310)
      await returnTo(SCREEN)
      await tap(`${SCREEN}:turntable/touchLayer/item`, `${SCREEN}:right/btnPass`, `${SWEEP}:btnSpeedrun`)
    },
  },
} satisfies Routines
