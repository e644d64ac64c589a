import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { attemptCheckpoint } from '../mainLine.ts'
import { tap, waitFor } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn } from '../screen.ts'
import { dressTeam, raiseTeam } from '../team.ts'

const HALL = UIEnums.FIGHTGUIDE
const LESSON_SECONDS = 120
/** As far as his savings go when crushing opens: half as strong again as the next checkpoint asks. */
const CRUSHING_LEVEL = 19

/** The task bar has brought him into the hall. The lesson leads him through its fight, and back. */
export async function takeFirstLesson(): Promise<void> {
  await tap(`${HALL}:book1`, firstIn(`${HALL}:course/scrollview`, 'btn'))
  await waitFor(() => SceneModel.running)
  await waitFor(() => UIMgr.isShow(HALL), LESSON_SECONDS)
}

export default {
  crush: {
    needs: [Feature.CRUSH],
    sends: [10118],
    async play() {
      await raiseTeam(CRUSHING_LEVEL)
      await dressTeam()
      await attemptCheckpoint()
    },
  },
} satisfies Routines
