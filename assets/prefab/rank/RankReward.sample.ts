import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Rank } from '#modules/rank/Rank.ts'
import type { Sample } from '#src/dev/sample.ts'

const milestones = (board: number) => () => {
  Rank.rankTypeIndex = board
  UIMgr.show(UIEnums.RANKREWARD)
}

export default [
  { name: 'treasures', player: { grown: true }, open: milestones(1) },
  { name: 'guixu', player: { checkpoint: 205 }, open: milestones(2) },
] satisfies Sample[]
