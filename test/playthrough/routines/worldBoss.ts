/*
 * One routine looks at the preview of the world boss, the other plays the event itself: choose a
 * buff, set up a team, fight, and open an entry on the event's screen.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { WORLD_BOSS_TEMPLATE } from '#modules/activityworldboss/rules.ts'
import { fightAfter } from '../mainLine.ts'
import { goTo, returnTo, tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { main } from '../screen.ts'
import { lineUp } from '../team.ts'

const {
  ACTIVITYWORLDBOSS: SCREEN,
  ACTIVITYWORLDBOSSBUFF: BUFF,
  ACTIVITYWORLDBOSSPREVIEW: PREVIEW,
  NEWEMBATTLE,
} = UIEnums

export default {
  'world boss preview': {
    needs: [Feature.WORLD_BOSS_PREVIEW],
    sends: [],
    player: { checkpoint: 410, level: 30 },
    async play() {
      await goTo('city')
      await tap(main('ui_left/btnBoss'))
      await tapIn(PREVIEW, 'dk_common_gouxuan')
    },
  },
  worldBoss: {
    needs: [Feature.WORLD_BOSS],
    // An unlocked feature is not enough, as the event also has to be running.
    isDue: () => ActivityModel.isOpeningAct(WORLD_BOSS_TEMPLATE),
    sends: [13653, 13654, 13655],
    player: { checkpoint: 503, level: 38, heroLevel: 40 },
    async play() {
      await goTo('city')
      // The same city button is expected to open SCREEN here, but PREVIEW in the routine above.
      await tap(main('ui_left/btnBoss'), `${SCREEN}:UI_bottom/btnBuff`, `${BUFF}:options/option1`, `${BUFF}:btnDefine`)
      await tap(`${SCREEN}:UI_right/team1`)
      // Works in the formation editor, so the team's slot has to be tapped before it.
      await lineUp()
      await tap(`${NEWEMBATTLE}:right/btn_battle`)
      await fightAfter(`${SCREEN}:UI_bottom/btnFight`, 13653)
      await returnTo(SCREEN)
      await tap(`${SCREEN}:UI_bottom/content/item/content`)
    },
  },
} satisfies Routines
