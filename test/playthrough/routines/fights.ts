import { Feature } from '#enums/Feature.ts'
import { attemptCheckpoint } from '../mainLine.ts'
import type { Routines } from '../Routine.ts'
import { dressTeam, raiseTeam } from '../team.ts'

/** As far as his savings go when crushing opens: half as strong again as the next checkpoint asks. */
const CRUSHING_LEVEL = 19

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
