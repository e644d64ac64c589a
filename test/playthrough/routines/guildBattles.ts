/*
 * Fights the guild's two kinds of battle, the boss and the duel. Both enter by the guild hall,
 * pick their target and leave the fight itself to fightFromEditor, which is told the message to
 * expect. The boss can be played whenever there is a guild, the duel only in its fighting phase.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { Phase } from '#modules/guild/guiildDuel/rules.ts'
import { duelDay, phaseOf } from '#server/guilds/duelDay.ts'
import { enterGuild } from '../hall.ts'
import { fightFromEditor } from '../mainLine.ts'
import { returnTo, tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'

const {
  GUILDMAINUI: HALL,
  GUILDBOSS: BOSS,
  GUILDDUEL: DUEL,
  GUILDDUELBATTLE: FIELD,
  GUILDDUELINFO: STRONGHOLD,
} = UIEnums

export default {
  'guild boss': {
    needs: [Feature.GUILD],
    sends: [12525, 12526, 12529],
    player: { checkpoint: 303, level: 22, heroLevel: 22 },
    async play() {
      await enterGuild()
      await tapIn(HALL, 'btnNode/btn_boss')
      await tap(`${BOSS}:btns/btnChallenge`)
      await fightFromEditor(12526)
      // The quick fight starts from the boss screen, which the first fight has left, and asks for
      // confirmation in a window of its own.
      await returnTo(BOSS)
      await tap(`${BOSS}:btns/btnFast`, `${UIEnums.GUILDBOSSFASTTIP}:pulic_btn_yellow`)
    },
  },
  'guild duel': {
    needs: [Feature.GUILD, Feature.GUILD_BUBBLE],
    // The phase is worked out from the present time and the duel day that belongs to it, so on
    // other days and in other phases the routine is not due.
    isDue: () => phaseOf(Date.now(), duelDay(Date.now())) === Phase.FIGHTING,
    sends: [14703, 14704],
    player: { checkpoint: 403, level: 28, heroLevel: 28 },
    async play() {
      await enterGuild()
      await tapIn(HALL, 'btnNode/btn_duel')
      await tapIn(DUEL, 'btn1')
      await tap(`${FIELD}:moveNode/roleMgr/stronghold`, `${STRONGHOLD}:btn1`)
      await fightFromEditor(14704)
    },
  },
} satisfies Routines
