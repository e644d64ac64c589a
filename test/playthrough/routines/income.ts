/*
 * Collects idle income, runs a quick battle, and sends heroes on missions and takes them back. The
 * steps start from the main screen's strip and go on in the panels that open over it. claimIncome,
 * quickBattle and dispatchHeroes are exported as well as listed in the table, while both mission
 * entries enter through openMissions.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { goTo, returnTo, tap, tapIn, waitFor } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { cellsOf, main, seen } from '../screen.ts'

const { HANGUPPROFIT, FASTPANEL, FASTREWARDS, PAIQIAN, PAIQIANDETAILS } = UIEnums
const MISSIONS = `${PAIQIAN}:panel/scrollView`

/** Less than a minute, which is refused, or so close to it that the server's clock may not be there yet. */
const TOO_EARLY = /^00:0(0|1:0[01])/

/** Waits for the first minute's income where that isn't over yet. */
export async function claimIncome(): Promise<void> {
  await goTo('strip')
  await tap(main('hangup/fight/profit'))
  // A reading of 00:00:45 or 00:01:01 keeps it waiting, and 00:01:02 lets it go on. A panel
  // without a time label ends the wait too.
  await waitFor(() => !seen(`${HANGUPPROFIT}:time`) || !TOO_EARLY.test(client.read(`${HANGUPPROFIT}:time`)), 70)
  await tapIn(HANGUPPROFIT, 'btn_lingqu_guaji')
}

export async function quickBattle(): Promise<void> {
  await goTo('strip')
  // The panel has one of two buttons, so the second is looked for only when the first is missing.
  await tap(main('bottom/right/btnfast'), () => seen(`${FASTPANEL}:btn`) ?? seen(`${FASTPANEL}:btn1`))
  await tapIn(FASTREWARDS, 'blackBg')
}

async function openMissions(): Promise<void> {
  await goTo('strip')
  await tap(main('bottom/right/btnpq'))
}

/** Tries the missions from the last one on, until he has the heroes for one. */
export async function dispatchHeroes(): Promise<void> {
  await openMissions()
  await returnTo(PAIQIAN)
  // The list is reversed to begin with the last cell. A cell whose go button is inactive can't be
  // started and is skipped.
  for (const mission of cellsOf(MISSIONS).reverse()) {
    if (!mission.need('btn_go').active) continue
    await tap(() => mission.need('btn_go'))
    await tapIn(PAIQIANDETAILS, 'panel/btn_one', 'panel/btn_ok')
    // The details closing is the sign that the heroes have left. While they stay open, the mission
    // was not accepted and the loop tries the one before it.
    if (!UIMgr.isShow(PAIQIANDETAILS)) return
  }
}

/**
 * startTime and the mission's duration are in seconds, while game.now is in milliseconds. A start
 * at 1000 with a duration of 600 is back once the clock is past 1600, not at 1600 itself. A
 * startTime of 0 never counts as back.
 */
const isBack = ({ configId, startTime }: { configId: number; startTime: number }) =>
  startTime > 0 && startTime + DBMgr.data.TaskDispatchDB[configId]!.time < game.now / SECOND_MS

export default {
  'idle income': {
    needs: [Feature.IDLE_INCOME],
    // The comparison is strict, so checkpoint 101 itself isn't enough.
    isDue: () => UserModel.instance.maxCheckpointId > 101,
    sends: [10112],
    play: claimIncome,
  },
  'quick battle': { needs: [Feature.QUICK_BATTLE], sends: [10113], play: quickBattle },
  dispatch: { needs: [Feature.DISPATCH], sends: [10805], play: dispatchHeroes },
  'return from a mission': {
    needs: [Feature.DISPATCH],
    isDue: () => Object.values(UserModel.instance.info.tDInfoResult.taskDispatchMap).some(isBack),
    sends: [10804],
    async play() {
      await openMissions()
      await tapIn(PAIQIAN, 'panel/btn_all')
    },
  },
} satisfies Routines
