import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Wait } from './sample.ts'

// For the sample cases of the sages' seats.

/** The vacant seat of a new week. */
export const LOWEST_SEAT = 6

/** Lets the player climb the lowest seat, and opens its window. */
export async function openOwnSeat(wait: Wait): Promise<void> {
  Http.send(14524, { point: LOWEST_SEAT }, ({ stageId = 0 }) => {
    Http.send(14521, { point: LOWEST_SEAT, upgradeNum: 1, stageId: stageId + 1 })
  })
  await wait(1.2)
  Http.send(14522, { point: LOWEST_SEAT, isWin: true })
  await wait(1.2)
  const seat = { point: LOWEST_SEAT, uId: UserModel.instance.uId, myPoint: LOWEST_SEAT, isCrossServer: false }
  UIMgr.dispatch(UIEnums.SAGEINHERIT, 'SAGEINHERIT', seat)
}
