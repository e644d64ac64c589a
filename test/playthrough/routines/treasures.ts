/*
 * Draws and refines treasures, and upgrades the active ones. The two exported functions also serve
 * as chores for the task lines, so each of them makes its own way from the bottom bar.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { game } from '#test/game.ts'
import { held } from '../belongings.ts'
import { enter, tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn } from '../screen.ts'

const { ACTIVEGUBAO, GUBAO, GUBAOCALL, GUBAOTIP, GUBAOCULTIVATE } = UIEnums
const TREASURE_DEW = 231
const TEN = 10

export async function seekTreasures(): Promise<void> {
  await enter('bottom/left/btn4')
  await tapIn(GUBAO, 'menu/btn2')
  // With 10 or more GUBAOJUAN the first button is tapped, with 9 or fewer the second.
  await tapIn(GUBAOCALL, held(ItemEnums.GUBAOJUAN) >= TEN ? 'an_soushen_scsh' : 'an_soushen_dcsh')
  // Gives what the draw has set off two seconds to run before the caller goes on.
  await game.pass(2)
}

export async function refineTreasure(): Promise<void> {
  await enter('bottom/left/btn4')
  await tap(`${GUBAO}:gubao/tag/btn3`, firstIn(`${GUBAO}:gubao/scrollView`), `${GUBAOTIP}:info/btns1/btn_lianhua`)
  await tapIn(GUBAOCULTIVATE, 'upStar/pulic_btn_yellow')
}

export default {
  'active treasures': {
    needs: [Feature.ACTIVE_TREASURES],
    // The upgrade takes its turn only while at least one of this item is held.
    isDue: () => held(TREASURE_DEW) > 0,
    sends: [14803],
    async play() {
      await enter('bottom/left/btn7')
      await tapIn(ACTIVEGUBAO, 'panel/btnUpgrade')
    },
  },
  'treasure draw': {
    needs: [Feature.TREASURES, Feature.TREASURE_DRAW],
    sends: [12902],
    play: seekTreasures,
  },
} satisfies Routines
