import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { stuck } from '../finger.ts'
import { fightFromEditor } from '../mainLine.ts'
import { goTo, returnTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { main, seen } from '../screen.ts'
import { teamLevel } from '../team.ts'

const {
  CHAOSLABYRINTHSELECT: SELECT,
  CHAOSLABYRINTHDIFFICULTY: SCREEN,
  CHAOSLABYRINTHSPEEDRUNTIP: SWEEP,
  NEWEMBATTLE,
} = UIEnums

/** Of the heroes, who then clear the first stages without a loss. */
const LEVEL_FOR_STARS = 40
const STARS_OF_FIRST_BOX = 6
const MAX_STAGES = 4

const firstPart = () => game.player.replies[12307].copyMap[1]

/** Clears the next stage of the first part. */
async function clearStage(): Promise<void> {
  await tap(`${SCREEN}:right/btnChallenge`)
  // A team that is strong enough has crushed the stage by now.
  if (seen(`${NEWEMBATTLE}:right`)) await fightFromEditor(12310)
  await returnTo(SCREEN)
}

async function enterFirstPart(): Promise<void> {
  await goTo('city')
  await tap(main('bg/yuan/btn_hundun'), `${SELECT}:content/item1`)
}

export default {
  labyrinth: {
    needs: [Feature.CHAOS_LABYRINTH],
    sends: [12307, 12312],
    player: { checkpoint: 408, level: 30, heroLevel: 34 },
    async play() {
      await enterFirstPart()
      await clearStage()
      await tap(`${SCREEN}:turntable/touchLayer/item`, `${SCREEN}:right/btnPass`, `${SWEEP}:btnSpeedrun`)
    },
  },
  "the labyrinth's first box of stars": {
    needs: [Feature.CHAOS_LABYRINTH],
    isDue: () => (firstPart()?.maxHarder ?? 0) > 0 && teamLevel() >= LEVEL_FOR_STARS,
    sends: [12308],
    player: { checkpoint: 503, level: 40, heroLevel: 44 },
    async play() {
      await enterFirstPart()
      for (let stages = 0; (firstPart()?.totalStar ?? 0) < STARS_OF_FIRST_BOX; stages++) {
        if (stages >= MAX_STAGES) throw stuck('The first stages bring too few stars')
        // the screen opens at a stage that is cleared already
        await tap(() => client.node(`${SCREEN}:turntable/touchLayer`).children[firstPart()?.maxHarder ?? 0])
        await clearStage()
      }
      await tap(`${SCREEN}:progress/content/item/content`)
    },
  },
} satisfies Routines
