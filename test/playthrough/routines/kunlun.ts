/*
 * Plays one kunlun run from the city: it picks three heroes and a treasure, saves the team, lets
 * the run go by itself, then collects the reward and resets. The order matters, because the
 * automatic run uses the team saved just before it, and the reset comes after the reward is
 * closed.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UserModel } from '#model/UserModel.ts'
import { game } from '#test/game.ts'
import { goTo, returnTo, tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { cellsOf, firstIn, main } from '../screen.ts'

const { KUNLUNASIMMORTAL: SCREEN, KUNLUNTIP, KUNLUNAUTOREWARD, KUNLUNRESETTIP, NEWEMBATTLEGUBAO: TREASURES } = UIEnums
const HEROES = [0, 1, 2]

export default {
  kunlun: {
    needs: [Feature.XUNXIAN, Feature.KUNLUN, Feature.KUNLUN_AUTO, Feature.KUNLUN_RESET, Feature.ACTIVE_TREASURES],
    // Without an active treasure there would be nothing to equip in the treasure list below.
    isDue: () => Object.keys(UserModel.instance.activeGubaoMap).length > 0,
    sends: [10105, 14112, 14108],
    player: { checkpoint: 306, level: 25, heroLevel: 24, items: { 23001: 1 } },
    async play() {
      await goTo('city')
      await tap(main('bg/yuan/btn_penglai'))
      await tapIn(SCREEN, 'left/slots/head')
      await game.pass(1)
      // The cells are looked up again for each tap, so a list redrawn after one pick doesn't leave
      // a stale node for the next.
      for (const hero of HEROES) await tap(() => cellsOf(`${SCREEN}:role_list/ScrollView`)[hero])
      await tapIn(SCREEN, 'left/btnGubao')
      await tap(firstIn(`${TREASURES}:ScrollView`, 'btn_zhuangpei'))
      await tapIn(SCREEN, 'role_list/btnSave', 'go/btnAuto')
      await tapIn(KUNLUNTIP, 'ok')
      // His heroes are strong enough to run past all guards up to the first boss.
      await tapIn(KUNLUNAUTOREWARD, 'ok')
      await returnTo(SCREEN)
      await tapIn(SCREEN, 'btns/btn3')
      await tapIn(KUNLUNRESETTIP, 'ok')
    },
  },
} satisfies Routines
