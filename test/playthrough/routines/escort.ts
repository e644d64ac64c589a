/*
 * Sends out a ship and robs another one, looks at the escort board and fights for a sage's seat.
 * Ships sail only in certain hours, so the escort may first move the game clock forward. Its fight
 * and the one for the seat both start from the team editor.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { EscortModel } from '#modules/escort/EscortModel.ts'
import { EscortShipMoving } from '#modules/escort/EscortShipMoving.ts'
import { game } from '#test/game.ts'
import { fightFromEditor } from '../mainLine.ts'
import { goTo, returnTo, tap, tapIn, waitFor } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { main, seen } from '../screen.ts'

const {
  WORLDMAP: MAP,
  ESCORT: CANYON,
  ESCORTSELECT: SHIPS,
  ESCORTSHIPINFOTIP: SHIP,
  RANK,
  SAGE: HALL,
  SAGEINHERIT: SEAT,
} = UIEnums
const NOON = 12

/** Waits until ships may set out. */
async function waitForNoon(): Promise<void> {
  // Within the open hours the clock is left alone.
  if (EscortModel.isOpenActivityTime()) return
  // One minute past noon by local time, today if that is still ahead and otherwise tomorrow. At
  // 15:00 the skip is therefore 21 hours and 1 minute.
  const noon = new Date(game.now).setHours(NOON, 1, 0, 0)
  await game.skipTo(noon > game.now ? noon : noon + DAY_MS)
}

/** A ship of somebody else. */
const prey = () =>
  seen(`${CANYON}:scrollView/content/shipsLayer`)?.children.find(
    node => node.active && (node.get(EscortShipMoving)?.ship?.id ?? 0) < 0,
  )

export default {
  escort: {
    needs: [Feature.ESCORT],
    takesDays: true,
    sends: [14005, 14011],
    async play() {
      // Comes before any screen is opened, since the departure below counts on the open hours.
      await waitForNoon()
      await goTo('strip')
      await tap(main('bottom/right/btn_main_zandor'), `${MAP}:btn_dashijie_xiagu`, `${CANYON}:btnEscort`)
      await tapIn(SHIPS, 'btnYangFan', 'btnDepart')
      // Passed as a function, so the ship is looked up when it is tapped. Ships of others have
      // negative ids; one without an id counts as 0 and is passed over.
      await tap(prey)
      await waitFor(() => seen(`${SHIP}:btnRob`))
      await tap(`${SHIP}:btnRob`)
      await fightFromEditor(14011)
      await returnTo()
    },
  },
  'escort board': {
    needs: [Feature.ESCORT_RANKING],
    sends: [14012],
    async play() {
      await goTo('city')
      await tap(main('bg/yuan/btn_rank'))
      await tapIn(RANK, 'tabs/tab4')
    },
  },
  'sage seat': {
    needs: [Feature.SAGE_SEATS, Feature.ARENA],
    sends: [14524, 14522],
    async play() {
      await goTo('city')
      await tap(main('bg/zhong/btn_gongfang'))
      await tapIn(HALL, 'content/sage5')
      await tapIn(SEAT, 'panel_right1/pulic_btn_yellow')
      await fightFromEditor(14522)
    },
  },
} satisfies Routines
