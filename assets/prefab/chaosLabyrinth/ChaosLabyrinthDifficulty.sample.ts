import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const copy = (copyId: number) => () =>
  ChaosLabyrinthModel.rqstData(() =>
    UIMgr.dispatch(UIEnums.CHAOSLABYRINTHDIFFICULTY, 'CHAOSLABYRINTHDIFFICULTY', copyId),
  )

export default [
  { name: 'cleared', player: { grown: true }, open: copy(2) },
  { name: 'new', player: { checkpoint: 408 }, open: copy(1) },
] satisfies Sample[]
