import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'

/** Three heroes and what they did. */
export const team = [
  { roleId: 1001, lv: 42, star: 3 },
  { roleId: 1002, lv: 40, star: 8 },
  { roleId: 1003, lv: 38, star: 1 },
]
export const counts = {
  hurtlist: { player1001: 128_400, player1002: 36_900, player1003: 5120, eplayer1004: 52_000, eplayer1005: 8800 },
  injuredlist: { player1001: 9100, player1002: 48_600, player1003: 3100, eplayer1004: 99_000, eplayer1005: 71_420 },
  treatmentlist: { player1003: 41_250, eplayer1005: 12_000 },
}

/** Opens the result window as a fight would that has left these fields behind. */
export function showOutcome(won: boolean, scene: Partial<typeof SceneModel> = {}): void {
  Object.assign(SceneModel, { checkpoint: 0, plv: 0, plist: team, p1list: [], enterdata: {} }, counts, scene)
  UIMgr.dispatch(UIEnums.NEWRESULT, 'NEWRESULT', won)
}
