import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const board = (page: number) => () => UIMgr.jumpPage(UIEnums.RANK, page)

export default [
  { name: 'power', player: { checkpoint: 205 }, open: board(0) },
  { name: 'treasures', player: { grown: true }, open: board(1) },
  { name: 'guixu', player: { grown: true }, open: board(2) },
  { name: 'escort', player: { grown: true }, open: board(4) },
] satisfies Sample[]
