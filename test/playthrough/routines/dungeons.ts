/*
 * Fights a daily dungeon by hand and then takes it again with the quick button on the same screen.
 * The two ways send different messages, so both are needed.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { fightFromEditor } from '../mainLine.ts'
import { goTo, returnTo, tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { main } from '../screen.ts'

const { DAILYCOPY } = UIEnums

export default {
  dungeon: {
    needs: [Feature.DAILY_DUNGEONS],
    sends: [10116, 10117],
    player: { checkpoint: 206, level: 12, heroLevel: 15 },
    async play() {
      await goTo('city')
      await tap(main('bg/zhong/btn_lilian'), `${DAILYCOPY}:body/btn_common_yellow`)
      await fightFromEditor(10116)
      // The fight takes the player off the dungeon screen, and the quick button is on it.
      await returnTo(DAILYCOPY)
      await tapIn(DAILYCOPY, 'body/saodang')
    },
  },
} satisfies Routines
