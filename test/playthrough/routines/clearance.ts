import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { enterHall } from '../hall.ts'
import { tap } from '../player.ts'
import type { Routines } from '../Routine.ts'

export default {
  clearance: {
    needs: [Feature.ACTIVITY_HALL],
    sends: [13205],
    player: { checkpoint: 201, level: 10 },
    async play() {
      await enterHall('闯关有礼')
      await tap(`${UIEnums.ZANDORACTIVITY}:btnOneKey`)
    },
  },
} satisfies Routines
